/*
 * Draws the notices about a place: a tinted box filled with either a verdict on coverage or an
 * address. Both fillings go through Signage, so the padding and the theme colour are set once, and
 * what they say comes in as props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/base/pictures/Glyph';
import { Row } from '@/components/base/Row';
import { Skeleton } from '@/components/base/Skeleton';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { cardOutset } from '@/components/page/PageBody';

/** The box that says which place is meant, or what was found there. */
export function Signage({ children }: { children: ReactNode }) {
  const { iconBackground } = useTheme();
  return <View style={[styles.box, { backgroundColor: iconBackground }]}>{children}</View>;
}

/**
 * The verdict changes the glyph alone. The caption has to be worded by the caller to match it.
 */
export function AreaCoveredSignage({ isAreaCovered, caption }: { isAreaCovered: boolean; caption: string }) {
  const { iconColor } = useTheme();
  return (
    <Signage>
      <Row style={{ gap: 10 }}>
        <Glyph
          name={isAreaCovered ? 'materialicons:where-to-vote' : 'materialicons:wrong-location'}
          size={32}
          color={iconColor}
        />
        <Text isBold type={{ textSize: 'Title' }} style={{ flex: 1 }}>
          {caption}
        </Text>
      </Row>
    </Signage>
  );
}

interface AddressProps {
  /**
   * While true, bars stand in for both texts, so neither caption nor description is shown.
   */
  loading: boolean;
  caption: string;
  description: string;
}

/**
 * Three full bars and a last one of 55% look like a paragraph. An empty caption is left out
 * altogether, so it takes up no line.
 */
export const AddressSignage = ({ loading, caption, description }: AddressProps) => (
  <Signage>
    {loading ? (
      [1, 2, 3, 4].map((bar) => <Skeleton key={bar} height={17} width={bar < 4 ? '100%' : '55%'} />)
    ) : (
      <>
        {caption !== '' && (
          <Text isBold type={{ textSize: 'Header' }}>
            {caption}
          </Text>
        )}
        <Text type={{ textSize: 'Description' }}>{description}</Text>
      </>
    )}
  </Signage>
);

const styles = StyleSheet.create({ box: { ...cardOutset, gap: 6, padding: 15, borderRadius: 10 } });
