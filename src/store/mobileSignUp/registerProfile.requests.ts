import { firstErrorText, isOk } from '@/services/answers';
import { ostraApi } from '@/services/api/ostraApi';
import type { BranchInfo } from '@/services/types/mobileCheckout';
import type { PickUpSlaQuery } from '@/services/types/mobileSignUp';
import { stateNow } from '@/store/getStore';
import { deliveryMethods } from '@/store/mobileLines/checkout/checkoutState';
import { branchSearch, deliveryCheck } from '@/store/mobileLines/checkout/delivery.requests';
import { prefillOf } from '@/store/mobileSignUp/prefill';
import { updateTransactionRecordOstra } from '@/store/mobileSignUp/record.requests';
import {
  deliveryInfoFailed,
  deliveryInfoStarted,
  deliveryInfoSuccess,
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

/** Fills the checkout's forms with what is known of the customer. */
export const initRegisterData = request({
  start: getPersonalDetailsStarted,
  send() {
    const { idType: IdType, idValue: IdValue = null } = stateNow().persist.profile;
    return ostraApi.retrieveQuasorPersonalDetails({ IdType, IdValue, ProductClassifier: 'ZELVOMOBILE' });
  },
  test: isOk,
  done: ({ Response }) => initRegisterDataSuccess(prefillOf(Response ?? {}, stateNow())),
  isBusy: true,
  // The page behind it offers the retry: a dialog whose only button tries again would let nobody out.
  dialog: 'GENERIC_ERROR_DIALOG',
});

const checkDelivery = deliveryCheck({
  start: deliveryInfoStarted,
  success: deliveryInfoSuccess,
  failed: deliveryInfoFailed,
});

/** Whether the courier goes to the doorstep address. */
export const retrieveQuasorDeliveryInfo = (): AppThunk<Promise<boolean>> => (dispatch, getState) =>
  dispatch(checkDelivery(getState().ostra.registerProfile.tempDeliveryAddress.billPostcode));

export const getBranchList = branchSearch({
  start: getBranchListStarted,
  success: getBranchListSuccess,
  failed: getBranchListFailed,
});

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
  send: ({ query }: { query: PickUpSlaQuery; branch: BranchInfo | null }) => ostraApi.retrievePickupSla(query),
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
    const query: PickUpSlaQuery = isDoorstep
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
