/*
 * Decides what happens when a review is left backwards, given up or submitted, with one set of
 * actions for a change of plan and one for added lines. Both sets have the same shape, so a review
 * can work with either. Whatever is reserved for the order, a device or new numbers, is let go on
 * the basis of the store's state, and so before the order itself is left. Submitting goes step by
 * step, and a step that yields nothing ends it.
 */
import { goBack, navigate } from '@/routes/navigate';
import { single } from '@/store/guards';
import { unfilterVerifiedCart } from '@/store/mobileLines/cart/addedLines';
import { addedLines, type PlanChangeLine, planChangeLine } from '@/store/mobileLines/cart/managePlan';
import { releaseNumbers } from '@/store/mobileLines/cart/numbers.requests';
import { updateCartWithoutDevice } from '@/store/mobileLines/cart/planChangeLine';
import { unlockDevice } from '@/store/mobileLines/checkout/deviceLock.requests';
import { leaveOrder } from '@/store/mobileLines/checkout/leaveOrder';
import { retrieveTransactionRecord } from '@/store/mobileLines/checkout/payment.requests';
import { retrieveQuasorDeliveryInfo } from '@/store/mobileLines/checkout/profile.requests';
import { updateTransactionRecord } from '@/store/mobileLines/checkout/record.requests';
import { isChangingPlan } from '@/store/mobileLines/plan/postpaidCOP';
import { type PlanChangeLead, requestCOPFREL } from '@/store/mobileLines/plan/postpaidCOP.requests';
import { resetPaymentStatus } from '@/store/payments/global';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { isVerified } from '@/utils/products/mobileCart';

/** What the way back and the button of a review do, and what becomes of the order when it is given up. */
export type ReviewActions = Record<'back' | 'abandon' | 'submit', () => AppThunk<unknown>>;

/** A device that the back end does not let go stays on the line. */
const releaseDevice = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // The device leaves the cart only after the unlock has succeeded; with no device on the line,
  // nothing is asked of the back end.
  if (planChangeLine(getState())?.deviceAddOn && (await dispatch(unlockDevice()))) dispatch(updateCartWithoutDevice());
};

/** The customer takes the device off: what stays on the line is paid for. */
export const removeDevice = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Has to be awaited: the check below reads the line again, and a device still there means that
  // the unlock did not succeed.
  await dispatch(releaseDevice());
  if (planChangeLine(getState())?.deviceAddOn) dialogBoxList('GENERIC_ERROR_DIALOG');
};

/**
 * Gathers the request from three places: the holder and account on record, the profile entered for
 * this order, and the line in the cart. With no holder the three identity fields are undefined.
 * The address becomes one text, such as "1 Jalan A Taman B Ipoh, 30000, PERAK".
 */
function leadOf({ accounts }: RootState, line: PlanChangeLine): PlanChangeLead {
  const holder = accounts.accountDetails.currentService.acctObj;
  const { SystemName, billingAccountNumber, id } = accounts.details.current_account;
  const { registerProfile, deliveryAddress } = accounts.registerProfile;
  const { billAddr1, billAddr2, billCity, billPostcode, billState } = deliveryAddress;
  return {
    CustomerIDType: holder?.idType,
    id_number: holder?.idValue,
    CustomerName: holder?.billingName,
    BillingAccountNumber: SystemName === 'QUASOR' ? billingAccountNumber : id,
    MSISDN: accounts.postpaidCOP.currentServiceId,
    RodIMobilePostPlan: line.planName,
    AddonDevice: line.deviceAddOn?.skucode,
    SelfioEmail: registerProfile.email,
    DeliveryAddress: `${billAddr1} ${billAddr2} ${billCity}, ${billPostcode}, ${billState}`,
  };
}

export const planChangeActions: ReviewActions = {
  back: () => (dispatch) => {
    // Not awaited, so going back does not wait for the unlock. Its first part still runs at once,
    // up to the unlock call, and thus sees the device before `leaveOrder` is dispatched. Swapping
    // the two lines would lose that order.
    void dispatch(releaseDevice());
    dispatch(leaveOrder('planReviewBack'));
    goBack();
  },
  abandon: () => (dispatch) => {
    // Started before the order is left, for the same reason as in `back`. Unlike `back`, this does
    // not navigate; that is up to the caller.
    void dispatch(releaseDevice());
    dispatch(leaveOrder('planReviewHome'));
  },
  submit: () => async (dispatch, getState) => {
    const line = planChangeLine(getState());
    // A request that failed has ended the order, also for whoever closes its dialog and stays.
    if (!line || !isChangingPlan(getState())) return navigate('Home');
    const reference = await dispatch(requestCOPFREL(leadOf(getState(), line)));
    // Without a reference the customer stays on the review.
    if (reference) navigate('FRELConfirmation', reference);
  },
};

/** Whether the added lines have new numbers, which the operator has reserved. */
export const holdsNewNumbers = (state: RootState) =>
  state.verdo.verdo.suppType === 'New Number' && addedLines(state).some(isVerified);

export const addedLinesActions: ReviewActions = {
  back: () => (dispatch, getState) => {
    // Going back keeps the order: the cart is handed to `unfilterVerifiedCart` and neither the
    // numbers nor the order are given up.
    dispatch(unfilterVerifiedCart(getState().verdo.managePlan.cart));
    goBack();
  },
  abandon: () => (dispatch, getState) => {
    // Asked before `leaveOrder`, as the answer depends on the lines and the type held for the
    // order.
    if (holdsNewNumbers(getState())) dispatch(releaseNumbers());
    dispatch(leaveOrder('linesReviewHome'));
  },
  submit: single(
    (): AppThunk<Promise<void>> => (dispatch, getState) =>
      withBusy(async () => {
        // The status of an earlier payment is cleared before anything is sent for this one.
        dispatch(resetPaymentStatus());
        const { deliveryAddress } = getState().accounts.registerProfile;
        // Each request needs the one before it: without delivery info no record is updated, and
        // without an updated record none is retrieved.
        if (!(await dispatch(retrieveQuasorDeliveryInfo(deliveryAddress)))) return;
        if (await dispatch(updateTransactionRecord(1, 'DEL'))) await dispatch(retrieveTransactionRecord());
      }),
  ),
};
