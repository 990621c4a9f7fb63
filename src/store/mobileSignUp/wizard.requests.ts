import { TealiumService } from '@/platform/vendors/tealiumService';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { logEvent } from '@/store/analytics/firebase.requests';
import { guard, single } from '@/store/guards';
import { convertIDAASTOJWT } from '@/store/identity/profile.signIn';
import { checkoutSteps, deliveryMethods, paymentPositions } from '@/store/mobileLines/checkout/checkoutState';
import { isChangeOfPlan, setCartEmptyOstra, signUpLines } from '@/store/mobileSignUp/managePlan';
import {
  requestProceedToPayment,
  requestTryAgainCreatedetailsOstra,
  reserveNumber,
  secureDevice,
  submitOrder,
} from '@/store/mobileSignUp/order.requests';
import { isExempt } from '@/store/mobileSignUp/ostra';
import {
  paymentCalculation,
  retrieveTransactionRecord,
  updateTransactionRecordOstra,
} from '@/store/mobileSignUp/record.requests';
import {
  resetRegisterDataOstra,
  setCurrentPositionOstra,
  setPaymentPosition,
} from '@/store/mobileSignUp/registerProfile';
import { retrieveQuasorDeliveryInfo } from '@/store/mobileSignUp/registerProfile.requests';
import { sendAgain } from '@/store/payments/finishPayment';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { isForeigner } from '@/utils/products/mobileOrder';

// What the buttons of the sign-up's checkout do, from the user agreement to the rating.

const onePress = guard();

/** The sequence of a button. One runs at a time, under one overlay. */
const press = <Result>(sequence: AppThunk<Promise<Result>>) =>
  single(() => (dispatch) => withBusy(() => dispatch(sequence)), onePress);

const save = (step: 'CS' | 'RP' | 'DEL' | 'FO-1' | 'FO') => updateTransactionRecordOstra({ status: 1, step });

const tagStep = (checkout_step: number, screen_name: string, more?: object) =>
  TealiumService.trackEvent('checkout_view', { tealium_event: 'checkout_view', screen_name, checkout_step, ...more });

const tellEngagement =
  (id: 'QO31' | 'PN33' | 'PN34' | 'PN35'): AppThunk =>
  (dispatch, getState) =>
    dispatch(moeAnalyticsLog({ id, screenName: getState().nav.activeScreen }));

/** Has the back end keep the cart and price it. Resolves to whether the wizard can open. */
export const prepareCheckout = press(async (dispatch) => {
  if (!(await dispatch(convertIDAASTOJWT())).ok) return false;
  if (!(await dispatch(save('CS'))).ok) return false;
  if (!(await dispatch(paymentCalculation())).ok) return false;
  return (await dispatch(retrieveTransactionRecord())).ok;
});

/** The wizard begins at its first step, wherever it was left. */
export const enterCheckout = (): AppThunk => (dispatch, getState) => {
  const wasAtStart = getState().ostra.registerProfile.currentPosition === checkoutSteps.profile;
  dispatch(resetRegisterDataOstra());
  if (wasAtStart) dispatch(moeAnalyticsLog({ screenName: 'MobilePersonalDetail' }));
};

/**
 * A link or a message can lead out of the wizard past its own exits. Lines that may have been paid for or ordered must
 * not be left for the next sign-up.
 */
export const closeCheckout = (): AppThunk => (dispatch, getState) => {
  if (getState().ostra.registerProfile.currentPosition >= checkoutSteps.payment) dispatch(setCartEmptyOstra());
};

export const submitProfile = press(async (dispatch, getState) => {
  const { registerProfile, deposit } = getState().ostra.registerProfile;
  if (isForeigner(registerProfile.idType) && !isChangeOfPlan(getState())) {
    dialogBoxList('OSTRA_FOREIGNER_DEPOSIT', null, deposit.DepositFee ?? 0);
  }
  tagStep(2, 'Customer Profile');
  await dispatch(save('RP'));
});

export const submitCollection = press(async (dispatch, getState) => {
  const isDoorstep = getState().ostra.registerProfile.selectedDeliveryIndex === deliveryMethods.doorstep;
  if (isDoorstep && !(await dispatch(retrieveQuasorDeliveryInfo()))) return;
  tagStep(3, 'Cart - Collection Method');
  await dispatch(save('DEL'));
});

export const submitSummary = press(async (dispatch, getState) => {
  const state = getState();
  dispatch(tellEngagement('QO31'));
  tagStep(4, 'Cart - Finalize Order');
  if (state.ostra.registerProfile.paymentDetails.grandTotal !== 0) {
    await dispatch(requestProceedToPayment());
  } else if (isExempt(state) && signUpLines(state)[0]?.type === 'New Number') {
    dispatch(tellEngagement('QO31'));
    await dispatch(reserveNumber());
  } else if ((await dispatch(save('FO-1'))).ok && (await dispatch(secureDevice()))) {
    await dispatch(submitOrder());
  }
});

const paymentEvents = { SUCCESSFUL: 'PN33', PENDING: 'PN34', UNSUCCESSFUL: 'PN35' } as const;

/** How the sign-up's payment went, once the back end has said so. The status of any other payment does not count. */
export function signUpPaymentStatus({ payment }: RootState) {
  const { kind, isLoading, paymentStatus } = payment.global;
  const { status } = paymentStatus;
  const isKnown = status === 'SUCCESSFUL' || status === 'PENDING' || status === 'UNSUCCESSFUL';
  return kind === 'signUp' && !isLoading && isKnown ? status : undefined;
}

/** Goes on from the payment's result: to the confirmation, to a new payment, or to another try at sending the order. */
export const followPayment = press(async (dispatch, getState) => {
  const status = signUpPaymentStatus(getState());
  tagStep(5, 'Cart - Submit Order', { payment_status: status });
  if (!status) return;
  logEvent(paymentEvents[status]);
  dispatch(tellEngagement(paymentEvents[status]));
  if (status === 'UNSUCCESSFUL') return void (await dispatch(requestTryAgainCreatedetailsOstra()));
  if (status === 'PENDING') return;

  const { transId, submission } = getState().payment.global;
  if (submission === 'UNSENT') return void (await dispatch(sendAgain(transId)));
  dispatch(setCurrentPositionOstra(checkoutSteps.confirmation));
  dispatch(setPaymentPosition(paymentPositions.handled));
});

export const submitRating = press(async (dispatch) => {
  tagStep(6, 'Cart - Order Confirmation');
  // Else the next sign-up would order these lines again.
  if ((await dispatch(save('FO'))).ok) dispatch(setCartEmptyOstra());
});
