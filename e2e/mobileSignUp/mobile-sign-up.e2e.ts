import type { Page } from '@playwright/test';

import { endpoints } from '@/config/backEnd/endpoints';
import {
  choose,
  expect,
  field,
  goBackInVain,
  linkTo,
  openTab,
  press,
  restart,
  seen,
  signIn,
  start,
  startAs,
  test,
} from '../journey';

const tick = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();

async function checkOut(page: Page) {
  await press(page, 'CHECKOUT');
  await page.getByRole('checkbox').click();
  await press(page, 'YES, I AGREE');
  await expect(seen(page, 'Personal Details')).toBeVisible();
}

test('a guest signs in at the gate, takes a new number, pays and rates', async ({ page, backEnd }) => {
  await start(page, linkTo('mobile-plan?originalProductCode=LBSP0C12UQ00HA'));
  await signIn(page, 'LOGIN', 'Ravi Kumar');
  await press(page, 'BUY NOW');
  await press(page, 'New number');
  await tick(page, '01152011348');
  await press(page, 'VERIFY');
  await checkOut(page);

  await expect(page.getByRole('button', { name: 'CONTINUE' })).toBeDisabled();
  await field(page, 'ADDRESS LINE 1').fill('3 Jalan Merdeka');
  await field(page, 'ADDRESS LINE 2').fill('Taman Mutiara');
  await field(page, 'CITY').fill('Ipoh');
  await field(page, 'POSTCODE').fill('30000');
  await choose(page, 'STATE', 'PERAK');
  await choose(page, 'COUNTRY', 'Malaysia');
  await press(page, 'CONTINUE');
  await press(page, 'PROCEED TO FINALIZE ORDER');
  await expect(seen(page, '01152011348')).toBeVisible();
  await press(page, 'SUBMIT');

  const gateway = page.frameLocator('iframe');
  await expect(gateway.getByRole('heading', { name: 'RM 50.00' })).toBeVisible();
  await gateway.getByRole('button', { name: 'Credit or debit card' }).click();
  await expect(seen(page, 'We have received your RM 50.00.')).toBeVisible();
  await press(page, 'CONTINUE');
  await expect(seen(page, 'Order Confirmed')).toBeVisible();
  await tick(page, '4 of 5');
  await press(page, 'SUBMIT RATING');
  await press(page, 'BACK TO HOME');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  const saved = await backEnd.requestsTo(endpoints.updateQuasorTransactionRecord);
  expect(saved.at(-1)?.body).toMatchObject({ FinalizeDetails: { Rating: '4' } });
  expect(await backEnd.requestsTo(endpoints.createQuasorMobileOrder)).toHaveLength(1);
});

test('Aina brings a number over, picks its card up at a store and has nothing to pay', async ({ page, backEnd }) => {
  await startAs(page);
  await openTab(page, 'Account');
  await expect(seen(page, 'RM 1,234.50')).toBeVisible();
  await restart(page, linkTo('mobile-plans?fromWeb=Value'));
  await press(page, 'BUY NOW: ZEL5G Postpaid 39');
  await press(page, 'Switch to zelvo');
  await tick(page, '1');
  await press(page, 'YES, PROCEED');
  await field(page, 'PRINCIPAL NUMBER').fill('167700231');
  await field(page, 'RE-TYPE PRINCIPAL NUMBER').fill('167700231');
  await press(page, 'VERIFY');
  await checkOut(page);

  await press(page, 'CONTINUE');
  await tick(page, 'Store Pick-up');
  await choose(page, 'STATE', 'SELANGOR');
  await choose(page, 'STORE', 'zelvo Store Shah Alam');
  await press(page, 'PROCEED TO FINALIZE ORDER');
  await expect(seen(page, 'Store Pick-up Details')).toBeVisible();
  await goBackInVain(page);
  await press(page, 'SUBMIT');
  await expect(seen(page, 'Order Confirmed')).toBeVisible();
  await expect(seen(page, '0167700231')).toBeVisible();
  expect(await backEnd.requestsTo(endpoints.requestQuasorCreatedetailsOstra)).toEqual([]);
});
