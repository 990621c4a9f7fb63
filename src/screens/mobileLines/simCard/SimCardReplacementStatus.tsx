/*
 * Closes a SIM card replacement by showing the order's number and where the card goes. It asks for
 * nothing itself: the number comes from the store, and so do the billing address and the delivery
 * choice, which the form put there while it was open.
 */
import { ServicePage } from '@/components/accounts/ServicePage';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { ModalBottom } from '@/components/overlays/ModalBottom';
import { StatusHeader } from '@/components/page/Header';
import { OrderItem, RequestSubmitted } from '@/components/page/RequestSubmitted';
import { CommonPage } from '@/components/page/states/CommonPage';
import { useBackKey } from '@/routes/backKey';
import { goHome } from '@/routes/navigate';
import { useAppSelector } from '@/store/store';

function Completed({ line }: { line: string }) {
  const { orderId, isSameAsBillingAddress, billingAddress, deliveryInfo } = useAppSelector(
    (state) => state.accounts.simCard,
  );
  // Without an order number there is nothing to confirm, so an empty page is shown instead of a
  // success.
  if (!orderId) return <CommonPage pageType="isEmptyPage" type="Layout" />;
  return (
    <>
      <RequestSubmitted
        picture="ionic:checkmark-done"
        heading="Your request has been completed!"
        texts={['We will send your request confirmation via email. Have a nice day ahead!']}
      >
        <OrderItem
          refId={orderId}
          items={[
            { label: 'ITEM', value: `Sim Card Replacement for +6${line}` },
            { label: 'DELIVERY ADDRESS', value: isSameAsBillingAddress ? billingAddress : deliveryInfo?.fullAddress },
          ]}
        />
      </RequestSubmitted>
      <BottomActionButton content="BACK TO HOME" onPress={goHome} />
      <ModalBottom />
    </>
  );
}

/** Tells by which number the order of a SIM card is known. No way leads back to the form that has been sent. */
export function SimCardReplacementStatus() {
  // The same function serves the back key and the button at the bottom, so both end on the home
  // page.
  useBackKey(goHome);
  return (
    <ServicePage header={<StatusHeader caption="Completed" isSolid isBorderless />}>
      {({ serviceObj }) => <Completed line={serviceObj.ServiceID} />}
    </ServicePage>
  );
}
