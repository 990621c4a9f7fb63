import { recordsOf } from '@/services/answers';
import { profileApi } from '@/services/api/profileApi';
import { tvAppsApi } from '@/services/api/tvAppsApi';
import { openServiceId } from '@/store/accounts/accountDetails';
import { filterAccountsBySystem } from '@/store/accounts/accountInfoUtils';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { broadband, subscriberOf } from '@/store/entertainment/subscriber';
import {
  getPendingActivationsFailed,
  getPendingActivationsSuccess,
  getTvAppDetailsFailed,
  getTvAppDetailsStarted,
  getTvAppDetailsSuccess,
} from '@/store/entertainment/tvApps';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';

const subscription = {
  send: (accountId: string) => profileApi.getTvAppsSubscription(broadband(accountId)),
  test: () => true,
  done: getTvAppDetailsSuccess,
  about: openServiceId,
};

const loadSubscription = request({
  ...subscription,
  start: getTvAppDetailsStarted,
  failed: () => getTvAppDetailsFailed(),
});
const renewSubscription = request(subscription);

/** Loads the streaming plans of the fibre service with this login. Done quietly, it changes nothing but on success. */
export const getTvAppsSubscription = (accountId: string, isQuiet = false) =>
  isQuiet ? renewSubscription(accountId) : loadSubscription(accountId);

/** Learns what the customer has since ordered or activated for the open fibre service. */
export const renewOpenSubscription = (): AppThunk<void> => (dispatch, getState) => {
  const login = subscriberOf(getState())?.accountId;
  if (login) void dispatch(getTvAppsSubscription(login, true));
};

const toActivation = ({ AccountNumber, ListOfServices }: AccountListEntry) => ({
  billingAccountNo: AccountNumber,
  serviceId: ListOfServices?.[0]?.Products?.[0]?.SerialNumber,
});

const askForPendingActivations = request({
  send: (homes: AccountListEntry[]) => tvAppsApi.getTvAppsPendingActivation({ accountList: homes.map(toActivation) }),
  test: () => true,
  done: ({ accountList }) => getPendingActivationsSuccess(recordsOf(accountList)),
  failed: () => getPendingActivationsFailed(),
});

/** Loads which of the customer's fibre accounts have streaming apps that wait for activation. */
export const getPendingOttActivationAccountList = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const accounts = getState().persist.cacheState.accounts.list_of_accounts;
  const homes = filterAccountsBySystem('KELVA', accounts);
  return dispatch(accounts.length > 0 ? askForPendingActivations(homes) : getPendingActivationsSuccess([]));
};
