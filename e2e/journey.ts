import { test as base, expect, type Page } from '@playwright/test';

import type { GatewayRequest, Planned } from '../backend/types';

/** What a journey settles with its back end, and sees of it. Paths are those of the endpoint table. */
interface BackEnd {
  plan(path: string, next: Planned): Promise<unknown>;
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

/** Opens the app, or closes it and opens it again, and gets past the splash and the tutorial of the first start. */
export async function start(page: Page, address = '/'): Promise<void> {
  await page.goto(address);
  await page.locator('#root div').first().waitFor();
  await page.clock.fastForward(5000);
  const tutorial = page.getByRole('button', { name: 'START HERE' });
  // The splash has no button. Home may never show: the screen of a link can lie over it at once.
  await page.getByRole('button').first().waitFor();
  if (await tutorial.isVisible()) await tutorial.click();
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

export { expect };
