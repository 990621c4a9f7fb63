import { expect, goBackInVain, openAccount, press, seen, startAs, test } from '../journey';

test('Aina buys a phone for her line after one declined payment, and rates the order', async ({ page, backEnd }) => {
  const gateway = page.frameLocator('iframe');
  const card = page.getByRole('group', { name: 'Orbel Phone X3 Pro' });
  await startAs(page);
  await openAccount(page, 'Aina mobile');
  await expect(seen(page, 'Buy Device')).toHaveCount(2);
  await seen(page, 'Buy Device').first().click();

  for (const name of ['Midnight', '512GB', '36 months']) await card.getByRole('radio', { name }).click();
  await card.getByRole('button', { name: 'ADD DEVICE' }).click();
  await expect(seen(page, 'Upfront RM 450')).toBeVisible();
  await page.getByRole('checkbox', { name: /I have read and agree/ }).click();
  for (const button of ['YES, PROCEED', 'CONTINUE', 'PROCEED TO FINALIZE ORDER']) await press(page, button);
  await expect(seen(page, 'RM 2749.50')).toBeVisible();
  await press(page, 'PAY');

  await expect(gateway.getByRole('heading', { name: 'RM 2,749.50' })).toBeVisible();
  await goBackInVain(page);
  await press(page, 'Close');
  await gateway.getByRole('button', { name: 'Decline' }).click();
  await expect(seen(page, 'Yikes,')).toBeVisible();
  await press(page, 'Try Again');
  await gateway.getByRole('button', { name: 'Credit or debit card' }).click();
  await expect(seen(page, 'Order Confirmed')).toBeVisible();
  expect(await backEnd.requestsTo('/order/5g/device/softbundle/add')).toHaveLength(1);

  await page.getByRole('radio', { name: '5 of 5' }).click();
  await page.getByRole('textbox', { name: 'Feedback' }).fill('Quick and easy');
  await press(page, 'SUBMIT RATING');
  await press(page, 'BACK TO HOME');
  const saved = await backEnd.requestsTo('order/5g/transaction/device-add-on/update');
  expect(saved.at(-1)?.body).toMatchObject({ FinalizeDetails: { Rating: '5', Feedback: 'Quick and easy' } });

  await openAccount(page, 'Aina mobile');
  await press(page, 'Open zelvo Mobile 99');
  await expect(seen(page, 'Added Devices')).toBeVisible();
  await expect(seen(page, 'Orbel Phone X3 Pro')).toBeVisible();
});
