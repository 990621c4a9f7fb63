import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { endpoints } from '@/config/backEnd/endpoints';
import { told } from '@/platform/vendors/outsideServices';
import { navigate, openRoutes } from '@/routes/navigate';
import { DATE_PATTERN, isInstallationDay, stillOffered } from '@/screens/support/relocation/installationDays';
import {
  setAlternativeDateFromCalendar,
  setPreferredDateFromCalendar,
  setPreferredTimeSlot,
} from '@/store/support/movingHome';
import { choose, pressButton, type } from '@/testing/controls';
import { openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';
import { pressBackKey } from '@/testing/payment';

const agree = async () => fireEvent.press(await screen.findByRole('checkbox'));
const here = () => openRoutes().at(-1);

const days = [3, 4, 5].map((ahead) => dayjs().add(ahead, 'day')).filter(isInstallationDay);
const [first, second] = days.map((day) => day.format(DATE_PATTERN));

async function pickDay(field: string, day: dayjs.Dayjs) {
  await pressButton(field);
  if (!day.isSame(dayjs(), 'month')) await pressButton('Next month');
  await pressButton(day.format('dddd, D MMMM YYYY'));
  await pressButton('CONFIRM');
}

/** The date step of Aina's flat, with both dates stored. */
async function openDates(alternative = second) {
  const fresh = await openAccount('RelocationDate', '1000100001');
  act(() => {
    fresh.store.dispatch(setPreferredDateFromCalendar(first));
    fresh.store.dispatch(setAlternativeDateFromCalendar(alternative));
  });
  return fresh;
}

afterEach(() => jest.useRealTimers());

test.each([
  ['Wed 2024-08-14', ['17/08/2024', '13/09/2024'], ['13/08/2024', '16/08/2024', '18/08/2024', '14/09/2024']],
  ['Thu 2024-08-15', ['19/08/2024'], ['15/08/2024', '17/08/2024', '18/08/2024']],
  ['Mon 2024-12-30', ['02/01/2025'], ['01/01/2025', '05/01/2025', '', null]],
])('on %s the technician can come on %j, and not on %j', (today, open, closed) => {
  jest.useFakeTimers({ now: new Date(`${today.slice(4)}T23:30`) });
  expect([...open, ...closed].filter(stillOffered)).toEqual(open);
});

test('a terrace house is moved: what was checked goes out, and no hidden field or missing part with it', async () => {
  const { gateway, store } = await openAccount('RelocationForm', '1000100002', {
    signedInAs: 'aina',
    saved: { profile: { email: 'aina.signs.in@example.com' } },
  });
  await type('FLOOR NUMBER', '12');
  await type('BUILDING NAME', 'Vista Alam');
  expect(screen.queryAllByText('Please fill in this field')).toHaveLength(0);
  await pressButton('Next');
  expect([screen.getAllByText('Please fill in this field').length, here()]).toEqual([6, 'RelocationForm']);

  await choose('BUILDING TYPE', 'Landed');
  await choose('STREET TYPE', 'LORONG');
  await choose('STATE', 'PERAK');
  const typed = { 'UNIT NO': '8', STREET: 'Kenari', POSTCODE: '30000', CITY: 'Ipoh' };
  for (const [label, text] of Object.entries(typed)) await type(label, text);
  await pressButton('Next');

  await pickDay('PREFERRED DATE AND TIME', days[0]);
  await pressButton('Next');
  expect(here()).toBe('RelocationDate');
  await pickDay('ALTERNATE DATE AND TIME', days[1]);
  fireEvent.press(screen.getAllByRole('radio', { name: /^Afternoon/ })[1]);
  await pressButton('Next');

  await type('SECONDARY MOBILE NUMBER', '01155');
  expect(screen.getByText('Not a valid phone number')).toBeTruthy();
  await pressButton('Submit');
  await agree();
  await pressButton('Submit');
  await screen.findByText('RLC1001');

  expect(gateway.operator.webForms.filed.map(({ fields }) => Object.entries(fields))).toEqual([
    Object.entries({
      CustomerIDType: 'New NRIC',
      id_number: '900101-14-5678',
      CustomerName: 'Aina binti Rahman',
      SelfioEmail: 'aina.signs.in@example.com',
      BillingAccountNo: '1000100002',
      ServiceLoginID: 'aina.penang@zelvo',
      CurrentPlan: 'zelvo Home 100Mbps',
      CurrentServiceAddress: '27, , , LORONG Melur 4, , 11900 Bayan Lepas PULAU PINANG',
      MobileNumber: '0123456789',
      AlternateMobileNumber: '01155',
      NewServiceAddressType: '8, , ,  LORONG, Kenari, 30000 Ipoh PERAK',
      PreferredAppointment: `${first} (Morning)`,
      AlternativeAppointment: `${second} (Afternoon)`,
    }),
  ]);
  expect(JSON.stringify(told)).toContain('SUBMIT_RELOCATION_SUCCESS');
  const logged = store.getState().apilog.logItem.map((entry) => JSON.stringify(entry));
  expect(logged.filter((entry) => entry.includes('Relocation - FREL'))).toEqual([expect.not.stringContaining('Aina')]);

  // None of the ways out may lead to the review, which would send the request again.
  await pressButton('Back');
  expect([here(), store.getState().accounts.movingHome.preferredDate]).toEqual(['Tab', null]);
  await act(async () => navigate('StatusRelocationRequest', { frelId: 'RLC1001' }));
  await pressBackKey();
  await waitFor(() => expect(here()).toBe('Tab'));
});

const generic = 'Unable to proceed';

test.each([
  ['the limit', { status: 202, body: { response: { frelId: 'RLC7' } } }, 'Oops!', 'Tab'],
  ['an HTTP error', { status: 500 }, generic, 'Tab'],
  ['an answer without a reference', { body: { response: {} } }, generic, 'ReviewRelocationRequest'],
  ['a no in the envelope', { body: { status: { type: 'NOK' } } }, generic, 'ReviewRelocationRequest'],
  ['no answer', { isCut: true }, generic, 'ReviewRelocationRequest'],
])('%s is told; the request is kept only where the customer stays', async (_, planned, title, end) => {
  const { gateway, store } = await openDates();
  gateway.plan(endpoints.requestRelocation, planned);
  await pressButton('Next');
  await agree();
  await pressButton('Submit');
  await screen.findByText(title);
  expect(screen.getByText(`${first} (Morning)`, { includeHiddenElements: true })).toBeTruthy();
  await pressButton('Okay');
  await waitFor(() => expect(here()).toBe(end));
  expect(store.getState().accounts.movingHome.preferredDate).toBe(end === 'Tab' ? null : first);
});

test('a stored day that has passed counts as missing, also on a review that was left open', async () => {
  const { gateway, store } = await openDates(dayjs().subtract(1, 'day').format(DATE_PATTERN));
  await pressButton('Next');
  expect([screen.getAllByText('eg: 08/08/23').length, here()]).toEqual([1, 'RelocationDate']);

  store.dispatch(setPreferredTimeSlot('Morning'));
  await act(async () => navigate('ReviewRelocationRequest'));
  await agree();
  await pressButton('Submit');
  expect([here(), gateway.requestsTo(endpoints.requestRelocation)]).toEqual(['RelocationDate', []]);
});

test('without a service, or before the dates, there is nothing to fill in or to send', async () => {
  const { gateway } = await openScreen('RelocationForm', { signedInAs: 'aina' });
  expect(await screen.findByText("It's quiet here...")).toBeTruthy();
  expect(gateway.requestsTo(endpoints.getListOfValue)).toEqual([]);
  screen.unmount();

  await openAccount('ReviewRelocationRequest', '1000100001');
  expect(await screen.findByText("It's quiet here...")).toBeTruthy();
});
