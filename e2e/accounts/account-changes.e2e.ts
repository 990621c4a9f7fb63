/*
 * Plays through account changes in the browser as a customer would: changing the billing e-mail,
 * then linking, renaming and removing another account. Each test starts signed in afresh and
 * depends on no other. Within a test the steps build on each other, since each begins on the
 * screen where the last one ended.
 */
import type { Page } from '@playwright/test';

import { expect, goBackInVain, openTab, press, restart, seen, startAs, test } from '../journey';

/** Goes from the list of accounts to the details of one. */
async function openDetails(page: Page, account: string): Promise<void> {
  await page.getByRole('button', { name: account }).click();
  await press(page, 'Account Details');
}

test.beforeEach(async ({ page }) => {
  await startAs(page);
});

test('bills go to another e-mail address, also after the app was closed', async ({ page }) => {
  // A locator is looked up anew at each use, so this one also serves after the restart.
  const email = page.getByRole('textbox', { name: 'BILLING EMAIL' });
  await openTab(page, 'Account');
  await openDetails(page, 'My House');
  await expect(email).toHaveValue('aina@example.com');
  await press(page, 'EDIT BILLING EMAIL');
  await email.fill('bills@example.com');
  await press(page, 'SAVE BILLING EMAIL');
  await press(page, 'Yes, Confirm');
  await press(page, 'Okay');
  await expect(email).toHaveValue('bills@example.com');

  // The field could show the new address from the app's memory alone; after a restart it has to be
  // loaded again.
  await restart(page);
  await openTab(page, 'Account');
  await openDetails(page, 'My House');
  await expect(email).toHaveValue('bills@example.com');
});

test("somebody else's account is linked, renamed and removed again", async ({ page }) => {
  await openTab(page, 'Account');
  await page.getByRole('link', { name: /Link Account/ }).click();
  await page.getByRole('textbox', { name: 'ACCOUNT NUMBER' }).fill('1000100012');
  await page.getByRole('textbox', { name: 'ACCOUNT NICKNAME' }).fill('Aunt');
  await page.getByRole('combobox', { name: 'RELATIONSHIP' }).click();
  // The browser's button closes the sheet, not the form under it.
  await goBackInVain(page);
  // No radio button left means that the sheet is gone. Opening the combobox again then shows that
  // the form is still there.
  await expect(page.getByRole('radio')).toHaveCount(0);
  await page.getByRole('combobox', { name: 'RELATIONSHIP' }).click();
  await page.getByRole('radio', { name: 'Relative' }).click();
  await press(page, 'NEXT');
  // The holder's name appears before the customer ticks the box and submits.
  await expect(seen(page, 'Rosnah binti Ismail')).toBeVisible();
  await page.getByRole('checkbox').click();
  await press(page, 'SUBMIT');
  await press(page, 'View Account');

  await openDetails(page, 'Aunt');
  await press(page, 'EDIT ACCOUNT NICKNAME');
  await page.getByRole('textbox', { name: 'ACCOUNT NICKNAME' }).fill('Aunt Ros');
  await press(page, 'SAVE ACCOUNT NICKNAME');
  await press(page, 'Yes, Confirm');
  await press(page, 'Okay');
  await press(page, 'Back');
  // The list must show the new nickname, not just the details where it was changed.
  await expect(page.getByRole('heading', { name: 'Aunt Ros' })).toBeVisible();

  // The renamed account is still the open one in the list, so its details are a single press away.
  await press(page, 'Account Details');
  await page.getByRole('link', { name: 'REMOVE THIS ACCOUNT' }).click();
  await press(page, 'Yes, Confirm');
  // Waits for the list first: a count of 0 would also hold on a screen that has not shown any
  // accounts yet.
  await expect(page.getByRole('button', { name: 'My House' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Aunt Ros' })).toHaveCount(0);
});
