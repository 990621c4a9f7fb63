/*
 * Serves a handful of fixed pages and one picture at short paths. All of them are made when the
 * module loads, except the chat, whose greeting depends on the name in the query. None of the
 * handlers reads or changes the state of an account.
 */
import { Router } from 'express';

import { toPng } from '../pictures/toPng';
import { escapeHtml, page } from './page';

/**
 * Each question becomes a line of the chat page that unfolds its answer. Both go into the page
 * unescaped, so a sign such as < has to be written as an entity.
 */
const questions = {
  'How do I pay my bill?': 'Open your account in the app and press Pay. Cards and bank accounts are accepted.',
  'My internet is slow': 'Restart your modem and wait for five minutes. If that does not help, run Fixora in the app.',
  'Where is my order?': 'You will find every order under Account, My Activity.',
};

const chat = (name: string) =>
  page(
    'Live chat',
    `<h1>Hi${name && ` ${escapeHtml(name)}`}, how can I help?</h1>
    ${Object.entries(questions)
      .map(([question, answer]) => `<details class="button"><summary>${question}</summary><p>${answer}</p></details>`)
      .join('')}`,
    'blue-chat',
  );

/**
 * The button leads to the root of the same host, so the app has to be served there.
 */
const personal = page(
  'Zelvo',
  '<h1>Zelvo for you</h1><p>Internet, mobile and television for your home. Your accounts are in the app.</p><a class="button main" href="/">Open the app</a>',
  'peach-home',
);

const download = page(
  'Get the app',
  '<h1>Your account in your pocket</h1><p>Pay bills, watch your usage and get help, whenever you like.</p><a class="button main" href="/">Open the app</a>',
  'ice-phones',
);

/**
 * Built from pairs of symptom and help in the way of the chat page, but without anything from the
 * request, so once is enough.
 */
const troubleshooting = page(
  'Fixora',
  `<h1>Let's find out what is wrong</h1>
  ${Object.entries({
    'No internet at all': 'Is the light of the modem red? Pull its plug, count to ten and plug it in again.',
    'Slow in some rooms': 'Move the router to an open place in the middle of your home, or add a mesh access point.',
    'No picture on TV': 'Check that the box has its cable and its light is green. Then switch it off and on.',
  })
    .map(([symptom, help]) => `<details class="button"><summary>${symptom}</summary><p>${help}</p></details>`)
    .join('')}`,
  'orange-mesh',
);

/**
 * The figures are part of the text and nothing is measured. Test again loads the same page, and
 * shows the same result.
 */
const speedTest = page(
  'Speed test',
  '<h1>287 Mbps</h1><p>Downloads are as fast as your plan promises. Uploads reach 94 Mbps.</p><a class="button main" href="/speed-test">Test again</a>',
  'night-accessPoint',
);

/**
 * Drawn on a field of 64 units and put out at 256 pixels, so the head with its radius of 12 is 96
 * pixels wide. The one picture answers every avatar address, with or without a digest.
 */
const silhouette = toPng(`<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256" viewBox="0 0 64 64">
<rect width="64" height="64" fill="#d9dce1"/><g fill="#fff"><circle cx="32" cy="25" r="12"/><ellipse cx="32" cy="58" rx="22" ry="17"/></g></svg>`);

/** The operator's public pages that the app opens, and the pictures of customers who have none of their own. */
export const website = Router()
  .get('/chat', ({ query }, response) => void response.send(chat(String(query.name ?? ''))))
  .get('/fixora', (_request, response) => void response.send(troubleshooting))
  .get('/speed-test', (_request, response) => void response.send(speedTest))
  .get('/personal', (_request, response) => void response.send(personal))
  .get('/download', (_request, response) => void response.send(download))
  .get('/avatar{/*digest}', (_request, response) => void response.type('png').send(silhouette));
