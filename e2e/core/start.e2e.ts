import { endpoints } from '@/config/backEnd/endpoints';
import { expect, openTab, press, seen, start, test, waitUntilSaved } from '../journey';

test('the app starts with the screen of a link', async ({ page }) => {
  await start(page, '/?link=dodirad://about');
  await expect(page.getByRole('heading', { name: 'About' })).toBeVisible();
});

test('a link without a screen leads back to Home', async ({ page }) => {
  await start(page, '/?link=dodirad://nowhere');
  await press(page, 'Back to Home');
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('the app starts at the second try when its screens were lost on the way', async ({ page }) => {
  await page.route('**/Stack-*.js', (route) => route.abort(), { times: 1 });
  await page.goto('/');
  await page.getByRole('button', { name: /try again/i }).click();
  await expect(page.getByRole('button', { name: 'START HERE' })).toBeVisible();
});

test('Home, made ready behind the splash, asks for nothing before it shows', async ({ page, backEnd }) => {
  const versionChecks = async () => (await backEnd.requestsTo(endpoints.requestVersionUpdate)).length;
  await start(page);
  await expect.poll(versionChecks).toBe(1);

  await waitUntilSaved(page);
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.reload();
  await expect(page.getByText('Quick Links', { exact: true })).toBeAttached();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeHidden();
  expect(await versionChecks()).toBe(1);

  await page.clock.resume();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect.poll(versionChecks).toBe(2);
});

test('where the browser may save nothing the app is there for guests, and a sign-in says that it fails', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('Access is denied', 'SecurityError');
    };
    for (const name of ['localStorage', 'sessionStorage']) Object.defineProperty(window, name, { get: refuse });
    Object.assign(IDBFactory.prototype, { open: refuse });
    Object.assign(window, { BroadcastChannel: refuse });
  });
  await start(page);
  await openTab(page, 'Profile');
  await press(page, 'Login Now');
  await expect(seen(page, 'Unable to proceed')).toBeVisible();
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
