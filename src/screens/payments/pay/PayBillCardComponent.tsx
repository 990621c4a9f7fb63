import { useState } from 'react';
import { AccountRow } from '@/components/accounts/AccountRow';
import { Text } from '@/components/base/Text';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { useForm } from '@/components/forms/useForm';
import { Sheet } from '@/components/overlays/Sheet';
import { ScrollView } from '@/components/page/ScrollView';
import { AmountBox } from '@/screens/payments/pay/AmountBox';
import { amountMessage, MISSING, wholeSen } from '@/screens/payments/pay/amountRules';
import type { BillingRecord } from '@/services/types/accounts';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { askIfTerminated, confirmPayment, payAccount } from '@/store/payments/payAccounts';
import { useAppDispatch } from '@/store/store';
import { NO_AMOUNT_YET } from '@/utils/price';

function AmountForm({ due, onPay }: { due: string; onPay: (amount: string) => void }) {
  const form = useForm({ amount: due }, ({ amount }) => ({ amount: amountMessage(amount, MISSING) }), 'atOnce');
  return (
    <>
      <AmountBox
        name="Amount"
        value={form.values.amount}
        onChange={(text) => form.handleChange('amount')(wholeSen(text))}
        error={form.errors.amount}
      />
      <ButtonGradient onPress={form.handleSubmit(({ amount }) => onPay(amount))} style={{ margin: 0 }}>
        Pay
      </ButtonGradient>
    </>
  );
}

interface Props {
  baInfo: AccountCard;
  billings: BillingRecord | null;
  /** Hides the sheet. */
  setPayBillCardVisibility: () => void;
}

/** The sheet over the summary of an account, in which the customer says how much of it they pay. */
export function PayBillCardComponent({ baInfo, billings, setPayBillCardVisibility: hide }: Props) {
  const dispatch = useAppDispatch();
  const { billingNo = '', billingAccountNumber: number, SystemName, isNonOwnerAccount, nickname } = baInfo;
  const { OutstandingAmount = '' } = billings?.LatestDueUnbilledUsage || {};
  const outstanding = String(OutstandingAmount ?? '').replaceAll(',', '');
  // The bills are gone while they load again: only another amount replaces what has been typed.
  const [due, setDue] = useState(outstanding);
  if (outstanding && outstanding !== due) setDue(outstanding);

  function pay(amount: string) {
    hide();
    const bill = { billNo: billingNo, billingAccountNo: number, amount };
    confirmPayment(askIfTerminated(baInfo), () => dispatch(payAccount(bill, isNonOwnerAccount)));
  }

  return (
    <Sheet title="Pay Bill" onClose={hide}>
      <ScrollView contentContainerStyle={{ gap: 20, paddingHorizontal: 20, paddingBottom: 12 }}>
        <AccountRow kind={SystemName === 'QUASOR' ? 'isMobile' : 'isZelvo'} label={nickname} number={number} />
        {baInfo.amount === NO_AMOUNT_YET && (
          <Text isBold type={{ textSize: 'BigTitle' }}>
            {NO_AMOUNT_YET}
          </Text>
        )}
        <AmountForm key={due} due={due} onPay={pay} />
      </ScrollView>
    </Sheet>
  );
}
