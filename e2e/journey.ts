import { test as base, expect, type Locator, type Page } from '@playwright/test';
import dayjs, { type Dayjs } from 'dayjs';

import type { GatewayRequest, Planned } from '../backend/types';

/** What a journey settles with its back end, and sees of it. Paths are those of the endpoint table. */
interface BackEnd {
  plan(path: string, next: Planned): Promise<unknown>;
  /** Keeps the next request of a path waiting until what this gives is called. */
  hold(path: string): Promise<() => Promise<unknown>>;
  /** Orders of add-ons and streaming apps, which the operator finishes within seconds, stay open until what this gives is called. */
  holdOrders(): Promise<() => Promise<unknown>>;
  requestsTo(path: string): Promise<GatewayRequest[]>;
  /** Sends a push, a message of a campaign or a wish from inside the app: see `backend/messages/deliveries.ts`. */
  send(delivery: Record<string, string>): Promise<unknown>;
}

/**
 * Every journey has a host name of its own, and by that a back end, customers and saved state of its own: journeys run
 * side by side, and may change whatever they like.
 */
export const test = base.extend<{ backEnd: BackEnd }>({
  baseURL: ({ baseURL }, use, { testId, retry }) =>
    use(baseURL?.replace('localhost', `journey-${testId}-${retry}.localhost`)),

  backEnd: async ({ baseURL, playwright }, use) => {
    const { host, port } = new URL(baseURL ?? '');
    // Only a browser finds such names by itself.
    const control = await playwright.request.newContext({
      baseURL: `http://localhost:${port}/control/`,
      extraHTTPHeaders: { host },
    });
    await use({
      plan: (path, next) => control.post('plan', { data: { path, ...next } }),
      async hold(path) {
        await control.post('hold', { data: { path } });
        return () => control.post('release', { data: { path } });
      },
      async holdOrders() {
        await control.post('order-life', { data: { ms: 3_600_000 } });
        return () => control.post('order-life', { data: { ms: 0 } });
      },
      requestsTo: async (path) => (await control.get('requests', { params: { path } })).json(),
      send: (delivery) => control.post('deliveries', { data: delivery }),
    });
    await control.dispose();
  },

  page: async ({ page }, use) => {
    // Its clock can be moved on.
    await page.clock.install();
    await use(page);
  },
});

export const press = (page: Page, button: string) => page.getByRole('button', { name: button, exact: true }).click();

export const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/** The address that starts the app from one of its links. */
export const linkTo = (path: string) => `/?link=${encodeURIComponent(`dodirad://${path}`)}`;

export async function passSplash(page: Page, address: string): Promise<void> {
  await page.goto(address);
  await page.locator('#root div').first().waitFor();
  await page.clock.fastForward(5000);
}

/** Opens the app for the first time, and gets past the splash and the tutorial. */
export async function start(page: Page, address = '/'): Promise<void> {
  await passSplash(page, address);
  await press(page, 'START HERE');
}

/** In the page: what the app would start with, see `src/platform/secureStorage.web.ts`. */
async function readSavedCopy(): Promise<string> {
  const resultOf = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>((resolve) => request.addEventListener('success', () => resolve(request.result)));
  const kept = (await resultOf(indexedDB.open('keyval-store'))).transaction('keyval').objectStore('keyval');
  const [key, sealed] = await Promise.all([resultOf(kept.get('storage-key')), resultOf(kept.get('root'))]);
  return new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.data));
}

/** The app saves a moment after it shows: this waits for a copy with tutorial and sign-in behind it, which stays. */
export async function waitUntilSaved(page: Page): Promise<void> {
  await expect(async () => {
    const copy = await page.evaluate(readSavedCopy);
    const { tutorial, profile } = JSON.parse(copy);
    expect(!tutorial.isTutorialShow && !profile.isLoading && (!profile.token || profile.isLoginSB)).toBe(true);
    expect((await page.evaluate(readSavedCopy)) === copy).toBe(true);
  }).toPass();
}

/** Closes the app, and opens it again. */
export async function restart(page: Page, address = '/'): Promise<void> {
  await waitUntilSaved(page);
  await passSplash(page, address);
}

/** A text on the screen in front. Those behind it stay in the page: unseen, or only hidden from screen readers. */
export const seen = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).and(page.locator(':not([aria-hidden="true"] *)'));

/** Presses the browser's button, and ends when the app has taken that step back again. */
export async function goBackInVain(page: Page): Promise<void> {
  const entry = () => page.evaluate(() => history.state);
  const before = await entry();
  await page.goBack();
  await expect.poll(entry).toBe(before);
}

/** Presses a button that opens the identity provider's page. */
export async function openSignIn(page: Page, button: string): Promise<Page> {
  const opening = page.waitForEvent('popup');
  await press(page, button);
  return opening;
}

/** Presses a button that opens the identity provider's page, and chooses somebody there. */
export async function signIn(page: Page, button: string, customer: string): Promise<void> {
  const provider = await openSignIn(page, button);
  await provider.getByRole('button', { name: customer }).click();
}

/** Opens the app for the first time, and signs in a customer whose services are known. Ends on the Profile tab. */
export async function startAs(page: Page, customer = 'Aina binti Rahman'): Promise<void> {
  await start(page);
  await openTab(page, 'Profile');
  await signIn(page, 'Login Now', customer);
  await expect(seen(page, /^verified$/i)).toBeVisible();
}

/** Goes to the summary of an account. */
export async function openAccount(page: Page, name: string): Promise<void> {
  await openTab(page, 'Account');
  await seen(page, name).click();
}

export const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name, exact: true });

/** Opens a field's list, and picks from it. Of two fields with one name, the lower is meant. */
export async function choose(page: Page, name: string, option: string): Promise<void> {
  await page.getByRole('combobox', { name }).last().click();
  await page.getByRole('radio', { name: option, exact: true }).click();
}

export async function consentToAll(page: Page, count: number): Promise<void> {
  await expect(page.getByRole('checkbox')).toHaveCount(count);
  for (const consent of await page.getByRole('checkbox').all()) await consent.click();
}

/** Picks a day of the calendar that is open, in the month that it shows or in one beside it. */
export async function pickDay(page: Page, day: Dayjs): Promise<void> {
  const shown = dayjs(
    (await page.getByRole('button', { name: /day, 15 / }).getAttribute('aria-label'))?.split(', ')[1],
  );
  if (!day.isSame(shown, 'month')) await press(page, day.isAfter(shown) ? 'Next month' : 'Previous month');
  await press(page, day.format('dddd, D MMMM YYYY'));
}

/** For a control that does nothing until an answer is in: presses it, as a customer would, until its result shows. */
export async function pressUntil(control: Locator, result: Locator): Promise<void> {
  await expect(async () => {
    if (!(await result.isVisible())) await control.click({ timeout: 5000 });
    await expect(result).toBeVisible({ timeout: 1000 });
  }).toPass();
}

export { expect };
