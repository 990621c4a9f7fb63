import type { Page } from '@playwright/test';

import { expect, openTab, press, seen, signIn, start, test } from './journey';

async function choose(page: Page, picker: string, choice: string): Promise<void> {
  await page.getByRole('combobox', { name: picker }).click();
  await page.getByRole('radio', { name: choice }).click();
}

test('a customer signs up for autopay, with a second card after the first was declined', async ({ page }) => {
  const field = (name: string) => page.getByRole('textbox', { name });
  await start(page);
  await openTab(page, 'Profile');
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  await openTab(page, 'Account');
  await expect(seen(page, 'RM 1,234.50')).toBeVisible();
  await seen(page, 'My House').click();
  await press(page, 'Sign Up Autopay');
  await press(page, 'SIGNUP AUTOPAY');
  await field('CREDIT CARD NO.').pressSequentially('4000000000000002');
  await expect(field('CREDIT CARD NO.')).toHaveValue('4000 0000 0000 0002');
  await choose(page, 'Issued Bank', 'Bank Seroja');
  await field('CREDIT CARD EXPIRY DATE').pressSequentially('0968');
  await field('NAME ON CARD').fill('Aina binti Rahman');
  await field('CARD OWNER ID').fill('900101-14-5678');
  await choose(page, 'Relationship', 'Self');
  await field('NOTIFICATION EMAIL').fill('aina@example.com');
  await page.getByRole('checkbox').click();
  await press(page, 'SUBMIT');
  await expect(seen(page, 'Oops!')).toBeVisible();
  await press(page, 'Okay');

  await field('CREDIT CARD NO.').fill('4111 1111 1111 1111');
  await press(page, 'SUBMIT');
  await expect(seen(page, 'Yeaayy!')).toBeVisible();
  await press(page, 'Okay');
  await press(page, 'Modify Autopay');
  await expect(seen(page, 'Pending Activation')).toBeVisible();
});
