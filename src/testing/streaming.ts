import { act, fireEvent, screen } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigate } from '@/routes/navigate';
import type { RouteName, RouteParams } from '@/routes/params';
import { getAddonSubscribed } from '@/store/addOns/getAddon.requests';
import { pressButton } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { chooseAccount, openAccount } from '@/testing/openAccount';
import { settle } from '@/testing/time';

const customers = {
  aina: { account: '1000100001', userType: 'personal' },
  maju: { account: '1000100021', userType: 'business' },
} as const;

/** Picks a customer's fibre service, with its TV pack, and gives the way to open a screen of its streaming apps. */
export async function pickFibre(signedInAs: keyof typeof customers, prepare?: (gateway: Network) => void) {
  const { account, userType } = customers[signedInAs];
  const { gateway, store } = await openAccount('About', account, { signedInAs, userType, prepare });
  await store.dispatch(getAddonSubscribed(store.getState().accounts.accountDetails.currentService.acctObj));
  return {
    gateway,
    store,
    /** Whether a route needs parameters is known here only to the caller. */
    open: <Name extends RouteName>(name: Name, params?: RouteParams[Name]) =>
      act(async () => navigate(name as 'PdfView', params as RouteParams['PdfView'])),
  };
}

/** Opens the form of an app on a summary, and types a login id. */
export async function typeLoginId(app: string, label: string, loginId: string) {
  fireEvent.press(await screen.findByRole('link', { name: `EDIT ${app}` }));
  fireEvent.changeText(await screen.findByLabelText(label), loginId);
}

/** Sends an order that is accepted while a link shows the customer's second home, and comes back to its summary. */
export async function submitAndLookElsewhere(gateway: Network) {
  const release = gateway.hold(endpoints.requestTvAppsActivation);
  await pressButton('SUBMIT');
  await act(async () => navigate('RewardsScreen'));
  await act(() => chooseAccount('1000100002'));
  release();
  await settle();
  await act(async () => goBack());
}
