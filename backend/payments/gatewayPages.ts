import express, { type NextFunction, type Request, type Response, Router } from 'express';

import { endpoints } from '@/config/backEnd/endpoints';
import { groupedAmount } from '../core/money';
import { escapeHtml, page } from '../core/pages/page';
import type { Operator } from '../operator';
import {
  badGateway,
  gatewayPage,
  hiddenField,
  methodButton,
  notice,
  postOn,
  summary,
  trialButtons,
} from './gatewayLook';
import { descriptionOf, entryPaths, gatewayPaths, sign } from './paymentRecords';
import { type GatewayName, type GatewayPayment, type Method, totalCents } from './payments';

const CHOICE_PATH = '/payment/choice';
export const BROKEN_PATH = '/payment/broken';

interface Ending {
  status: GatewayPayment['status'];
  method?: Method;
  /** Where the customer gets to in place of the way back to the app. */
  path?: string;
}

/** What the buttons of the entry page lead to. */
const endings: Record<string, Ending> = {
  card: { status: 'SUCCESSFUL', method: 'card' },
  bank: { status: 'SUCCESSFUL', method: 'bank' },
  wallet: { status: 'SUCCESSFUL', method: 'wallet' },
  cancel: { status: 'UNSUCCESSFUL' },
  decline: { status: 'UNSUCCESSFUL' },
  pending: { status: 'PENDING', method: 'bank' },
  breakBefore: { status: 'UNSUCCESSFUL', path: BROKEN_PATH },
  breakAfter: { status: 'SUCCESSFUL', path: BROKEN_PATH },
  stay: { status: 'SUCCESSFUL', path: gatewayPaths.ipay88Response },
};

const trials = {
  decline: 'Decline',
  pending: 'Leave pending',
  breakBefore: 'Break before paying',
  breakAfter: 'Break after paying',
};

const fieldsOf = ({ gateway, id }: GatewayPayment) => hiddenField('gateway', gateway) + hiddenField('payment', id);

function entryPage(payment: GatewayPayment): string {
  const { gateway, lines, receipt, returnUrl } = payment;
  if (payment.isEnded) {
    const back = `<form action="${escapeHtml(returnUrl)}"><button class="cancel">Return to Zelvo</button></form>`;
    return notice(gateway, 'This payment has ended', 'Nothing more will be charged.', back);
  }
  const accounts = lines.flatMap(({ account, cents }) =>
    account ? [[`Account ${account.number}`, `RM ${groupedAmount(cents)}`]] : [],
  );
  return gatewayPage(
    gateway,
    'Payment',
    `${summary(groupedAmount(totalCents(payment)), [['For', descriptionOf(payment)], ...accounts, ['Reference', receipt]])}
    <form method="post" action="${CHOICE_PATH}">${fieldsOf(payment)}
      <h2>Pay with</h2>
      ${methodButton('card', 'card', 'Credit or debit card', 'Test card ending in 1111')}
      ${methodButton('bank', 'bank', 'Online banking', 'Bank Seroja')}
      ${methodButton('wallet', 'wallet', 'E-wallet', 'TNG eWallet')}
      <button class="cancel" name="choice" value="cancel">Cancel payment</button>
      ${trialButtons(gateway === 'ipay88' ? { ...trials, stay: 'Pay and stay on the response page' } : trials)}
    </form>`,
  );
}

/** The payment that a start address names, when its values have arrived as they were signed. */
const signed = {
  vemu: ({ MERCHANT_TRANID: id, AMOUNT, CHILD_TRANSACTION, SIGNATURE }: Request['query']) =>
    SIGNATURE === sign([id, AMOUNT, CHILD_TRANSACTION], 'hex') && id,
  ipay88: ({ RefNo: id, Amount, Signature }: Request['query']) => Signature === sign([id, Amount], 'base64') && id,
};

/** The pages of both gateways, and the operator's page to which they send the customer back. */
export function makeGatewayPages({ payments }: Operator) {
  const start = (gateway: GatewayName) => (request: Request, response: Response) => {
    const payment = payments.find(gateway, signed[gateway](request.query));
    if (payment) response.send(postOn(gateway, entryPaths[gateway], fieldsOf(payment)));
    else response.status(400).send(notice(gateway, 'Invalid request', 'The signature does not fit this payment.'));
  };

  /** The entry page of iPay88 also serves what is no payment: that is left to the routes that follow. */
  const onPayment =
    (answer: (payment: GatewayPayment, response: Response, choice: string) => void) =>
    ({ body = {} }: Request, response: Response, next: NextFunction) => {
      const payment = payments.find(body.gateway, body.payment);
      if (payment) answer(payment, response, body.choice);
      else next();
    };

  const choose = onPayment((payment, response, choice) => {
    const ending = Object.hasOwn(endings, choice) ? endings[choice] : undefined;
    if (!ending) return void response.status(400).send(entryPage(payment));
    payments.end(payment, ending.status, ending.method);
    response.redirect(303, ending.path ?? payment.returnUrl);
  });

  const say = (html: string) => (_request: Request, response: Response) => void response.send(html);
  const form = express.urlencoded();
  return Router()
    .get(gatewayPaths.vemu, start('vemu'))
    .get(gatewayPaths.ipay88, start('ipay88'))
    .post(
      Object.values(entryPaths),
      form,
      onPayment((payment, response) => response.send(entryPage(payment))),
    )
    .post(CHOICE_PATH, form, choose)
    .get(BROKEN_PATH, (_request, response) => void response.status(502).send(badGateway))
    .get(gatewayPaths.ipay88Response, say(notice('ipay88', 'Please wait', 'Your payment is being confirmed.')))
    .get(
      [endpoints.getPaymentReturnURL, endpoints.get5gPaymentReturnURL],
      say(page('Zelvo', '<p>Taking you back to the app…</p>')),
    );
}
