import type { DialogKey } from '@/config/dialogs';
import { goBack, goHome, navigate } from '@/routes/navigate';
import { type Answer, type Failure, firstErrorText, isNotRefused, recordsOf } from '@/services/answers';
import { type CustomerInfoEntry, campaignApi } from '@/services/api/campaignApi';
import { changePlanApi } from '@/services/api/changePlanApi';
import type {
  ChangePlanLead,
  ChangePlanLeadAnswer,
  ChangePlanProduct,
  PlanListQuery,
  PlanOrder,
} from '@/services/types/changePlan';
import { openServiceId } from '@/store/accounts/accountDetails';
import { getAccountProfile, type ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { billingsRequest } from '@/store/accounts/accountRequest';
import {
  checkEligibleFailed,
  checkEligibleStarted,
  checkEligibleSuccess,
  createOrderFailed,
  createOrderStarted,
  createOrderSuccess,
  getAssessmentFailed,
  getAssessmentStarted,
  getAssessmentSuccess,
  getProductsFailed,
  getProductsStarted,
  getProductsSuccess,
  setSelectedChangePlanObject,
  submitOrderableFailed,
  submitOrderableStarted,
  submitOrderableSuccess,
  truckRollFailed,
  truckRollStarted,
  truckRollSuccess,
} from '@/store/accounts/plan/changePlan';
import { isOrderable, serviceIdOf, toOffer, toOrder } from '@/store/accounts/plan/changePlanUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { single } from '@/store/guards';
import { type Load, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';

const loadPlans =
  (load: ReturnType<typeof request<PlanListQuery>>) =>
  (query: PlanListQuery): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(load(query));
    if (!outcome.ok && outcome.failure) {
      dialogBoxList(getState().network.isConnected ? 'FAILED_RETRIEVE_PRODUCT' : 'NO_INTERNET_CONNECTION', goBack);
    }
    return outcome.ok;
  };

/** Loads the plans for a service. What was chosen before is forgotten. */
export const getChangePlanProducts = loadPlans(
  request({
    start: getProductsStarted,
    send: changePlanApi.getChangePlanProductList,
    test: Array.isArray,
    done: (records) => getProductsSuccess(toOffer(records)),
    failed: () => getProductsFailed(),
    isBusy: true,
    about: openServiceId,
  }),
);

/** Loads the plans for a service to look at. */
export const getChangePlanProductsAssessment = loadPlans(
  request({
    start: getAssessmentStarted,
    send: changePlanApi.getChangePlanProductListAssessment,
    test: Array.isArray,
    done: (records) => getAssessmentSuccess(toOffer(records)),
    failed: () => getAssessmentFailed(),
    isBusy: true,
    about: openServiceId,
  }),
);

const truckRollStatus = request({
  start: truckRollStarted,
  send: changePlanApi.getTruckRollStatus,
  test: () => true,
  done: ({ code }) => truckRollSuccess(code === 202),
  failed: () => truckRollFailed(),
  isBusy: true,
});

/** Why a service can't change its plan now, by the code of the refusal. */
const refusals = new Map<unknown, DialogKey<never>>([
  ['WITHIN_WAIVER_PERIOD', 'CHANGE_PLAN_NOT_ELIGIBLE_WITHIN_WAIVER_PERIOD'],
  ['OPEN_CTT', 'CHANGE_PLAN_NOT_ELIGIBLE_OPENCTT'],
  ['OPEN_ORDER', 'CHANGE_PLAN_NOT_ELIGIBLE_OPEN_ORDER'],
  ['ADVANCE_PAYMENT', 'CHANGE_PLAN_NOT_ELIGIBLE_ADVANCE_PAYMENT'],
]);

const refusalFor = ({ data }: Failure): DialogKey<never> => {
  const code = (data as Partial<Answer> | undefined)?.status?.errors?.[0]?.code;
  return refusals.get(code) ?? 'GENERIC_ERROR_DIALOG';
};

const eligibleForChangePlan = request({
  start: checkEligibleStarted,
  send: changePlanApi.checkEligibleChangePlan,
  test: () => true,
  done: () => checkEligibleSuccess(),
  failed: () => checkEligibleFailed(),
  isBusy: true,
});

/**
 * Goes on with a plan: to its order where the app may place that now, else to a request for the staff. A customer who may
 * not change the plan learns why, and can choose another one.
 */
export const choosePlan =
  (plan: ChangePlanProduct): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const selection = getState().accounts.accountDetails.currentService;
    const { BillingAccountNo: encryptedBillingAccountNo } = billingsRequest(selection.acctObj);
    const service = { encryptedBillingAccountNo, serviceId: serviceIdOf(selection) };

    dispatch(setSelectedChangePlanObject(plan));
    await withBusy(async () => {
      const visit = await dispatch(
        truckRollStatus({
          ...service,
          newPlanId: plan.id,
          newPlanSpeed: plan.speed,
          bandWithRequested: plan.bandWidthInBps,
        }),
      );
      if (!visit.ok && !visit.failure) return;
      if (!isOrderable(plan, visit.ok && visit.answer.code === 202)) {
        navigate('AccountChangePlan');
        return;
      }
      const encryptedAccountId = selection.acctObj.EncryptedAccountNo ?? '';
      const eligibility = await dispatch(eligibleForChangePlan({ ...service, encryptedAccountId }));
      if (eligibility.ok) navigate('ReviewChangePlanHome');
      else if (eligibility.failure) dialogBoxList(refusalFor(eligibility.failure));
    });
  };

