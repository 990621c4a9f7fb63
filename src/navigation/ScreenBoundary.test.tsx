import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { ScreenBoundary } from '@/navigation/ScreenBoundary';
import { freshStore } from '@/testing/openScreen';

let isBroken = true;

function Screen() {
  if (isBroken) throw new Error('no such account');
  return <Text>My accounts</Text>;
}

test('a screen with a fault says so and can be tried again', async () => {
  const { store } = freshStore({ signedInAs: 'aina' });
  const reported = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  render(
    <Provider store={store}>
      <ScreenBoundary>
        <Screen />
      </ScreenBoundary>
    </Provider>,
  );
  isBroken = false;
  fireEvent.press(screen.getByText('TRY AGAIN'));
  expect(await screen.findByText('My accounts')).toBeTruthy();
  reported.mockRestore();
});
