/*
 * Checks which texts and buttons the page shows to a guest and to different customers, and what a
 * retry does. Both tests go through open, which renders the page on a fresh store and returns that
 * store with its gateway, so a test can change the connection and count requests.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { CommonPage } from '@/components/page/states/CommonPage';
import { endpoints } from '@/config/backEnd/endpoints';
import { setInternetStatus } from '@/store/core/network';
import { freshStore } from '@/testing/openScreen';

type Props = ComponentProps<typeof CommonPage>;

function open(props: Props, signedInAs?: string) {
  const fresh = freshStore({ signedInAs });
  render(
    <Provider store={fresh.store}>
      <CommonPage {...props} />
    </Provider>,
  );
  return fresh;
}

// Each row holds who is signed in (undefined for a guest), the props, what must show and what must
// not. Without a pageType the page picks its row by the connection, so `{}` also shows that a
// fresh store counts as connected.
test.each<[string | undefined, Props, shown: (string | RegExp)[], hidden: (string | RegExp)[]]>([
  [
    undefined,
    { pageType: 'isNoServicePageAccount' },
    ['Login now to manage your accounts.', 'Login Now'],
    ['Unable to Proceed', 'ADD ACCOUNT', 'Chat with us'],
  ],
  [
    'aina',
    { pageType: 'isNoServicePageAccount' },
    [/press the refresh button/, 'MYKAD', '900101-14-5678'],
    ['ADD ACCOUNT', 'Login Now'],
  ],
  ['marco', { pageType: 'isNoServicePageAccount' }, [/wrong ID/, 'PASSPORT', 'SUBSCRIBE NOW', 'ADD ACCOUNT'], []],
  [undefined, { pageType: 'isNoNotification' }, [/any notifications/], ['Login Now']],
  [undefined, { pageType: 'isNoValidationPay' }, ['Login Now', 'VALIDATE MY SERVICE'], ['TRY AGAIN']],
  [
    'aina',
    { pageType: 'activityTrackerCancelled', param: 'Fibre' },
    ['Your order for <Fibre> has been cancelled', 'Chat with us'],
    [],
  ],
  ['aina', { pageType: 'cbprServiceTenure', param: 'Too new.' }, ['Too new.', 'BACK TO HOME'], []],
  ['aina', {}, [/Something went wrong/, /Code : KZA-001 \| reference Id: App Error/], ['TRY AGAIN']],
  [undefined, { pageType: 'errorNoButton' }, [/Code : KZA-001/], ['Login Now']],
])('%s sees what belongs to %j', (signedInAs, props, shown, hidden) => {
  open(props, signedInAs);
  // A string has to match a whole text, a pattern just a part of it; getByText also fails when two
  // texts match.
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test('a retry tells support of the failure, and runs only with a connection', async () => {
  const retry = jest.fn();
  const { gateway, store } = open({ onPressCallApiAgain: retry }, 'aina');
  // With no pageType given, this also turns the page from 'error' into 'isNoInternetConnection',
  // and the next press is on the button found there.
  act(() => void store.dispatch(setInternetStatus(false)));
  fireEvent.press(screen.getByText('TRY AGAIN'));
  expect(store.getState().app.dialog.title).toBe('No internet Connection');
  expect(retry).not.toHaveBeenCalled();
  act(() => void store.dispatch(setInternetStatus(true)));
  fireEvent.press(screen.getByText('TRY AGAIN'));
  expect(retry).toHaveBeenCalledTimes(1);
  // Two requests are expected although the retry ran once; they may arrive after the press has
  // returned, hence the wait.
  await waitFor(() => expect(gateway.requestsTo(endpoints.sendErrorMessage)).toHaveLength(2));
});
