import { Router } from 'express';

import deployment from '../../settings/local.json';
import { page } from '../core/pages/page';
import { drawParts, type Picture } from '../core/pictures/pictures';
import type { AtSite } from '../core/sitePages';

export type Look = `${Picture['ground']}-${Picture['motif']}`;

/** The path of a picture at the rewards platform. */
export const platformPicture = (format: Picture['format'], look: Look) => `/pictures/${format}-${look}.png`;

export const atPlatform = (atSite: AtSite, path: string) => atSite(deployment.environments.SIT.tallixURL + path);

const pages = {
  '/member': page(
    'Zelvo Rewards',
    '<h1>Zelvo Rewards</h1><p>Every Ringgit of a bill that is paid in time earns a point. Points last for three years.</p><p>Membership is open to customers with an active account.</p>',
  ),
  '/stamps': page(
    'Collect stamps',
    '<h1>★ ★ ★ ☆ ☆ ☆</h1><p>Every bill paid in the app is a stamp. Six stamps make a spin of the wheel.</p>',
  ),
  '/shop': page('Partner shop', '<h1>Partner shop</h1><p>Enter the code of your voucher when you check out.</p>'),
};

/** The web site of the rewards platform and of its merchants. */
export const platformPages = Router().get('/pictures/:name.png', ({ params: { name } }, response, next) => {
  const picture = drawParts(...name.split('-'));
  if (picture) response.type('png').send(picture);
  else next();
});

for (const [path, shown] of Object.entries(pages)) {
  platformPages.get(path, (_request, response) => void response.send(shown));
}
