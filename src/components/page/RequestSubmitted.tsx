import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelValue } from '@/components/base/LabelValue';
import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { IllustrationBand } from '@/components/base/pictures/Illustration';
import { Rule } from '@/components/base/Section';
import { ContentTitle, Intro } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { CardView } from '@/components/lists/CardView';
import { ScrollView } from '@/components/page/ScrollView';

interface Props {
  /** Under a picture the words stand in the middle; without one they begin at the left. */
  picture?: GlyphName;
  heading?: string;
  /** Paragraphs; each may hold links. */
  texts: readonly ReactNode[];
  /** The reference, as `ReferenceCard` or `OrderItem`, and what else there is to say. */
  children?: ReactNode;
}

/** What scrolls between the header and the button on the last page of an order or a request. */
export function RequestSubmitted({ picture, heading, texts, children }: Props) {
  const isCentred = Boolean(picture);
  return (
    <ScrollView>
      {picture && <IllustrationBand name={picture} />}
      <View style={styles.page}>
        <View style={styles.words}>
          {heading && <ContentTitle text={heading} isCentred={isCentred} />}
          <View style={styles.paragraphs}>
            {texts.map((text, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: paragraphs are told apart by their places
              <Intro key={place} isCentred={isCentred}>
                {text}
              </Intro>
            ))}
          </View>
        </View>
        {children}
      </View>
    </ScrollView>
  );
}

/** It can be copied. */
const Reference = ({ label, refId, isCentred }: { label: string; refId?: string | null; isCentred?: boolean }) => (
  <LabelValue label={label} isCentred={isCentred}>
    <Text selectable isBold type={{ textSize: 'Headline' }}>
      {refId}
    </Text>
  </LabelValue>
);

interface CardProps {
  refId?: string | null;
  label?: string;
  glyph?: GlyphName;
}

/** The number by which a request is known from now on. */
export function ReferenceCard({
  refId,
  label = 'Reference Number',
  glyph = 'materialicons:mark-email-read',
}: CardProps) {
  const { iconColor, tint } = useTheme();
  return (
    <View style={[styles.reference, { backgroundColor: tint }]}>
      <Glyph name={glyph} size={30} color={iconColor} />
      <Reference label={label} refId={refId} />
    </View>
  );
}

interface OrderProps {
  refId?: string | null;
  label?: string;
  /** Those without a value are left out. */
  items?: readonly { label: string; value: ReactNode }[];
}

/** An order in short, under its number. */
export const OrderItem = ({ refId, label = 'REFERENCE NUMBER', items = [] }: OrderProps) => (
  <CardView style={styles.order}>
    <Reference isCentred label={label} refId={refId} />
    {items.length > 0 && <Rule />}
    {items
      .filter(({ value }) => value)
      .map(({ label, value }) => (
        <LabelValue key={label} label={label}>
          {value}
        </LabelValue>
      ))}
  </CardView>
);

const styles = StyleSheet.create({
  page: { gap: 16, padding: 20, paddingBottom: 40 },
  words: { gap: 4 },
  paragraphs: { gap: 12 },
  reference: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, borderRadius: 10 },
  order: { gap: 12, padding: 16 },
});
