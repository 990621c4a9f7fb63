import { useEffect, useState } from 'react';

import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { PaymentGatewayComponent } from '@/components/payments/PaymentGatewayComponent';
import { useOwnPayment } from '@/components/payments/useOwnPayment';
import { useBackKey } from '@/routes/backKey';
import { navigate } from '@/routes/navigate';
import { Maintenance } from '@/screens/core/Maintenance';
import type { CreateDetails } from '@/services/types/payments';
import { getAccountMainV3 } from '@/store/accounts/details.requests';
import { maintenanceFor } from '@/store/core/screenMaintenance';
import { checkMaintenanceScreen } from '@/store/core/screenMaintenance.requests';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { ipay88Address, vemuAddress } from '@/store/payments/gatewayAddress';
import { isForNoOrder } from '@/store/payments/orders';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

interface Props {
  /** Nothing for the details of the other gateway. */
  addressOf: (details: CreateDetails) => string | undefined;
  /** What the back key does in the middle of a payment; without it, nothing. */
  onBackKey?: () => void;
}

function GatewayScreen({ addressOf, onBackKey }: Props) {
  const dispatch = useAppDispatch();
  const { createDetails, transId } = useOwnPayment(isForNoOrder) ?? {};
  const maintenance = useAppSelector((state) => maintenanceFor(state, 'Pay'));
  /** The payment whose card or bank is being asked for: the arrow must not lead away from that. */
  const [entered, setEntered] = useState<typeof transId>();
  const address = createDetails && addressOf(createDetails);
  const isPaying = Boolean(address) && !maintenance;

  useEffect(() => void dispatch(checkMaintenanceScreen()), [dispatch]);
  useBackKey(onBackKey, isPaying);

  return (
    <Container>
      <Header isSolid caption="Payment Gateway" hideIcon={isPaying && entered === transId} />
      {!address && <CommonPage pageType="isEmptyPage" type="Layout" />}
      {address &&
        (maintenance ? (
          <Maintenance data={maintenance} />
        ) : (
          <PaymentGatewayComponent
            paymentData={createDetails}
            urlParams={address}
            enableBack={(isShown) => setEntered(isShown ? undefined : transId)}
          />
        ))}
    </Container>
  );
}

/** The operator's own gateway, for bills and deposits. */
export function PaymentGatewayVemu() {
  const hasEmail = useAppSelector((state) => Boolean(state.persist.profile.email));
  const isSignedIn = useIsSignedIn();
  const indicators = hasEmail ? {} : { PYMT_IND: '', PYMT_CRITERIA: '' };

  function cancel() {
    navigate('Account');
    // The bank may have taken the money already: the bill must not go on asking for its old amount.
    if (isSignedIn) void getAccountMainV3();
  }

  return (
    <GatewayScreen
      addressOf={(details) => ('VEMU_URL' in details ? vemuAddress({ ...details, ...indicators }) : undefined)}
      onBackKey={() => dialogBoxList('CANCEL_PAYMENT', cancel)}
    />
  );
}

/** The outside gateway for cards. */
export const PaymentGatewayIpay88 = () => (
  <GatewayScreen addressOf={(details) => ('paymentUrl' in details ? ipay88Address(details) : undefined)} />
);
