import { firstErrorText, isNotRefused, isRecord } from '@/services/answers';
import { ostraHomeApi } from '@/services/api/ostraHomeApi';
import type { HomeOrderKey } from '@/services/types/broadbandSignUp';
import { resetOrderId, setOrderId } from '@/store/broadbandSignUp/order';
import { chosenPlanOf, homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import {
  deleteDraftOrderFailed,
  deleteDraftOrderStarted,
  deleteDraftOrderSuccess,
  draftOrderForgotten,
  getDraftOrderFailed,
  getDraftOrderStarted,
  getDraftOrderSuccess,
} from '@/store/broadbandSignUp/ostraHome.actions';
import { setSelectedSmartMapAddress } from '@/store/broadbandSignUp/places/smartMap';
import { type Outcome, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** The back end holds no such draft. One that the app still holds was deleted by a request whose answer was lost. */
const isGone = (outcome: Outcome<unknown>) => !outcome.ok && firstErrorText(outcome.failure?.data) === 'No Data Found';

const forgetDraft: AppThunk = (dispatch) => {
  dispatch(draftOrderForgotten());
  dispatch(resetOrderId());
};

const deleteDraft = request({
  start: deleteDraftOrderStarted,
  send: (body: HomeOrderKey) => ostraHomeApi.deleteOstraHomeDraftOrder(body),
  test: isNotRefused,
  done: () => deleteDraftOrderSuccess(),
  failed: () => deleteDraftOrderFailed(),
  isSingle: true,
});

/** Deletes the draft that is held, and tells whether it is gone. Says when that fails only to who asked for it. */
export const deleteDraftOrder =
  (isAsked = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { draftOrder } = homeSignUpOf(getState());
    if (!draftOrder) {
      dispatch(deleteDraftOrderFailed());
      return false;
    }
    const outcome = await dispatch(deleteDraft({ MobileNumber: draftOrder.MobileNumber, OrderId: draftOrder.OrderId }));
    if (outcome.ok) dispatch(resetOrderId());
    if (isGone(outcome)) dispatch(forgetDraft);
    else if (!outcome.ok && outcome.failure && isAsked) dialogBoxList('GENERIC_ERROR_DIALOG');
    return outcome.ok || isGone(outcome);
  };

const loadDraft = request({
  start: getDraftOrderStarted,
  send: () => ostraHomeApi.getDraftOrder(),
  test: (answer) => isRecord(answer.response?.Data?.ProductDetails),
  done: ({ response }) => getDraftOrderSuccess(response),
  failed: () => getDraftOrderFailed(),
});

const takeUpDraft: AppThunk<Promise<void>> = async (dispatch, getState) => {
  const outcome = await dispatch(loadDraft());
  if (isGone(outcome) && homeSignUpOf(getState()).draftOrder) dispatch(forgetDraft);
  if (!outcome.ok) return;
  const { OrderId, Data } = outcome.answer.response;
  // The place on the map belongs to the house that was chosen there.
  if (Data.SmartMapInstallationAddress && !getState().ostraHome.address.installationAddress) {
    dispatch(setSelectedSmartMapAddress(Data.SmartMapInstallationAddress));
  }
  dispatch(setOrderId(OrderId));
  if (!chosenPlanOf(getState()) || (await dispatch(deleteDraftOrder()))) return;
  // A draft that stayed would be ordered in place of the chosen plan.
  dispatch(forgetDraft);
};

let running: Promise<void> | undefined;

/**
 * Loads the customer's saved draft. Who has chosen a plan begins a new order, so the draft is deleted at once; else it
 * stays held. A call while one runs ends with that one.
 */
export const getDraftOrder = (): AppThunk<Promise<void>> => (dispatch) => {
  running ??= dispatch(takeUpDraft).finally(() => {
    running = undefined;
  });
  return running;
};

/** Waits for a load with its deletion, which would clear the id of an order begun meanwhile. */
export const draftSettled = async (): Promise<void> => running;
