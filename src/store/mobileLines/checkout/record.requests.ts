import { navigate } from '@/routes/navigate';
import { isNotRefused, listOf, readAnswer } from '@/services/answers';
import { verdoApi } from '@/services/api/verdoApi';
import type { OrderPriceQuery, RecordFields, RecordStep } from '@/services/types/mobileCheckout';
import { deliveryMethods } from '@/store/mobileLines/checkout/checkoutState';
import { flowOf, orderNumberOf, recordQueryOf } from '@/store/mobileLines/checkout/orderFlows';
import { PAYMENT_ITEM_TYPE } from '@/store/mobileLines/checkout/orderRecords';
import {
  paymentCalculateFailed,
  paymentCalculateStarted,
  paymentCalculateSuccess,
  setLastStepFO,
  updateRecordFailed,
  updateRecordStarted,
  updateRecordSuccess,
} from '@/store/mobileLines/checkout/registerProfile';
import { type Outcome, request } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { amountOf, sumOf } from '@/utils/price';
import { linesOf } from '@/utils/products/mobileCart';
import { finalStep, toBillingDetails, toFinalizeDetails, toPersonalDetails } from '@/utils/products/mobileOrder';

/** What each step writes, besides whose record it is. */
const stepDetails: Record<RecordStep, (state: RootState) => RecordFields> = {
  CS: (state) => ({
    AccountCode: state.accounts.accountDetails.currentService.acctObj?.billingAccountNumber,
    CartDetails: state.verdo.verdo.flowType ? [flowOf(state).cartEntry(state)] : [],
  }),
  RP({ accounts }) {
    const { registerProfile, billingAddress } = accounts.registerProfile;
    const BillingDetails = toBillingDetails({
      ...billingAddress,
      billCountry: billingAddress.billCountry || 'MALAYSIA',
    });
    return { ProfileDetails: { PersonalDetails: toPersonalDetails(registerProfile), BillingDetails } };
  },
  DEL: (state) =>
    state.accounts.registerProfile.selectedDeliveryIndex === deliveryMethods.doorstep
      ? { DeliveryDetails: { DeliveryMethod: 1, DoorstepDelivery: flowOf(state).doorstep(state) } }
      : {},
  'FO-1': () => finalStep,
  FO: ({ accounts: { registerProfile } }) => ({
    Status: undefined,
    FinalizeDetails: toFinalizeDetails(registerProfile.referralCode, registerProfile.orderConfirmation),
  }),
};

interface Save {
  status: 1 | null;
  step: RecordStep;
  state: RootState;
}

const saveStep = request({
  start: updateRecordStarted,
  send: ({ status, step, state }: Save) =>
    flowOf(state).save({
      ...recordQueryOf(state),
      OperationType: 'UPDATE',
      Status: status,
      LastStep: step,
      ...stepDetails[step](state),
    }),
  test: isNotRefused,
  done(_, { status, step, state }) {
    const { currentPosition } = state.accounts.registerProfile;
    const isOnward = status !== null && (step === 'RP' || step === 'DEL');
    return updateRecordSuccess({ LastStep: step, currentPosition: currentPosition + (isOnward ? 1 : 0) });
  },
  failed: updateRecordFailed,
  isBusy: true,
  dialog: 'GENERIC_ERROR_DIALOG',
  about: orderNumberOf,
});

/** Saves the step "FO-1", after which the order can be sent. */
export const makeOrderFinal = (): AppThunk<Promise<Outcome<unknown>>> => (dispatch, getState) => {
  dispatch(setLastStepFO('UPDATE'));
  return dispatch(saveStep({ status: 1, step: 'FO-1', state: getState() }));
};

/**
 * Saves a step of the running order, and resolves to whether that went well; when not, the customer knows by then.
 * Profile and delivery move the wizard on, unless the status is null. The rating leads to the share page.
 */
export const updateTransactionRecord =
  (status: Save['status'], step: RecordStep): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { ok } = await dispatch(step === 'FO-1' ? makeOrderFinal() : saveStep({ status, step, state: getState() }));
    if (ok && step === 'FO') navigate('ShareMoment');
    return ok;
  };

function toCalculation(state: RootState): OrderPriceQuery {
  const { verdo, managePlan } = state.verdo;
  const isForLines = verdo.flowType === 'ADD_SUPP_LINE';
  const portIn = verdo.suppType === 'MNP' ? 'Supplementary' : '';
  return {
    TransactionId: recordQueryOf(state).TransactionID,
    ProductCodes: isForLines ? linesOf(managePlan.cart).map(({ productCode }) => ({ code: productCode })) : [],
    BypassUpfrontPayment: state.accounts.postpaidCOP.verdoCustInfoSupp?.bypassUpfrontPayment,
    PaymentItemType: PAYMENT_ITEM_TYPE,
    PlanType: isForLines ? 'Value Plans' : '',
    IdType: state.persist.profile.idType,
    MnpType: isForLines ? portIn : null,
    LastStep: 'CS',
    Flow: flowOf(state).code,
  };
}

const calculate = request({
  start: paymentCalculateStarted,
  send: (state: RootState) => verdoApi.paymentCalculate(toCalculation(state)),
  // Without a price nothing is free.
  test: (answer) =>
    readAnswer(answer).type === 'OK' &&
    listOf(answer.response).length > 0 &&
    listOf(answer.response).every(({ TotalAmount }) => amountOf(TotalAmount) !== undefined),
  done: ({ response }) => paymentCalculateSuccess(sumOf(listOf(response).map(({ TotalAmount }) => TotalAmount))),
  // Neither 0 nor the total of an earlier cart may stand for a price that is not known.
  failed: (_, { verdo }) => paymentCalculateFailed(verdo.managePlan.cart.length > 0 ? null : 0),
  about: orderNumberOf,
  isLatestOnly: true,
});

/** Asks what the lines of the cart cost at once. It shows no overlay and no dialog. */
export const setTotalUpfrontPayment = (): AppThunk<Promise<Outcome<unknown>>> => (dispatch, getState) =>
  dispatch(calculate(getState()));
