import { firstErrorText, isOk, listOf } from '@/services/answers';
import { ostraApi } from '@/services/api/ostraApi';
import type { BranchInfo } from '@/services/types/mobileCheckout';
import { getStore } from '@/store/getStore';
import { prefillOf } from '@/store/mobileSignUp/prefill';
import { updateTransactionRecordOstra } from '@/store/mobileSignUp/record.requests';
import {
  deliveryInfoFailed,
  deliveryInfoStarted,
  deliveryInfoSuccess,
  deliveryMethods,
  getBranchDetailsFailed,
  getBranchDetailsStarted,
  getBranchDetailsSuccess,
  getBranchListFailed,
  getBranchListStarted,
  getBranchListSuccess,
  getPersonalDetailsStarted,
  initRegisterDataSuccess,
  updateStoreAddress,
} from '@/store/mobileSignUp/registerProfile';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { deliveryDialogOf, toBranchQuery, toDeliveryQuery } from '@/utils/mobileOrder';

const state = () => getStore().getState();

const loadProfile = request({
  start: getPersonalDetailsStarted,
  send() {
    const { idType: IdType, idValue: IdValue = null } = state().persist.profile;
    return ostraApi.retrieveQuasorPersonalDetails({ IdType, IdValue, ProductClassifier: 'ZELVOMOBILE' });
  },
  test: isOk,
  done: ({ Response }) => initRegisterDataSuccess(prefillOf(Response ?? {}, state())),
  isBusy: true,
});

/** Fills the checkout's forms with what is known of the customer. Resolves to whether it did. */
export const initRegisterData = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const outcome = await dispatch(loadProfile());
  if (!outcome.ok && outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG', () => void dispatch(initRegisterData()));
  return outcome.ok;
};

const askCourier = request({
  start: deliveryInfoStarted,
  send: (postcode: string) => ostraApi.retrieveQuasorDeliveryInfo(toDeliveryQuery(postcode)),
  test: ({ status }) => status?.type === 'OK',
  done: ({ response }) => deliveryInfoSuccess(response ?? {}),
  failed: () => deliveryInfoFailed(),
  isBusy: true,
  isLatestOnly: true,
});

/** Whether the courier goes to the doorstep address. When not, the customer knows by then. */
export const retrieveQuasorDeliveryInfo = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const outcome = await dispatch(askCourier(getState().ostra.registerProfile.tempDeliveryAddress.billPostcode));
  if (!outcome.ok && outcome.failure) dialogBoxList(deliveryDialogOf(firstErrorText(outcome.failure.data)));
  return outcome.ok;
};

const listBranches = request({
  start: getBranchListStarted,
  send: (name: string) => ostraApi.retrieveQuasorBranchList(toBranchQuery(name)),
  test: ({ status, response }) => status?.type === 'OK' && Array.isArray(response?.BranchInfoList),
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

/** Chooses the branch at which the order is picked up. */
export const getQuasorBranchDetails =
  (branch: BranchInfo): AppThunk =>
  (dispatch) => {
    dispatch(getBranchDetailsStarted());
    dispatch(getBranchDetailsSuccess({ result: branch, storeName: branch }));
    dispatch(updateStoreAddress(branch));
  };

const askForTime = request({
  start: getBranchDetailsStarted,
  send: ({ query }: { query: object; branch: BranchInfo | null }) => ostraApi.retrievePickupSla(query),
  test: () => true,
  failed: (_, { branch }) => getBranchDetailsFailed(branch),
  isBusy: true,
});

/** Asks when the order will be at the door, or at the branch of this name. */
export const getBranchDetails =
  (storeName: string, branches: BranchInfo[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { selectedDeliveryIndex, tempDeliveryAddress } = getState().ostra.registerProfile;
    const isDoorstep = selectedDeliveryIndex === deliveryMethods.doorstep;
    const branch = branches.find(({ BranchName }) => storeName && BranchName === storeName) ?? null;
    const query = isDoorstep
      ? { PostCode: tempDeliveryAddress.billPostcode, DeliveryIDType: '1' }
      : { BranchCode: branch?.BranchCode, PostCode: branch?.BranchAddress.Postcode, DeliveryIDType: '2' };

    const outcome = await dispatch(askForTime({ query, branch }));
    if (!outcome.ok) {
      const isUnknown = firstErrorText(outcome.failure?.data) === 'Postcode not found.';
      if (outcome.failure) dialogBoxList(isUnknown ? 'OSTRA_POSTCODE_INVALID' : 'GENERIC_ERROR_DIALOG');
      return;
    }

    const time = (isOk(outcome.answer) && outcome.answer.Response?.PickUpSLA) || undefined;
    const DeliverySla = time && { slaDate: time.SLADate, slaTime: time.SLATime };
    const result = branch && DeliverySla && !isDoorstep ? { ...branch, DeliverySla } : branch;
    dispatch(getBranchDetailsSuccess({ result, storeName }));
    dispatch(updateStoreAddress(result, isDoorstep ? time : undefined));
    const save = () => void dispatch(updateTransactionRecordOstra({ status: 1, step: 'DEL' }));
    if (isDoorstep) dialogBoxList('OSTRA_FINALIZE_ORDER', save);
  };
