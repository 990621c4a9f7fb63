import type { Page } from '@playwright/test';
import { endpoints } from '@/config/backEnd/endpoints';
import { workingDay } from '../../backend/activity/slots';
import { expect, openTab, pickDay, press, seen, startAs, test } from '../journey';

/** The last thing that an order loads are its slots. */
async function openOrder(page: Page, reference: string) {
  const slots = page.waitForResponse((response) => response.url().endsWith(endpoints.retrieveAppointmentSlots));
  await seen(page, `Reference No.: ${reference}`).click();
  await (await slots).finished();
}

test('one installation is moved to another day; another is confirmed, then cancelled', async ({ page, backEnd }) => {
  await startAs(page);
  await openTab(page, 'Account');
  await openTab(page, 'My Activity');

  const day = workingDay(4);
  await openOrder(page, 'HO3002');
  await seen(page, 'Change Appointment').click();
  await expect(seen(page, 'Set New Appointment')).toBeVisible();
  await pickDay(page, day);
  await page.getByRole('radio', { name: '12:30 pm - 03:00 pm' }).click();
  const release = await backEnd.hold(endpoints.submitAppointmentDate);
  await page.getByRole('button', { name: 'SUBMIT' }).dblclick();
  await release();
  await expect(seen(page, new RegExp(`installation on ${day.format('DD MMM YYYY')},12:30 PM`))).toBeVisible();
  await press(page, 'Okay');
  await expect(seen(page, new RegExp(`^${day.format('DD MMMM YYYY')}`))).toBeVisible();
  await press(page, 'Back');

  await openOrder(page, 'HO3001');
  await press(page, 'Confirm Appointment');
  await press(page, 'CONFIRM');
  await press(page, 'VIEW ORDER DETAILS');
  await expect(seen(page, 'Installation Scheduled')).toBeVisible();
  await seen(page, 'Cancel Appointment').click();
  await press(page, 'YES,PROCEED');
  await press(page, 'VIEW ORDER DETAIL');
  await expect(seen(page, 'Set Appointment')).toBeVisible();
  await expect(seen(page, 'APPOINTMENT DATE')).toHaveCount(0);

  await seen(page, 'Track Status').click();
  await expect(page.getByRole('listitem')).toContainText([
    'To Set Appointment',
    'Installation Scheduled',
    'To Confirm Appointment',
  ]);
  const updates = await backEnd.requestsTo(endpoints.submitAppointmentDate);
  expect(updates.map(({ body }) => `${body.Action} ${body.OrderNumber}`)).toEqual([
    'Change 1-9000003002',
    'Ack 1-9000003001',
    'Cancel 1-9000003001',
  ]);
});
