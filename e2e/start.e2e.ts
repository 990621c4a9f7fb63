import { expect, openTab, press, start, test } from './journey';

test('the app starts with the screen of a link', async ({ page }) => {
  await start(page, '/?link=dodirad://about');
  await expect(page.getByRole('heading', { name: 'About' })).toBeVisible();
});

test('a link without a screen leads back to Home', async ({ page }) => {
  await start(page, '/?link=dodirad://nowhere');
  await press(page, 'Back to Home');
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test("the browser's button leads back one screen at a time", async ({ page }) => {
  await start(page);
  await openTab(page, 'Profile');
  await press(page, 'About');
  await expect(page.getByRole('heading', { name: 'About' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Profile', selected: true })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test.describe('in a wide window', () => {
  test.use({ viewport: { width: 1280, height: 900 }, isMobile: false });

  test('the app keeps the size of a phone, and a customer signs in', async ({ page }) => {
    await page.goto('/');
    const phone = page.frameLocator('iframe');
    await phone.locator('#root div').first().waitFor();
    await page.clock.fastForward(5000);
    await phone.getByRole('button', { name: 'START HERE' }).click();
    await phone.getByRole('tab', { name: 'Profile' }).click();

    const opening = page.waitForEvent('popup');
    await phone.getByRole('button', { name: 'Login Now', exact: true }).click();
    await (await opening).getByRole('button', { name: 'Aina binti Rahman' }).click();
    await expect(phone.getByText('Aina', { exact: true }).filter({ visible: true })).toBeVisible();
    expect(await phone.locator('#root').boundingBox()).toMatchObject({ width: 390, height: 844 });
  });
});
