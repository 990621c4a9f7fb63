import { expect, linkTo, press, seen, signIn, start, test } from '../journey';

test('a guest follows the link to the free box, signs in on the way and sees the offer', async ({ page }) => {
  await start(page, linkTo('free-box?fromWeb=go'));
  await signIn(page, 'LOGIN', 'Aina binti Rahman');

  await expect(seen(page, 'Explore on Free Plus Box Models')).toBeVisible();
  await expect(seen(page, /Free for 24 months/)).toBeVisible();
  await expect(seen(page, 'REDEEM NOW')).toHaveCount(2);
  await press(page, 'Back');
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('the game runs its script, out of reach of the app', async ({ page }) => {
  await start(page, linkTo('scratch?navFrom=ostraHome'));
  const game = page.frameLocator('iframe');
  await game.getByRole('button', { name: 'Scratch here' }).click();
  await expect(game.getByText('You have won a month of fibre!')).toBeVisible();
  expect(await game.locator('body').evaluate(() => origin)).toBe('null');
});
