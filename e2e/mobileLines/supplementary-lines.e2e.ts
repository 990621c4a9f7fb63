import { expect, openAccount, press, seen, startAs, test } from '../journey';

test('Aina adds two supplementary lines with new numbers, and pays for both', async ({ page }) => {
  const numbers = ['01152028888', '01152001037'] as const;
  const openLine = async () => {
    await openAccount(page, 'Aina mobile');
    await press(page, 'Open zelvo Mobile 99');
  };
  const confirm = async (number: string) => {
    await page.getByRole('radio', { name: number }).click();
    await press(page, 'CONFIRM');
  };
  await startAs(page);
  await openLine();
  await seen(page, '+ Add Supplementary Line').click();
  await press(page, 'Next');

  await seen(page, 'Select Number').click();
  await page.getByRole('textbox', { name: 'FAVOURITE NUMBER' }).fill('8888');
  await press(page, 'Search');
  await expect(page.getByRole('radio', { name: numbers[1] })).toBeHidden();
  await confirm(numbers[0]);
  await seen(page, 'Add More Supplementary Lines').click();
  await seen(page, 'Select Number').click();
  await confirm(numbers[1]);
  await expect(seen(page, 'Add More Supplementary Lines')).toBeVisible();
  await expect(seen(page, 'RM 78')).toBeVisible();
  await press(page, 'AGREE & SUBMIT');

  await expect(seen(page, 'Review Order')).toBeVisible();
  await page.getByRole('checkbox').click();
  await press(page, 'AGREE & SUBMIT');
  const gateway = page.frameLocator('iframe');
  await expect(gateway.getByRole('heading', { name: 'RM 78.00' })).toBeVisible();
  await gateway.getByRole('button', { name: 'Credit or debit card' }).click();
  await press(page, 'BACK TO HOME');

  await openLine();
  for (const number of numbers) await expect(seen(page, number)).toBeVisible();

  await seen(page, '+ Add Supplementary Line').click();
  await press(page, 'Next');
  // The fifth member is the last.
  await expect(seen(page, 'Select Number')).toBeVisible();
  await expect(seen(page, 'Add More Supplementary Lines')).toBeHidden();
  await seen(page, 'Select Number').click();
  await expect(page.getByRole('radio')).toHaveCount(10);
  for (const number of numbers) await expect(page.getByRole('radio', { name: number })).toBeHidden();
});
