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
  // What is due stands in the box until something is typed, also when it comes late.
  const form = useForm<{ amount?: string }>(
    {},
    ({ amount = due }) => ({ amount: amountMessage(amount, MISSING) }),
    'atOnce',
  );
  return (
    <>
      <AmountBox
        name="Amount"
        value={form.values.amount ?? due}
        onChange={(text) => form.handleChange('amount')(wholeSen(text))}
        error={form.errors.amount}
      />
      <ButtonGradient onPress={form.handleSubmit(({ amount = due }) => onPay(amount))} style={{ margin: 0 }}>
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
  // The bills are gone while they load again: only another amount replaces what has been typed, not the first to come.
  const [due, setDue] = useState(outstanding);
  const [form, setForm] = useState(0);
  if (outstanding && outstanding !== due) {
    setDue(outstanding);
    if (due) setForm(form + 1);
  }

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
        <AmountForm key={form} due={due} onPay={pay} />
      </ScrollView>
    </Sheet>
  );
}
