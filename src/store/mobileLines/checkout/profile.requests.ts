import { isOk } from '@/services/answers';
import { ostraApi } from '@/services/api/ostraApi';
import { getAccountMainV6v2 } from '@/store/accounts/details.requests';
import { stateNow } from '@/store/getStore';
import { branchSearch, deliveryCheck } from '@/store/mobileLines/checkout/delivery.requests';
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
import { showErrorWithRetry } from '@/store/ui/dialogBoxList';

const loadProfile = request({
  start: getPersonalDetailsStarted,
  async send() {
    await getAccountMainV6v2();
    // Without the account there is no address, and nothing to ask for.
    invoicedAccountOf(stateNow());
    const { idType, idValue } = stateNow().persist.profile;
    return ostraApi.retrieveQuasorPersonalDetails({
      IdType: idType,
      IdValue: idValue,
      ProductClassifier: 'ZELVOMOBILE',
    });
  },
  test: isOk,
  done: ({ Response }) =>
    initRegisterDataSuccess(prefillOf(Response ?? {}, invoicedAccountOf(stateNow()), stateNow().persist.profile)),
  failed: initRegisterDataFailed,
  isBusy: true,
  about: ({ accounts }) => accounts.details.current_account.billingAccountNumber,
});

/** Fills the checkout's forms with what is known of the customer and the open account. Resolves to whether it did. */
export const initRegisterData = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const outcome = await dispatch(loadProfile());
  if (!outcome.ok && outcome.failure) showErrorWithRetry(() => void dispatch(initRegisterData()));
  return outcome.ok;
};

const checkDelivery = deliveryCheck({
  start: deliveryInfoStarted,
  success: deliveryInfoSuccess,
  failed: deliveryInfoFailed,
});

export const retrieveQuasorDeliveryInfo = ({ billPostcode }: { billPostcode: string }) => checkDelivery(billPostcode);

export const getBranchList = branchSearch({
  start: getBranchListStarted,
  success: getBranchListSuccess,
  failed: getBranchListFailed,
});
