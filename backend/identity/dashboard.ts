/*
 * Serves the profile page on which customers edit their identity numbers, and writes these
 * straight into the claims of the person. A GET shows the form with the current values; a POST
 * saves them and answers with a page that leads back to the app. `withPerson` wraps both, so
 * neither runs unless somebody is signed in. The keys of `fields` tie it together, being the names
 * of the inputs and of the claims alike.
 */
import express, { type Request, type Response, Router } from 'express';
import { escapeHtml, page } from '../core/pages/page';
import type { Operator } from '../operator';
import type { Person } from './people';

const fields = {
  national_id_number: 'Identity card number',
  passport_number: 'Passport number',
  organisation_reg_number: 'Business registration number',
} as const;

const names = Object.keys(fields) as (keyof typeof fields)[];

/**
 * The form has no action, so it posts to the address it was opened with. That keeps `source` in
 * the query, where the POST reads it for the way back.
 */
const form = ({ claims }: Person) =>
  page(
    'Your profile',
    `<h1>${escapeHtml(claims.name)}</h1>
    <p>Services are found by these numbers. Leave out what you don't have.</p>
    <form method="post">
    ${names
      .map(
        (name) =>
          `<label>${fields[name]}<input name="${name}" value="${escapeHtml(claims[name] ?? '')}"
          maxlength="20" pattern="[A-Za-z0-9\\-]*" title="Letters, digits and hyphens" autocomplete="off"></label>`,
      )
      .join('')}
    <button class="main">Save</button></form>`,
  );

/** The app says how it wants to be opened again. Any other address is not followed. */
function wayBack(source: unknown): string {
  // A query value can also be a list or an object when it is repeated or nested, hence the check
  // of its type before its beginning.
  const isIntent = typeof source === 'string' && source.startsWith('intent://open/#Intent;');
  return isIntent ? source : 'dodirad://';
}

/**
 * A page opened by another window closes itself; otherwise it follows its own link, so both ways
 * use the one address from `wayBack`.
 */
const saved = (source: unknown) =>
  page(
    'Saved',
    `<h1>Saved</h1><p>You can go back to the app now.</p><a class="button main" href="${escapeHtml(wayBack(source))}">Back to the app</a>
    <script>if (window.opener) window.close(); else location.href = document.querySelector('a').href;</script>`,
  );

function save({ claims }: Person, given: Record<string, unknown>) {
  for (const name of names) {
    // A field that was not sent counts as empty, and so removes its claim just as a cleared one
    // does. For a card, ' 12-34 ' is trimmed and kept as '1234'; for a passport it stays '12-34'.
    const number = String(given[name] ?? '').trim();
    // Cards are kept as their digits; police and army numbers begin with a letter.
    claims[name] = name === 'national_id_number' ? number.replaceAll('-', '') : number;
    if (!number) delete claims[name];
  }
  // A type never outlives its number. With a number present, an existing type is kept and only a
  // missing one is filled in.
  if (!claims.national_id_number) delete claims.national_id_type;
  else claims.national_id_type ??= 'MY_KAD';
  if (!claims.organisation_reg_number) delete claims.organisation_type;
  else claims.organisation_type ??= 'BUSINESS';
}

/** The identity provider's page where customers add or change the numbers that they are known by. */
export function makeDashboard(
  operator: Operator,
  whoIsHere: (request: Request, response: Response) => Promise<string | undefined>,
) {
  const nobody = page('Your profile', '<h1>Nobody is signed in</h1><p>Sign in in the app, then come back.</p>');
  const withPerson =
    (answer: (person: Person, request: Request) => string) => async (request: Request, response: Response) => {
      const person = operator.personOf(await whoIsHere(request, response));
      // `answer` is called for a known person only, so nothing is saved on a 401.
      response.status(person ? 200 : 401).send(person ? answer(person, request) : nobody);
    };

  return Router()
    .get('/', withPerson(form))
    .post(
      '/',
      express.urlencoded(),
      withPerson((person, { body, query }) => {
        // Changes the person whom the operator holds, so later requests see the new numbers at
        // once.
        save(person, body);
        return saved(query.source);
      }),
    );
}
