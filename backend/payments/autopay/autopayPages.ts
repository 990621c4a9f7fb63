import express, { Router } from 'express';

import { endpoints } from '@/config/backEnd/endpoints';
import type { Operator } from '../../operator';
import { gatewayPage, hiddenField, methodButton, notice, postOn, summary, trialButtons } from '../gatewayLook';
import { BROKEN_PATH } from '../gatewayPages';
import { entryPaths, gatewayPaths, sign } from '../paymentRecords';
import type { AutopayRequest } from './autopay';

export const AUTOPAY_START_PATH = '/ePayment/autopay';
const CHOICE_PATH = '/ePayment/autopay/choice';

/** With which a new card is tried, in ringgit. */
export const TRIAL_AMOUNT = '1.00';

const response = (query: string) => `${gatewayPaths.ipay88Response}?${query}`;

/** Where the buttons of the entry page lead. */
const endings: Record<string, { path: string; isTaken?: true }> = {
  card: { path: response('STATUS=S'), isTaken: true },
  cancel: { path: response('STATUS=F&ErrDesc=CustomerCancelTransaction') },
  decline: { path: response('STATUS=F&ErrDesc=BankDeclinedTransaction') },
  fail: { path: `${endpoints.getAutopayStatusIpay88}?STATUS=F` },
  slow: { path: `${endpoints.getAutopayStatusIpay88}?STATUS=S`, isTaken: true },
  break: { path: BROKEN_PATH },
};

const trials = { decline: 'Decline', fail: 'Fail after 10 seconds', slow: 'Register after 10 seconds', break: 'Break' };

const entryPage = ({ id, account }: AutopayRequest) =>
  gatewayPage(
    'ipay88',
    'Autopay',
    `${summary(TRIAL_AMOUNT, [
      ['For', 'Autopay registration'],
      ['Account', account.number],
    ])}
    <form method="post" action="${CHOICE_PATH}">${hiddenField('autopay', id)}
      <h2>Pay every bill with</h2>
      ${methodButton('card', 'card', 'Credit or debit card', 'Test card ending in 1111')}
      <button class="cancel" name="choice" value="cancel">Cancel registration</button>
      ${trialButtons(trials)}
    </form>`,
  );

/** The app holds its own way back while the gateway shows. */
const wayBack = `<form action="${gatewayPaths.ipay88Response}">${hiddenField('ErrDesc', 'CustomerCancelTransaction')}
  <button class="cancel">Return to Zelvo</button></form>`;

const invalid = notice('ipay88', 'Invalid request', 'This registration is unknown, or has ended.', wayBack);

/** The pages on which the card gateway registers a card for autopay. */
export function makeAutopayPages({ autopayRequests }: Operator) {
  const find = (id: unknown) => autopayRequests.findOpen('Registration', id);
  const form = express.urlencoded();
  /** Where each registration has led: a choice that is sent once more leads there again. */
  const results = new Map<unknown, string>();

  return Router()
    .get(AUTOPAY_START_PATH, ({ query: { RefNo, Amount, Signature } }, answer) => {
      const request = Signature === sign([RefNo, Amount], 'base64') && find(RefNo);
      if (request) answer.send(postOn('ipay88', entryPaths.ipay88, hiddenField('autopay', request.id)));
      else answer.status(400).send(invalid);
    })
    .post(entryPaths.ipay88, form, ({ body = {} }, answer) => {
      const request = find(body.autopay);
      if (request) answer.send(entryPage(request));
      else answer.status(400).send(invalid);
    })
    .post(CHOICE_PATH, form, ({ body = {} }, answer) => {
      const request = find(body.autopay);
      const ending = Object.hasOwn(endings, body.choice) ? endings[body.choice] : undefined;
      if (request && ending) {
        autopayRequests.end(request, Boolean(ending.isTaken));
        results.set(request.id, ending.path);
      }
      const path = results.get(body.autopay);
      if (path) answer.redirect(303, path);
      else answer.status(400).send(invalid);
    });
}
