import { choose, expect, openAccount, press, pressUntil, seen, startAs, test } from '../journey';

test("Aina orders a SIM card for her account's second line, and can't order another until it has come", async ({
  page,
}) => {
  async function askForSimCard(answer: RegExp) {
    await openAccount(page, 'Aina mobile');
    await press(page, 'Open zelvo Mobile 39');
    // The row answers only once it is known whether an order is open.
    await pressUntil(page.getByRole('button', { name: 'SIM Card Replacement' }), seen(page, answer));
  }
  await startAs(page);
  await askForSimCard(/^You are about to request/);
  await press(page, 'Yes, Confirm');

  await expect(seen(page, '+60126655447')).toBeVisible();
  await choose(page, 'REPLACEMENT REASON', 'Lost');
  await page.getByRole('radio', { name: 'Deliver to new address' }).click();
  const address = {
    'Address Line 1': '7 Kinta Court',
    'Address Line 2': 'Jalan Raja',
    Postcode: '30000',
    City: 'Ipoh',
  };
  for (const [name, text] of Object.entries(address)) await page.getByRole('textbox', { name }).fill(text);
  await choose(page, 'STATE', 'PERAK');
  await press(page, 'Save');
  await press(page, 'Submit');
  await expect(seen(page, /A fee of RM10\.00/)).toBeVisible();
  await press(page, 'Confirm');
  await expect(seen(page, 'Sim Card Replacement for +60126655447')).toBeVisible();
  await expect(seen(page, '7 Kinta Court, Jalan Raja, 30000, Ipoh, PERAK')).toBeVisible();
  await press(page, 'BACK TO HOME');

  await askForSimCard(/There is open order for SIM card replacement/);
});
