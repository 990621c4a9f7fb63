import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate } from '@/routes/navigate';
import type { RouteName, RouteParams } from '@/routes/params';
import { getAddonSubscribed } from '@/store/addOns/getAddon.requests';
import type { Network } from '@/testing/network';
import { openAccount } from '@/testing/openAccount';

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
