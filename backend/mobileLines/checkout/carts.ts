/*
 * Turns the cart that a request sends into one priced from the operator's own data. readCart finds
 * the caller's line, lets the reader for the transaction's kind build the cart, and compares the
 * result with the payment that the request names. Amounts are whole cents throughout, and a
 * refusal travels back as a plain string, so callers must tell the two apart by type. isStillHeld
 * is a separate check on the stock and numbers kept for the transaction.
 */
import { listOf, recordsOf } from '@/services/answers';
import { amountOf } from '@/utils/price';
import { sumCents } from '../../accounts/accounts';
import type { RouteContext } from '../../types';
import { MAX_DEVICES, MAX_MEMBERS, type OwnLine } from '../mobile';
import type { Transaction } from '../transactions';
import type { Cart } from './checkout';
import { PASSPORT_DEPOSIT_CENTS } from './customer.routes';

/** The one entry of the step "CS". */
interface Entry {
  MSISDN?: string;
  OfferingId?: string;
  skuCode?: string;
  DeviceInfo?: { skuCode?: string };
  SupplementaryLines?: { MSISDN: string; OfferingId: string; LineType: 's' | null }[];
  Payment?: { TotalAmount?: number }[];
}

/** Gives the cart, or the reason why it can't be ordered. */
type Reader = (entry: Entry, line: OwnLine, context: RouteContext) => Cart | string;

/**
 * Rounding is needed because 19.99 * 100 gives 1998.9999999999998, which becomes 1999. A missing
 * amount becomes NaN, which equals nothing, so a payment without a total does not match any price.
 */
export const centsOf = (amount?: number | string) => Math.round((amountOf(amount) ?? Number.NaN) * 100);

/** Whether the payment that a step names, if it names one, is what the cart costs. */
export const isPriceOf = ({ cents }: Cart, payment: Entry['Payment']) =>
  listOf(payment).every(({ TotalAmount }) => centsOf(TotalAmount) === cents);

/**
 * Strictly less, as there must be room for one more device.
 */
export const hasRoomForDevice = ({ person, operator }: RouteContext) =>
  operator.mobile.devicesHeldBy(person).length < MAX_DEVICES;

/**
 * A line without a group has no room at all. Here the count includes the new members, so reaching
 * MAX_MEMBERS exactly is allowed.
 */
export const hasRoomForMembers = ({ service }: OwnLine, count: number) =>
  Boolean(service.GroupId) && (service.GroupMembers?.length ?? 0) + count <= MAX_MEMBERS;

/**
 * Adds a device to a cart that may already cost something, such as the penalty of a plan change.
 * With 5000 cents in the cart, a price of 10 and an upfront fee of 200, the result is 5000 + 1000
 * + 20000 = 26000 cents. A waived line pays no upfront fee but still the price.
 */
function withDevice(cart: Cart, sku: unknown, context: RouteContext): Cart | string {
  const device = context.operator.mobile.devices.find(({ DeviceInfo }) => DeviceInfo.skucode === sku)?.DeviceInfo;
  if (!device || !cart.line.terms.hasDeviceOffers) return 'This device is not offered for the line';
  if (!hasRoomForDevice(context)) return 'You have as many devices as you may';
  const upfront = cart.line.service.IsDeviceWaived ? 0 : centsOf(device.upfront);
  return { ...cart, device, cents: cart.cents + centsOf(device.price) + upfront };
}

const device: Reader = ({ skuCode }, line, context) => withDevice({ line, members: [], cents: 0 }, skuCode, context);

const planChange: Reader = ({ OfferingId, DeviceInfo }, line, context) => {
  const plan = context.operator.mobile.plans.find((one) => one.OfferingId === OfferingId);
  if (!plan || !line.terms.planOffers?.includes(plan.OfferingId)) return 'This plan is not offered for the line';
  // The cost of changing plans is the line's penalty, or nothing if it has none; the monthly fee
  // is not part of it.
  const cart = { line, plan, members: [], cents: line.terms.penaltyCents ?? 0 };
  return DeviceInfo ? withDevice(cart, DeviceInfo.skuCode, context) : cart;
};

const supplementaryLines: Reader = ({ SupplementaryLines }, line, { operator: { mobile } }) => {
  const sent = recordsOf(SupplementaryLines);
  // The first plan with a SuppRelation is the one that members get, and each sent line must name
  // it.
  const plan = mobile.plans.find(({ SuppRelation }) => SuppRelation);
  if (!plan || sent.some(({ OfferingId }) => OfferingId !== plan.OfferingId)) return 'This is no plan for a member';
  const numbers = new Set(sent.map(({ MSISDN }) => MSISDN));
  // Two entries with the same number leave a set of one, which is less than two, and are refused.
  if (sent.length === 0 || numbers.size < sent.length) return 'Each line needs a number of its own';
  if (!hasRoomForMembers(line, sent.length)) return 'The group has no room for these lines';

  const isForeigner = line.account.customer.idType === 'Passport';
  const members = sent.map(({ MSISDN, LineType }) => {
    const isPortIn = LineType === 's';
    const upfront = isPortIn ? 0 : centsOf(plan.UpfrontFee);
    // For a passport holder the deposit takes the place of the upfront fee, also for a number that
    // is brought over: two lines cost 2 × 30000 = 60000 cents.
    return { number: String(MSISDN), isPortIn, cents: isForeigner ? PASSPORT_DEPOSIT_CENTS : upfront };
  });
  // Asked only of numbers that are brought over. New numbers are instead held for the transaction,
  // which isStillHeld checks.
  const canCome = (number: string) =>
    mobile.numbers.portInStatus(number).Status === 'AVAILABLE' && !mobile.numbers.hasOpenOrder(number);
  if (members.some(({ number, isPortIn }) => isPortIn && !canCome(number))) return 'A number can not be brought over';
  return { line, plan, members, cents: sumCents(members) };
};

/**
 * A kind without a reader is refused by readCart.
 */
const readers: Partial<Record<Transaction['kind'], Reader>> = { device, planChange, supplementaryLines };

/** The cart of a request's step "CS", or the reason why it can't be ordered. */
export function readCart(transaction: Transaction, context: RouteContext): Cart | string {
  const [entry] = recordsOf<Entry>(context.body.CartDetails);
  const line = context.operator.mobile.findLine(context.person, entry?.MSISDN);
  // Once the transaction is tied to a line, a later cart can't switch to another one, even if the
  // caller owns both.
  if (!entry || !line || (transaction.line && transaction.line !== entry.MSISDN)) return 'This is not a line of yours';
  if (line.service.Status !== 'Active') return 'The line is not active';
  const cart = readers[transaction.kind]?.(entry, line, context) ?? 'This order has no such cart';
  // A reason for refusal passes through as it is; only a finished cart has a price to compare.
  return typeof cart === 'string' || isPriceOf(cart, entry.Payment) ? cart : 'The order costs another amount';
}

/** Whether the device and the new numbers of a cart are still kept for it. */
export const isStillHeld = (transaction: Transaction, cart: Cart, { operator: { mobile } }: RouteContext) =>
  (!cart.device || mobile.stock.holds(transaction, cart.device.skucode)) &&
  cart.members.every(({ number, isPortIn }) => isPortIn || mobile.numbers.holds(transaction, number));
