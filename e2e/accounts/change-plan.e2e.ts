import { endpoints } from '@/config/backEnd/endpoints';
import { consentToAll, expect, goBackInVain, openTab, press, seen, startAs, test } from '../journey';

test('a faster plan for the home is found, checked and ordered once', async ({ page, backEnd }) => {
  await startAs(page);

  await openTab(page, 'Account');
  await openTab(page, 'My Activity');
  await expect(seen(page, 'Reference No.: HO3001')).toBeVisible();
  await openTab(page, 'My Account');
  await page.getByRole('button', { name: 'My House' }).click();
  await press(page, 'Upgrade Plan');
  await press(page, 'Internet and TV');
  await press(page, 'Choose Plan zelvo Home 500Mbps');
  await expect(seen(page, 'RM159.00/mth')).toBeVisible();
  await press(page, 'Submit');
  await consentToAll(page, 2);
  const release = await backEnd.hold(endpoints.submitOrderableChangePlan);
  await page.getByRole('button', { name: 'Submit', exact: true }).dblclick();
  await expect(page.getByRole('dialog', { name: 'Please wait' })).toBeVisible();
  await goBackInVain(page);
  await release();

  await expect(seen(page, 'We have received your order')).toBeVisible();
  const reference = await seen(page, /^CP\d+$/).innerText();
  expect(await backEnd.requestsTo(endpoints.submitOrderableChangePlan)).toHaveLength(1);

  await press(page, 'BACK TO HOME');
  await openTab(page, 'Account');
  // The list that was saved before the order will not do any more.
  await openTab(page, 'My Activity');
  await expect(seen(page, `Reference No.: ${reference}`)).toBeVisible();
  await openTab(page, 'My Account');
  await page.getByRole('button', { name: 'My House' }).click();
  await press(page, 'Upgrade Plan');
  await press(page, 'Internet and TV');
  await press(page, 'Choose Plan zelvo Home 500Mbps');
  await expect(seen(page, /there is an existing order for your Zelvo service/)).toBeVisible();

  // The browser's button waits for the dialog.
  await goBackInVain(page);
  await page.getByRole('dialog').getByRole('button').first().click();
  await expect(page.getByRole('button', { name: 'Choose Plan zelvo Home 500Mbps' })).toBeVisible();
});
