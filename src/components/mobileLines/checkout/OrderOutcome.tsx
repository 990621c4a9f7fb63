import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IllustrationBand } from '@/components/base/pictures/Illustration';
import { Rule, Section, SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { FramedInput } from '@/components/forms/FramedInput';
import { Stars } from '@/components/forms/Stars';
import { ScrollView } from '@/components/page/ScrollView';

const outcomes = {
  confirmed: {
    picture: 'ionic:bag-check',
    title: 'Order Confirmed',
    text: 'Thank you for your order. We’ve sent an order\nsummary and confirmation link to your email',
  },
  validating: {
    picture: 'ionic:hourglass',
    title: 'We are validating your order',
    text: 'Thank you for your order. Wait for your\norder summary and confirmation email.',
  },
} as const;

const QUESTION =
  'How easy was your experience in subscribing zelvo service online? \nRate your experience from \n1 (not so smooth) to 5 (super smooth)';

interface Props {
  /** Only an `error` of exactly false is a confirmed order. */
  confirmation: { error: unknown; rating: number; feedback: string };
  orderNumber: string | null | undefined;
  /** The rows under "YOUR ORDER". */
  lines: ReactNode;
  /** The rows under "PAYMENT". */
  amounts: ReactNode;
  onRating: (rating: number) => void;
  onFeedback: (feedback: string) => void;
}

/** The last step of a checkout: what became of the order, and how the customer liked ordering. */
export function OrderOutcome({ confirmation, orderNumber, lines, amounts, onRating, onFeedback }: Props) {
  const { colors } = useTheme();
  const { picture, title, text } = outcomes[confirmation.error === false ? 'confirmed' : 'validating'];
  return (
    <ScrollView>
      <IllustrationBand name={picture} />
      <View style={styles.page}>
        <Text role="heading" isBold type={{ textSize: 'Headline' }} style={styles.centred}>
          {title}
        </Text>
        <Text type={{ textSize: 'Description', textColor: 'grey' }} style={styles.text}>
          {text}
        </Text>
        <View style={[styles.number, { borderColor: colors.horizontalLineColor }]}>
          <Text type={{ textSize: 'Description2', textColor: 'grey' }}>Order Number</Text>
          <Text isBold selectable type={{ textSize: 'Header' }}>
            {orderNumber}
          </Text>
        </View>
        <Section title="YOUR ORDER">{lines}</Section>
        <Rule />
        <Section title="PAYMENT">{amounts}</Section>
      </View>
      <View style={[styles.page, { backgroundColor: colors.backgroundColor1 }]}>
        <SectionHeading style={styles.centred}>Tell us what you think</SectionHeading>
        <Text type={{ textSize: 'Description' }} style={styles.text}>
          {QUESTION}
        </Text>
        <Stars rating={confirmation.rating} onChange={onRating} />
        <FramedInput
          multiline
          aria-label="Feedback"
          placeholder="Write to us..."
          height={150}
          maxLength={256}
          value={confirmation.feedback}
          onChangeText={onFeedback}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 20 },
  centred: { textAlign: 'center' },
  text: { lineHeight: 20, textAlign: 'center' },
  number: { alignItems: 'center', gap: 4, padding: 12, borderWidth: 1, borderRadius: 10 },
});
