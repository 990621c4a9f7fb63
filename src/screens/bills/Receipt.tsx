import dayjs from 'dayjs';

import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { PaymentDetails, ResultSign } from '@/components/payments/PaymentDetails';
import { useParams } from '@/routes/navigate';
import { patterns, readDay } from '@/utils/dates';
import { showRinggit } from '@/utils/price';

/** One payment of an account's history. */
export function Receipt() {
  const { ReceiptNumber, PaymentAmount, AccountNo, TransactionDatetime, PaymentMode } =
    useParams('Receipt').paymentStatus;
  const day = TransactionDatetime ? readDay(TransactionDatetime) : dayjs();
  return (
    <Container>
      <Header caption="Receipt" onShare={`Receipt-${ReceiptNumber ?? ''}`} />
      <PageBody gap={28}>
        <ResultSign sign="check" fill="green" />
        <PaymentDetails
          rows={[
            { label: 'Receipt Number', value: ReceiptNumber },
            { label: 'Paid Amount', value: showRinggit(PaymentAmount) },
            AccountNo !== undefined && { label: 'Account No.', value: AccountNo },
            { label: 'Payment Date', value: day?.format(patterns.dueDate) ?? TransactionDatetime },
            PaymentMode !== undefined && { label: 'Payment Method', value: PaymentMode || 'NA' },
          ]}
        />
      </PageBody>
    </Container>
  );
}
