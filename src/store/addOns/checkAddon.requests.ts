import { campaignApi } from '@/services/api/campaignApi';
import { openAccountNumber } from '@/store/accounts/accountDetails';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { getAddonOpenOrderFailed, getAddonOpenOrderSuccess, resetAddonOpenOrder } from '@/store/addOns/checkAddon';
import { request } from '@/store/request';

/** Asks whether anything ordered for a home is still under way. */
export const getAddonOpenOrder = request({
  start: resetAddonOpenOrder,
  send: ({ EncryptedAccountNumber = '' }: AccountCard) =>
    campaignApi.getAddonOpenOrder({ billingAccountNo: EncryptedAccountNumber, category: 'NA' }),
  test: ({ response }) => Boolean(response),
  done: ({ response }) => getAddonOpenOrderSuccess(response.violateBusinessRule !== false),
  failed: () => getAddonOpenOrderFailed(),
  about: openAccountNumber,
});
