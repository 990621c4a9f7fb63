import { expect, openTab, press, seen, startAs, test } from '../journey';

test('Aina reads her report, and turns points into a rebate on the bill that she chooses', async ({
  page,
  backEnd,
}) => {
  const goToBills = async () => {
    await expect(seen(page, 'Diamond member')).toBeVisible();
    await page.clock.fastForward(15_000);
    await expect(seen(page, '12,345 points')).toBeVisible();
    await press(page, 'Get a bill rebate');
    await expect(seen(page, 'Total Amount Due: RM 58.30')).toBeVisible();
  };
  await startAs(page);
  await openTab(page, 'Home');
  await expect(page.getByRole('button', { name: 'Rewards, Diamond' })).toBeVisible();
  await press(page, 'Your personalised Zelvo Rewards report');

  // Both ways back end in the story, not on the empty page between them.
  await goToBills();
  await page.goBack();
  await press(page, 'Get a bill rebate');
  await press(page, 'Close');
  await goToBills();

  await page.getByRole('radio', { name: 'Old mobile' }).click();
  await press(page, 'CONFIRM');
  await page.getByRole('button', { name: 'REDEEM NOW' }).dblclick();
  await expect(seen(page, 'Your bill rebate has been redeemed.')).toBeVisible();
  const orders = await backEnd.requestsTo('campaign/v1/tallix/redeem-item');
  expect(orders.map(({ body }) => body)).toEqual([
    { itemId: 11, customerId: 7001, quantity: 58.3, accountId: 'B3000300002' },
  ]);

  const store = page.context().waitForEvent('page');
  await press(page, 'Enjoying App? Rate now');
  await expect(await store).toHaveTitle('Get the app');
  await expect(seen(page, 'REDEEM NOW')).toHaveCount(0);
});
