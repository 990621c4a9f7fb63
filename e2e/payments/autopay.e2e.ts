import { choose, expect, field, openTab, press, seen, startAs, test } from '../journey';

test('a customer signs up for autopay, with a second card after the first was declined', async ({ page }) => {
  await startAs(page);
  await openTab(page, 'Account');
  await expect(seen(page, 'RM 1,234.50')).toBeVisible();
  await seen(page, 'My House').click();
  await press(page, 'Sign Up Autopay');
  await press(page, 'SIGNUP AUTOPAY');
  await field(page, 'CREDIT CARD NO.').pressSequentially('4000000000000002');
  await expect(field(page, 'CREDIT CARD NO.')).toHaveValue('4000 0000 0000 0002');
  await choose(page, 'Issued Bank', 'Bank Seroja');
  await field(page, 'CREDIT CARD EXPIRY DATE').pressSequentially('0968');
  await field(page, 'NAME ON CARD').fill('Aina binti Rahman');
  await field(page, 'CARD OWNER ID').fill('900101-14-5678');
  await choose(page, 'Relationship', 'Self');
  await field(page, 'NOTIFICATION EMAIL').fill('aina@example.com');
  await page.getByRole('checkbox').click();
  await press(page, 'SUBMIT');
  await expect(seen(page, 'Oops!')).toBeVisible();
  await press(page, 'Okay');

  await field(page, 'CREDIT CARD NO.').fill('4111 1111 1111 1111');
  await press(page, 'SUBMIT');
  await expect(seen(page, 'Yeaayy!')).toBeVisible();
  await press(page, 'Okay');
  await press(page, 'Modify Autopay');
  await expect(seen(page, 'Pending Activation')).toBeVisible();
});
