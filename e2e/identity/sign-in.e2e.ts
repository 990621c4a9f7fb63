import type { Page } from '@playwright/test';

import { endpoints } from '@/config/backEnd/endpoints';
import {
  expect,
  openSignIn,
  openTab,
  passSplash,
  press,
  restart,
  seen,
  signIn,
  start,
  test,
  waitUntilSaved,
} from '../journey';

const verified = /^verified$/i;

/** From the Profile tab of another customer. */
async function changeToMarco(page: Page) {
  await press(page, 'Logout');
  await press(page, 'Confirm');
  await press(page, 'START HERE');
  await openTab(page, 'Profile');
  await signIn(page, 'Login Now', 'Marco Keller');
  await expect(seen(page, 'Marco')).toBeVisible();
}

test.beforeEach(async ({ page }) => {
  await start(page);
  await openTab(page, 'Profile');
});

test('a customer signs in, is still there after a reload, signs out, and the next one finds nothing of theirs', async ({
  page,
}) => {
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  await expect(seen(page, 'Aina')).toBeVisible();
  await expect(seen(page, verified)).toBeVisible();

  await restart(page);
  await openTab(page, 'Profile');
  await expect(seen(page, 'Aina')).toBeVisible();

  await changeToMarco(page);
  await expect(page.getByText('Aina')).toHaveCount(0);
  await expect(seen(page, verified)).toHaveCount(0);
});

test('a sign-out ends the session in every tab, and one that slept meanwhile leaves the next customer alone', async ({
  page,
  context,
}) => {
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  await expect(seen(page, verified)).toBeVisible();
  const tabs = [await context.newPage(), await context.newPage()] as const;
  for (const tab of tabs) {
    await tab.goto('/');
    await restart(tab);
    await openTab(tab, 'Profile');
    await expect(seen(tab, 'Aina')).toBeVisible();
  }
  const [awake, asleep] = tabs;
  const lifecycle = await context.newCDPSession(asleep);
  await lifecycle.send('Page.setWebLifecycleState', { state: 'frozen' });

  await page.bringToFront();
  await press(page, 'Logout');
  await press(page, 'Confirm');
  await expect(seen(awake, 'Your session has expired')).toBeVisible();
  await press(page, 'START HERE');
  await openTab(page, 'Profile');
  await signIn(page, 'Login Now', 'Marco Keller');
  await expect(seen(page, 'Marco')).toBeVisible();

  await lifecycle.send('Page.setWebLifecycleState', { state: 'active' });
  await expect(seen(asleep, 'Your session has expired')).toBeVisible();
  for (const tab of tabs) await seen(tab, 'BACK TO HOME').click();
  await restart(page);
  await openTab(page, 'Profile');
  await expect(seen(page, 'Marco')).toBeVisible();
});

test('of two customers who sign in in two tabs the later one has the browser, until they log out in a tab that closes at once', async ({
  page,
  context,
}) => {
  const other = await context.newPage();
  await other.goto('/');
  await restart(other);
  await openTab(other, 'Profile');
  await signIn(other, 'Login Now', 'Aina binti Rahman');
  await expect(seen(other, verified)).toBeVisible();
  // Nor does the operator tell her that her session is over.
  await other.route('**/api/dodirad/**', (route) => route.abort());

  await page.bringToFront();
  await signIn(page, 'Login Now', 'Marco Keller');
  await expect(seen(page, 'Marco')).toBeVisible();
  await expect(seen(other, 'Your session has expired')).toBeVisible();
  await seen(other, 'BACK TO HOME').click();
  await restart(page);
  await openTab(page, 'Profile');
  await expect(seen(page, 'Marco')).toBeVisible();

  await press(page, 'Logout');
  await page.getByRole('button', { name: 'Confirm' }).dispatchEvent('click');
  await page.close();
  await passSplash(other, '/');
  // It depends on how much could still be saved.
  await expect(seen(other, 'START HERE').or(seen(other, 'Login Now'))).toBeVisible();
});

test('two tabs of one customer renew an expired token one after the other', async ({ page, context }) => {
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  await expect(seen(page, verified)).toBeVisible();
  const other = await context.newPage();
  await other.goto('/');
  await restart(other);

  await page.clock.setSystemTime(Date.now() + 90 * 60_000);
  for (const tab of [page, other]) {
    await openTab(tab, 'Account');
    await openTab(tab, 'My Activity');
    await expect(seen(tab, 'Reference No.: HO3001')).toBeVisible();
  }
});

test('on a full disk the next customer goes on with a token of his own', async ({ page }) => {
  const renewAt = async (minutes: number, shown: string) => {
    await page.clock.setSystemTime(Date.now() + minutes * 60_000);
    await openTab(page, 'Account');
    await openTab(page, 'My Activity');
    await expect(seen(page, shown)).toBeVisible();
  };
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  await expect(seen(page, verified)).toBeVisible();
  await renewAt(90, 'Reference No.: HO3001');
  await waitUntilSaved(page);
  await page.evaluate(() => {
    IDBObjectStore.prototype.put = function () {
      this.transaction.abort();
      throw new DOMException('The disk is full', 'QuotaExceededError');
    };
  });

  await openTab(page, 'Profile');
  await changeToMarco(page);
  await renewAt(180, "It's quiet here...");
});

test("closing the provider's page leaves a guest, who can sign in after all", async ({ page }) => {
  const provider = await openSignIn(page, 'Login Now');
  await provider.getByRole('button', { name: 'Aina binti Rahman' }).waitFor();
  await provider.close();
  await page.clock.runFor(2000);
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  await expect(seen(page, 'Aina')).toBeVisible();
});

test('an expired token is renewed unseen, and a session that the back end ends can be taken up again', async ({
  page,
  backEnd,
}) => {
  const business = page.getByRole('radio', { name: 'Business or Organisation Account' });
  const tokens = async () =>
    (await backEnd.requestsTo(endpoints.requestUpdateProfile)).map(({ headers }) => headers.authorization);

  await signIn(page, 'Login Now', 'Farid Osman');
  await expect(seen(page, verified)).toBeVisible();
  const [signedIn] = await backEnd.requestsTo(endpoints.requestLoginSB);
  // No timer ends by this: requests that are under way would be given up.
  await page.clock.setSystemTime(Date.now() + 90 * 60_000);
  await business.click();
  await press(page, 'Yes, Confirm');
  await expect(business).toBeChecked();
  await expect.poll(tokens).toEqual([expect.stringMatching(/^Bearer ./)]);
  expect(await tokens()).not.toContain(signedIn?.headers.authorization);

  await backEnd.plan(endpoints.requestUpdateProfile, { status: 401 });
  await page.getByRole('radio', { name: 'Personal' }).click();
  await press(page, 'Yes, Confirm');
  await expect(seen(page, 'Your session has expired')).toBeVisible();
  await signIn(page, 'RE-LOGIN', 'Farid Osman');
  await expect(seen(page, 'Kedai Maju')).toBeVisible();
  await expect(seen(page, verified)).toBeVisible();
});
