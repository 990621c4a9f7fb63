import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { WebPage } from '@/components/page/WebPage';
import { autopayStatusAddress } from '@/config/payments/payments';
import type { ShownPage } from '@/platform/views/webViewTypes';
import { useBackKey } from '@/routes/backKey';
import { replaceScreen } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';
import { ifStillSignedIn, updateStatusAutopay } from '@/store/payments/autopay/autoPayForm.requests';
import type { AutopayPageDetails } from '@/store/payments/autopay/autopayIpay88';
import { askToLeaveGateway, logPageFailure, tellAppMissing, withdrawQuestion } from '@/store/payments/finishPayment';
import { autopayAddress, isAt, isErrorTitle } from '@/store/payments/gatewayAddress';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** How long the back end gets to hear from the gateway, and a response page to lead on. */
const WAIT_MS = 10_000;

const leave = ifStillSignedIn(() => replaceScreen('AccountEdit'));

const endings = {
  registered: () => dialogBoxList('AUTOPAYMOBILE_SUCCESS_AUTOPAY_SUBMISSION', leave),
  declined: () => dialogBoxList('AUTOPAYMOBILE_INVALID_CREDIT_CARD', leave),
  cancelled: leave,
  failed: () => dialogBoxList('GENERIC_ERROR_DIALOG', leave),
};

type Ending = keyof typeof endings;

// What an address says. Of several marks the first one here counts.
const responseMarks = {
  BankDeclinedTransaction: 'declined',
  CustomerCancelTransaction: 'cancelled',
  'STATUS=S': 'registered',
} as const;
const returnMarks = { 'STATUS=F': 'failed', 'STATUS=S': 'registered' } as const;

const endingIn = (address: string, marks: Record<string, Ending>) =>
  Object.entries(marks).find(([mark]) => address.includes(mark))?.[1];

/**
 * Watches the gateway's page, and tells one result. Any page can forge an address: it only picks the dialog, and what
 * has become of autopay is asked of the back end.
 */
function useResult(responseAddress: string | undefined) {
  const dispatch = useAppDispatch();
  const hasEnded = useRef(false);
  /** What the return address has said: a page that breaks after it changes nothing. */
  const returned = useRef<Ending>(undefined);
  const [waiting, setWaiting] = useState<Ending>();

  const end = useCallback(
    (ending: Ending) => {
      if (hasEnded.current) return;
      hasEnded.current = true;
      dispatch(withdrawQuestion());
      void dispatch(updateStatusAutopay());
      endings[ending]();
    },
    [dispatch],
  );

  useFocusEffect(
    useCallback(() => {
      if (!waiting) return;
      const timer = setTimeout(() => end(waiting), WAIT_MS);
      return () => clearTimeout(timer);
    }, [waiting, end]),
  );

  function follow(address: string) {
    if (isAt(address, autopayStatusAddress)) returned.current ??= endingIn(address, returnMarks);
    if (returned.current) setWaiting(returned.current);
  }

  function look({ address, title }: ShownPage) {
    const isResponse = isAt(address, responseAddress);
    const ending = isResponse && endingIn(address, responseMarks);
    if (ending) end(ending);
    if (isErrorTitle(title)) giveUp({ address, title });
    if (!isResponse || hasEnded.current) return;
    void dispatch(updateStatusAutopay());
    setWaiting(returned.current ?? 'failed');
  }

  function giveUp({ title }: ShownPage) {
    logPageFailure(title);
    if (!returned.current) end('failed');
  }

  return { follow, look, giveUp, cancel: () => end('cancelled') };
}

function Gateway({ details }: { details: AutopayPageDetails }) {
  const dispatch = useAppDispatch();
  const address = useAppSelector((state) => autopayAddress(details, state.persist.profile));
  // A renewed token may bring another name: the page must not begin again for that.
  const [source] = useState({ address });
  const { follow, look, giveUp, cancel } = useResult(details.ResponseUrl);
  useBackKey(() => askToLeaveGateway(cancel));
  useWayOut({ question: 'CANCEL_PAYMENT', leave: () => dispatch(updateStatusAutopay()) });

  return (
    <>
      <Header isSolid caption="Autopay" />
      <WebPage
        isTrusted
        source={source}
        onAddress={follow}
        onLoad={look}
        onFailure={giveUp}
        onAppMissing={tellAppMissing}
      />
    </>
  );
}

/** The card gateway's own page, on which an account of the mobile system gets its card. */
export function AutoPayIpay88() {
  const details = useAppSelector((state) => state.payment.autopayIpay88.autopayCreateDetails);
  return (
    <Container>
      {details ? (
        <Gateway key={details.SRNumber} details={details} />
      ) : (
        <>
          <Header isSolid caption="Autopay" />
          <CommonPage pageType="isEmptyPage" type="Layout" />
        </>
      )}
    </Container>
  );
}
