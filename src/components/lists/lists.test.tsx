import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { CustomCarousel } from '@/components/lists/CustomCarousel';
import { FlatlistWithLoading } from '@/components/lists/FlatlistWithLoading';
import { Line } from '@/components/lists/Line';
import { WithCommonAndError } from '@/components/page/states/WithCommonAndError';
import { told } from '@/platform/vendors/outsideServices';
import { setInternetStatus } from '@/store/core/network';
import { loginDataSet, type UserProfile } from '@/store/identity/profile';
import { freshStore } from '@/testing/openScreen';

type BodyProps = Partial<ComponentProps<typeof WithCommonAndError>>;

const known: Partial<UserProfile> = { token: 't', idValue: '1', isValidated: true, isCustomer: true };
const failed = { error: true };

test.each<[string, Partial<UserProfile>, BodyProps, RegExp]>([
  ['a validated customer sees the body', known, {}, /^body$/],
  ['a failed load can be tried again', known, failed, /we've got you covered/],
  ['a customer without an ID is asked for it', { token: 't' }, {}, /not updated your ID number/],
  ['but not for their activity', { token: 't' }, { screenType: 'Activity' }, /^body$/],
  ['a customer has to validate their services', { ...known, isValidated: false }, {}, /validate your profile/],
  ['who has no services learns that', { ...known, isCustomer: false }, { screenType: 'Pay' }, /subscribed to anything/],
  ['not while they load', { ...known, isCustomer: false }, { screenType: 'Pay', loading: true }, /^body$/],
  ['rewards need a customer', {}, { screenType: 'Rewards', lists: [1] }, /Login now to enjoy your rewards/],
])('%s', (_name, profile, props, text) => {
  const { store } = freshStore();
  store.dispatch(loginDataSet(profile));
  render(
    <Provider store={store}>
      <WithCommonAndError fetchApi={jest.fn()} {...props}>
        <Text>body</Text>
      </WithCommonAndError>
    </Provider>,
  );
  expect(screen.getByText(text)).toBeTruthy();
});

test('without a connection a failed load says so', () => {
  const { store } = freshStore();
  store.dispatch(setInternetStatus(false));
  render(
    <Provider store={store}>
      <WithCommonAndError fetchApi={jest.fn()} error>
        {null}
      </WithCommonAndError>
    </Provider>,
  );
  expect(screen.getByText(/internet connection/)).toBeTruthy();
});

type ListProps = Partial<ComponentProps<typeof FlatlistWithLoading<string>>>;

test.each<[string, ListProps, RegExp | string]>([
  ['shows its items', { data: ['first'] }, 'first'],
  ['says what it loads', { loading: true, showActivityIndicator: true }, 'Loading All Rewards'],
  ['keeps its head while it loads', { loading: true, listHeaderComponent: <Text>head</Text> }, 'head'],
  ['says that nothing came', { type: 'Notifications' }, /do not have any notifications/],
])('a list %s', (_name, props, text) => {
  render(
    <Provider store={freshStore().store}>
      <FlatlistWithLoading
        type="AllRewards"
        data={[]}
        renderItem={({ item }) => <Text>{item}</Text>}
        keyExtractor={String}
        fetchApi={jest.fn()}
        {...props}
      />
    </Provider>,
  );
  expect(screen.getByText(text)).toBeTruthy();
});

test.each([
  [true, [[2], [0]]],
  [false, [[2]]],
])('a carousel moves on by itself, without an end: %p', (isEndless, places) => {
  jest.useFakeTimers();
  const rested = jest.fn();
  render(
    <Provider store={freshStore().store}>
      <CustomCarousel
        payload={['a', 'b', 'c']}
        renderCard={(item) => <Text>{item}</Text>}
        initialView={1}
        widthSize={300}
        isEndless={isEndless}
        doOnSwipeIndex={rested}
      />
    </Provider>,
  );
  act(() => jest.advanceTimersByTime(4_500));
  act(() => jest.advanceTimersByTime(4_500));
  expect(rested.mock.calls).toEqual(places);
  jest.useRealTimers();
});

test('a row of a campaign reports that its terms were opened', () => {
  render(
    <Provider store={freshStore().store}>
      <Line icon="fa:file-text" title="Terms" path="https://localhost/terms.pdf" category="MESH" />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Terms'));
  expect(told.at(-1)).toMatchObject({ service: 'tealium', values: ['click_faq_tnc', { screen_name: 'Mesh Wi-Fi' }] });
});
