import { firstErrorText, isOk, listOf, readAnswer } from '@/services/answers';
import { ostraApi } from '@/services/api/ostraApi';
import { verdoApi } from '@/services/api/verdoApi';
import { getAccountMainV6v2 } from '@/store/accounts/details.requests';
import { getStore } from '@/store/getStore';
import { invoicedAccountOf, prefillOf } from '@/store/mobileLines/checkout/prefill';
import {
  deliveryInfoFailed,
  deliveryInfoStarted,
  deliveryInfoSuccess,
  getBranchListFailed,
  getBranchListStarted,
  getBranchListSuccess,
  getPersonalDetailsStarted,
  initRegisterDataFailed,
  initRegisterDataSuccess,
} from '@/store/mobileLines/checkout/registerProfile';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { deliveryDialogOf, toBranchQuery, toDeliveryQuery } from '@/utils/mobileOrder';

const state = () => getStore().getState();

const loadProfile = request({
  start: getPersonalDetailsStarted,
  async send() {
    await getAccountMainV6v2();
    // Without the account there is no address, and nothing to ask for.
    invoicedAccountOf(state());
    const { idType, idValue } = state().persist.profile;
    return ostraApi.retrieveQuasorPersonalDetails({
      IdType: idType,
      IdValue: idValue,
      ProductClassifier: 'ZELVOMOBILE',
    });
  },
  test: isOk,
  done: ({ Response }) =>
    initRegisterDataSuccess(prefillOf(Response ?? {}, invoicedAccountOf(state()), state().persist.profile)),
  failed: initRegisterDataFailed,
  isBusy: true,
  about: ({ accounts }) => accounts.details.current_account.billingAccountNumber,
});

/** Fills the checkout's forms with what is known of the customer and the open account. Resolves to whether it did. */
export const initRegisterData = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const outcome = await dispatch(loadProfile());
  if (!outcome.ok && outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG', () => void dispatch(initRegisterData()));
  return outcome.ok;
};

const askCourier = request({
  start: deliveryInfoStarted,
  send: (postcode?: string) => verdoApi.retrieveQuasorDeliveryInfo(toDeliveryQuery(postcode)),
  test: (answer) => readAnswer(answer).type === 'OK',
  done: ({ response }) => deliveryInfoSuccess(response ?? {}),
  failed: () => deliveryInfoFailed(),
  isBusy: true,
  isLatestOnly: true,
});

/** Whether the courier goes to an address. When not, the customer knows by then. */
export const retrieveQuasorDeliveryInfo =
  ({ billPostcode }: { billPostcode?: string }): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const outcome = await dispatch(askCourier(billPostcode));
    if (!outcome.ok && outcome.failure) dialogBoxList(deliveryDialogOf(firstErrorText(outcome.failure.data)));
    return outcome.ok;
  };

const listBranches = request({
  start: getBranchListStarted,
  send: (name: string) => ostraApi.retrieveQuasorBranchList(toBranchQuery(name)),
  test: (answer) => readAnswer(answer).type === 'OK' && Array.isArray(answer.response?.BranchInfoList),
  done: ({ response }, name) => getBranchListSuccess({ result: listOf(response.BranchInfoList), state: name }),
  failed: () => getBranchListFailed(),
  isLatestOnly: true,
});

/** Lists the branches of a state, named in capitals, at which an order can be picked up. */
export const getBranchList =
  (name: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(listBranches(name));
    if (outcome.ok && !outcome.answer.response.BranchInfoList?.length) dialogBoxList('OSTRA_BRANCH_NOT_AVAILABLE');
  };
