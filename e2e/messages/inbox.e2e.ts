import type { Page } from '@playwright/test';

import { expect, press, seen, startAs, test } from '../journey';

/** Pulls a message aside, and presses what comes to light. */
async function sweepAway(page: Page, text: RegExp): Promise<void> {
  // It has to lie still, with nothing over it.
  await seen(page, text).hover();
  const { x, y, width } = (await seen(page, text).boundingBox()) ?? { x: 0, y: 0, width: 0 };
  await page.mouse.move(x + width - 10, y + 10);
  await page.mouse.down();
  await page.mouse.move(x, y + 10, { steps: 10 });
  await page.mouse.up();
  await page.getByText('DELETE', { exact: true }).first().click();
}

test('messages are read and deleted, a push opens the inbox, and the badge follows', async ({ page, backEnd }) => {
  const expectUnread = (count: number) =>
    expect(page.locator(`[aria-label="Unread: ${count}, Profile"]`)).toBeAttached();

  await startAs(page);
  await expectUnread(6);
  await page.getByRole('button', { name: 'Notifications' }).first().click();

  await seen(page, /badminton/).click();
  await expect(seen(page, 'www.example.com')).toBeVisible();
  await expectUnread(5);
  await press(page, 'Delete');
  await press(page, 'Yes');
  await expect(seen(page, /badminton/)).toHaveCount(0);
  await sweepAway(page, /^Your bill is ready/);
  await expect(seen(page, /^Your bill is ready/)).toHaveCount(0);
  await expectUnread(4);

  await press(page, 'Back');
  await backEnd.send({ kind: 'push', title: 'Campaign', body: 'Wi-Fi in every room' });
  await page.getByRole('alert').getByText('Campaign').click();
  await expect(seen(page, 'Wi-Fi in every room')).toBeVisible();
  await expectUnread(5);
});
