/*
 * Drives the home order screens from the activity list against a simulated network: confirming,
 * changing, cancelling, postponing and tracking. A test may plan failures or alter orders before
 * the screen opens, then presses its way through by the visible texts. It checks what is shown,
 * which requests went out and what is left in the store. The helpers open an order and pick a day
 * in the calendar.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Dayjs } from 'dayjs';
import { Linking } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack } from '@/routes/navigate';
import { getActivities } from '@/store/activity/activities.requests';
import { store } from '@/store/store';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';
import { withActivities } from '@/testing/activities';
import { press } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openScreen } from '@/testing/openScreen';
import { here, shownDialog } from '@/testing/shown';
import { settle } from '@/testing/time';
import { homeStep } from '../../../../backend/activity/activities';
import { workingDay } from '../../../../backend/activity/slots';

const UPDATE = endpoints.submitAppointmentDate;
const SLOTS = endpoints.retrieveAppointmentSlots;
const ERROR_PAGE = 'Uh oh! Something went wrong';
const LIMIT = 'Sorry, you have reached maximum limit of allowed change/cancel appointment.';

/**
 * The bodies come in the order of sending, so a test can check how many updates were made as well
 * as what they held.
 */
const updates = (gateway: Network) => gateway.requestsTo(UPDATE).map(({ body }) => body);

/**
 * The list has to be on screen, as the entry is found by its reference. Settling after the heading
 * keeps the next assertions from meeting a page that is still loading.
 */
async function open(reference: string) {
  await press(`Reference No.: ${reference}`);
  await screen.findByText('Zelvo Home Order');
  await settle();
}

async function openOrder(reference: string, prepare?: (gateway: Network) => void) {
  const { gateway } = await openScreen('Activity', {
    signedInAs: 'aina',
    prepare: (network) => {
      // HO3003 stays in the list beside the wanted order, because one test goes on to it from
      // another order.
      const { activities } = network.operator;
      // A short list is drawn whole, and soon.
      activities.homeOrders = activities.homeOrders.filter((order) => [reference, 'HO3003'].includes(order.reference));
      Object.assign(activities, { mobileOrders: [], serviceRequests: [], deviceOrders: [] });
      // Comes after the lists are cut, so a loop over the home orders in `prepare` touches just
      // those that are kept.
      prepare?.(network);
    },
  });
  await open(reference);
  return gateway;
}

async function pickDay(day: Dayjs) {
  const name = day.format('dddd, D MMMM YYYY');
  await screen.findByText('Set New Appointment');
  // The day is looked for before each press. Starting in May, the presses lead to April, back to
  // May and on to June, and stop once the day is there. A day further off makes the last lookup
  // fail.
  for (const arrow of ['Previous month', 'Next month', 'Next month']) {
    if (!screen.queryByLabelText(name)) fireEvent.press(screen.getByLabelText(arrow));
  }
  fireEvent.press(screen.getByLabelText(name));
}

/**
 * Filtering this whole list by what is on screen also proves that the other offers are absent. The
 * result keeps the order of this list, so the expected arrays must keep it too.
 */
const offers = [
  ...['Confirm Appointment', 'Set Appointment', 'Change Appointment', 'Cancel Appointment'],
  ...['SCHEDULE APPOINTMENT', 'Track Zelvo Tuvara', 'View Acceptance Form'],
];

