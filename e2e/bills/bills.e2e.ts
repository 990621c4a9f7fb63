import { expect, linkTo, openTab, press, restart, seen, startAs, test } from '../journey';

test.beforeEach(async ({ page }) => {
  await startAs(page);
  await openTab(page, 'Account');
  await expect(seen(page, 'RM 1,234.50')).toBeVisible();
});

test('a customer reads a bill, the transactions and a receipt', async ({ page, context }) => {
  await seen(page, 'My House').click();
  await seen(page, 'Find Out More').click();
  await expect(seen(page, 'RM 1,035.50')).toBeVisible();
  await expect(seen(page, 'RM 836.50 for Smart TV 43')).toBeVisible();
  await expect(seen(page, 'PREVIOUS SUBSCRIPTION')).toBeVisible();

  const document = context.waitForEvent('request', (request) => /1000100001-\d{4}\.pdf$/.test(request.url()));
  await seen(page, 'View PDF').first().click();
  await document;

  await press(page, 'Back');
  await seen(page, 'View All Transactions').click();
  await press(page, 'Payment');
  await expect(seen(page, 'BILLING')).toHaveCount(0);
  await seen(page, 'View Receipt').nth(2).click();
  await expect(seen(page, 'PAYMENT DETAILS')).toBeVisible();
  await expect(seen(page, 'RM 214.00')).toBeVisible();
  await expect(seen(page, '1000100001')).toBeVisible();
});

test('a link opens the bill insights, where another account is chosen', async ({ page }) => {
  await restart(page, linkTo('bill-insights'));
  await expect(seen(page, 'RM 1,035.50')).toBeVisible();
  await seen(page, 'My House | 1000100001').click();
  await press(page, 'Select 2000200001');
  await expect(seen(page, 'RM 45.00')).toBeVisible();
});
