import type { Page } from '@playwright/test';

import { endpoints } from '@/config/backEnd/endpoints';
import { expect, field, linkTo, openTab, press, restart, seen, signIn, start, startAs, test } from '../journey';

async function agreeAndSubmit(page: Page): Promise<void> {
  await page.getByRole('checkbox', { name: /contract of 24 months/ }).click();
  await page.getByRole('checkbox', { name: /Privacy Policy/ }).click();
  await press(page, 'Submit');
  await expect(seen(page, 'Order Submitted')).toBeVisible();
}

test.use({ permissions: ['geolocation'], geolocation: { latitude: 3.1478, longitude: 101.6937 } });

test('a guest checks the coverage, signs in at the gate, orders and rates', async ({ page, backEnd }) => {
  await start(page);
  await press(page, 'Fibre Coverage');
  await press(page, 'Confirm Location');
  await seen(page, /^UNIT B-9-03, LEVEL 9/).click();
  await press(page, 'Get It Now, 300Mbps');
  await signIn(page, 'LOGIN', 'Ravi Kumar');
  await press(page, 'Get It Now, 300Mbps');

  await expect(field(page, 'FULL NAME')).toHaveValue('Ravi Kumar');
  await press(page, 'NEXT');
  await expect(seen(page, 'International Call Plan')).toBeVisible();
  await press(page, 'NEXT');
  await page.getByRole('link', { name: 'Terms and Conditions' }).click();
  await expect(page.locator('canvas').first()).toBeInViewport();
  await press(page, 'Back');
  await agreeAndSubmit(page);

  // Nothing of the draft that he had saved is in it.
  const { body: order } = (await backEnd.requestsTo(endpoints.ostraHomeCreateOrder)).at(-1) ?? {};
  expect(order.Data).toMatchObject({
    ProductDetails: { PlanID: '300Mbps-CONS-HSBB' },
    InstallationAddress: { Unit: 'B-9-03' },
    MonthlyTotal: 129,
  });
  await expect(seen(page, order.OrderId)).toBeVisible();

  await page.getByRole('radio', { name: '9', exact: true }).click();
  await page.getByRole('radio', { name: 'Ease of use' }).click();
  await press(page, 'Submit Feedback');
  await expect(seen(page, 'Thank You!')).toBeVisible();
  expect(await backEnd.requestsTo(endpoints.submitTnpsRating)).toMatchObject([
    { query: { rating: '9', referenceId: order.OrderId } },
  ]);
  await press(page, 'Back to Home');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a customer orders by the map with a typed address, another number and all extras', async ({ page, backEnd }) => {
  await startAs(page);
  await restart(page, linkTo('home-plans'));
  await press(page, 'Get It Now, 100Mbps');
  await press(page, 'Proceed, Create New Account');
  await expect(seen(page, /^Residensi Sastria/)).toBeVisible();
  await press(page, 'Use this location');

  // Under a long list the link moves while rows are still being drawn.
  await seen(page, 'Filter').click();
  await field(page, 'UNIT NO.').fill('Z-99');
  await expect(seen(page, 'No nearby house found.')).toBeVisible();
  await seen(page, "Couldn't find your address?").click();
  await page.getByRole('radio', { name: 'High-Rise' }).click();
  const typed = { 'HOUSE/UNIT NO': '9', STREET: 'Jalan Ros', SECTION: 'Indah', POSTCODE: '40000', CITY: 'Shah Alam' };
  for (const [name, text] of Object.entries(typed)) await field(page, name).fill(text);
  await page.getByRole('combobox', { name: 'STATE' }).click();
  await page.getByRole('radio', { name: 'SELANGOR' }).click();
  await press(page, 'Proceed');

  await seen(page, 'Change').click();
  await field(page, 'PHONE NUMBER').fill('0198765432');
  await seen(page, 'Verify').click();
  await field(page, 'Code').fill('1234');
  await expect(field(page, 'PHONE NUMBER')).toHaveValue('60198765432');
  await press(page, 'NEXT');

  await page.getByRole('checkbox', { name: 'International Call Plan' }).click();
  await page.getByRole('link', { name: 'Choose Device, Smart Device' }).click();
  await seen(page, 'LOW STOCK').click();
  await press(page, 'CONFIRM');
  await page.getByRole('link', { name: 'Choose Plan, zelvo TV Pack' }).click();
  await seen(page, 'Kalumo Plus Pack').click();
  await press(page, 'CONFIRM');
  await expect(seen(page, 'RM 206')).toBeVisible();
  await press(page, 'NEXT');

  await press(page, 'Installation Details');
  await expect(seen(page, '9, Indah, Jalan Ros, Shah Alam, 40000, SELANGOR')).toBeVisible();
  await seen(page, 'Edit').click();
  await page.getByRole('radio', { name: /^Weekend/ }).click();
  await press(page, 'Confirm');
  await agreeAndSubmit(page);

  const { body: order } = (await backEnd.requestsTo(endpoints.ostraHomeCreateOrder)).at(-1) ?? {};
  expect(order).toMatchObject({
    MobileNumber: '60198765432',
    Data: {
      InstallationAddress: { Unit: '9', AddressSource: 'UserInput' },
      Addons: {
        VoicePlan: { InternationalPlan: { ProductID: 'IDD-ASIA' } },
        Devices: { SmartDevices: [{ DeviceId: 'HOME-TAB-11' }] },
        EntertainmentPlan: { ProductID: 'PACK-KALUMO' },
      },
      MonthlyTotal: 161,
      PreferredInstallationTime: 'Weekend',
    },
  });
  await press(page, 'Back to Home');
  await openTab(page, 'Account');
  await openTab(page, 'My Activity');
  await expect(seen(page, new RegExp(order.OrderId))).toBeVisible();
});
