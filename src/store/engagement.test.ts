/*
 * Checks what the engagement service is told. Calls to outside services are recorded in the shared
 * list told, each with its service, call and values, and the tests dispatch thunks and then read
 * that list. Since the list outlives a single test, it is emptied before each one.
 */
import { appMetrics } from '@/platform/appMetrics';
import { told } from '@/platform/outsideServices';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { moeAnalyticsLog, moeLogEvents, moePushPhone } from '@/store/engagement';
import { moeSetAttributesForAccountList } from '@/store/engagementAccounts';
import type { AppThunk } from '@/store/store';
import { freshStore } from '@/testing/openScreen';

beforeEach(() => {
  // Emptied in place, because an imported binding cannot be reassigned and the recorder holds the
  // same array.
  told.length = 0;
});

/** What the service was told, as [call, ...values]. */
const tellBy = (thunk: AppThunk) => {
  freshStore().store.dispatch(thunk);
  // Entries of other services are dropped, so that they do not disturb the comparison.
  return told.filter(({ service }) => service === 'engagement').map(({ call, values }) => [call, ...values]);
};

// A leading 60 gets a plus, a leading 0 gets +6 in front, and a number that has its plus already
// stays as it is, whatever the country.
test.each([
  ['60123456789', '+60123456789'],
  ['0123456789', '+60123456789'],
  ['+60123456789', '+60123456789'],
  ['+447700900123', '+447700900123'],
])('the phone number %s is told as %s', (phone, number) => {
  expect(tellBy(moePushPhone(phone))).toEqual([['setPhone', number]]);
});

/**
 * The screen name goes out under both spellings.
 */
const home = { screen_name: 'Home', screenName: 'Home' };

// MOE01 gives two events, its own first and then the screen view. The first names Home although
// the thunk was given Offers. In the PN36 case the text '1,234.50' is told as the number 1234.5.
test.each([
  [moeAnalyticsLog({ screenName: 'Home' }), [['Viewed App Screen', home]]],
  [
    moeAnalyticsLog({ id: 'SA16', api1: 'Mesh', screenName: 'Home' }),
    [['Viewed App Screen', { ...home, 'Tap OFFER Mesh': 'From Account Service Detail Screen' }]],
  ],
  [
    moeAnalyticsLog({ id: 'MOE01', store: 'May', screenName: 'Offers' }),
    ['Tap - Moe Banner Card', 'Viewed App Screen'].map((name, index) => [
      name,
      {
        ...(index ? { screen_name: 'Offers', screenName: 'Offers' } : { screenName: 'Home' }),
        ...{ 'Event Name': 'Tap - Moe Banner Card', Trigger: 'Home - Moe Banner Card ', Campaign: 'May' },
      },
    ]),
  ],
  [
    moeLogEvents({ id: 'PN36', screenName: 'Home', feedbackInfo: { planName: 'zelvo 500', paid_amount: '1,234.50' } }),
    [['Payment successful on myzelvo App', { ...home, planName: 'zelvo 500', paid_amount: 1234.5 }]],
  ],
])('an event carries its screen and what is known of it (%#)', (thunk, events) => {
  // The rows leave out the call, so it is put in front here. Comparing whole lists also fixes the
  // number and the order of the events.
  expect(tellBy(thunk)).toEqual(events.map((event) => ['trackEvent', ...event]));
});

test('three accounts of each kind are described, and a closed one uses up its number', async () => {
  const { store } = freshStore({ signedInAs: 'aina' });
  await store.dispatch(getAccountMainV3v3());
  const accounts = store.getState().persist.cacheState.accounts.list_of_accounts;
  // Only the first account is closed. It would have been FIXED1, and the list expected below
  // begins at FIXED2, so the numbers do not move up.
  const withClosed = accounts.map((entry, index) => (index ? entry : { ...entry, AccountStatus: 'Terminated' }));
  store.dispatch(moeSetAttributesForAccountList(withClosed));
  // An attribute named FIXED2_testflag gives FIXED2. Other names give an empty array, which
  // flatMap drops.
  const described = told.flatMap(({ values }) => /^(.*)_testflag$/.exec(String(values[0]))?.[1] ?? []);
  expect(described).toEqual(['FIXED2', 'FIXED3', 'MOBILE1', 'MOBILE2', 'MOBILE3']);
});

test('without the consent to tracking the service learns nothing, and nothing is asked for it', () => {
  // The consent is asked for on iOS, so the test makes the app believe that it runs there.
  jest.replaceProperty(appMetrics, 'isIos', true);
  const { store, gateway } = freshStore({ signedInAs: 'aina' });
  store.dispatch(moePushPhone('0123'));
  store.dispatch(moeSetAttributesForAccountList([{} as never]));
  expect(told).toEqual([]);
  expect(gateway.requests).toEqual([]);
  // Puts the real isIos back.
  jest.restoreAllMocks();
});
