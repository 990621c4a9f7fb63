import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { WebPage } from '@/components/page/WebPage';
import { returnAddress, returnAddress5g } from '@/config/payments/payments';
import type { ShownPage } from '@/platform/views/webViewTypes';
import type { CreateDetails } from '@/services/types/payments';
import { finishPayment, logPageFailure, tellAppMissing } from '@/store/payments/finishPayment';
import { isAt, isErrorTitle } from '@/store/payments/gatewayAddress';
import { useAppDispatch } from '@/store/store';

/** How long the response page of iPay88 gets to send the customer back by itself. */
const RESPONSE_WAIT_MS = 25_000;

interface Props {
  paymentData: CreateDetails;
  /** The whole address of the gateway's page. */
  urlParams: string;
}

function Gateway({ paymentData, urlParams }: Props) {
  const dispatch = useAppDispatch();
  const hasEnded = useRef(false);
  const [isResponding, setIsResponding] = useState(false);

  const finish = useCallback(
    (error?: string) => {
      if (hasEnded.current) return;
      hasEnded.current = true;
      setIsResponding(false);
      dispatch(finishPayment(error));
    },
    [dispatch],
  );

  useFocusEffect(
    useCallback(() => {
      if (!isResponding) return;
      const timer = setTimeout(() => finish(), RESPONSE_WAIT_MS);
      return () => clearTimeout(timer);
    }, [isResponding, finish]),
  );

  function follow(address: string) {
    if (isAt(address, returnAddress) || isAt(address, returnAddress5g)) finish();
  }

  function look({ address, title }: ShownPage) {
    if (isErrorTitle(title)) {
      logPageFailure(title);
      finish(title);
    } else if (!hasEnded.current && 'responseUrl' in paymentData && isAt(address, paymentData.responseUrl)) {
      setIsResponding(true);
    }
  }

  function giveUp({ title }: ShownPage) {
    logPageFailure(title);
    finish();
  }

  return (
    <WebPage
      isTrusted
      source={{ address: urlParams }}
      onAddress={follow}
      onLoad={look}
      onFailure={giveUp}
      onAppMissing={tellAppMissing}
    />
  );
}

/**
 * A gateway's page, watched until the customer comes back from it or it breaks. That only ends the payment, once: how
 * it went is for the back end to say. The address holds the transaction's id, so the next payment starts afresh.
 */
export const PaymentGatewayComponent = (props: Props) => <Gateway key={props.urlParams} {...props} />;
