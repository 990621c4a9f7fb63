/*
 * Lists the plans and takes a change of plan, either as an order or as a web form for the staff.
 * An order is recorded in `account.openOrder`, and that field is what both the eligibility check
 * and the next order look at, so an account has one order in progress at most. The plans
 * themselves are read from the operator and not altered: the account's own listing copies a record
 * before it changes the recommendation.
 */
import type { PlanOrder } from '@/services/types/changePlan';
import { changeOfPlan } from '../activity/activities';
import { plain, refuse } from '../core/answers';
import type { Route, Routes } from '../types';
import { onOwnAccount } from './onAccount';

/**
 * Only `record` goes out; `needsVisit` stays with the operator and is answered by
 * `getTruckRollStatus`.
 */
const listPlans: Route = ({ operator }) => plain(operator.plans.map(({ record }) => record));

/** Nobody is recommended the plan that they have. */
const listPlansOfAccount = onOwnAccount(
  ({ query }) => query.encryptedBillingAccountNo,
  ({ account }, { operator }) =>
    plain(
      operator.plans.map(({ record }) =>
        record.name === account.services[0]?.ProdPromName ? { ...record, isRecommendedBySorvane: false } : record,
      ),
    ),
);

const orderFields = [
  ...(['serviceId', 'newPlanId', 'newPlanName', 'encryptedBillingAccountNo', 'accountId'] as const),
  ...(['addressId', 'contactId', 'customerName', 'mobileNumber'] as const),
] satisfies (keyof PlanOrder)[];

const placeOrder = onOwnAccount(
  ({ body }) => body.encryptedBillingAccountNo,
  ({ account }, { body, operator }) => {
    const order: PlanOrder = body;
    // An empty string counts as missing too. An order with just the first four fields is refused
    // with "The order lacks accountId, addressId, contactId, customerName, mobileNumber".
    const missing = orderFields.filter((field) => !order[field]);
    if (missing.length > 0) return refuse(400, `The order lacks ${missing.join(', ')}`);
    const plan = operator.plans.find(({ record }) => record.id === order.newPlanId);
    // The optional chain turns down an unknown id, a record without `planDetailsApp` and a plan
    // marked 'N' alike, since none of them yields 'Y'. After this check `plan` is known to exist.
    if (plan?.record.planDetailsApp?.[0]?.orderableMivra !== 'Y' || plan.needsVisit) {
      return refuse(400, 'This plan can not be ordered in the app');
    }
    // Has to come before the write, which would replace the number of the running order. Nothing
    // is awaited in between, so two requests at once can't both pass.
    if (account.openOrder) return refuse(400, `Existing Order ${account.openOrder} is in progress`, 'OPEN_ORDER');
    account.openOrder = operator.newReference('CP');
    operator.activities.homeOrders.push(changeOfPlan(account, account.openOrder, plan.record.name));
    return plain({ orderId: account.openOrder });
  },
);

/** Another plan for a fibre service: ordered in the app, or wished for and followed up by the staff. */
export const changePlanRoutes: Routes = {
  // Without an account number there is no ownership to check, so the bare catalogue is given. With
  // one, the request goes through `onOwnAccount` and can be refused.
  getChangePlanProductList: (context) =>
    context.query.encryptedBillingAccountNo ? listPlansOfAccount(context) : listPlans(context),

  getTruckRollStatus: onOwnAccount(
    ({ query }) => query.encryptedBillingAccountNo,
    (_, { query, operator }) => {
      // The status carries the answer: 200 with a reason when somebody has to come, 202 without a
      // body when nobody has to.
      const plan = operator.plans.find(({ record }) => record.id === query.newPlanId);
      if (!plan) return refuse(404, 'No such plan');
      return plan.needsVisit ? plain({ reason: 'New equipment has to be installed' }) : plain(undefined, 202);
    },
  ),

  checkEligibleChangePlan: onOwnAccount(
    ({ query }) => query.encryptedBillingAccountNo,
    ({ account }) =>
      account.openOrder ? refuse(400, 'There is an order in progress', 'OPEN_ORDER') : plain({ isEligible: true }),
  ),

  submitOrderableChangePlan: placeOrder,

  requestChangePlanCreateOder: onOwnAccount(
    ({ body }) => body.serviceIdentifier,
    (_, { body, person, operator }) =>
      operator.webForms.file(person.id, 'Change of plan', body)
        ? plain({ FrelId: operator.newReference('FR') })
        : plain({ Message: 'You have reached the limit of requests for today' }),
  ),
};
