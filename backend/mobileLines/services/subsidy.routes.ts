/*
 * Lets a customer look up, claim and cancel a mobile data subsidy for a line. Three of the routes
 * share a wrapper that finds the caller's line before the handler runs, while the lookup goes by
 * billing account. A claim lives in two places, as the line's number in the operator's set of
 * claims and as a rebate on the account. A no for business reasons is still an OK answer, with a
 * yellow flag and a code, whereas naming a line that isn't the caller's gives a 403.
 */
import type { VoltiaLine, VoltiaResult, VoltiaSubscription } from '@/services/types/lineServices';
import { onAccount } from '../../accounts/onAccount';
import { ok, refuse } from '../../core/answers';
import type { GatewayAnswer, Route, RouteContext, Routes } from '../../types';
import type { OwnLine } from '../mobile';

/**
 * The cancellation recognises this rebate by identity, so a claim has to add this very object and
 * not a copy with the same values.
 */
const rebate = { title: 'Jaringan Prihatin', cents: 15_00 };

const green = (responseMessage: string) =>
  ok({ responseFlag: 'GREEN', responseMessage, responseCode: 'JP00' } satisfies VoltiaResult);

const yellow = (responseCode: string, responseMessage: string) =>
  ok({ responseFlag: 'YELLOW', responseMessage, responseCode } satisfies VoltiaResult);

/** A route about the caller's own line, which the request names by its number and, to change it, its subscriber. */
const onLine =
  (answer: (line: OwnLine, context: RouteContext) => GatewayAnswer): Route =>
  (context) => {
    const { method, query, body, person, operator } = context;
    // A GET names the line in its query and needs only the number. Other methods name it in the
    // body, where the SubscriberId has to belong to that same line.
    const { msisdn }: VoltiaLine = method === 'GET' ? query : body;
    const line = operator.mobile.findLine(person, msisdn);
    const isNamed = line && (method === 'GET' || body.SubscriberId === line.service.SubscriberId);
    return isNamed ? answer(line, context) : refuse(403, 'This is not a line of yours', 'NOT_YOURS');
  };

/**
 * Gives undefined when nothing stands against a claim. The eligibility route turns that into a
 * green answer, and the registration repeats the same check before it stores anything.
 */
function refusalOfClaim({ service, terms }: OwnLine, claims: Set<string>) {
  if (!terms.hasSubsidy || service.Status !== 'Active') {
    return yellow('JP01', 'This line is not eligible for Jaringan Prihatin.');
  }
  return claims.has(service.ServiceID)
    ? yellow('JP02', 'Jaringan Prihatin was claimed for this line already.')
    : undefined;
}

/** The government's subsidy for mobile data. */
export const subsidyRoutes: Routes = {
  // Asked about every service that is opened, whatever its kind.
  getQuasorPrihatinSubscribe: onAccount(
    ({ query }) => query.billingAccountNo,
    ({ account, link }, { person, operator: { mobile }, query: { msisdn = '' } }) => {
      // The line may be missing here, and then it counts as neither eligible nor registered. The
      // account's name is still given, but the ID is left blank when the account comes with a
      // link.
      const line = mobile.findLine(person, msisdn);
      return ok({
        packageEligibility: Boolean(line?.terms.hasSubsidy),
        terminationEligibility: mobile.subsidy.isSettlingToday(),
        isRegisteredPrihatinUser: line !== undefined && mobile.subsidy.claims.has(msisdn),
        customerName: account.customer.name,
        idValue: link ? '' : account.customer.idValue,
        msisdn,
      } satisfies VoltiaSubscription);
    },
  ),

  getVoltiaEligible: onLine(
    (line, { operator }) => refusalOfClaim(line, operator.mobile.subsidy.claims) ?? green('This line is eligible.'),
  ),

  setQuasorPrihatinRegister: onLine((line, { operator }) => {
    const { claims } = operator.mobile.subsidy;
    const refusal = refusalOfClaim(line, claims);
    if (refusal) return refusal;
    claims.add(line.service.ServiceID);
    line.account.rebates.push(rebate);
    return green('You will receive RM15 OFF in each of your next 12 bills.');
  }),

  setQuasorPrihatinTermination: onLine(({ account, service }, { operator }) => {
    // The function is taken off its object here, so it has to work without a this.
    const { claims, isSettlingToday } = operator.mobile.subsidy;
    if (isSettlingToday()) return yellow('JP03', 'Jaringan Prihatin can not be cancelled on the first day of a month.');
    // The delete both tests for the claim and removes it. It must come after the check of the day,
    // or a refused cancellation would already have lost the claim.
    if (!claims.delete(service.ServiceID)) return yellow('JP04', 'Jaringan Prihatin was not claimed for this line.');
    account.rebates = account.rebates.filter((other) => other !== rebate);
    return green('Jaringan Prihatin has been cancelled for this line.');
  }),
};
