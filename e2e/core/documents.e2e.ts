import { expect, linkTo, openTab, press, seen, start, test } from '../journey';

test('a document opens once the connection is back', async ({ page }) => {
  await start(page);
  await openTab(page, 'Profile');
  await page.route('**/termsandconditions.pdf', (route) => route.abort());
  await press(page, 'Terms of Use');
  await expect(seen(page, /document can not be opened/)).toBeVisible();

  await page.unrouteAll();
  await press(page, 'TRY AGAIN');
  await expect(page.locator('canvas').first()).toBeInViewport();
});

test('the terms of a home plan open from its details', async ({ page }) => {
  await start(page, linkTo('home-plans?fromWeb=300Mbps-CONS-HSBB'));
  await seen(page, 'T&C').click();
  await expect(page.locator('canvas').first()).toBeInViewport();
});
