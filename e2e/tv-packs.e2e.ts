import type { Page } from '@playwright/test';

import { endpoints } from '@/config/backEnd/endpoints';
import { expect, linkTo, openTab, press, seen, signIn, start, test } from './journey';

async function signInAsAina(page: Page) {
  await start(page);
  await openTab(page, 'Profile');
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  await expect(seen(page, 'VERIFIED')).toBeVisible();
}

async function openFibreService(page: Page) {
  await openTab(page, 'Account');
  await page.getByRole('button', { name: 'My House' }).click();
  await press(page, 'Open zelvo Home 300Mbps');
  await expect(seen(page, 'UPGRADE TV PACK')).toBeVisible();
}

async function consentToAll(page: Page, count: number) {
  await expect(page.getByRole('checkbox')).toHaveCount(count);
  for (const box of await page.getByRole('checkbox').all()) await box.click();
}

test('a TV pack is upgraded, once', async ({ page, backEnd }) => {
  await signInAsAina(page);
  await openFibreService(page);
  await seen(page, 'UPGRADE TV PACK').click();
  await seen(page, 'Ultimate Plus Pack').click();
  await consentToAll(page, 4);
  await page.getByRole('button', { name: 'SUBMIT', exact: true }).dblclick();
  await expect(seen(page, /^TV\d+$/)).toBeVisible();
  await expect(seen(page, 'RM 90.00')).toBeVisible();
  expect(await backEnd.requestsTo(endpoints.requestCreateOrderTvPack)).toHaveLength(1);

  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await openFibreService(page);
  await expect(seen(page, /Ultimate Plus Pack/)).toBeVisible();
  await seen(page, 'MY ENTERTAINMENT').click();
  await expect(seen(page, 'Free Zelvo TV Box')).toBeVisible();
  await expect(seen(page, 'Ultimate Plus Pack')).toBeVisible();
});

test('a link offers the free box with the pack that it names', async ({ page, backEnd }) => {
  await signInAsAina(page);
  await page.goto(linkTo('free-box?tvpack=Kalumo'));
  await page.clock.fastForward(5000);
  await consentToAll(page, 3);
  await press(page, 'SUBMIT');
  await expect(seen(page, /^TV\d+$/)).toBeVisible();
  const [order] = await backEnd.requestsTo(endpoints.requestCreateOrderTvPack);
  expect(order?.body.deviceName).toBe('Kalumo Plus Pack');
});

test('a button of the microsite leads to an upgrade of the service that was open last', async ({ page, backEnd }) => {
  await signInAsAina(page);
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
