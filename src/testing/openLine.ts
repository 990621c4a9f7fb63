import { act } from '@testing-library/react-native';

import { navigate } from '@/routes/navigate';
import type { PlainRoute } from '@/routes/params';
import { setCurrentService } from '@/store/accounts/accountDetails.requests';
import { store } from '@/store/store';
import type { Network } from '@/testing/network';
import { chooseAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';

/** Makes another line of the open account the current one. */
export function chooseLine(number: string): void {
  const acctObj = store.getState().accounts.details.current_account;
  const serviceObj = acctObj.ListOfServices?.find(({ ServiceID }) => ServiceID === number);
  if (!serviceObj) throw new Error(`The account has no line ${number}: see backend/accounts`);
  setCurrentService({ serviceObj, acctObj });
}

/** Opens a screen about one line of Aina's postpaid account. */
export async function openLine(name: PlainRoute, number: string, prepare?: (gateway: Network) => void) {
  const fresh = await openScreen('About', { signedInAs: 'aina', prepare });
  await chooseAccount('4000400001');
  chooseLine(number);
  await act(async () => navigate(name));
  return fresh;
}
