/*
 * Checks the cart of a sign-up and says what may still be ordered. Each line sent is read against
 * the operator's catalogue into a priced line or into a text with the reason for refusal; then the
 * cart is checked as a whole, for distinct numbers, a single kind of purchase and the customer's
 * allowance. Prices are compared with the catalogue and taken from it, never from the request. A
 * last check tells whether the locks on numbers and devices still hold.
 */
import { recordsOf } from '@/services/answers';
import type { TransactionCartLine } from '@/services/types/mobileSignUp';
import { wholeRinggit } from '@/utils/price';
import { PASSPORT_DEPOSIT_CENTS } from '../mobileLines/checkout/customer.routes';
import type { OwnLine } from '../mobileLines/mobile';
import type { Operator } from '../operator';
import type { RouteContext } from '../types';
import { DEVICE_BUNDLE, FOR_BUSINESS } from './catalogue';
import type { SignUpOrder } from './onSignUp';
import { devicesOf, newNumbersOf, type SignUp, type SignUpLine } from './signUp';

const MAX_LINES = 5;
const MAX_DEVICE_PLANS = 1;

/** What is left to a customer after their earlier sign-ups. */
export function allowanceOf({ person, operator }: RouteContext) {
  // Only sign-ups that were ordered count, so carts that were left open use up nothing.
  const lines = operator.mobile.transactions.all.flatMap(({ person: owner, signUp }) =>
    owner === person.id && signUp?.isOrdered ? signUp.lines : [],
  );
  // A changed plan is no additional line, but its device still counts. After an order of two new
  // numbers, 5 - 2 = 3 lines are left.
  return {
    lines: MAX_LINES - lines.filter(({ kind }) => kind !== 'planChange').length,
    devicePlans: MAX_DEVICE_PLANS - devicesOf({ lines }).length,
  };
}

export const isUnderContract = ({ service }: OwnLine) => Boolean(service.SubscribedDeviceAddOn?.length);

/** An eligible line may change to the device plans that cost at least what its own plan does. */
export function devicePlansFor({ service, terms }: OwnLine, { mobile, signUpCatalogue }: Operator) {
  // A line whose plan isn't among the operator's plans counts as fee 0, so the price then rules
  // out no device plan.
  const fee = Number(mobile.plans.find(({ OfferingId }) => OfferingId === service.ProdCode)?.PlanFee ?? 0);
  return signUpCatalogue.PromotionalProduct.filter(
    ({ Category, PlanFee }) => terms.isEligibleForDevicePlan && Category === DEVICE_BUNDLE && Number(PlanFee) >= fee,
  );
}

/**
 * RegistrationType 1 decides first, whatever the LineType. Otherwise "P" and "S" are numbers
 * brought from another operator, and anything else is a change of plan.
 */
function kindOf({ RegistrationType, LineType }: TransactionCartLine): SignUpLine['kind'] {
  if (RegistrationType === 1) return 'new';
  if (LineType === 'P') return 'principal';
  return LineType === 'S' ? 'supplementary' : 'planChange';
}

const isSwitchedIn = (kind: SignUpLine['kind']) => kind === 'principal' || kind === 'supplementary';

