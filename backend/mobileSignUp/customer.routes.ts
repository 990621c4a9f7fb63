/*
 * Decides whether a person may begin a sign-up, and gives back the transaction that the later
 * steps are saved in. The request, the identity and the allowance are checked first, so a failed
 * check opens nothing. Somebody with an unfinished sign-up gets that one again with the lines
 * already saved in it.
 */
import type { CustomerCheckRequest, CustomerValidityResult } from '@/services/types/mobileSignUp';
import { capitalOk, refuse } from '../core/answers';
import { ownIdentity } from '../mobileLines/checkout/customer.routes';
import type { RouteContext, Routes } from '../types';
import { allowanceOf } from './carts';

/** Who pays nothing upfront. */
const exempt = ['maju'];

/** The sign-up that somebody has begun, and neither paid for nor ended. */
const unfinished = ({ person, operator: { mobile, payments } }: RouteContext) =>
  mobile.transactions.all.find(
    ({ id, person: owner, signUp, checkout, isClosed }) =>
      owner === person.id && signUp && !isClosed && !checkout?.opinion && !payments.isPaid(id),
  );

/** Whether somebody may sign up. Device plans ask again for every line, so a yes names the open order once more. */
export const signUpCustomerRoutes: Routes = {
  validateQuasorOstraCustomer(context) {
    const { person, operator, headers } = context;
    const { DeviceBundled, COP }: CustomerCheckRequest = context.body;
    if (!context.body.IdValue) return refuse(400, 'The ID number is missing');
    const identity = ownIdentity(context);
    if (!identity) return refuse(403, 'This is not an ID of yours', 'NOT_YOURS');
    if (headers.scope === 'SME') return refuse(403, 'Businesses sign up on the business portal');

    const left = allowanceOf(context);
    // Reaching a limit is no refusal: the answer is a normal one with another `Status`. A request
    // with `COP` passes over the limit on lines, but with `DeviceBundled` it must still have a
    // device plan left.
    if (DeviceBundled && left.devicePlans <= 0) return capitalOk({ Status: 'ALREADY SUBSCRIBED' });
    if (!COP && left.lines <= 0) return capitalOk({ Status: 'MAXLIMIT' });

    const transaction =
      unfinished(context) ?? operator.mobile.transactions.open(person, { kind: 'signUp', linesAllowed: left.lines });
    // Only a transaction without a sign-up gets this empty one; a resumed draft keeps its cart.
    // `unfinished` looks for this field, so without it the next check would not find the
    // transaction.
    transaction.signUp ??= {
      isForeigner: identity.idType === 'Passport',
      isExempt: exempt.includes(person.id),
      lines: [],
    };
    return capitalOk({
      Status: 'OK',
      AccountType: 'CONSUMER',
      ExistingCustomerFlag: operator.mobile.linesOf(person).length > 0 ? 'Y' : 'N',
      TransactionID: transaction.id,
      TotalAvailableLines: left.lines,
      TotalAvailableDeviceBundleLines: left.devicePlans,
      bypassUpfrontPayment: transaction.signUp.isExempt,
    } satisfies CustomerValidityResult);
  },
};
