import { expect, goBackInVain, openAccount, press, seen, startAs, test } from '../journey';

test('Aina pays the deposit for roaming at the second try, and is not asked for it again', async ({ page }) => {
  const roaming = (line: string) => page.getByRole('checkbox', { name: new RegExp(`International Roaming.*${line}`) });
  const choose = (name: string) => page.frameLocator('iframe').getByRole('button', { name }).click();
  const switchOn = async (line: string) => {
    await roaming(line).click();
    await press(page, 'Yes, Confirm');
  };
  await startAs(page);
  await openAccount(page, 'Aina mobile');
  await press(page, 'Open zelvo Mobile 99');

  await switchOn('0123456789');
  await press(page, 'Make Payment');
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'RM 300.00' })).toBeVisible();
  await goBackInVain(page);
  await expect(seen(page, /^Do you want to leave this page\?/)).toBeVisible();
  await press(page, 'Close');
  await choose('Decline');
  await expect(seen(page, 'Yikes,')).toBeVisible();
  await press(page, 'BACK TO APP');
  await expect(roaming('0123456789')).not.toBeChecked();

  await switchOn('0123456789');
  await press(page, 'Make Payment');
  await choose('Credit or debit card');
  await expect(seen(page, /subscribe to International Roaming for \+60123456789/)).toBeVisible();
  await press(page, 'Okay');
  await expect(seen(page, 'We have received your RM 300.00.')).toBeVisible();
  await press(page, 'BACK TO APP');
  await expect(roaming('0123456789')).toBeChecked();

  await switchOn('0123456701');
  await expect(seen(page, /subscribe to International Roaming for \+60123456701/)).toBeVisible();
});
