import type { Page } from '@playwright/test';

import { expect, field, linkTo, openAccount, openTab, press, restart, seen, start, startAs, test } from '../journey';

const gateway = (page: Page) => page.frameLocator('iframe');

/** Checks what the gateway asks for, and presses one of its buttons. */
async function atGateway(page: Page, amount: string, choice: string) {
  await expect(gateway(page).getByRole('heading', { name: amount })).toBeVisible();
  await gateway(page).getByRole('button', { name: choice }).click();
}

async function signInAsAina(page: Page) {
  await startAs(page);
  await openTab(page, 'Account');
  await expect(seen(page, 'RM 1,234.50')).toBeVisible();
}

test('Aina pays a part of her bill from its sheet, and owes less everywhere', async ({ page }) => {
  await signInAsAina(page);
  await seen(page, 'My House').click();
  await press(page, 'Pay Bill');
  await expect(field(page, 'Amount')).toHaveValue('1234.50');
  await field(page, 'Amount').fill('1000.20');
  await press(page, 'Pay');
  await atGateway(page, 'RM 1,000.20', 'Credit or debit card');
  await expect(seen(page, 'We have received your RM 1,000.20.')).toBeVisible();
  const receipt = await seen(page, /^RC\d+$/).innerText();

  await press(page, 'BACK TO HOME');
  await expect(seen(page, '234.30')).toBeVisible();
  await openTab(page, 'Account');
  await expect(seen(page, 'RM 234.30')).toBeVisible();
  await openTab(page, 'Home');
  await seen(page, 'Pay Bills').click();
  await expect(field(page, /1000100001/)).toHaveValue('234.30');
  await press(page, 'Home');
  await openAccount(page, 'My House');
  await expect(seen(page, 'RM 234.30')).toBeVisible();
  await seen(page, 'View All Transactions').click();
  await expect(seen(page, `Receipt Number : ${receipt}`)).toBeVisible();
  await seen(page, 'View Receipt').first().click();
  await expect(seen(page, receipt)).toBeVisible();
  await expect(seen(page, 'RM 1,000.20')).toBeVisible();
});

test('Aina pays two accounts at once: declined at first, then paid, and only once', async ({ page }) => {
  async function payBoth(choice: string) {
    await expect(field(page, /1000100001/)).toHaveValue('1,234.50');
    await seen(page, 'Wireless').click();
    await field(page, /3000300001/).click();
    await page.keyboard.press('End');
    await page.keyboard.press('Backspace');
    await press(page, 'Pay RM 1,242.40');
    await atGateway(page, 'RM 1,242.40', choice);
  }
  await signInAsAina(page);
  await openTab(page, 'Home');
  await seen(page, 'Pay Bills').click();

  await payBoth('Decline');
  await expect(seen(page, 'Yikes,')).toBeVisible();
  await seen(page, 'Try Again').click();

  await payBoth('Online banking');
  await expect(seen(page, 'We have received your RM 1,242.40.')).toBeVisible();
  await expect(seen(page, 'RM 7.90')).toBeVisible();
  await seen(page, 'Make another payment').click();
  await expect(field(page, /1000100001/)).toHaveValue('0.00');
  await expect(field(page, /3000300001/)).toHaveValue('71.10');
  await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeDisabled();
});

test('what Aina may have paid at her bank is paid again only after a question, in another tab and after a restart', async ({
  page,
  context,
}) => {
  const question = /^You may have paid this at /;
  await signInAsAina(page);
  await openTab(page, 'Home');
  await seen(page, 'Pay Bills').click();
  const other = await context.newPage();
  await other.clock.install();
  await other.goto('/');
  await restart(other, linkTo('pay'));

  await press(page, 'Pay RM 1,234.50');
  await expect(gateway(page).getByRole('heading', { name: 'RM 1,234.50' })).toBeVisible();
  await press(other, 'Pay RM 1,234.50');
  await expect(seen(other, question)).toBeVisible();
  await other.close();

  await restart(page, linkTo('pay'));
  await press(page, 'Pay RM 1,234.50');
  await expect(seen(page, question)).toBeVisible();
  await press(page, 'Pay Again');
  await atGateway(page, 'RM 1,234.50', 'Online banking');
  await expect(seen(page, 'We have received your RM 1,234.50.')).toBeVisible();
});

test("a guest pays somebody's bill", async ({ page }) => {
  await start(page);
  await seen(page, 'Pay For Anyone').click();
  await field(page, 'ACCOUNT NUMBER').fill('1000100012');
  await field(page, 'AMOUNT').fill('59.5');
  await field(page, 'EMAIL ADDRESS').fill('guest@example.com');
  await press(page, 'Pay');

  await expect(seen(page, 'RM 59.50')).toBeVisible();
  await page.getByRole('checkbox').click();
  await press(page, 'PAY');
  await atGateway(page, 'RM 59.50', 'E-wallet');
  await expect(seen(page, 'We have received your RM 59.50.')).toBeVisible();
  await expect(seen(page, '1000100012')).toBeVisible();
  await press(page, 'BACK TO HOME');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
