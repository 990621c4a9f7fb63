import express from 'express';

import deployment from '../../settings/local.json';
import { escapeHtml, page } from '../core/pages/page';

const startPage = (form: Record<string, unknown>) =>
  page(
    'Start here',
    `<style>dt { font-size: 13px; color: #6b6b6b } dd { margin: 0 0 12px; font-weight: 600 }</style>
    <h1>Start here</h1><p>Your sign-up goes on with this plan.</p>
    <dl>${Object.entries(form)
      .map(([name, value]) => `<dt>${escapeHtml(name)}</dt><dd>${escapeHtml(String(value)) || '–'}</dd>`)
      .join('')}</dl>`,
  );

/** The page on which Ultimate plans are sold. It shows what the app has posted to it. */
export const webJourney = express
  .Router()
  .post(deployment.environments.SIT.ostra5G, express.urlencoded(), ({ body }, response) => {
    response.send(startPage(body ?? {}));
  });
