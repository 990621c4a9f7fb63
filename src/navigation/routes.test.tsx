import { act, screen, waitFor } from '@testing-library/react-native';

import { ScreenBoundary } from '@/navigation/ScreenBoundary';
import { navigate } from '@/routes/navigate';
import type { RouteName } from '@/routes/params';
import { rootReducer } from '@/store/store';
import { everyRoute, visit } from '@/testing/everyRoute';
import type { Network } from '@/testing/network';
import { chooseAccount } from '@/testing/openAccount';
import { comeToRest, openScreen } from '@/testing/openScreen';

jest.mock('react-native-sortables', () => require('@/testing/sortables'));
jest.mock('react-native-pdf', () => () => require('react').createElement('Document', { testID: 'document' }));

const texts = () =>
  screen.queryAllByText(/\S/).map(({ children }) => children.filter((part) => typeof part === 'string').join(''));

/** More than a caption. */
const hasBody = () =>
  screen.queryAllByText(/\w/).some(({ props }) => props.role !== 'heading') ||
  screen.queryAllByRole('heading').length > 1 ||
  screen.queryAllByTestId(/^(web view|map|document)$/).length > 0;

async function faultsOf(route: RouteName, gateway: Network): Promise<string[]> {
  const crashes = jest.spyOn(ScreenBoundary, 'getDerivedStateFromError').mockClear();
  await visit(route);
  await comeToRest(gateway);
  const blank = await waitFor(() => expect(hasBody()).toBe(true)).then(
    () => [],
    () => ['is blank'],
  );
  return [
    ...crashes.mock.calls.map((error) => `crashes: ${error}`),
    ...blank,
    ...texts()
      .filter((text) => /undefined|NaN|Invalid Date|\[object/.test(text))
      .map((text) => `says "${text}"`),
  ].map((fault) => `${route} ${fault}`);
}

// One start of the app serves all routes: a start for each would take minutes.
test.each([
  ['a guest', undefined, undefined],
  ['a customer with her home account open', 'aina', '1000100001'],
  ['a customer with her mobile account open', 'aina', '4000400001'],
])(
  'every route shows a page to %s',
  async (_who, signedInAs, account) => {
    const { gateway, store } = await openScreen('Home', { signedInAs });
    if (account) await chooseAccount(account);
    await comeToRest(gateway);
    const atFirst = store.getState();

    const faults: string[] = [];
    for (const route of everyRoute) {
      faults.push(...(await faultsOf(route, gateway)));
      await act(async () => navigate('Home'));
      await comeToRest(gateway);
      await act(async () => {
        store.replaceReducer(() => atFirst);
        store.replaceReducer(rootReducer);
      });
    }
    expect(faults).toEqual([]);
  },
  300_000,
);
