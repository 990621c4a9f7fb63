/*
 * Serves the survey, one advertisement for each of the site pages, and the campaign pictures. The
 * survey's two pages are made once at load, the advertisements at each request. The router works
 * on the accounts and the invitations of the operator it is given: an answer to the survey removes
 * the customer's invitation there.
 */
import { type Request, type Response, Router } from 'express';

import deployment from '../../../settings/local.json';
import { encryptNumber } from '../../accounts/accounts';
import type { Operator } from '../../operator';
import { drawPicture, isPicture, pictureOf } from '../pictures/pictures';
import { type SitePage, sitePages } from '../sitePages';
import { page } from './page';

/**
 * A title may hold markup. The heading shows it, while the name of the page has its tags cut out.
 * Title, text and points go in unescaped and therefore have to be valid HTML.
 */
const advertisement = ({ picture, title, text, points }: SitePage) =>
  page(
    title.replace(/<[^>]*>/g, ''),
    `<style>
      ul { padding: 0; list-style: none }
      li { padding: 10px 0; border-top: 1px solid #e4e4e4 }
      li::before { content: '✓'; margin-right: 10px; font-weight: 700; color: #ff6624 }
    </style>
    <img class="picture" src="${pictureOf(picture)}" alt="">
    <h1>${title}</h1><p>${text}</p><ul>${points.map((point) => `<li>${point}</li>`).join('')}</ul>
    <a class="button main" href="tel:${deployment.contactNumber}">Call us on ${deployment.contactNumber}</a>`,
  );

const question = page(
  'Your opinion',
  `<h1>How likely are you to recommend us?</h1><form method="post">
  ${['Very likely', 'Perhaps', 'Not at all'].map((answer) => `<button>${answer}</button>`).join('')}</form>`,
  'peach-chat',
);

const thanks = page('Thank you', '<h1>Thank you!</h1><p>Your answer helps us to get better.</p>', 'peach-heart');

/** The public site: what the app links to, and the pictures of its campaigns. */
export function makeSite({ accounts, invitedToSurvey }: Operator) {
  /** The address of the survey ends with the customer's number, as it travels. */
  function takeAnswer({ originalUrl }: Request, response: Response) {
    // All that follows the prefix counts as the number, slashes included, so a%2Fb is read as a/b.
    // This takes the router to be mounted at the root, since originalUrl holds the full path.
    const number = decodeURIComponent(originalUrl.slice('/survey/'.length));
    // The number is not decrypted. Each account's own number is encrypted and compared, which
    // needs the same result for the same number every time.
    const account = accounts.find(({ customer }) => encryptNumber(customer.idValue) === number);
    // A number that fits no account leads to the same thanks as one that does.
    invitedToSurvey.delete(account?.customer.person ?? '');
    response.send(thanks);
  }

  const site = Router()
    .get('/survey/{*customer}', (_request, response) => void response.send(question))
    .post('/survey/{*customer}', takeAnswer)
    .get('/campaigns/:name.png', ({ params: { name } }, response, next) => {
      // An unknown name is passed on, so that a later handler may still answer it.
      if (isPicture(name)) response.type('png').send(drawPicture(name));
      else next();
    });
  for (const shown of Object.values(sitePages)) {
    site.get(shown.path, (_request, response) => void response.send(advertisement(shown)));
  }
  return site;
}
