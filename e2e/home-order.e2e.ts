import type { Page } from '@playwright/test';
import { endpoints } from '@/config/backEnd/endpoints';
import { workingDay } from '../backend/activity/slots';
import { expect, openTab, press, seen, signIn, start, test } from './journey';

/** The last thing that an order loads are its slots. */
async function openOrder(page: Page, reference: string) {
  const slots = page.waitForResponse((response) => response.url().endsWith(endpoints.retrieveAppointmentSlots));
  await seen(page, `Reference No.: ${reference}`).click();
  await slots;
}

test('one installation is moved to another day; another is confirmed, then cancelled', async ({ page, backEnd }) => {
  await start(page);
  await openTab(page, 'Profile');
  await signIn(page, 'Login Now', 'Aina binti Rahman');
  await expect(seen(page, 'VERIFIED')).toBeVisible();
  await openTab(page, 'Account');
  await openTab(page, 'My Activity');

  const day = workingDay(4);
  const dayButton = page.getByRole('button', { name: day.format('dddd, D MMMM YYYY') });
  await openOrder(page, 'HO3002');
  await seen(page, 'Change Appointment').click();
  await expect(seen(page, 'Set New Appointment')).toBeVisible();
  if (!(await dayButton.isVisible())) await press(page, 'Next month');
  await dayButton.click();
  await page.getByRole('radio', { name: '12:30 pm - 03:00 pm' }).click();
  await backEnd.plan(endpoints.submitAppointmentDate, { delayMs: 500 });
  await page.getByRole('button', { name: 'SUBMIT' }).dblclick();
  await expect(seen(page, new RegExp(`installation on ${day.format('DD MMM YYYY')},12:30 pm`))).toBeVisible();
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
