/*
 * Answers the app's form post with an HTML page that lists the plan it was sent. The path comes
 * from the SIT settings, and nothing is kept between requests.
 */
import express from 'express';

import deployment from '../../settings/local.json';
import { escapeHtml, page } from '../core/pages/page';

/**
 * Whitelist and row order in one: a posted field without a key here never reaches the page.
 */
const labels = {
  planName: 'Plan',
  variant: 'Range',
  planFee: 'Monthly fee (RM)',
  upfront: 'Upfront payment (RM)',
  planId: 'Product code',
  offeringId: 'Offer',
};

/**
 * Empty or missing fields get no row. Values are escaped because they come straight from the
 * request.
 */
const startPage = (form: Record<string, unknown>) =>
  page(
    'Start here',
    `<h1>Start here</h1><p>Your sign-up goes on with this plan.</p>
    <dl>${Object.entries(labels)
      .filter(([field]) => form[field])
      .map(([field, label]) => `<dt>${label}</dt><dd>${escapeHtml(String(form[field]))}</dd>`)
      .join('')}</dl>`,
    'night-phones',
  );

/** The page on which Ultimate plans are sold. It shows what the app has posted to it. */
export const webJourney = express
  .Router()
  .post(deployment.environments.SIT.ostra5G, express.urlencoded(), ({ body }, response) => {
    // A request without a form body still gets the page, with an empty list.
    response.send(startPage(body ?? {}));
  });
