import { navigate } from '@/routes/navigate';
import { changePlanApi } from '@/services/api/changePlanApi';
import type { ChangePlanLead } from '@/services/types/changePlan';
import { isTaken } from '@/store/accounts/plan/changePlan.requests';
import {
  cloudGamingFailed,
  cloudGamingStarted,
  cloudGamingSuccess,
  createOrderFailed,
  createOrderStarted,
  createOrderSuccess,
} from '@/store/addOns/frel';
import { logEvent } from '@/store/analytics/firebase.requests';
import { sendWebForm } from '@/store/core/webForm.requests';
import { single } from '@/store/guards';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const toAccounts = () => navigate('Account');

const createOrder = request({
  start: createOrderStarted,
  send: (lead: ChangePlanLead) => changePlanApi.requestChangePlanCreateOder(lead),
  test: isTaken,
  done: createOrderSuccess,
  failed: createOrderFailed,
  event: { failed: 'A19', api1: 'createOrder' },
  isBusy: true,
  isSingle: true,
});

/** Asks the staff for the upgrade that a campaign offers, and tells what became of the request. */
export const requestSubmitFrelOrder =
  (lead: ChangePlanLead): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(createOrder(lead));
    if (!outcome.ok) {
      if (outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG', toAccounts);
      return;
    }
    const { FrelId } = outcome.answer;
    if (FrelId) dialogBoxList('CHANGE_PLAN_SUCCESS', toAccounts, FrelId);
    else dialogBoxList('CHANGE_PLAN_EXCEED', toAccounts);
    logEvent('A18', { referenceNumber: FrelId, api1: 'createOrder' });
  };

export type CloudGamingValues = Record<
  | 'idType'
  | 'idNumber'
  | 'customerName'
  | 'billingAccountEmail'
  | 'serviceLoginID'
  | 'servicePlanName'
  | 'mobileNumber'
  | 'secondaryMobileNumber',
  string
>;

/** Asks the staff for cloud gaming, and shows the reference or what went wrong. */
export const cloudGamingFormSubmission = single(
  (form: CloudGamingValues, hasGamepad: boolean, deliveryAddress: string): AppThunk<Promise<void>> =>
    async (dispatch) => {
      dispatch(cloudGamingStarted());
      const outcome = await dispatch(
        sendWebForm('cloudGaming', {
          CustomerIDType: form.idType,
          id_number: form.idNumber,
          CustomerName: form.customerName,
          SelfioEmail: form.billingAccountEmail,
          ServiceLoginID: form.serviceLoginID,
          ServicePlanName: form.servicePlanName,
          AddonGamepadController: hasGamepad ? 'Y' : 'N',
          DeliveryAddress: deliveryAddress,
          MobileNumber: form.mobileNumber,
          SecondaryMobileNumber: form.secondaryMobileNumber,
          FromBlacknut: 'N',
        }),
      );
      dispatch(outcome.result === 'taken' ? cloudGamingSuccess() : cloudGamingFailed());
      if (outcome.result === 'taken') navigate('FrelReviewOrder', { referenceNo: outcome.frelId });
      else if (outcome.result === 'overLimit') dialogBoxList('FREL_REQUEST_EXCEED', toAccounts);
      else if (outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG');
    },
);