test.each([
  ['HO3001', 'To Confirm Appointment', ['Confirm Appointment', 'Change Appointment', 'Cancel Appointment'], 'CENTRAL'],
  ['HO3002', 'Installation Scheduled', ['Change Appointment', 'Cancel Appointment'], 'NO RNO REGION'],
  ['HO3003', 'To Set Appointment', ['Set Appointment'], 'CENTRAL'],
  ['HO3004', 'Installation Scheduled', [], 'CENTRAL'],
  ['HO3005', 'On the way', ['Track Zelvo Tuvara'], undefined],
  ['HO3007', 'Postponed', ['SCHEDULE APPOINTMENT'], 'NO RNO REGION'],
  ['HO3008', 'Order Submitted', [], undefined],
  ['HO3009', 'Activated', ['View Acceptance Form'], undefined],
])('%s, "%s", offers %j', async (reference, status, offered, region) => {
  const gateway = await openOrder(reference);
  expect(screen.getByText(status)).toBeTruthy();
  expect(offers.filter((text) => screen.queryByText(text))).toEqual(offered);
  // An undefined region means that no request for slots may go out at all for that order.
  expect(gateway.requestsTo(SLOTS).map(({ body }) => body.RNORegion)).toEqual(region ? [region] : []);
});

test('a change sends the marked slot of the shown day, once, and the order tells of it', async () => {
  const gateway = await openOrder('HO3002');
  const day = workingDay(20);
  await press('Change Appointment');
  // This first choice is there to be given up: moving to another day must take the submit button
  // away until a slot of that day is marked.
  await pickDay(workingDay(4));
  await press('09:30 am - 12:00 pm');
  await screen.findByText('SUBMIT');
  await pickDay(day);
  await waitFor(() => expect(screen.queryAllByText('SUBMIT')).toHaveLength(0));
  await press('12:30 pm - 03:00 pm');
  const submit = await screen.findByText('SUBMIT');
  fireEvent.press(submit);
  // The second press on the same button must send nothing; the single update expected below proves
  // it.
  fireEvent.press(submit);

  expect(
    await screen.findByText(new RegExp(`installation on ${day.format('DD MMM YYYY')},12:30 PM-03:00 PM$`)),
  ).toBeTruthy();
  // An array here has to match in length too. The update carries the appointment that stands,
  // 15:30 on the fourteenth working day, beside the new one, whose "12:30 pm" is sent as 12:30:00.
  expect(updates(gateway)).toMatchObject([
    {
      OrderNumber: '1-9000003002',
      CurrentAppointmentDate: `${workingDay(14).format('MM/DD/YYYY')} 15:30:00`,
      UpdateAppointmentInfo: { NewSlotStart: `${day.format('MM/DD/YYYY')} 12:30:00` },
    },
  ]);
  await press('Okay');
  // Closing the pop-up has to clear the result, or the order would go on telling of the change.
  await waitFor(() => expect(store.getState().activities.newAppointmentDate).toBeNull());
});

