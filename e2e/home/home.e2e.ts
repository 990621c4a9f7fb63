import { expect, press, restart, seen, signIn, start, test } from '../journey';

test('a guest signs in from Home and finds their account with its real amount, shortcuts and offers, also the next time', async ({
  page,
}) => {
  await start(page);
  await expect(seen(page, /^Welcome to DoDirad!/)).toBeVisible();
  await press(page, 'Login Now');
  await page.getByRole('radio', { name: 'Personal' }).click();
  await press(page, 'Yes, Confirm');
  await signIn(page, 'BRING ME TO LOGIN', 'Aina binti Rahman');

  const home = async () => {
    await expect(seen(page, 'Aina')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Welcome to DoDirad!' })).toBeVisible();
    await expect(seen(page, 'My House')).toBeVisible();
    await expect(seen(page, '1,234.50')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Notifications' })).toBeVisible();
    await expect(seen(page, 'Special Offer For You')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Mesh Wi-Fi' }).first()).toBeVisible();
  };
  await home();
  await restart(page);
  await home();
});
