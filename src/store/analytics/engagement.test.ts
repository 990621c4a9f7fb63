import { appMetrics } from '@/platform/appMetrics';
import { told } from '@/platform/vendors/outsideServices';
import { moeSetAttributesForAccountList } from '@/store/accounts/engagementAccounts';
import { moeAnalyticsLog, moeLogEvents, moePushPhone } from '@/store/analytics/engagement';
import type { AppThunk } from '@/store/store';
import { freshStore } from '@/testing/openScreen';

beforeEach(() => {
  told.length = 0;
});

/** What the service was told, as [call, ...values]. */
const tellBy = (thunk: AppThunk) => {
  freshStore().store.dispatch(thunk);
  return told.filter(({ service }) => service === 'engagement').map(({ call, values }) => [call, ...values]);
};

test.each([
  ['60123456789', '+60123456789'],
  ['0123456789', '+60123456789'],
  ['+60123456789', '+60123456789'],
  ['+447700900123', '+447700900123'],
])('the phone number %s is told as %s', (phone, number) => {
  expect(tellBy(moePushPhone(phone))).toEqual([['setPhone', number]]);
});

const home = { screen_name: 'Home', screenName: 'Home' };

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
  expect(tellBy(thunk)).toEqual(events.map((event) => ['trackEvent', ...event]));
});

const accounts = (
  [
    ['KELVA', 'Terminated', [{}]],
    ['KELVA', 'Active', []],
    ['DORVAN', 'Active', [{}]],
    ['QUASOR', 'Active', [{}]],
    ['ZAZIDU', 'Suspended', [{}]],
    ['KELVA', 'Active', [{}]],
  ] as const
).map(([SystemName, AccountStatus, ListOfServices], place) => ({
  ...{ AccountNumber: `A${place}`, AccountStatus, ListOfServices },
  CustomerAccount: { SystemName },
}));
const aina = {
  signedInAs: 'aina',
  saved: { cacheState: { accounts: { cacheTime: 0, list_of_accounts: accounts as never, encryptedCustomerId: null } } },
};

test('three accounts of each kind are described, with a service or without, and a closed one uses up its number', () => {
  freshStore(aina).store.dispatch(moeSetAttributesForAccountList());
  const described = told
    .map(({ values }) => values.join(' '))
    .filter((attribute) => attribute.includes('_AccountNumber'));
  expect(described).toEqual(['FIXED2_AccountNumber A1', 'FIXED3_AccountNumber A2', 'MOBILE1_AccountNumber A3']);
});

test('without the consent to tracking the service learns nothing, and nothing is asked for it', () => {
  jest.replaceProperty(appMetrics, 'isIos', true);
  const { store, gateway } = freshStore(aina);
  store.dispatch(moePushPhone('0123'));
  store.dispatch(moeSetAttributesForAccountList());
  expect(told).toEqual([]);
  expect(gateway.requests).toEqual([]);
  jest.restoreAllMocks();
});
