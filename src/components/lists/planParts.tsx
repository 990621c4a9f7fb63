import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Row } from '@/components/base/Row';
import { Rule } from '@/components/base/Section';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { TextLink } from '@/components/buttons/TextLink';

// What the lists and the pages of all plans share, mobile or home.

export const planCard: ViewStyle = { gap: 12, padding: 15 };

/** Begins the page of a plan, or of a list of them, whose parts bring their own margins. */
export const PlanTitle = (title: ComponentProps<typeof ContentTitle>) => (
  <View style={styles.title}>
    <ContentTitle {...title} />
  </View>
);

export const PlanPrice = ({ children }: { children: string }) => (
  <Text isBold type={{ textSize: 'Headline' }}>
    {children}
  </Text>
);

/** Takes a plan. It stands beside the price, and leaves that as much room as it can. */
export const PlanButton = (button: Omit<ComponentProps<typeof ButtonGradient>, 'style'>) => (
  <ButtonGradient {...button} style={styles.button} />
);

interface FootProps {
  /** Tells the link from those of the other cards. */
  label: string;
  onDetails: () => void;
  /** Stands at the other end. */
  children?: ReactNode;
}

/** Ends a `planCard` with the way to its details. */
export const PlanCardFoot = ({ label, onDetails, children }: FootProps) => (
  <>
    <Rule />
    <Row style={children ? styles.wrapping : styles.linkAlone}>
      <View>
        <TextLink align="left" aria-label={label} onPress={onDetails}>
          View Plan Details
        </TextLink>
      </View>
      {children}
    </Row>
  </>
);

const styles = StyleSheet.create({
  title: { padding: 20, paddingBottom: 16 },
  button: { flexShrink: 1, margin: 0, paddingHorizontal: 16, fontSize: 14 },
  wrapping: { flexWrap: 'wrap' },
  // The link's touch zone is margin enough.
  linkAlone: { marginTop: -6, marginBottom: -8 },
});
