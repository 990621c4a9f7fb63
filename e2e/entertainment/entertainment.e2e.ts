import type { Page } from '@playwright/test';

import { endpoints } from '@/config/backEnd/endpoints';
import { consentToAll, expect, openTab, press, seen, startAs, test } from '../journey';

async function openEntertainment(page: Page, account: string) {
  await openTab(page, 'Account');
  await page.getByRole('button', { name: account }).first().click();
  await page.getByRole('button', { name: /^Open zelvo/ }).click();
  await seen(page, 'MY ENTERTAINMENT').click();
}

/** The page asks the operator when it opens. */
async function reopen(page: Page) {
  await press(page, 'Back');
  await seen(page, 'MY ENTERTAINMENT').click();
}

test("a shop orders its bundle with one corrected login id, and activates Netflix on the partner's page", async ({
  page,
  backEnd,
}) => {
  await startAs(page, 'Farid Osman');
  const finishOrders = await backEnd.holdOrders();
  const business = page.getByRole('radio', { name: 'Business or Organisation Account' });
  await business.click();
  await press(page, 'Yes, Confirm');
  await expect(business).toBeChecked();
  await openEntertainment(page, 'Kedai Maju');
  await press(page, 'Activate Netflix');
  await expect(seen(page, 'Cinevo')).toBeVisible();
  await press(page, 'NEXT');

  await consentToAll(page, 2);
  await expect(seen(page, 'Verify Failed')).toBeVisible();
  await expect(page.getByRole('button', { name: 'NEXT' })).toBeDisabled();
  await page.getByRole('link', { name: 'EDIT Dramora' }).click();
  await page.getByRole('textbox', { name: 'Mobile Number' }).fill('0171112222');
  await seen(page, 'VERIFY').click();
  await press(page, 'NEXT');

  await page.getByRole('link', { name: 'Activate Netflix' }).click();
  await page.frameLocator('iframe[title="Web page"]').getByRole('link', { name: 'Start watching' }).click();
  await expect(seen(page, /^OTT\d+$/)).toBeVisible();
  await expect(seen(page, 'Login ID: 0171112222')).toBeVisible();
  expect(await backEnd.requestsTo(endpoints.requestTvAppsActivation)).toHaveLength(1);
  await press(page, 'BACK TO HOME');

  await finishOrders();
  await openEntertainment(page, 'Kedai Maju');
  await expect(page.getByRole('button', { name: 'Watch Now Dramora' })).toBeVisible();
  await expect(seen(page, 'Netflix Standard')).toBeVisible();
  await expect(seen(page, 'Get your Netflix now!')).toBeHidden();
});

test('an app is bought a la carte, found in My Entertainment, and activated at its partner', async ({
  page,
  backEnd,
}) => {
  const finishOrders = await backEnd.holdOrders();
  await startAs(page);
  await openEntertainment(page, 'My House');
  await page.getByRole('link', { name: 'A la Carte' }).click();
  await press(page, 'ADD Melodo');
  await press(page, 'NEXT');
  await consentToAll(page, 2);
  await press(page, 'SUBMIT');
  await expect(seen(page, 'Monthly Price: RM 12.00')).toBeVisible();
  await press(page, 'BACK TO MY ENTERTAINMENT');
  await press(page, 'Okay');

  await finishOrders();
  await reopen(page);
  const opening = page.context().waitForEvent('page');
  await press(page, 'Activate Melodo');
  const partner = await opening;
  await press(partner, 'Activate');
  await expect(partner.getByText('Welcome to Melodo')).toBeVisible();
  await partner.close();
  await reopen(page);
  await expect(page.getByRole('button', { name: 'Watch Now Melodo' })).toBeVisible();

  // The one page that a form opens.
  await page.getByRole('link', { name: 'Change mobile no' }).click();
  await expect(page.frameLocator('iframe[title="Web page"]').getByText('0198765432')).toBeVisible();
});
