import { expect, linkTo, openTab, press, restart, seen, signIn, start, test } from '../journey';

test.beforeEach(async ({ page }) => {
  await start(page);
  await openTab(page, 'Profile');
});

test('a member browses past the first page, redeems a voucher, reveals it and deletes it', async ({
  page,
  backEnd,
}) => {
  const bodiesTo = async (path: string) =>
    (await backEnd.requestsTo(`campaign/v1/tallix/${path}`)).map(({ body }) => body);
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  await openTab(page, 'Home');
  await seen(page, 'Diamond').click();

  // A swipe over a carousel moves its cards: it neither turns the tab nor opens a card.
  await seen(page, 'Friday Coffee').hover();
  const { y = 0 } = (await seen(page, 'Friday Coffee').boundingBox()) ?? {};
  await page.mouse.move(310, y - 60);
  await page.mouse.down();
  await page.mouse.move(50, y - 60, { steps: 10 });
  await page.mouse.up();
  await expect(seen(page, 'Bill Rebate')).toBeInViewport({ ratio: 1 });

  await seen(page, 'See All').click();
  await seen(page, 'Fibre Bill Rebate').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 1200);
    await expect(seen(page, 'Dinner with a Friend')).toBeVisible({ timeout: 500 });
  }).toPass();
  await seen(page, 'Dinner with a Friend').click();
  await press(page, 'REDEEM NOW');
  await press(page, 'VIEW MY VOUCHERS');
  expect(await bodiesTo('redeem-item')).toEqual([{ itemId: 33, customerId: 7001, quantity: 1, accountId: null }]);

  // Her older voucher for the same dinner is used, and so not listed.
  await expect(page.getByRole('button', { name: 'Category: Unused Voucher' })).toBeVisible();
  await seen(page, 'Dinner with a Friend').click();
  await press(page, 'Yes, Confirm');
  await expect(seen(page, /^ZR-\d{8}$/)).toBeVisible();
  await seen(page, 'Delete Voucher').click();
  await press(page, 'Yes, Confirm');
  await expect(seen(page, 'Groceries RM 10')).toBeVisible();
  await expect(seen(page, 'Dinner with a Friend')).toHaveCount(0);
  const [used, deleted] = await bodiesTo('update-rewards-flag');
  expect(used?.voucherFlag).toBe('use');
  expect(deleted).toEqual({ ...used, voucherFlag: 'archive' });
});

test('a customer validates his service and joins', async ({ page }) => {
  await signIn(page, 'Login Now', 'Hafiz Tan');
  await page.getByRole('textbox', { name: 'Account Number' }).fill('1234567890');
  await press(page, 'VALIDATE');
  await press(page, 'Okay');
  await openTab(page, 'Home');
  await press(page, 'Rewards');

  const join = page.getByRole('button', { name: 'JOIN ZELVO REWARDS' });
  await page.getByRole('checkbox', { name: 'I want to be part' }).click();
  await page.getByRole('link', { name: 'Terms & Conditions' }).click();
  await expect(seen(page, 'Terms & Conditions of zelvo')).toBeVisible();
  await page.goBack();
  await expect(join).toBeDisabled();
  await page.getByRole('checkbox', { name: 'I have read' }).click();
  await join.click();
  await expect(seen(page, 'SILVER MEMBER')).toBeVisible();
  await expect(seen(page, 'ZR8891065')).toBeVisible();
  await press(page, 'Back');
  await expect(seen(page, 'Silver')).toBeVisible();
});

test('after a restart the links know a member', async ({ page }) => {
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  await openTab(page, 'Home');
  await expect(seen(page, 'Diamond')).toBeVisible();
  await restart(page, linkTo('my-rewards'));
  await expect(seen(page, 'Friday Coffee')).toBeVisible();

  await restart(page, linkTo('rewards-programme'));
  const download = page.waitForEvent('download');
  await seen(page, 'Frequently Asked Questions').click();
  expect((await download).suggestedFilename()).toMatch(/\.pdf$/);
  await expect(seen(page, 'JOIN US NOW')).toHaveCount(0);
});
