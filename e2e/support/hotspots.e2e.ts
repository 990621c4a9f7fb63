import { expect, press, seen, signIn, start, test } from '../journey';

test('a guest signs in for the free Wi-Fi, searches a hotspot, picks it and is shown the way', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 3.1476, longitude: 101.6935 });
  await start(page);
  await page.getByRole('button', { name: /^wifi@Zelvo/ }).click();
  await expect(seen(page, 'Enjoy FREE WiFi from Zelvo')).toBeVisible();
  await press(page, 'Login Now');
  await page.getByRole('radio', { name: 'Personal' }).click();
  await press(page, 'Yes, Confirm');
  await signIn(page, 'BRING ME TO LOGIN', 'Aina binti Rahman');

  const marker = (name: string) => page.getByRole('application', { name: 'Map' }).getByRole('button', { name });
  await expect(page.getByRole('img', { name: 'Your location' })).toBeInViewport();
  await marker('Melati Kopitiam').click();
  await expect(seen(page, '3, Jalan Melati, 50050 Kuala Lumpur')).toBeVisible();

  await press(page, 'Find me wifi at ...');
  await expect(seen(page, 'Harmoni Mall Level 2')).toBeVisible();
  await expect(page.getByPlaceholder('Find me wifi at ...')).toBeFocused();
  await page.keyboard.type('pelangi ho');
  await seen(page, 'Pelangi Hotel').click();
  await expect(marker('Pelangi Hotel')).toBeInViewport();
  await expect(seen(page, '59, Jalan Pelangi, 50050 Kuala Lumpur')).toBeVisible();

  await press(page, 'Directions');
  const opening = context.waitForEvent('page');
  await press(page, 'Zelvo Maps');
  await expect((await opening).getByText(/^3\.1\d+,101\.\d+$/)).toBeVisible();

  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
