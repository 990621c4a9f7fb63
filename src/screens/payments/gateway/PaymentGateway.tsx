import { useEffect } from 'react';

import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { PaymentGatewayComponent } from '@/components/payments/PaymentGatewayComponent';
import { useOwnPayment } from '@/components/payments/useOwnPayment';
import { useBackKey } from '@/routes/backKey';
import { navigate } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';
import { Maintenance } from '@/screens/core/Maintenance';
import type { CreateDetails } from '@/services/types/payments';
import { getAccountMainV3 } from '@/store/accounts/details.requests';
import { maintenanceFor } from '@/store/core/screenMaintenance';
import { checkMaintenanceScreen } from '@/store/core/screenMaintenance.requests';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { askToLeaveGateway } from '@/store/payments/finishPayment';
import { ipay88Address, vemuAddress } from '@/store/payments/gatewayAddress';
import { rememberPayment } from '@/store/payments/opened.requests';
import { isForNoOrder } from '@/store/payments/orders';
import { settleDeposit } from '@/store/payments/receipt';
import { useAppDispatch, useAppSelector } from '@/store/store';

interface Props {
  /** Nothing for the details of the other gateway. */
  addressOf: (details: CreateDetails) => string | undefined;
}

function GatewayScreen({ addressOf }: Props) {
  const dispatch = useAppDispatch();
  const isSignedIn = useIsSignedIn();
  const payment = useOwnPayment(isForNoOrder);
  const createDetails = payment?.createDetails;
  const maintenance = useAppSelector((state) => maintenanceFor(state, 'Pay'));
  const address = createDetails && addressOf(createDetails);
  const isPaying = Boolean(address) && !maintenance;

  useEffect(() => void dispatch(checkMaintenanceScreen()), [dispatch]);
  useEffect(() => {
    if (isPaying && payment) dispatch(rememberPayment(payment));
  }, [dispatch, isPaying, payment]);

  const settle = () => {
    void dispatch(settleDeposit(payment));
    // The bank may have taken the money already: the bill must not go on asking for its old amount.
    if (isSignedIn && payment?.kind === 'bills') void getAccountMainV3();
  };
  function leave() {
    settle();
    navigate('Account');
  }
  useBackKey(() => askToLeaveGateway(leave), isPaying);
  useWayOut({ question: 'CANCEL_PAYMENT', leave: settle }, isPaying);

  return (
    <Container>
      <Header isSolid caption="Payment Gateway" />
      {!address && <CommonPage pageType="isEmptyPage" type="Layout" />}
      {address &&
        (maintenance ? (
          <Maintenance data={maintenance} />
        ) : (
          <PaymentGatewayComponent paymentData={createDetails} urlParams={address} />
        ))}
    </Container>
  );
}

/** The operator's own gateway, for bills and deposits. */
export function PaymentGatewayVemu() {
  const hasEmail = useAppSelector((state) => Boolean(state.persist.profile.email));
  const indicators = hasEmail ? {} : { PYMT_IND: '', PYMT_CRITERIA: '' };
  return (
    <GatewayScreen
      addressOf={(details) => ('VEMU_URL' in details ? vemuAddress({ ...details, ...indicators }) : undefined)}
    />
  );
}

/** The outside gateway for cards. */
export const PaymentGatewayIpay88 = () => (
  <GatewayScreen addressOf={(details) => ('paymentUrl' in details ? ipay88Address(details) : undefined)} />
);
