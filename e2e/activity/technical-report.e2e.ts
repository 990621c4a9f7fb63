import { expect, openTab, press, seen, startAs, test } from '../journey';

test('a technical report leads to its progress, and on to the technician on the map', async ({ page }) => {
  await startAs(page);
  await openTab(page, 'Account');
  await expect(seen(page, 'My House')).toBeVisible();
  await openTab(page, 'My Activity');
  await seen(page, 'Technical Report').first().click();

  await press(page, 'Open No internet connection');
  await expect(seen(page, 'TR6001')).toBeVisible();
  await expect(seen(page, 'zelvo Home 300Mbps')).toBeVisible();
  await seen(page, 'Track Status').click();
  await expect(seen(page, 'A technician has taken your case.')).toBeVisible();

  // The tile of the technician's place.
  const tile = page.waitForResponse(/TILEMATRIX=EPSG:3857:18&TILEROW=128800&TILECOL=205080/);
  await seen(page, 'Track Technician').click();
  expect((await tile).headers()['content-type']).toBe('image/png');
  await expect(page.getByLabel('Technician', { exact: true })).toBeInViewport();
  await expect(seen(page, 'Suresh Nair')).toBeVisible();
  await expect(seen(page, '⏱ 12:40 PM')).toBeVisible();

  await press(page, 'Back');
  await expect(seen(page, 'PROGRESS UPDATES')).toBeVisible();
});