test('the next order has its own slots, and nothing that was picked for the last', async () => {
  const gateway = await openOrder('HO3002');
  await press('Change Appointment');
  await pickDay(workingDay(4));
  await press('09:30 am - 12:00 pm');
  // Two steps back lead from the calendar to the order and from there to the list, where the next
  // order is opened.
  goBack();
  goBack();
  await open('HO3003');
  await press('Set Appointment');
  await screen.findByText('SELECT SESSION');
  expect(screen.queryAllByText(/SUBMIT|09:30 am/)).toHaveLength(0);
  await pickDay(workingDay(4));
  await press('09:30 am - 12:00 pm');
  await press('SUBMIT');
  await screen.findByText(/You've successfully update/);
  // The slot's id starts with the number of its order, so this shows that the slot sent was one of
  // HO3003 and not one left over from HO3002.
  expect(updates(gateway)[0].UpdateAppointmentInfo.NewAppointmentId).toMatch(/^1-9000003003-/);
});

test.each([
  ['Change appointment limit reached.', LIMIT, 'ActivityHomeOrder'],
  ['This slot is not available.', 'Unable to proceed', 'ChangeAppointmentSelectDate'],
])('a change refused with "%s" says so', async (error, told, after) => {
  // The refusal comes in the body of the answer, as a status with errors, and not as a failed HTTP
  // request.
  await openOrder('HO3003', ({ plan }) => plan(UPDATE, { body: { Status: { Code: 500, Errors: [error] } } }));
  await press('Set Appointment');
  await pickDay(workingDay(4));
  await press('09:30 am - 12:00 pm');
  await press('SUBMIT');
  await screen.findByText(told);
  await press('Okay');
  // Past the limit no other slot would help, so the customer is taken back to the order. When just
  // the slot is gone, the calendar stays open for another choice.
  await waitFor(() => expect([here(), store.getState().app.dialog.isVisible]).toEqual([after, false]));
  expect(store.getState().activities.newAppointmentDate).toBeNull();
});

test('a confirmation finds its slot after a visit to the calendar, and can be tried again', async () => {
  const gateway = await openOrder('HO3001', ({ plan }) => plan(UPDATE, { status: 500 }));
  const date = workingDay(6).format('DD MMMM YYYY');
  await press('Change Appointment');
  // The day picked here differs from the proposed one, the sixth working day. The confirmation
  // must still send the proposed day and not the one last looked at.
  await pickDay(workingDay(4));
  goBack();
  await press('Confirm Appointment');
  await press('CONFIRM');
  await press('Okay');
  await press('CONFIRM');
  expect(await screen.findByText(new RegExp(`installation on ${date}, 09:30 AM - 12:00 PM$`))).toBeTruthy();
  await settle();
  fireEvent.press(screen.getByLabelText('Close'));

  expect(await screen.findByText('Installation Scheduled')).toBeTruthy();
  // Index 1 is the second attempt, as the first one met the planned failure. The slot start must
  // hold the time as well as the day.
  expect(updates(gateway)[1]).toMatchObject({
    Action: 'Ack',
    UpdateAppointmentInfo: { NewSlotStart: `${date} 09:30:00` },
  });
  expect(store.getState().activities.confirmAppointmentDateResult).toBeNull();
});

describe('when an update is made but its answer is lost', () => {
  const losing = (path: string) => (network: Network) => network.plan(path, { isAnswerLost: true });

  test('a change is told as done', async () => {
    const gateway = await openOrder('HO3002', losing(UPDATE));
    await press('Change Appointment');
    await pickDay(workingDay(4));
    await press('09:30 am - 12:00 pm');
    await press('SUBMIT');
    expect(await screen.findByText(new RegExp(`installation on ${workingDay(4).format('DD MMM YYYY')}`))).toBeTruthy();
    // One update is enough: the app finds out that the change was made without sending it again.
    expect(updates(gateway)).toHaveLength(1);
  });

  test.each([
    ['HO3001', UPDATE, 'button', 'Confirm Appointment', 'CONFIRM', 'VIEW ORDER DETAILS'],
    ['HO3002', UPDATE, 'link', 'Cancel Appointment', 'YES,PROCEED', 'Set Appointment'],
    ['HO3006', endpoints.orderPostponeAppointment, 'link', 'To Confirm Postpone', 'YES', 'SCHEDULE APPOINTMENT'],
  ])('%s shows how it really stands', async (reference, path, role, name, agreement, told) => {
    await openOrder(reference, losing(path));
    // Found by role as well as name, because the link "To Confirm Postpone" has the same words as
    // the status that brings it up.
    fireEvent.press(screen.getByRole(role, { name }));
    await press(agreement);
    expect(await screen.findByText(told)).toBeTruthy();
  });
});

test('a failed change to another slot is not taken for done by the appointment that stands', async () => {
  await openOrder('HO3002', ({ plan }) => plan(UPDATE, { status: 504 }));
  await press('Change Appointment');
  // The standing appointment is on this same day at 15:30, and the slot picked is at 09:30. A
  // check that compared days alone would take the failed change for done.
  await pickDay(workingDay(14));
  await press('09:30 am - 12:00 pm');
  await press('SUBMIT');
  expect(await screen.findByText(/^\[Error 504/)).toBeTruthy();
  expect(here()).toBe('ChangeAppointmentSelectDate');
});

test('a confirmation whose slots failed to come can be tried again', async () => {
  await openOrder('HO3001', ({ plan }) => plan(SLOTS, { isCut: true }));
  await press('Confirm Appointment');
  await press('CONFIRM');
  await press('Okay');
  // The confirmation needs the slots to find the proposed one, so the second try waits until they
  // have reached the store.
  await waitFor(() => expect(store.getState().activities.appointmentSlots).not.toBeNull());
  await press('CONFIRM');
  expect(await screen.findByText('VIEW ORDER DETAILS')).toBeTruthy();
});

test('an answer without slots is not asked for again, and nothing is confirmed with it', async () => {
  // The empty answer is planned nine times, so a repeated request would meet it again. The count
  // of one below shows that none was made.
  const gateway = await openOrder('HO3001', ({ plan }) => plan(SLOTS, { body: { Status: { Type: 'OK' } }, times: 9 }));
  await press('Confirm Appointment');
  await press('CONFIRM');
  expect(await screen.findByText('Unable to proceed')).toBeTruthy();
  expect([gateway.requestsTo(SLOTS).length, updates(gateway).length]).toEqual([1, 0]);
});

test('a failed cancellation is told, and leaves order and list as they are; after a good one no appointment shows', async () => {
  await openOrder('HO3002', ({ plan }) => plan(UPDATE, { status: 500 }));
  const cancel = async () => {
    await press('Cancel Appointment');
    await press('YES,PROCEED');
    await settle();
  };
  await cancel();
  expect(await screen.findByText(/^\[Error 500/)).toBeTruthy();
  await press('Okay');
  expect(screen.getByText('APPOINTMENT DATE')).toBeTruthy();
  expect(store.getState().activities.hasError).toBe(false);
  // The planned failure was used up by the first try, so this cancellation goes through.
  await cancel();
  await press('VIEW ORDER DETAIL');
  expect(await screen.findByText('Set Appointment')).toBeTruthy();
  expect(screen.queryAllByText(/APPOINTMENT DATE|Done!/)).toHaveLength(0);
});

test('a cancellation that comes too late is told: somebody is on the way', async () => {
  const { operator } = await openOrder('HO3002');
  // Added once the order is open, so the page still offers the cancellation while the simulated
  // back end already has somebody on the way. The newest step stands first, hence `unshift`.
  for (const order of operator.activities.homeOrders) order.steps.unshift(homeStep('On the way'));
  await press('Cancel Appointment');
  await press('YES,PROCEED');
  await settle();
  expect([shownDialog(), screen.queryByText('Cancel Appointment')]).toEqual(['GENERIC_ERROR_DIALOG', null]);
});

/**
 * The message names the order, since by then the customer may be looking at another one.
 */
const untouched = /appointment of your order HO3002 could not be changed/;

// Each row gives the outcome, the entry opened next (undefined stays on the list), how the held
// answer ends, and the message expected. Success needs no message, even if its answer was lost.
test.each([
  ['good', '1-SD5002', {}, undefined],
  ['failed', '1-SD5002', { status: 500 }, untouched],
  ['failed', undefined, { status: 500 }, untouched],
  ['lost, but made', '1-SD5002', { isAnswerLost: true }, undefined],
])('a cancellation (%s) whose page was left for %s counts for its own order', async (_, next, end, told) => {
  const { gateway, open: openEntry } = await withActivities();
  await openEntry('HO3002');
  await settle();
  // Holding the answer keeps the request under way while the page is left; calling `answer` lets
  // it end.
  const answer = gateway.hold(UPDATE, end);
  await press('Cancel Appointment');
  await press('YES,PROCEED');
  expect(await screen.findByLabelText('Loading')).toBeTruthy();
  await act(async () => goBack());
  if (next) await openEntry(next);
  // Taken before the answer is let through, to show that a late result does not replace the
  // details of the entry opened meanwhile.
  const { activityRequestDetails: shown } = store.getState().activities;
  answer();
  if (told) {
    await screen.findByText(told);
    await press('Okay');
  }
  await settle();
  expect(shownDialog()).toBeUndefined();
  expect(store.getState().activities).toMatchObject({
    isLoading: false,
    cancellAppointmentDateResult: null,
    ...(next && { activityRequestDetails: shown }),
  });
});

test('an order that a load of the list has closed gives way to the empty page', async () => {
  await openOrder('HO3001');
  await store.dispatch(getActivities());
  expect(await screen.findByText("It's quiet here...")).toBeTruthy();
});

test('a cancellation beyond the limit says so', async () => {
  await openOrder('HO3002', ({ operator }) => {
    for (const order of operator.activities.homeOrders) order.changes = 3;
  });
  await press('Cancel Appointment');
  await press('YES,PROCEED');
  expect(await screen.findByText(LIMIT)).toBeTruthy();
});

test('a postponement needs a YES, and an answer that is exactly true', async () => {
  const path = endpoints.orderPostponeAppointment;
  // An object is truthy but not `true`, so the first YES must count as failed. The second meets
  // the usual answer and succeeds.
  const gateway = await openOrder('HO3006', ({ plan }) => plan(path, { body: { isDone: true } }));
  for (const [answer, told] of [['NO'], ['YES', 'GENERIC_ERROR_DIALOG'], ['YES']] as const) {
    fireEvent.press(screen.getByRole('link', { name: 'To Confirm Postpone' }));
    await press(answer);
    await settle();
    expect(shownDialog()).toBe(told);
    closeDialogDispatch();
  }
  expect(screen.getByText('SCHEDULE APPOINTMENT')).toBeTruthy();
  // Three rounds but two requests: the NO sent nothing.
  expect(gateway.requestsTo(path).map(({ query }) => query.referenceNumber)).toEqual(['1-9000003006', '1-9000003006']);
});

test.each(['getActivityRequestDetail', 'getHomeOrderDetail'] as const)(
  'when only %s fails there is the error page, until a retry',
  async (key) => {
    // One of the two requests fails while the other succeeds, so half of the data must not pass
    // for a whole page.
    await openOrder('HO3001', ({ plan }) => plan(endpoints[key], { status: 500 }));
    expect(screen.getByText(ERROR_PAGE)).toBeTruthy();
    await press('TRY AGAIN');
    expect(await screen.findByText('To Confirm Appointment')).toBeTruthy();
  },
);

test('an acceptance form that is no text is none', async () => {
  await openOrder('HO3009', ({ plan }) => plan(endpoints.getOrbelForceAcceptanceForm, { body: { error: 'none' } }));
  // The pattern takes in both the status and the link. One match is the status itself, so the link
  // is not there.
  expect(screen.queryAllByText(/^(Activated|View Acceptance Form)$/)).toHaveLength(1);
});

test('the technician is called by digits only, and only the newest step leads to the map', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openOrder('HO3005', ({ operator }) => {
    const order = operator.activities.homeOrders.find(({ technician }) => technician);
    // A copy of the newest step goes to the end as the oldest. Both are "On the way", yet the
    // status page must give one tracking link, not two.
    if (order?.steps[0]) order.steps.push(order.steps[0]);
    // The number mixes in signs that a phone could take as commands, and a latitude of 0 means no
    // known position, which removes the tracking button from the order page.
    Object.assign(order?.technician ?? {}, { phoneNumber: '+60 19-555,*21#+', latitude: 0 });
  });
  fireEvent.press(screen.getByLabelText('Call the technician'));
  expect(openURL).toHaveBeenCalledWith('tel:+601955521');
  expect(screen.queryAllByText('Track Zelvo Tuvara')).toHaveLength(0);

  await press('Track Status');
  expect(await screen.findAllByText('Track Zelvo Tuvara')).toHaveLength(1);
  await press('inbox');
  expect(openURL).toHaveBeenLastCalledWith('dodirad://inbox');
});
