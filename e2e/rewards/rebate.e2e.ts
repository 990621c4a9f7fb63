import { expect, linkTo, openTab, press, restart, seen, signIn, start, test } from '../journey';

const BANNER = '24 Hours Service Restoration Guarantee';

test('a customer claims both rebates, and the operator offers them no more', async ({ page }) => {
  await start(page, linkTo('rebate'));
  await signIn(page, 'LOGIN', 'Aina binti Rahman');
  await page.getByRole('button', { name: 'Claim' }).first().click();
  await expect(seen(page, '1-58204417')).toBeVisible();
  await press(page, 'Back to Home');

  await openTab(page, 'Account');
  // The summary checks anew once its bills are in.
  await Promise.all([page.waitForResponse(/rebate-adjustment\/eligibility/), seen(page, 'My House').click()]);
  await press(page, BANNER);
  await expect(seen(page, '1000100002')).toBeVisible();
  await press(page, 'Claim');
  await expect(seen(page, '58311902')).toBeVisible();
  await press(page, 'Back');
  await expect(seen(page, 'My Services')).toBeVisible();

  await restart(page, linkTo('rebate'));
  await expect(seen(page, 'No rebate available')).toBeVisible();
});

test('the wheel turns out of reach of the app, and its prize leads into a sign-up', async ({ page }) => {
  await start(page, linkTo('spin'));
  const game = page.frameLocator('iframe');
  await game.getByPlaceholder('Full Name').fill('Aina');
  await game.getByPlaceholder('Email').fill('aina@example.com');
  await game.getByPlaceholder('Phone No.').fill('0123456789');
  await game.getByRole('checkbox').check();
  for (const name of ['Next', 'Orange and blue', 'Next', 'Spin now']) await game.getByRole('button', { name }).click();
  await expect(game.getByText('Congratulations!')).toBeVisible();
  expect(await game.locator('body').evaluate(() => origin)).toBe('null');

  await game.getByRole('link', { name: 'Add on smart device' }).click();
  await signIn(page, 'LOGIN', 'Aina binti Rahman');
  await expect(seen(page, 'Explore on Smart Devices Models')).toBeVisible();
});
