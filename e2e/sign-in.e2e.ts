import { expect, test } from '@playwright/test';

test('a customer signs in, is still signed in after a reload, and signs out', async ({ page }) => {
  await page.goto('/');
  await page.getByText('START HERE').click();
  await page.getByText('Profile').click();
  const opening = page.waitForEvent('popup');
  await page.getByText('Login Now').click();
  await (await opening).getByRole('button', { name: 'Aina binti Rahman' }).click();
  await expect(page.getByText('Aina')).toBeVisible();
  await page.reload();
  await page.getByText('Profile').click();
  await expect(page.getByText('Aina')).toBeVisible();
  await page.getByText('Logout').click();
  await expect(page.getByText('Login Now')).toBeVisible();
});
