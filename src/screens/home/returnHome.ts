import { openWayOut } from '@/routes/wayOut';
import { forCustomers } from '@/screens/home/homeLoads';
import { isCacheValid } from '@/store/accounts/cacheState.requests';
import { renewAccountList } from '@/store/accounts/details.requests';
import { getHomeGreetings } from '@/store/home/greetings.requests';
import { hasWaitingOrder, tellOfLostOrder } from '@/store/payments/finishPayment';
import type { AppThunk, RootState } from '@/store/store';

/** Whether a payment or an order is under way. A load that finds the session at its end would close its page. */
const isPaying = (state: RootState) =>
  openWayOut()?.question === 'CANCEL_PAYMENT' || hasWaitingOrder(state) || state.app.activityModal.isVisible;

/** Whether there are accounts to load. Without any, no list comes whose age could be told: it would be due every time. */
const mayHaveAccounts = ({ persist, accounts }: RootState) =>
  persist.profile.isCustomer &&
  persist.profile.isValidated &&
  (persist.cacheState.accounts.list_of_accounts.length > 0 || accounts.details.hasListError);

/** Back in front or in a network, what is hours old is loaded again: a bill may have been paid elsewhere meanwhile. */
export const returnHome = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  if (isPaying(state)) return;
  // At the start there may have been no network, or no word from the bank yet.
  void dispatch(tellOfLostOrder());
  if (!mayHaveAccounts(state) || isCacheValid('account_list')) return;
  // A message may remind of that bill.
  for (const load of [renewAccountList, ...forCustomers, getHomeGreetings]) void dispatch(load());
};