const retrieveCustomerInfo = request({
  async send(selection: ServiceSelection) {
    const answer = await campaignApi.getAddonServices({ category: 'zr' });
    return answer && { ...answer, customer: getAccountProfile(selection, recordsOf(answer.response))[0] };
  },
  test: (answer) => isNotRefused(answer) && Boolean(answer.customer?.deliveryAddress),
  isBusy: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

/** Loads who and where the customer of a service is, as an order for it has to say. */
export const getCustomer =
  (selection: ServiceSelection): Load<CustomerInfoEntry> =>
  async (dispatch) => {
    const outcome = await dispatch(retrieveCustomerInfo(selection));
    return outcome.ok ? outcome.answer.customer : undefined;
  };

const placeOrder = request({
  start: submitOrderableStarted,
  send: (order: PlanOrder) => changePlanApi.submitOrderableChangePlan(order),
  // Without a reference nobody could ask for the order.
  test: ({ orderId }) => Boolean(orderId),
  done: submitOrderableSuccess,
  failed: () => submitOrderableFailed(),
  isBusy: true,
});

/** Orders a plan, once, and shows the order. Who and where the customer is has to be known before anything goes out. */
export const submitOrderable = single(
  (selection: ServiceSelection, plan: ChangePlanProduct, known?: CustomerInfoEntry): AppThunk<Promise<void>> =>
    (dispatch, getState) =>
      withBusy(async () => {
        if (!getState().accounts.changePlan.selectedChangePlanObject?.orderStatus) {
          const customer = known ?? (await dispatch(getCustomer(selection)));
          if (!customer) return;
          // The customer may have looked at other plans meanwhile. The order belongs to this one.
          dispatch(setSelectedChangePlanObject(plan));
          const outcome = await dispatch(placeOrder(toOrder(selection, plan, customer)));
          if (!outcome.ok) {
            const isOrdered = firstErrorText(outcome.failure?.data).includes('Existing Order');
            if (outcome.failure) dialogBoxList(isOrdered ? 'EXISTING_ORDER_CHANGE_PLAN' : 'GENERIC_ERROR_DIALOG');
            return;
          }
          logEvent('A80', { referenceNumber: outcome.answer.orderId, api1: 'createOrder' });
        }
        navigate('OrderableChangePlanStatus');
      }),
);

/** Whether a request for the staff was understood: it has a reference then, or was one too many. */
export const isTaken = (answer: ChangePlanLeadAnswer) =>
  isNotRefused(answer) && Boolean(answer.FrelId || answer.Message);

const createOrder = request({
  start: createOrderStarted,
  send: (lead: ChangePlanLead) => changePlanApi.requestChangePlanCreateOder(lead),
  test: isTaken,
  done: createOrderSuccess,
  failed: createOrderFailed,
  event: { failed: 'A19', api1: 'createOrder' },
  isBusy: true,
});

/** Asks the staff for another plan, once, and tells how the customer's wish is known from now on. */
export const requestChangePlan = single(
  (lead: ChangePlanLead): AppThunk<Promise<void>> =>
    async (dispatch) => {
      const outcome = await dispatch(createOrder(lead));
      if (!outcome.ok) {
        if (outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG', () => navigate('AccountSummary'));
        return;
      }
      const { FrelId } = outcome.answer;
      if (!FrelId) {
        dialogBoxList('CHANGE_PLAN_EXCEED', goHome);
        return;
      }
      dialogBoxList('CHANGE_PLAN_SUCCESS', goHome, FrelId);
      logEvent('A77', { info: lead.productTo });
      logEvent('A18', { referenceNumber: FrelId, api1: 'createOrder' });
    },
);
