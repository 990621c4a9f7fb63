/*
 * Serves the web pages and pictures of the rewards platform, and builds the addresses that lead to
 * them. Other modules ask `atPlatform` for an address, and the paths they pass have to exist here,
 * as a key of `pages` or as a picture.
 */
import { Router } from 'express';

import deployment from '../../settings/local.json';
import { page } from '../core/pages/page';
import { drawParts, type Look, type Picture } from '../core/pictures/pictures';
import type { AtSite } from '../core/sitePages';

/** The path of a picture at the rewards platform. */
export const platformPicture = (format: Picture['format'], look: Look) => `/pictures/${format}-${look}.png`;

/**
 * The base comes from the SIT environment of the settings, and `path` has to start with a slash.
 */
export const atPlatform = (atSite: AtSite, path: string) => atSite(deployment.environments.SIT.tallixURL + path);

const pages = {
  '/member': page(
    'Zelvo Rewards',
    '<h1>Zelvo Rewards</h1><p>Every Ringgit of a bill that is paid in time earns a point. Points last for three years.</p><p>Membership is open to customers with an active account.</p>',
    'night-gem',
  ),
  '/stamps': page(
    'Collect stamps',
    '<h1>Three of six stamps</h1><p style="margin: 0; font-size: 32px; color: #ff6624">★ ★ ★ ☆ ☆ ☆</p><p>Every bill paid in the app is a stamp. Six stamps make a spin of the wheel.</p>',
    'orange-medal',
  ),
  '/shop': page(
    'Partner shop',
    '<h1>Partner shop</h1><p>Enter the code of your voucher when you check out.</p>',
    'blue-bag',
  ),
};

/** The web site of the rewards platform and of its merchants. */
export const platformPages = Router().get('/pictures/:name.png', ({ params: { name } }, response, next) => {
  // The name is taken apart where `platformPicture` joined it: 'reward-peach-cup' becomes
  // 'reward', 'peach' and 'cup'. A name that gives no picture goes on to the next handler.
  const picture = drawParts(...name.split('-'));
  if (picture) response.type('png').send(picture);
  else next();
});

// The pages are built once, when the module loads, and each request gets the same text. Express
// ignores the query when it matches a path, so '/shop?voucher=314' shows the shop.
for (const [path, shown] of Object.entries(pages)) {
  platformPages.get(path, (_request, response) => void response.send(shown));
}
