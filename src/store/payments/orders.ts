import { isRefusal } from '@/services/answers';
import type { Payment, Submission } from '@/store/payments/global';
import type { Outcome } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';

// What a payment needs of the order that it pays. Orders start payments, so payments can't import them: each kind of
// order hands in its record, once.

type Step<Result = unknown> = () => AppThunk<Result>;
type Read<Value> = (state: RootState) => Value;

interface Order {
  orderNumber: Read<string | null | undefined>;
  /** Notes "CREATE" as the order's last step, before its payment is asked for. */
  beforePayment: Step;
  /** Sends the order as it was in that state, when its payment began: what is opened over it since changes nothing. */
  submit: (state: RootState) => AppThunk<Promise<Submission>>;
  /** Leads on once it was sent. Without it the customer goes on from the payment's result by herself. */
  follow?: (submission: Submission) => AppThunk;
}

/** An order whose wizard shows the gateway's page and the result as steps of its own. */
interface Wizard {
  /** Step 3, payment position 1. */
  showGateway: Step;
  /** Payment position 2. */
  showResult: Step;
}

interface SignUpOrder extends Order, Wizard {
  accountCode: Read<string | null | undefined>;
  /** The deposit for a passport, in ringgit. */
  foreignerCharge: Read<number | undefined>;
}

/** An order of an existing customer. */
interface VerdoOrder extends Order {
  /** Empties what was ordered, because the device's reservation has run out. */
  abandon: Step;
  /** Creates a new payment for the same order. */
  tryAgain: Step;
}

interface DeviceAddOnOrder extends VerdoOrder, Wizard {
  /** Step 4, which asks how the payment went and completes the order. */
  showConfirmation: Step;
}

/** A change of plan, or added lines. */
interface ReviewedOrder extends VerdoOrder {
  /** Gives back the device or the numbers that are held for an order whose payment was declined. */
  release: Step;
  /** Empties the order's state when the customer leaves the result. */
  reset: Step;
}

export interface Orders {
  signUp: SignUpOrder;
  deviceAddOn: DeviceAddOnOrder;
  changeOfPlan: ReviewedOrder;
  supplementaryLines: ReviewedOrder;
}

export type OrderKind = keyof Orders;

const orders: Partial<Orders> = {};

/** Has to run before the first payment of such an order is started. */
export function handInOrders(records: Partial<Orders>): void {
  Object.assign(orders, records);
}

export function orderOf<Kind extends OrderKind>(kind: Kind): Orders[Kind] {
  const order = orders[kind];
  if (!order) throw new Error(`No record of the order "${kind}" was handed to the payments`);
  return order as Orders[Kind];
}

export function submissionOf(outcome: Outcome<unknown>): Submission {
  if (outcome.ok) return 'TAKEN';
  return outcome.failure && isRefusal(outcome.failure) ? 'REFUSED' : 'UNSENT';
}

/** The kind of order that a payment is for; nothing for bills and deposits. */
export const orderKindOf = ({ kind }: Payment): OrderKind | undefined =>
  kind === 'bills' || kind === 'deposit' ? undefined : kind;

export const isForNoOrder = (payment: Payment) => !orderKindOf(payment);
