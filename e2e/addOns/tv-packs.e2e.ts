import type { Page } from '@playwright/test';

import { endpoints } from '@/config/backEnd/endpoints';
import { consentToAll, expect, linkTo, openAccount, press, restart, seen, startAs, test } from '../journey';

async function openFibreService(page: Page) {
  await openAccount(page, 'My House');
  await press(page, 'Open zelvo Home 300Mbps');
  await expect(seen(page, 'UPGRADE TV PACK')).toBeVisible();
}

test('a TV pack is upgraded, once', async ({ page, backEnd }) => {
  const complete = await backEnd.holdOrders();
  await startAs(page);
  await openFibreService(page);
  await seen(page, 'UPGRADE TV PACK').click();
  await seen(page, 'Ultimate Plus Pack').click();
  await consentToAll(page, 4);
  await page.getByRole('button', { name: 'SUBMIT', exact: true }).dblclick();
  await expect(seen(page, /^TV\d+$/)).toBeVisible();
  await expect(seen(page, 'RM 90.00')).toBeVisible();
  expect(await backEnd.requestsTo(endpoints.requestCreateOrderTvPack)).toHaveLength(1);

  await complete();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await openFibreService(page);
  await expect(seen(page, /Ultimate Plus Pack/)).toBeVisible();
  await seen(page, 'MY ENTERTAINMENT').click();
  await expect(seen(page, 'Free Zelvo TV Box')).toBeVisible();
  await expect(seen(page, 'Ultimate Plus Pack')).toBeVisible();
});

test('a link offers the free box with the pack that it names', async ({ page, backEnd }) => {
  await startAs(page);
  await restart(page, linkTo('free-box?tvpack=Kalumo'));
  await consentToAll(page, 3);
  await press(page, 'SUBMIT');
  await expect(seen(page, /^TV\d+$/)).toBeVisible();
  const [order] = await backEnd.requestsTo(endpoints.requestCreateOrderTvPack);
  expect(order?.body.deviceName).toBe('Kalumo Plus Pack');
});

test('a button of the microsite leads to an upgrade of the service that was open last', async ({ page, backEnd }) => {
  await startAs(page);
  await openFibreService(page);
  await backEnd.send({ kind: 'inApp', category: 'navigation', screen: 'ZRVUX' });
  await press(page, 'UPGRADE NOW zelvo Home 300Mbps with TV');
  await press(page, 'NEXT');
  await page.getByRole('radio', { name: 'Afternoon' }).click();
  await consentToAll(page, 5);
  await press(page, 'SUBMIT');
  await expect(seen(page, /Reference Number\s+FR\d+/)).toBeVisible();
  await press(page, 'Okay');
  await expect(page.getByRole('tab', { name: 'Account', exact: true, selected: true })).toBeVisible();
});
