import { expect, openAccount, press, seen, startAs, test } from '../journey';

test('Aina asks for another plan with a phone, which is to go to another address', async ({ page, backEnd }) => {
  await startAs(page);
  await openAccount(page, 'Aina mobile');
  await expect(seen(page, 'Buy Device')).toHaveCount(2);
  await seen(page, 'Change Plan').first().click();
  await page.getByRole('link', { name: 'View Plan Details of zelvo Mobile 129' }).click();
  await expect(seen(page, 'RM 129 / mth')).toBeVisible();
  await press(page, 'CHANGE PLAN');

  await press(page, '+ Buy device with this plan');
  const card = page.getByRole('group', { name: 'Orbel Phone X3 Pro' });
  for (const name of ['Midnight', '512GB', '36 months']) await card.getByRole('radio', { name }).click();
  await card.getByRole('button', { name: 'ADD DEVICE' }).click();
  await expect(seen(page, 'RM 2749')).toBeVisible();

  await page.getByRole('link', { name: 'Edit' }).click();
  await page.getByRole('radio', { name: 'Delivery to another address' }).click();
  await page.getByRole('textbox', { name: 'Address Line 1' }).fill('7 Kinta Court');
  await press(page, 'SAVE');
  await page.getByRole('checkbox', { name: /I have read and agree/ }).click();
  await press(page, 'AGREE & SUBMIT');
  await expect(seen(page, 'Order Submitted')).toBeVisible();
  await expect(seen(page, /^7 Kinta Court/)).toBeVisible();

  const requests = await backEnd.requestsTo('/order/v1/dynamic/frel');
  expect(requests.map(({ body }) => body.data)).toEqual([
    expect.arrayContaining([
      { key: 'MSISDN', value: '0123456789' },
      { key: 'RodIMobilePostPlan', value: 'zelvo Mobile 129' },
      { key: 'AddonDevice', value: 'SKU-DV2006' },
      { key: 'DeliveryAddress', value: expect.stringMatching(/^7 Kinta Court /) },
    ]),
  ]);
  await press(page, 'BACK TO HOME');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
