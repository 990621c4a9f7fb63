import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import type { DetailRow } from '@/components/payments/PaymentDetails';
import { commonRows, NextStep, PayAgain, PaymentResult } from '@/components/payments/PaymentResult';
import { useOwnPayment } from '@/components/payments/useOwnPayment';
import { usePaymentResult } from '@/components/payments/usePaymentResult';
import { FeedbackForm } from '@/components/support/FeedbackForm';
import { useBackKey } from '@/routes/backKey';
import { navigate, resetStack } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';
import { ThankYouSpecialOffer } from '@/screens/payments/result/ThankYouSpecialOffer';
import { listOf } from '@/services/answers';
import type { PaymentStatus } from '@/services/types/payments';
import { getAccountMainV3 } from '@/store/accounts/details.requests';
import { getFavouriteAccountHomev2 } from '@/store/accounts/favourite.requests';
import { getHomeGreetings } from '@/store/home/greetings.requests';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import type { Payment } from '@/store/payments/global';
import { isForNoOrder } from '@/store/payments/orders';
import { activateRoaming, logResult } from '@/store/payments/receipt';
import { useAppDispatch } from '@/store/store';

const WALLET = 'TNG eWallet';

function rowsOf(answer: PaymentStatus, error: string | null): (DetailRow | false)[] {
  const { receipt, amount, date, method, reference } = commonRows(answer);
  const { account, payment_method, status } = answer;
  const accounts = listOf(answer.accountDetails);
  return [
    receipt,
    { ...amount, label: 'Paid Amount' },
    Boolean(account) && { label: 'Account No.', value: account },
    ...accounts.map((paid) =>
      accounts.length === 1
        ? { label: 'Account No.', value: paid.account }
        : { label: paid.account, value: `RM ${paid.amount}`, isTicked: status === 'SUCCESSFUL' },
    ),
    date,
    method && (payment_method === '18' ? { ...method, value: WALLET } : method),
    payment_method !== 'Credit Card' && payment_method !== WALLET && reference,
    Boolean(error) && { label: 'Error Message', value: error },
  ];
}

function Receipt({ payment }: { payment: Payment }) {
  const dispatch = useAppDispatch();
  const { webViewError } = payment;
  const isDeposit = payment.kind === 'deposit';
  const changesAccounts = useIsSignedIn() && !isDeposit;
  const [isUnsent, setIsUnsent] = useState(false);
  const switchOn = async () => setIsUnsent(!(await dispatch(activateRoaming(payment))));
  // Roaming is asked for as soon as its deposit is known to be good, wherever the customer goes from here.
  const outcome = usePaymentResult(payment, isDeposit ? switchOn : changesAccounts ? getAccountMainV3 : undefined);
  const { isAsking, answer, result } = outcome;
  const isPaid = result === 'SUCCESSFUL';

  const onResult = useEffectEvent(() => {
    dispatch(logResult(payment, result, answer));
    // Only the list can say what is still to be paid; while the bank has not decided, not even that.
    if (!isPaid && result !== 'PENDING' && changesAccounts) void getAccountMainV3();
    // One of Home's greetings may remind of this bill.
    if (isPaid && changesAccounts) void dispatch(getHomeGreetings());
  });
  useEffect(() => {
    if (!isAsking) onResult();
  }, [isAsking]);

  const hasLeft = useRef(false);
  function leave() {
    if (hasLeft.current) return;
    hasLeft.current = true;
    if (isPaid && changesAccounts) void dispatch(getFavouriteAccountHomev2());
    if (isDeposit && (isPaid || result === 'UNSUCCESSFUL')) navigate('AccountDetails');
    else navigate('Home');
  }
  // Nobody leaves before it is known whether a deposit was paid.
  const goOn = () => {
    if (isDeposit && isPaid) leave();
    else navigate('Account');
  };
  useBackKey(isDeposit && isAsking ? undefined : goOn);
  useWayOut({ question: isUnsent ? 'LEAVE_PAGE' : undefined });
  return (
    <Container>
      <Header hideIcon caption="Receipt" onShare={(!outcome.isSettling && answer.transaction_no) || undefined} />
      <PaymentResult
        {...outcome}
        result={isUnsent ? 'UNSENT_ORDER' : result}
        rows={rowsOf(answer, result === 'ERROR' ? webViewError : null)}
        footer={
          <>
            {isPaid && !isUnsent && <FeedbackForm />}
            <BottomActionButton content={isDeposit ? 'BACK TO APP' : 'BACK TO HOME'} onPress={leave} />
          </>
        }
      >
        {isUnsent && <NextStep label="Send Order" onPress={() => void switchOn()} />}
        <ThankYouSpecialOffer />
        {!isDeposit && <PayAgain result={result} />}
      </PaymentResult>
    </Container>
  );
}

/** The receipt that ends the payment of bills or of a roaming deposit. Without a payment it leads to where one begins. */
export function PaymentStatusScreen() {
  const payment = useOwnPayment(isForNoOrder);
  useFocusEffect(
    useCallback(() => {
      if (!payment) resetStack('PayScreen');
    }, [payment]),
  );
  return payment ? <Receipt key={payment.transId} payment={payment} /> : <Container />;
}
