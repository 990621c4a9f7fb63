/*
 * Serves the web pages on which a customer signs up for, activates or manages an app at its
 * partner. The Netflix and partner routes look up a household by the token in the address, and a
 * token that matches none gets a 404 page. Confirming calls `streaming.activate`, after which the
 * welcome page follows. The helpers above the router build HTML and change no state.
 */
import express, { type Response } from 'express';

import { escapeHtml, page } from '../core/pages/page';
import type { Operator } from '../operator';
import { type PartnerId, partners } from './catalogue';
import { appOf, isRunning } from './streaming';

/**
 * Both the link for returning customers and the redirect for a running Netflix lead here. The page
 * needs no token, as it shows nothing of an account.
 */
const USED_TOKEN = '/netflix/partner/bundle/usedToken';

/** A page in the colour of a partner. */
const pageOf = (partner: PartnerId, title: string, body: string) =>
  page(
    title,
    `<style>
      img { width: 72px; border-radius: 14px }
      .main { background: ${partners[partner].colour} }
    </style>
    <img src="/ott/lib/logo/${partner}.png" alt="${partners[partner].name}"><h1>${title}</h1>${body}`,
  );

const expired = (response: Response, partner: PartnerId) =>
  response.status(404).send(pageOf(partner, 'This address is not valid', '<p>Please begin again in the app.</p>'));

/**
 * Opening this page activates nothing; that happens when its first link leads on to
 * `/netflix/browse` with the same token.
 */
const netflixStart = (token: string) =>
  pageOf(
    'netflix',
    'Finish signing up',
    `<p>Netflix comes with your Zelvo plan. There is nothing to pay here.</p>
    <a class="button main" href="/netflix/browse?token=${token}">Start watching</a>
    <a class="button" href="${USED_TOKEN}">I have signed up before</a>`,
  );

const watch = (partner: PartnerId) =>
  pageOf(partner, `Welcome to ${partners[partner].name}`, '<p>Pick up where you left off, or find something new.</p>');

/**
 * The form has no `action`, so the browser posts it to the page's own address, query included.
 * That is how the token reaches the POST.
 */
const activation = (partner: PartnerId) =>
  pageOf(
    partner,
    `Activate ${partners[partner].name}`,
    '<p>Your subscription is billed by Zelvo.</p><form method="post"><button class="main">Activate</button></form>',
  );

/**
 * The keys are names of form fields and the texts their labels; other fields that are posted are
 * not shown.
 */
const numberFields = { accountId: 'Zelvo ID', ottUserId: 'Registered number', ottTxnId: 'Subscription' };

/**
 * The values come from the request, so they are escaped before they enter the HTML. A missing
 * field shows as empty.
 */
const numberChange = (form: Record<string, unknown> = {}) =>
  pageOf(
    'disney',
    'Change your mobile number',
    `<dl>${Object.entries(numberFields)
      .map(([field, label]) => `<dt>${label}</dt><dd>${escapeHtml(String(form[field] ?? ''))}</dd>`)
      .join('')}</dl><p>We have sent a link to this number. Open it to enter your new one.</p>`,
  );

/**
 * Built once at load, since it depends on no partner or account.
 */
const tvActivation = page(
  'Zelvo TV',
  '<h1>Watch Zelvo TV anywhere</h1><p>Get the Zelvo TV app from your store, and sign in with the TV login of your service.</p>',
  'orange-television',
);

/** The pages on which the makers of streaming apps take a customer over. Their addresses name the account by a token. */
export function makePartnerPages({ streaming }: Operator) {
  return express
    .Router()
    .get('/netflix/start', ({ query }, response) => {
      // Decides between three outcomes: a 404 page for an unknown token, a redirect if Netflix
      // already runs, and otherwise the sign-up page.
      const household = streaming.withToken(query.token);
      if (!household) expired(response, 'netflix');
      else if (isRunning(household, 'netflix')) response.redirect(USED_TOKEN);
      else response.send(netflixStart(household.token));
    })
    .get('/netflix/browse', ({ query }, response) => {
      const household = streaming.withToken(query.token);
      if (!household) return void expired(response, 'netflix');
      streaming.activate(household, 'netflix');
      response.send(watch('netflix'));
    })
    .get(USED_TOKEN, (_request, response) => void response.send(pageOf('netflix', 'You have signed up already', '')))
    .get('/netflix/recovery', ({ query }, response) => {
      // The household serves only as proof that the token is known; nothing in it is read or
      // changed.
      if (!streaming.withToken(query.token)) return void expired(response, 'netflix');
      const text = '<p>We have sent a link for a new password to the address that you signed up with.</p>';
      response.send(pageOf('netflix', 'Get back into your account', text));
    })
    .post('/ott/disneychangeno.aspx', express.urlencoded(), ({ body }, response) => {
      response.send(numberChange(body));
    })
    .all('/ott/partner/:name', ({ method, params: { name }, query }, response, next) => {
      // Tests for an own key, so an inherited name such as `constructor` is passed on like any
      // unknown partner.
      if (!Object.hasOwn(partners, name)) return next();
      const partner = name as PartnerId;
      const household = streaming.withToken(query.token);
      // Refuses a token that matches nothing. A visit without a token is let through, because the
      // universal links of entitlements carry none.
      if (query.token && !household) return void expired(response, partner);
      const isWaiting = household && appOf(household, partner)?.state === 'waitsAtPartner';
      // For a waiting app, a GET shows the button and changes nothing. The POST from that button
      // activates the app and falls through to the welcome page.
      if (isWaiting && method !== 'POST') return void response.send(activation(partner));
      if (isWaiting) streaming.activate(household, partner);
      response.send(watch(partner));
    })
    .get('/activate', (_request, response) => void response.send(tvActivation));
}
