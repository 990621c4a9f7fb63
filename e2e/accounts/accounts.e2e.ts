import { expect, openTab, press, seen, startAs, test } from '../journey';

test('a customer opens an account, one of its bills, and a service', async ({ page, context }) => {
  await startAs(page);

  await openTab(page, 'Account');
  await expect(seen(page, 'RM 1,234.50')).toBeVisible();
  await seen(page, 'My House').click();
  await expect(page.getByRole('img', { name: /bill RM1234\.50/ })).toBeVisible();

  const document = context.waitForEvent('request', (request) => request.url().includes('1000100001'));
  await seen(page, 'View PDF').first().click();
  await document;

  await press(page, 'Open zelvo Home 300Mbps');
  await expect(page.getByRole('heading', { name: 'zelvo Home 300Mbps' })).toBeVisible();
});
