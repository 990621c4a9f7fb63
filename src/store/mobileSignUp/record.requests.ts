import { navigate } from '@/routes/navigate';
import { isNotRefused, isRecord } from '@/services/answers';
import { ostraApi } from '@/services/api/ostraApi';
import type { RecordStep, TransactionRecord } from '@/services/types/mobileCheckout';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { logEvent } from '@/store/analytics/firebase.requests';
import { stateNow } from '@/store/getStore';
import { deliveryMethods } from '@/store/mobileLines/checkout/checkoutState';
import { signUpLines } from '@/store/mobileSignUp/managePlan';
import { isExempt, transactionIdOf } from '@/store/mobileSignUp/ostra';
import { fieldsOf } from '@/store/mobileSignUp/recordSteps';
import {
  paymentCalculationFailed,
  paymentCalculationStarted,
  paymentCalculationSuccess,
  retrieveRecordFailed,
  retrieveRecordStarted,
  retrieveRecordSuccess,
  setLastStepFOOstra,
  updateRecordFailed,
  updateRecordStarted,
  updateRecordSuccess,
} from '@/store/mobileSignUp/registerProfile';
import { type Outcome, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { amountOf } from '@/utils/price';
import { toFinalizeDetails } from '@/utils/products/mobileOrder';

// The record that the back end keeps of a sign-up. Whoever calls these has fetched the token of that journey.

interface Save {
  status: number | null;
  step: RecordStep | 'CANCEL';
  /** The order that is cancelled. Every other step belongs to the running one. */
  transactionId?: string;
}

/** The event of each step, and whether the wizard goes on by it. */
const steps = {
  CS: { event: 'QO21', advances: false },
  RP: { event: 'QO22', advances: true },
  DEL: { event: 'QO25', advances: true },
  'FO-1': { event: 'QO27', advances: false },
  FO: { event: 'QO29', advances: false },
  CANCEL: { event: 'QO29', advances: false },
} as const;

const saveStep = request({
  start: updateRecordStarted,
  send: ({ status, step, transactionId }: Save) =>
    ostraApi.updateQuasorTransactionRecord({
      TransactionID: transactionId,
      IdValue: stateNow().persist.profile.idValue,
      OperationType: step === 'CANCEL' ? 'CANCEL' : 'UPDATE',
      ...fieldsOf(step, status, stateNow()),
    }),
  test: isNotRefused,
  done(_, { status, step }) {
    const { currentPosition } = stateNow().ostra.registerProfile;
    const advances = status !== null && steps[step].advances;
    return updateRecordSuccess({ LastStep: step, currentPosition: currentPosition + (advances ? 1 : 0) });
  },
  failed: updateRecordFailed,
  isBusy: true,
  isSingle: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

const logStep =
  ({ step, transactionId }: Save): AppThunk =>
  (dispatch, getState) => {
    const { selectedDeliveryIndex, referralCode, orderConfirmation } = getState().ostra.registerProfile;
    const store = selectedDeliveryIndex === deliveryMethods.pickUp ? 'Store' : 'Doorstep';
    const feedbackInfo = toFinalizeDetails(referralCode, orderConfirmation);
    const { event } = steps[step];
    logEvent(event, { transactionId, store, number: step === 'FO' ? feedbackInfo.Rating : undefined });
    // The engagement service has nothing to be told of "FO-1" but the screen.
    const id = event === 'QO27' ? undefined : event;
    dispatch(moeAnalyticsLog({ id, transactionId, store, feedbackInfo, screenName: getState().nav.activeScreen }));
  };

/** Writes a step into the record. "RP" and "DEL" move the wizard on, and "FO" leads to the share page. */
export const updateTransactionRecordOstra =
  ({ status, step, transactionId: named }: Save): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    const save = { status, step, transactionId: step === 'CANCEL' ? named : (transactionIdOf(getState()) ?? named) };
    if (step === 'FO-1') dispatch(setLastStepFOOstra('UPDATE'));
    const outcome = await dispatch(saveStep(save));
    if (outcome.ok) dispatch(logStep(save));
    if (outcome.ok && step === 'FO') navigate('ShareMoment');
    return outcome;
  };

/** What the back end is to charge for: a line, a foreigner's line, or a change of plan. */
function paymentItemType(lastType: string | undefined, idType: string | null): 1 | 6 | 12 {
  if (lastType === 'Change of Plan') return 12;
  return lastType && idType === 'Passport' ? 6 : 1;
}

/** Has the back end put the price of the saved cart into the record. */
export const paymentCalculation = request({
  start: paymentCalculationStarted,
  send() {
    const { ostra, persist } = stateNow();
    const lines = signUpLines(stateNow());
    const MnpType = lines.at(-1)?.type;
    return ostraApi.paymentCalculation({
      TransactionId: transactionIdOf(stateNow()),
      LastStep: ostra.registerProfile.lastStep,
      ProductCodes: lines.map(({ productCode }) => productCode),
      BypassUpfrontPayment: isExempt(stateNow()),
      PaymentItemType: paymentItemType(MnpType, persist.profile.idType),
      PlanType: ostra.ostra.planType,
      IdType: persist.profile.idType,
      MnpType,
    });
  },
  test: ({ status }) => status?.type === 'OK',
  done: () => paymentCalculationSuccess(),
  failed: paymentCalculationFailed,
  isBusy: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

function paymentOf(record: TransactionRecord) {
  if (isExempt(stateNow())) return { payment: null, totalamount: 0 };
  const payment = record.CartDetails?.[0]?.Payment ?? null;
  return { payment, totalamount: amountOf(payment?.[0]?.TotalAmount) ?? Number.NaN };
}

/** Reads the record back: whom the back end takes the customer for, and what they are to pay. */
export const retrieveTransactionRecord = request({
  start: retrieveRecordStarted,
  send: () =>
    ostraApi.retrieveQuasorTransactionRecord({
      TransactionID: transactionIdOf(stateNow()),
      IdValue: stateNow().persist.profile.idValue ?? null,
    }),
  test: (answer) => isNotRefused(answer) && isRecord(answer.Response) && paymentOf(answer.Response).totalamount >= 0,
  done: ({ Response }) => retrieveRecordSuccess({ record: Response, ...paymentOf(Response) }),
  failed: retrieveRecordFailed,
  isBusy: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});
