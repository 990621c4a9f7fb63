import { endpoints } from '@/config/backEnd/endpoints';
import { choose, expect, openAccount, press, seen, startAs, test } from '../journey';

test('a home service is moved to a new address, and the last page asks for an opinion', async ({ page, backEnd }) => {
  await startAs(page);
  await openAccount(page, 'My House');
  await press(page, 'Relocate Zelvo');

  const typed = { 'UNIT NO': 'A-7-3', 'FLOOR NUMBER': '7', STREET: 'Kenari', POSTCODE: '30000', CITY: 'Ipoh' };
  for (const [name, text] of Object.entries(typed)) await page.getByRole('textbox', { name }).fill(text);
  await choose(page, 'STREET TYPE', 'LORONG');
  await choose(page, 'STATE', 'PERAK');
  await press(page, 'Next');

  for (const name of ['PREFERRED DATE AND TIME', 'ALTERNATE DATE AND TIME']) {
    await press(page, name);
    await expect(seen(page, 'Choose Date')).toBeVisible();
    await page.getByRole('button', { name: 'Next month' }).waitFor();
    const open = page.getByRole('button', { name: /day, /, disabled: false });
    if ((await open.count()) === 0) await press(page, 'Next month');
    await open.first().click();
    await press(page, 'CONFIRM');
  }
  await press(page, 'Next');

  await page.getByRole('checkbox').click();
  const release = await backEnd.hold(endpoints.requestRelocation);
  await page.getByRole('button', { name: 'Submit', exact: true }).dblclick();
  await release();
  await expect(seen(page, /^RLC\d+$/)).toBeVisible();
  await expect(seen(page, 'A-7-3, 7, , LORONG, Kenari, 30000 Ipoh PERAK')).toBeVisible();
  expect(await backEnd.requestsTo(endpoints.requestRelocation)).toHaveLength(1);

  await press(page, 'Happy');
  await expect(seen(page, 'Rating and reviews')).toBeVisible();
  await press(page, 'Close');
  await press(page, 'Back to Home');
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});
