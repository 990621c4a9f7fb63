import type { Page } from '@playwright/test';
import dayjs from 'dayjs';

import { expect, openTab, pickDay, press, seen, startAs, test } from '../journey';

const ORDER = '/order/addon/create-order';

async function openDevice(page: Page, offer: RegExp, device: string) {
  await openTab(page, 'Home');
  await page.getByRole('button', { name: offer }).click();
  await seen(page, 'GET IT NOW').first().click();
  await press(page, 'aina.rahman@zelvo');
  await seen(page, device).click();
}

async function reachCheckout(page: Page, offer: RegExp, device: string) {
  await startAs(page);
  await openDevice(page, offer, device);
  await press(page, 'NEXT');
  await page.getByRole('checkbox', { name: /^I have read the/ }).click();
  await page.getByRole('checkbox', { name: /^I hereby consent/ }).click();
  await expect(page.getByRole('button', { name: 'SUBMIT', exact: true })).toBeDisabled();
}

test('Aina has Mesh WiFi 6 installed at a time of her choice, and pays a part with points', async ({
  page,
  backEnd,
}) => {
  const bodiesTo = async (path: string) => (await backEnd.requestsTo(path)).map(({ body }) => body);
  const day = dayjs().add(2, 'day');
  await reachCheckout(page, /^Mesh Wi-Fi Wi-Fi/, 'Deco X60 Wi-Fi 6');
  await seen(page, 'Select Installation Time').click();
  await pickDay(page, day);
  await page.getByRole('radio', { name: '12:30 pm - 03:00 pm' }).click();
  // SUBMIT comes to lie under the finger.
  await page.getByRole('button', { name: 'CONFIRM' }).dblclick();
  await expect(seen(page, day.format('DD MMMM YYYY (dddd)'))).toBeVisible();

  await backEnd.send({ kind: 'inApp', category: 'navigation', screen: 'RewardPointSlider' });
  await expect(seen(page, 'RM 123.45')).toBeVisible();
  await page.getByRole('slider').click();
  await expect(seen(page, 'RM 62.00')).toBeVisible();
  await press(page, 'CONFIRM');

  await page.getByRole('button', { name: 'SUBMIT', exact: true }).dblclick();
  await expect(seen(page, '1 Unit(s) x Deco X60 Wi-Fi 6')).toBeVisible();
  await expect(seen(page, 'RM 20.00 (for 24 months)')).toBeVisible();
  const [appointment] = await bodiesTo('order/create/appointment-activities');
  expect(appointment).toMatchObject({ slotStart: day.format('MM/DD/YYYY 12:30:00') });
  expect(await bodiesTo(ORDER)).toMatchObject([{ category: 'MESH WIFI 6', frontendOrderId: appointment.orderNumber }]);
  await expect
    .poll(() => bodiesTo('campaign/v1/tallix/redeem-item'))
    .toMatchObject([{ itemId: 2035, quantity: 62, accountId: 'B1000100001' }]);
  await press(page, 'BACK TO HOME');
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('Aina orders a television for a number that she proves with a code, and can not order it twice', async ({
  page,
  backEnd,
}) => {
  await backEnd.holdOrders();
  await reachCheckout(page, /^Smart Devices/, 'Smart TV 60"');
  await page.getByRole('textbox', { name: 'Mobile Number' }).fill('0173334444');
  await seen(page, 'Verify').click();
  await page.getByRole('textbox', { name: 'Code' }).fill('1234');
  await expect(seen(page, 'Change')).toBeVisible();
  await press(page, 'SUBMIT');
  await expect(seen(page, 'RM 119.00 (for 24 months)')).toBeVisible();
  await expect(seen(page, '0173334444')).toBeVisible();
  expect((await backEnd.requestsTo(ORDER)).map(({ body }) => body)).toMatchObject([
    { partnerId: 'TV-60', contactNo: '0173334444', billingContactNo: '0123456789', defaultAddress: true },
  ]);

  await press(page, 'Back');
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await openDevice(page, /^Smart Devices/, 'Smart TV 60"');
  await expect(seen(page, 'Thank you for your interest')).toBeVisible();
});
