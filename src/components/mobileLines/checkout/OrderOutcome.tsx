import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RuledSection, Section, SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { FramedInput } from '@/components/forms/FramedInput';
import { Stars } from '@/components/forms/Stars';
import { OrderItem, RequestSubmitted } from '@/components/page/RequestSubmitted';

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
    <RequestSubmitted picture={picture} heading={title} texts={[text]}>
      <OrderItem label="Order Number" refId={orderNumber} />
      <Section title="YOUR ORDER">{lines}</Section>
      <RuledSection title="PAYMENT">{amounts}</RuledSection>
      <View style={[styles.rating, { backgroundColor: colors.backgroundColor1 }]}>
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
    </RequestSubmitted>
  );
}

const styles = StyleSheet.create({
  rating: { gap: 16, padding: 16, borderRadius: 10 },
  centred: { textAlign: 'center' },
  text: { lineHeight: 20, textAlign: 'center' },
});
