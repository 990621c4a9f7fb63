import { randomBytes, randomInt } from 'node:crypto';

import dayjs, { type Dayjs } from 'dayjs';

import { type Account, sumCents } from '../accounts/accounts';

export type GatewayName = 'vemu' | 'ipay88';

/** The ways to pay: how the gateways name each, and how an account's transactions do. */
export const methods = {
  card: { name: 'Credit Card (MYR)', mode: 'Credit Card', hasReference: false },
  bank: { name: 'Bank Seroja', mode: 'Online Banking', hasReference: true },
  wallet: { name: '18', mode: 'TNG eWallet', hasReference: true },
};

export type Method = keyof typeof methods;

export interface Line {
  /** The order of a new customer has no account yet. */
  account?: Account;
  cents: number;
}

export interface NewPayment {
  gateway: GatewayName;
  flow: 'bills' | 'anyone' | 'deposit' | 'order';
  /** A guest has no id. */
  payer: { id?: string; name: string; email: string };
  lines: Line[];
  returnUrl: string;
  orderReference?: string;
  /** What the money does besides paying a bill. */
  onPaid?: () => void;
}

/** One attempt to pay. It is "PENDING" until a result is chosen on the gateway's page. */
export interface GatewayPayment extends NewPayment {
  /** Whoever has it may read a guest's result, so it can't be guessed. */
  id: string;
  receipt: string;
  date: Dayjs;
  method: Method;
  /** By which the bank or the wallet knows it. */
  reference: string;
  status: 'PENDING' | 'SUCCESSFUL' | 'UNSUCCESSFUL';
  /** A result was chosen: the page takes no second one. */
  isEnded: boolean;
  /** It has paid for its order. */
  isUsed: boolean;
}

/** An order that waits for its money. */
interface PayableOrder {
  /** The id of the demo person. */
  person: string;
  cents: number;
  account?: Account;
  /** Why it can't be paid any more, such as "Locked device is expired". */
  refusal?: () => string | undefined;
}

export const totalCents = ({ lines }: NewPayment) => sumCents(lines);

/** All payments through the gateways. */
export function makePayments(newReference: (kind: string) => string) {
  const all: GatewayPayment[] = [];
  const paidFor = (order: string) =>
    all.filter(({ orderReference, status }) => orderReference === order && status === 'SUCCESSFUL');

  return {
    all,
    /** By their references. Whatever takes orders enters here those that cost something. */
    orders: new Map<string, PayableOrder>(),

    create(payment: NewPayment): GatewayPayment {
      const created: GatewayPayment = {
        ...payment,
        id: randomBytes(16).toString('hex').toUpperCase(),
        receipt: newReference('RC2600'),
        date: dayjs(),
        method: 'card',
        reference: String(randomInt(1e11, 1e12)),
        status: 'PENDING',
        isEnded: false,
        isUsed: false,
      };
      all.push(created);
      return created;
    },

    find: (gateway: GatewayName, id: unknown) =>
      all.find((payment) => payment.gateway === gateway && payment.id === id),

    /** Gives a payment its result, once. */
    end(payment: GatewayPayment, status: GatewayPayment['status'], method: Method = 'card'): void {
      if (payment.isEnded) return;
      Object.assign(payment, { status, method, date: dayjs(), isEnded: true });
      if (status !== 'SUCCESSFUL') return;
      payment.onPaid?.();
      if (payment.flow !== 'bills' && payment.flow !== 'anyone') return;
      const { receipt, date } = payment;
      for (const { account, cents } of payment.lines) {
        account?.payments.unshift({ receipt, date, cents, mode: methods[method].mode });
      }
    },

    /** What the bank says in the end of a payment that it has left pending, or that its payer has walked away from. */
    settle(payment: GatewayPayment, status: 'SUCCESSFUL' | 'UNSUCCESSFUL'): void {
      if (payment.status !== 'PENDING') return;
      payment.isEnded = false;
      this.end(payment, status, payment.method);
    },

    isPaid: (order: string) => paidFor(order).length > 0,

    /** Whether there is money for an order. One payment says yes once. */
    redeem(order: string): boolean {
      const payment = paidFor(order).find(({ isUsed }) => !isUsed);
      if (payment) payment.isUsed = true;
      return Boolean(payment);
    },
  };
}
