/*
 * Answers what the sign-up asks before anything is put in a cart. The product list and the stock
 * amount are the same for everybody, while the existing plans and the plans to change to are
 * worked out from the lines that the operator finds for the person. An empty result is answered as
 * a refusal there, not as an empty list.
 */
import type { ChangeOfPlanOffering, SubscribedPlan } from '@/services/types/mobileSignUp';
import { ok, refuse } from '../core/answers';
import type { Routes } from '../types';
import { devicePlansFor, isUnderContract } from './carts';

/** What can be bought in the sign-up: by anybody, and for a line that the customer has. */
export const signUpCatalogueRoutes: Routes = {
  getQuasorProductList: ({ operator }) => ok(operator.signUpCatalogue),

  // The amount goes out as text: a stock of 3 is answered as "3".
  checkQuasorStockAvailability: ({ operator, query: { skuCode = '' } }) =>
    ok({ amount: String(operator.mobile.stock.amountOf(skuCode)) }),

  getQuasorExistingPlans({ person, operator }) {
    const SubscribedPlan = operator.mobile.linesOf(person).map(
      (line): SubscribedPlan => ({
        MSISDN: line.service.ServiceID,
        ProdName: line.service.ProductName ?? '',
        Eligibility: Boolean(line.terms.isEligibleForDevicePlan),
        PlanUnderContract: isUnderContract(line),
      }),
    );
    return SubscribedPlan.length > 0 ? ok({ SubscribedPlan }) : refuse(404, 'No Quasor account found for this user');
  },

  requestCOPReturnPlans({ person, operator, body }) {
    // The search takes the person as well as the number, so a line of somebody else ends in the
    // 403 below.
    const line = operator.mobile.findLine(person, body.MSISDN);
    if (!line) return refuse(403, 'This is not a line of yours', 'NOT_YOURS');
    // A line in a closed user group is refused until the request comes with `isContinue` set to
    // exactly 'YES'.
    if (line.terms.isInClosedUserGroup && body.isContinue !== 'YES') {
      return refuse(400, 'SUBSCRIBER NOT ALLOWED TO CHANGE PLAN');
    }
    const PrimaryPlans = devicePlansFor(line, operator).map(
      (plan): ChangeOfPlanOffering => ({
        OfferingName: plan.DisplayName,
        OfferingId: plan.OfferingId,
        BundleOfferingId: plan.BundleOfferingId ?? '',
        QuasorChildOfferingId: plan.QuasorChildOfferingId ?? '',
        SubscriberId: line.service.SubscriberId ?? '',
      }),
    );
    return PrimaryPlans.length > 0 ? ok({ PrimaryPlans }) : refuse(400, 'OFFERINGS EMPTY');
  },
};
