import { createHmac, randomBytes } from 'node:crypto';

import type { Ipay88Details, PayForAnyoneHistoryEntry, PaymentStatus, VemuDetails } from '@/services/types/payments';
import { plainAmount } from '../core/money';
import type { AtSite } from '../core/sitePages';
import { type GatewayPayment, methods, totalCents } from './payments';

// How payments travel. Nothing here names the owner of an account: a stranger may pay it.

/** Where the pages of the gateways lie. */
export const gatewayPaths = {
  vemu: '/payment/start',
  ipay88: '/ePayment/start',
  ipay88Response: '/ePayment/response',
};

/** Where they take the customer's card or bank. */
export const entryPaths = { ipay88: '/ePayment/entry.asp', vemu: '/payment/PaymentWindowInterface_VEMU.jsp' };

const merchantKey = randomBytes(32);

/** Shows the gateway that these values are the operator's, and have arrived as they were sent. */
export const sign = (values: unknown[], encoding: 'hex' | 'base64') =>
  createHmac('sha256', merchantKey).update(JSON.stringify(values)).digest(encoding);

const descriptions = {
  bills: 'Bill payment',
  anyone: 'Bill payment',
  deposit: 'International roaming deposit',
  order: 'Mobile order',
};

export const descriptionOf = ({ flow }: GatewayPayment) => descriptions[flow];

/** The gateways take values unencoded, so the back end prepares what an address would misread. */
const prepared = (text: string) => text.replace(/[%+]/g, encodeURIComponent);

export function toVemuDetails(payment: GatewayPayment, atSite: AtSite): VemuDetails {
  const { id, lines, payer } = payment;
  const amount = plainAmount(totalCents(payment));
  const children = JSON.stringify(
    lines.map(({ account, cents }) => ({ ACCOUNT: account?.number, AMOUNT: plainAmount(cents) })),
  );
  return {
    VEMU_URL: atSite(gatewayPaths.vemu),
    AMOUNT: amount,
    CHILD_TRANSACTION: children.replaceAll('"', '&quot;'),
    CURRENCYCODE: 'MYR',
    CUSTEMAIL: prepared(payer.email),
    CUSTNAME: prepared(payer.name),
    DESCRIPTION: descriptionOf(payment),
    LANG: 'en',
    MERCHANTID: 'ZELVO',
    MERCHANT_TRANID: id,
    RETURN_URL: payment.returnUrl,
    SIGNATURE: sign([id, amount, children], 'hex'),
    TOTAL_CHILD_TRANSACTION: String(lines.length),
    PYMT_IND: 'tokenization',
    PYMT_CRITERIA: 'registration',
  };
}

export function toIpay88Details(payment: GatewayPayment, atSite: AtSite): Ipay88Details {
  const { id, payer } = payment;
  const amount = plainAmount(totalCents(payment));
  return {
    paymentUrl: atSite(gatewayPaths.ipay88),
    refNo: id,
    merchantCode: 'M00100',
    paymentId: '2',
    amountMoney: amount,
    currency: 'MYR',
    prodDesc: descriptionOf(payment),
    userName: prepared(payer.name),
    userEmail: prepared(payer.email),
    userContact: '',
    remark: '',
    lang: 'UTF-8',
    signature: sign([id, amount], 'base64'),
    responseUrl: atSite(gatewayPaths.ipay88Response),
    backendUrl: atSite('/ePayment/backend'),
    actionType: '',
    tokenId: '',
  };
}

export function toStatus(payment: GatewayPayment): PaymentStatus {
  const { name, hasReference } = methods[payment.method];
  const accounts = payment.lines.flatMap(({ account, cents }) =>
    account ? [{ account: account.number, amount: plainAmount(cents) }] : [],
  );
  return {
    status: payment.status,
    payment_method: name,
    paid_amount: plainAmount(totalCents(payment)),
    transaction_no: payment.receipt,
    customer_name: payment.payer.name,
    payment_date: payment.date.format('DD-MM-YYYY HH:mm:ss'),
    // The service of the orders knows only the list.
    ...(accounts.length === 1 && payment.flow !== 'order'
      ? { account: accounts[0]?.account }
      : { accountDetails: accounts }),
    ...(hasReference && { ref_no: payment.reference }),
  };
}

export const toHistory = ({ id, date, receipt, lines }: GatewayPayment): PayForAnyoneHistoryEntry[] =>
  lines.map(({ account, cents }, index) => ({
    uniqueTrxId: `${id}-${index + 1}`,
    transactionDate: date.format('DD MMM YYYY, h:mm A'),
    amount: plainAmount(cents),
    referenceNo: receipt,
    accountNo: account?.number ?? '',
  }));
