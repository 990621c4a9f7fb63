import { expect, openTab, press, seen, signIn, start, test } from './journey';

test("Aina orders a SIM card for her account's second line, and can't order another until it has come", async ({
  page,
}) => {
  async function askForSimCard(plan: string) {
    // The row answers only once it is known whether an order is open.
    const check = page.waitForResponse(/sim-replacement\/orderBriefs/);
    await press(page, `Open ${plan}`);
    await (await check).finished();
    await expect(seen(page, 'CLAIM NOW')).toBeVisible();
    await press(page, 'SIM Card Replacement');
  }
  async function openAccount() {
    await openTab(page, 'Account');
    await seen(page, 'Aina mobile').click();
  }
  async function choose(field: string, choice: string) {
    await page.getByRole('combobox', { name: field }).click();
    await page.getByRole('radio', { name: choice }).click();
  }
  await start(page);
  await openTab(page, 'Profile');
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  await openAccount();
  await askForSimCard('zelvo Mobile 39');
  await press(page, 'Yes, Confirm');

  await expect(seen(page, '+60126655447')).toBeVisible();
  await choose('REPLACEMENT REASON', 'Lost');
  await page.getByRole('radio', { name: 'Deliver to new address' }).click();
  const address = {
    'Address Line 1': '7 Kinta Court',
    'Address Line 2': 'Jalan Raja',
    Postcode: '30000',
    City: 'Ipoh',
  };
  for (const [name, text] of Object.entries(address)) await page.getByRole('textbox', { name }).fill(text);
  await choose('STATE', 'PERAK');
  await press(page, 'Save');
  await press(page, 'Submit');
  await expect(seen(page, /A fee of RM10\.00/)).toBeVisible();
  await press(page, 'Confirm');
  await expect(seen(page, 'Sim Card Replacement for +60126655447')).toBeVisible();
  await expect(seen(page, '7 Kinta Court, Jalan Raja, 30000, Ipoh, PERAK')).toBeVisible();
  await press(page, 'BACK TO HOME');

  await openAccount();
  await askForSimCard('zelvo Mobile 39');
  await expect(seen(page, /There is open order for SIM card replacement/)).toBeVisible();
});
