import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/base/pictures/icons';
import { Section } from '@/components/base/Section';
import { ContentTitle, Intro } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { CardView } from '@/components/lists/CardView';
import { PageBody } from '@/components/page/PageBody';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { type DetailRow, PaymentDetails, ResultSign } from '@/components/payments/PaymentDetails';
import { paymentResults, type ResultName } from '@/config/payments/payments';
import { resetStack } from '@/routes/navigate';
import type { PaymentStatus } from '@/services/types/payments';
import { patterns, readDate, showDate } from '@/utils/dates';
import { amountOf, NO_AMOUNT_YET, toPriceFormat } from '@/utils/price';
import { fill } from '@/utils/text';

const paidAmount = ({ paid_amount }: PaymentStatus) => toPriceFormat(amountOf(paid_amount));

/** The rows that all results have in the same form. */
export const commonRows = (answer: PaymentStatus) => ({
  receipt: { label: 'Receipt Number', value: answer.transaction_no },
  // Of a payment that the back end has said nothing about, "RM 0.00" would claim that nothing was charged.
  amount: { label: 'Amount', value: answer.status || answer.paid_amount ? `RM ${paidAmount(answer)}` : NO_AMOUNT_YET },
  paidAccount: Boolean(answer.account) && { label: answer.account ?? '', value: `RM ${paidAmount(answer)}` },
  date: {
    label: 'Payment Date',
    value: showDate(readDate(answer.payment_date, 'DD-MM-YYYY HH:mm:ss') ?? new Date(), patterns.dueDate),
  },
  method: answer.payment_method != null && { label: 'Payment Method', value: answer.payment_method || 'NA' },
  reference: answer.ref_no != null && { label: 'Reference Number', value: answer.ref_no || 'NA' },
});

interface Props {
  isAsking: boolean;
  isSettling?: boolean;
  result: ResultName;
  answer: PaymentStatus;
  rows: (DetailRow | false)[];
  /** While the result is open the money may have been taken: the payer can ask again, and not pay again. */
  askAgain?: () => void;
  /** Scrolls with the result, under its rows. */
  children?: ReactNode;
  /** Stays at the foot of the page. */
  footer?: ReactNode;
}

/** How a payment went. */
export function PaymentResult({ isAsking, isSettling, result, answer, rows, askAgain, children, footer }: Props) {
  if (isAsking) return <LoadingActivityIndicator />;
  if (isSettling) return <LoadingActivityIndicator bottomText="Hold on, this may take some time" />;

  const { title, line, note, ...sign } = paymentResults[result];
  const values = { amount: paidAmount(answer), payer: answer.customer_name ? `${answer.customer_name}. ` : '' };
  return (
    <>
      <PageBody gap={24}>
        <View style={styles.verdict}>
          <ResultSign {...sign} />
          <ContentTitle isCentred text={title} />
          <Text isBold type={{ textSize: 'SubHeadline' }} style={styles.line}>
            {fill(line, values)}
          </Text>
          <Intro isCentred>{fill(note, values)}</Intro>
        </View>
        <PaymentDetails rows={rows} />
        {children}
        {askAgain && <NextStep label="Check Again" onPress={askAgain} />}
      </PageBody>
      {footer}
    </>
  );
}

/** What the payer may do next. */
export function NextStep({ label, onPress }: { label: string; onPress: () => void }) {
  const { iconColor } = useTheme();
  return (
    <Section title="Would you like to">
      <CardView aria-label={label} isStill onPress={onPress} style={styles.step}>
        <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
          {label}
        </Text>
        <ArrowRight color={iconColor} />
      </CardView>
    </Section>
  );
}

export function PayAgain({ result }: { result: ResultName }) {
  if (result === 'UNKNOWN') return null;
  // The Pay screen that is still open has the paid account chosen, at its old amount.
  const payAgain = () => resetStack('PayScreen', { deeplinkParam: false });
  const isUnderWay = result === 'SUCCESSFUL' || result === 'PENDING';
  return <NextStep label={isUnderWay ? 'Make another payment' : 'Try Again'} onPress={payAgain} />;
}

const styles = StyleSheet.create({
  verdict: { gap: 6 },
  line: { lineHeight: 21, textAlign: 'center' },
  step: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 15 },
});
