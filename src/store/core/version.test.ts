/*
 * Runs the version check through the real store with planned answers, and compares what it leaves
 * in the app state: the maintenance flag, its end and the dialog. The helper check starts from a
 * fresh store, and a test that dispatches again goes on from what check left behind.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import { openStore } from '@/platform/openStore';
import { getVersionCheck } from '@/store/core/version.requests';
import { store } from '@/store/store';
import { freshStore } from '@/testing/openScreen';
import type { Planned } from '../../../backend/types';

// Jest hoists this above the imports, so the code under test gets the mock as well and no store
// page opens.
jest.mock('@/platform/openStore');

const { dispatch, getState } = store;

/** Runs the check as this customer and gives what it leaves in the interface. */
async function check(answer: Planned = {}, signedInAs?: string) {
  const { gateway } = freshStore({ signedInAs });
  gateway.plan(endpoints.requestVersionUpdate, answer);
  const isInMaintenance = await dispatch(getVersionCheck());
  return { isInMaintenance, ...getState().app };
}

// Months count from 0 in Date, so 10 is November, and dividing by 1000 gives the Unix seconds that
// the state keeps. An unreadable end and a missing one both become null.
test.each([
  ['20-11-2026 11:30 PM', new Date(2026, 10, 20, 23, 30).getTime() / 1000],
  ['tonight', null],
  [undefined, null],
])(
  'a back end that is down until %s closes the app, and the next check opens it again',
  async (EndDate, maintenanceEnd) => {
    const down = await check({ status: 410, body: { Status: { EndDate } } });
    expect(down).toMatchObject({ isInMaintenance: true, maintenance: true, maintenanceEnd });
    // The planned 410 served one request only, so this second check gets an ordinary answer.
    expect(await dispatch(getVersionCheck())).toBe(false);
    expect(getState().app).toMatchObject({ maintenance: false, maintenanceEnd: null });
  },
);

// The empty body comes without a Response, so the request's test turns it down and it ends in
// hasError like the other two.
test.each([
  ['no connection', { isCut: true }],
  ['a failing back end', { status: 500 }],
  ['an answer without a word on versions', { body: {} }],
])('%s neither closes the app nor covers it', async (_, answer) => {
  const { isInMaintenance, maintenance, dialog } = await check(answer);
  expect([isInMaintenance, maintenance, dialog.isVisible]).toEqual([false, false, false]);
  expect(getState().version.hasError).toBe(true);
});

test('a forced update stays in front, whichever way it is asked for', async () => {
  const old = { Force_Update_Status: 'Y', App_Version_Config: '5.1.0' };
  const { dialog } = await check({ body: { Response: old } }, 'hafiz');
  expect(dialog).toMatchObject({
    isVisible: true,
    body: { customBody: 'dodirad version 5.1.0 is available to download' },
  });
  // The press opens the store page and puts up the same dialog again, so it must still be visible
  // afterwards.
  dialog.onButtonPress?.();
  expect(openStore).toHaveBeenCalled();
  expect(getState().app.dialog).toMatchObject({ isVisible: true, title: dialog.title });

  // Here the version comes from the message of the refusal, not from App_Version_Config.
  const refused = await check({ status: 412, body: { errors: [{ message: 'Upgrade:5.2.0' }] } });
  expect(refused.dialog.body).toMatchObject({ customBody: 'dodirad version 5.2.0 is available to download' });
});

test.each([
  ['hafiz', true],
  ['aina', false],
  [undefined, false],
])('%s is asked to validate their services: %s', async (signedInAs, isAsked) => {
  // The title is compared as well, so another dialog in front does not count as being asked.
  const { dialog } = await check({}, signedInAs);
  expect(dialog.isVisible && dialog.title === 'Oh Wait!').toBe(isAsked);
});
