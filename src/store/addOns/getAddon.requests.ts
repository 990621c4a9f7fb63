import { listOf } from '@/services/answers';
import { campaignApi } from '@/services/api/campaignApi';
import { openAccountNumber } from '@/store/accounts/accountDetails';
import type { AccountCard } from '@/store/accounts/accountUtils';
import {
  getAddonSubscribedFailed,
  getAddonSubscribedStarted,
  getAddonSubscribedSuccess,
} from '@/store/addOns/getAddon';
import { request } from '@/store/request';

/** Loads what an account has besides its plan, and what of television it may take. */
export const getAddonSubscribed = request({
  start: getAddonSubscribedStarted,
  send: ({ id }: AccountCard) => campaignApi.subscribedAddons({ billingAccountNo: id }),
  test: ({ status, response }) => status?.type === 'OK' && Boolean(response),
  done: ({ response }) => getAddonSubscribedSuccess({ ...response, subscribeAddon: listOf(response.subscribeAddon) }),
  failed: getAddonSubscribedFailed,
  about: openAccountNumber,
});
