import { act } from '@testing-library/react-native';

import { navigate } from '@/routes/navigate';
import type { PlainRoute } from '@/routes/params';
import { setCurrentService } from '@/store/accounts/accountDetails.requests';
import { profilingData } from '@/store/accounts/accountUtils';
import { getAccountMainV3v3, setCurrentAccount } from '@/store/accounts/details.requests';
import { store } from '@/store/store';
import { openScreen } from '@/testing/openScreen';

/** Makes an account of the signed-in customer the open one, with its first service. */
export async function chooseAccount(accountNumber: string): Promise<void> {
  await store.dispatch(getAccountMainV3v3());
  const cards = profilingData(store.getState().persist.cacheState.accounts.list_of_accounts);
  const card = cards.find(({ billingAccountNumber }) => billingAccountNumber === accountNumber);
  if (!card) throw new Error(`The customer has no account ${accountNumber}: see backend/accounts`);
  setCurrentAccount(card);
  const [serviceObj] = card.ListOfServices ?? [];
  if (serviceObj) setCurrentService({ serviceObj, acctObj: card });
}

/** Opens a screen that works on one account or its first service, as if the customer had chosen them. */
export async function openAccount(
  name: PlainRoute,
  accountNumber: string,
  options: Parameters<typeof openScreen<'Home'>>[1] = { signedInAs: 'aina' },
) {
  const fresh = await openScreen('Home', options);
  await chooseAccount(accountNumber);
  await act(async () => navigate(name));
  return fresh;
}