/** A line as the catalogue prices it, or the reason why it can't be ordered. */
function readLine(sent: TransactionCartLine, signUp: SignUp, { person, operator }: RouteContext): SignUpLine | string {
  const { DisplayProduct, PromotionalProduct } = operator.signUpCatalogue;
  const plan = [...DisplayProduct, ...PromotionalProduct].find(({ ProductCode }) => ProductCode === sent.ProductCode);
  if (!plan || plan.Category === FOR_BUSINESS) return 'This plan is not on offer';
  const price = wholeRinggit(plan.DevicePrice ?? 0);
  // A missing device price counts as 0. The device price is compared strictly, so it has to come
  // as a number, while the monthly fee may also be text.
  if (Number(sent.MonthlyFee) !== Number(plan.MonthlyFee) || (sent.DevicePrice ?? 0) !== price) {
    return 'The plan costs another amount';
  }

  const [kind, number, hasDevice] = [kindOf(sent), String(sent.MSISDN), plan.Category === DEVICE_BUNDLE];
  if (isSwitchedIn(kind)) {
    // The number has to be available, come from the operator that the customer named, and be in no
    // other order. One that ends in 4 can be available and is still refused for its open order.
    const { Status, TelcoName } = operator.mobile.numbers.portInStatus(number);
    const canCome =
      Status === 'AVAILABLE' && TelcoName === sent.DonrID && !operator.mobile.numbers.hasOpenOrder(number);
    if (!canCome || hasDevice) return 'A number can not be brought over';
  }
  if (kind === 'planChange') {
    const line = operator.mobile.findLine(person, number);
    // The plan is looked for by identity, which works because both lists come from the same
    // catalogue.
    if (!line || isUnderContract(line) || !devicePlansFor(line, operator).includes(plan)) {
      return 'This plan is not offered for the line';
    }
  }

  // A foreigner's deposit takes the place of the upfront payment, except for a device.
  const isSpared = signUp.isExempt || isSwitchedIn(kind) || (signUp.isForeigner && !hasDevice);
  // A foreigner's new line without a device pays the deposit and no upfront fee; with a device it
  // pays both, unless the sign-up is exempt from the upfront fee. A change of plan takes no
  // deposit.
  return {
    kind,
    number,
    plan,
    sku: hasDevice ? plan.PlanCode : undefined,
    upfrontCents: isSpared ? 0 : Math.round(Number(plan.UpfrontFee) * 100),
    deviceCents: price * 100,
    depositCents: signUp.isForeigner && kind !== 'planChange' ? PASSPORT_DEPOSIT_CENTS : 0,
  };
}

/** Whether a customer may still have these lines. */
export function isWithinAllowance(lines: SignUpLine[], context: RouteContext): boolean {
  const left = allowanceOf(context);
  const added = lines.filter(({ kind }) => kind !== 'planChange');
  return added.length <= left.lines && devicesOf({ lines }).length <= left.devicePlans;
}

/** The lines of a request's step "CS", or the reason why they can't be ordered. */
export function readCart(signUp: SignUp, context: RouteContext): SignUpLine[] | string {
  // The lines are read before the first reason is picked, so with several bad lines the customer
  // is told about the earliest one.
  const read = recordsOf<TransactionCartLine>(context.body.CartDetails).map((sent) => readLine(sent, signUp, context));
  const reason = read.find((line) => typeof line === 'string');
  if (reason) return reason;
  const lines = read.filter((line) => typeof line !== 'string');
  if (lines.length === 0) return 'The cart is empty';
  if (new Set(lines.map(({ number }) => number)).size < lines.length) return 'Each line needs a number of its own';
  // Principal and supplementary lines both count as "switch" and may share an order. A new number
  // next to a switched one makes two kinds and is refused.
  const purchases = new Set(lines.map(({ kind }) => (isSwitchedIn(kind) ? 'switch' : kind)));
  if (purchases.size > 1) return 'An order takes one kind of purchase';
  return isWithinAllowance(lines, context) ? lines : 'You have as many lines as you may';
}

/** Which of an order's locks has run out, if any. */
export function expiryOf({ transaction, signUp }: SignUpOrder, { mobile }: Operator): string | undefined {
  // An order without new numbers passes this check, as one without devices passes the next. When
  // both locks have run out, the number is what gets reported.
  if (!newNumbersOf(signUp).every((number) => mobile.numbers.holds(transaction, number))) {
    return 'Locked MSISDN is expired';
  }
  return devicesOf(signUp).every((sku) => mobile.stock.holds(transaction, sku))
    ? undefined
    : 'Locked device is expired';
}
