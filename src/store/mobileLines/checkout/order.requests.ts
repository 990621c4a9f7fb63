import { readAnswer, refusalOf } from '@/services/answers';
import { postpaidCOPApi } from '@/services/api/postpaidCOPApi';
import { verdoApi } from '@/services/api/verdoApi';
import type { PlanChangeOrder } from '@/services/types/mobileLines';
import { needed } from '@/store/mobileLines/checkout/needed';
import { serviceOf } from '@/store/mobileLines/checkout/orderRecords';
import {
  addDeviceFailed,
  addDeviceSuccess,
  addDeviceUnsuccessful,
  changeOfPlanFailed,
  changeOfPlanStarted,
  changeOfPlanSuccess,
} from '@/store/mobileLines/checkout/registerProfile';
import { request } from '@/store/request';
import type { RootState } from '@/store/store';

// They have no dialog: what has to be said of a failure depends on whether the order was paid.

/** Adds the device to its line, after the step "FO-1". */
export const requestAddDeviceSoftBundle = request({
  send(state: RootState) {
    const { SubscriberId, ServiceID } = serviceOf(state);
    const { currentDevice, transactionID } = state.accounts.deviceAddOn;
    return verdoApi.addDeviceSoftBundle({
      SubscriberId,
      MSISDN: ServiceID,
      OfferingId: needed(currentDevice.OfferingId, 'device'),
      TransactionID: needed(transactionID, 'transaction'),
    });
  },
  test: (answer) => readAnswer(answer).type === 'OK',
  done: () => addDeviceSuccess(),
  failed: (failure) =>
    refusalOf(failure) ? addDeviceUnsuccessful('Unsuccessful add device soft bundle') : addDeviceFailed(failure),
  isBusy: true,
  isSingle: true,
});

function toChangeOfPlan(state: RootState): PlanChangeOrder {
  const service = serviceOf(state);
  const { transactionId, listOfProduct } = state.verdo.verdo;
  const { selectedCOPPlan, currentPlan, currentServiceId } = state.accounts.postpaidCOP;
  const previous = needed(currentPlan, 'current plan');
  const plan = needed(selectedCOPPlan, 'plan');
  // A member of a group is told by its plan. The open service is then its principal line.
  const products = needed(listOfProduct?.DisplayProduct, 'catalogue');
  const isMember = Boolean(products.find(({ OfferingId }) => OfferingId === previous.OfferingId)?.SuppRelation);
  const member = service.GroupMembers?.find(({ MemberServiceID }) => MemberServiceID === currentServiceId);
  return {
    PrimaryOfferingId: previous.OfferingId,
    SubscriberId: isMember ? needed(member, 'member').MemberSubscriberId : service.SubscriberId,
    MSISDN: currentServiceId,
    TransactionID: needed(transactionId, 'transaction'),
    OfferingId: plan.OfferingId,
    PreviousSimPlanName: previous.PlanName,
    PlanCIndicator: Boolean(plan.GroupOffering),
    SuppIndicator: isMember,
    GroupId: isMember ? service.GroupId : '',
    AccountId: service.BillingAccountId,
    CustomerId: state.accounts.details.current_account.id,
  };
}

export const requestChangeOfPlan = request({
  start: changeOfPlanStarted,
  send: (state: RootState) => postpaidCOPApi.requestChangeOfPlan(toChangeOfPlan(state)),
  test: (answer) => readAnswer(answer).type === 'OK' && answer.Response === 'Order Creation Success',
  done: () => changeOfPlanSuccess(),
  failed: changeOfPlanFailed,
  isBusy: true,
  isSingle: true,
});
