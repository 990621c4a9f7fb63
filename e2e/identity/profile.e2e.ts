import { endpoints } from '@/config/backEnd/endpoints';
import { expect, openTab, press, seen, signIn, start, test } from '../journey';

test.beforeEach(async ({ page }) => {
  await start(page);
  await openTab(page, 'Profile');
});

test('a customer without an ID adds one at the provider, then uses the app for the business', async ({ page }) => {
  const business = page.getByRole('radio', { name: 'Business or Organisation Account' });
  const addNumber = async (button: string, name: string, number: string) => {
    const opening = page.waitForEvent('popup');
    await press(page, button);
    const dashboard = await opening;
    await dashboard.getByLabel(name).fill(number);
    await dashboard.getByRole('button', { name: 'Save' }).click();
  };
  await signIn(page, 'Login Now', 'Nora Lim');
  await addNumber('Update My ID', 'Passport number', 'N7654321');
  await expect(seen(page, 'Validate My Service')).toBeVisible();

  await business.click();
  await addNumber('Update My Id', 'Business registration number', '202401-X');
  await expect(business).toBeChecked();
  await press(page, 'My profile');
  await expect(seen(page, 'N7654321')).toBeVisible();
  await expect(seen(page, '202401-X')).toBeVisible();
});

test('a quick link dragged to the top is saved there', async ({ page, backEnd }) => {
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  await expect(seen(page, /^verified$/i)).toBeVisible();
  await openTab(page, 'Home');
  await press(page, 'Edit Quick Links');
  const placeOf = async (title: string) => (await seen(page, title).boundingBox()) ?? { x: 0, y: 0, width: 0 };
  const dragged = () => placeOf('Internet Usage');
  await seen(page, 'Internet Usage').hover();
  const from = await dragged();
  const to = await placeOf('Pay Bills');
  // A card grows when it is taken, which it can't be before the list has measured it.
  await expect(async () => {
    await page.mouse.up();
    await page.mouse.move(from.x, from.y);
    await page.mouse.down();
    await expect.poll(async () => (await dragged()).width, { timeout: 3000 }).toBeGreaterThan(from.width * 1.05);
  }).toPass();
  await page.mouse.move(to.x, to.y - 20, { steps: 20 });
  // The others make room before it is let go.
  await expect.poll(async () => (await placeOf('Pay Bills')).y).toBeGreaterThan(to.y + 30);
  await page.mouse.up();
  await expect.poll(async () => (await dragged()).width).toBeCloseTo(from.width, 0);
  await press(page, 'Back');

  await expect
    .poll(async () => (await backEnd.requestsTo(endpoints.quickLinksSettings)).at(-1)?.body)
    .toEqual({ links: ['Internet Usage', 'Pay Bills', 'Notifications', 'Fixora'].map((title) => ({ title })) });
});

test('a key that is held down does not answer the question that it has opened', async ({ page }) => {
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  const confirm = page.getByRole('button', { name: 'Confirm' });
  await page.getByRole('button', { name: 'Logout' }).focus();
  await page.keyboard.down('Enter');
  await expect(confirm).toBeFocused();
  // The browser repeats it where the focus is by now.
  await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');
  await expect(confirm).toBeFocused();
  await confirm.press('Enter');
  await expect(confirm).toHaveCount(0);
});
