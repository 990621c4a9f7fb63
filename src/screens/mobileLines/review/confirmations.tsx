/*
 * Draws the page that closes an order, for a change of plan and for added lines alike. Two
 * exported pages share one inner component: each hands it a reference and the thanks to show, one
 * taking the reference from the store, the other from the route's parameters. The rest, such as
 * whether the order is still loading or has failed, the inner component reads from the store
 * itself. Both ways home give up the order first.
 */
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { Header } from '@/components/page/Header';
import { ReferenceCard, RequestSubmitted } from '@/components/page/RequestSubmitted';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { useWayHome } from '@/components/page/useWayHome';
import { settings } from '@/config/settings';
import { useBackKey } from '@/routes/backKey';
import { goHome, useParams } from '@/routes/navigate';
import { CartDetails } from '@/screens/mobileLines/review/CartDetails';
import { DeliveryAddress, PersonalDetails } from '@/screens/mobileLines/review/customerBlocks';
import { FoldedBlock } from '@/screens/mobileLines/review/orderText';
import { ReviewAddSuppComponent } from '@/screens/mobileLines/review/ReviewAddSuppComponent';
import { planChangeLine } from '@/store/mobileLines/cart/managePlan';
import { leaveOrder } from '@/store/mobileLines/checkout/leaveOrder';
import { hasOrderToShow } from '@/store/mobileLines/checkout/orderFlows';
import { useAppDispatch, useAppSelector } from '@/store/store';

const FAILED =
  'We are unable to process your order at this moment. You can try again in a few minutes. If the problem still persist, kindly chat with us for assistance.';

const ORDERED =
  'Thank you for choosing Zelvo Mobile. We have received your order and it is being processed. An email confirmation will be sent to you shortly.';

/**
 * Each entry is handed on as a text of its own, whereas the other thanks are a single text in a
 * list.
 */
const REQUESTED = [
  "We're delighted to assist you!",
  `Your request will receive the utmost attention. Our Zelvo Representative will be reaching out to you via ${settings.callBackNumber} within 3-5 working days, if necessary, to get further details.`,
  'Thank you and have a good day!',
];

/**
 * `thanks` is shown unless the order failed; then one failure text takes its place. The reference,
 * the summary and the personal details stay on the page in both cases.
 */
function Confirmation({ orderId, thanks }: { orderId: string | null; thanks: string[] }) {
  const dispatch = useAppDispatch();
  const { isLoading, orderConfirmation } = useAppSelector(({ accounts }) => accounts.registerProfile);
  const isForLines = useAppSelector(({ verdo }) => verdo.verdo.flowType === 'ADD_SUPP_LINE');
  // A change of plan has something to deliver only with a device on its line, so the address is
  // left out without one. Added lines show it regardless.
  const hasDevice = useAppSelector((state) => Boolean(planChangeLine(state)?.deviceAddOn));
  const hasFailed = Boolean(orderConfirmation.error);
  // Used as the heading only when `hasFailed` is true.
  const failure = isForLines ? 'Something Went Wrong' : 'Change Plan Unsuccessful';

  const onHome = useWayHome({ leave: () => dispatch(leaveOrder('confirmationHome')) });
  // Behind this page lies the review, whose button would send the order, or have it paid, once more.
  useBackKey(isLoading ? undefined : onHome);

  // The order is left before the move home, under another reason than the one the header's way
  // home gives.
  function finish() {
    dispatch(leaveOrder('finished'));
    goHome();
  }

  // This return has to stay below the hooks: React needs the same hooks in the same order on each
  // render, and `isLoading` changes while the page is open.
  if (isLoading) return <LoadingActivityIndicator bottomText="Hold on tight, it may take a while" />;
  return (
    <>
      <Header hideIcon onHome={onHome} />
      <RequestSubmitted heading={hasFailed ? failure : 'Order Submitted'} texts={hasFailed ? [FAILED] : thanks}>
        <ReferenceCard label="Order ID" glyph="ionic:checkmark-circle" refId={orderId} />
        <FoldedBlock title="Order Summary">{isForLines ? <ReviewAddSuppComponent /> : <CartDetails />}</FoldedBlock>
        <PersonalDetails />
        {(isForLines || hasDevice) && <DeliveryAddress />}
      </RequestSubmitted>
      <BottomActionButton content="BACK TO HOME" onPress={finish} />
    </>
  );
}

/** The last page of an order that the order system has taken. */
export function ConfirmationChangePlan() {
  // May be null, which the reference card is then given as it is.
  const transactionId = useAppSelector(({ verdo }) => verdo.verdo.transactionId);
  return (
    <OrderPage isRunning={hasOrderToShow}>
      <Confirmation orderId={transactionId} thanks={[ORDERED]} />
    </OrderPage>
  );
}

/** The last page of a change of plan that the order team is asked for. */
export function FRELConfirmation() {
  // The reference comes with the navigation from the review's submit, not from the store.
  const { frelId } = useParams('FRELConfirmation');
  return (
    <OrderPage isRunning={hasOrderToShow}>
      <Confirmation orderId={frelId} thanks={REQUESTED} />
    </OrderPage>
  );
}
