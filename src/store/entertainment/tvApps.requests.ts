import { settings } from '@/config/settings';
import { profileApi } from '@/services/api/profileApi';
import { tvAppsApi } from '@/services/api/tvAppsApi';
import { openServiceId } from '@/store/accounts/accountDetails';
import { filterAccountsBySystem } from '@/store/accounts/accountInfoUtils';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import {
  getPendingActivationsFailed,
  getPendingActivationsSuccess,
  getTvAppDetailsFailed,
  getTvAppDetailsStarted,
  getTvAppDetailsSuccess,
} from '@/store/entertainment/tvApps';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';

/** Loads the streaming plans of the fibre service with this login. */
export const getTvAppsSubscription = request({
  start: getTvAppDetailsStarted,
  send: (accountId: string) => profileApi.getTvAppsSubscription({ accountType: 'Broadband', accountId }),
  test: () => true,
  done: getTvAppDetailsSuccess,
  failed: () => getTvAppDetailsFailed(),
  about: openServiceId,
});

const netflixOf = (accountId: string) =>
  ({ accountType: 'Broadband', accountId, ottMerchantId: 14, tokenErrorUrl: settings.tokenErrorUrl }) as const;

const askForEntitlement = request({
  send: (accountId: string) => profileApi.getNetflixEntitlement(netflixOf(accountId)),
  test: ({ responseCode }) => responseCode === '000',
});

const askForActivation = request({
  send: (accountId: string) => profileApi.getNetflixToken(netflixOf(accountId)),
  test: ({ code }) => code === 200,
});

/** Whether Netflix comes with the plan of this login and can be activated now. */
export const canActivateNetflix =
  (accountId: string): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    (await dispatch(askForEntitlement(accountId))).ok && (await dispatch(askForActivation(accountId))).ok;

const toActivation = ({ AccountNumber, ListOfServices }: AccountListEntry) => ({
  billingAccountNo: AccountNumber,
  serviceId: ListOfServices?.[0]?.Products?.[0]?.SerialNumber,
});

const askForPendingActivations = request({
  send: (homes: AccountListEntry[]) => tvAppsApi.getTvAppsPendingActivation({ accountList: homes.map(toActivation) }),
  test: () => true,
  done: ({ accountList }) => getPendingActivationsSuccess(accountList ?? []),
  failed: () => getPendingActivationsFailed(),
});

/** Loads which of the customer's fibre accounts have streaming apps that wait for activation. */
export const getPendingOttActivationAccountList = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const homes = filterAccountsBySystem('KELVA', getState().persist.cacheState.accounts.list_of_accounts);
  return dispatch(homes.length > 0 ? askForPendingActivations(homes) : getPendingActivationsSuccess([]));
};
