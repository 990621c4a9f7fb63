/*
 * Serves the small pages behind the support links. Their HTML is built once, when the module
 * loads, and the loop at the end registers a route for each path.
 */
import { Router } from 'express';
import deployment from '../../settings/local.json';
import { page } from '../core/pages/page';
import type { Look } from '../core/pictures/pictures';

/**
 * Titles and entries go into the HTML as they stand, so a literal < or & in them must be written
 * as an entity.
 */
const list = (title: string, look: Look, entries: Record<string, string>) =>
  page(
    title,
    `<h1>${title}</h1>${Object.entries(entries)
      .map(([name, text]) => `<p class="button"><b>${name}</b><small>${text}</small></p>`)
      .join('')}`,
    look,
  );

/**
 * The two social paths come from the deployment's settings. They must differ from each other and
 * from the paths above, as a later equal key would replace the earlier page.
 */
const pages = {
  '/support/tipsandtricks': list('Tips and tricks', 'ice-smartHouse', {
    'Give your router room': 'In the open and in the middle of your home it reaches furthest.',
    'Measure by cable': 'A speed test over Wi-Fi measures your Wi-Fi, not your line.',
    'Never miss a bill': 'With autopay your bill is paid on the day it is due.',
  }),
  '/support/find-orbel-point': list('Find an outlet', 'blue-shop', {
    'DevovAdere Bangsar': 'Monday to Saturday, 8.30am to 5.30pm',
    'DevovAdere Shah Alam': 'Monday to Friday, 8.30am to 5.30pm',
    'DevovAdere Ipoh': 'Every day, 10am to 8pm',
  }),
  [deployment.socialPages.x]: list('Zelvo Help', 'night-chat', {
    'Need a hand?': 'Mention us, and we will answer within the hour.',
  }),
  [deployment.socialPages.facebook]: list('Zelvo', 'blue-chat', {
    'Need a hand?': 'Send us a private message, and we will find your solution.',
  }),
};

/** The pages to which the Support tab leads. */
export const supportPages = Router();

for (const [path, html] of Object.entries(pages))
  supportPages.get(path, (_request, response) => void response.send(html));
