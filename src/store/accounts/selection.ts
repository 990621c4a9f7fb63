import { createAction } from '@reduxjs/toolkit';

import { openAccountNumber, openServiceId } from '@/store/accounts/accountDetails';
import { findEntry } from '@/store/accounts/accountInfoUtils';
import { toCard } from '@/store/accounts/accountUtils';
import type { RootState } from '@/store/store';

/** Opens the account and the service again that were open in an earlier state. */
export const selectionRestored = createAction<RootState>('accountDetails/RESTORE_SELECTION');

export const hasSameSelection = (one: RootState, other: RootState) =>
  openAccountNumber(one) === openAccountNumber(other) && openServiceId(one) === openServiceId(other);

/** A slice with some fields as they were earlier. */
const withFieldsOf = <Slice extends object>(earlier: Slice, slice: Slice, names: (keyof Slice)[]): Slice =>
  Object.assign({ ...slice }, ...names.map((name) => ({ [name]: earlier[name] })));

/** What was on its way then has been dropped since: nobody may wait for it, or take it for empty. */
const ended = <Slice extends { isLoading: boolean; hasError: boolean }>(slice: Slice): Slice => ({
  ...slice,
  isLoading: false,
  hasError: slice.hasError || slice.isLoading,
});

/** The account of that state as the list tells of it by now: it may be paid, or have another name or e-mail address. */
function accountOf(earlier: RootState, { persist }: RootState) {
  const card = earlier.accounts.details.current_account;
  const entry = findEntry(persist.cacheState.accounts.list_of_accounts, card);
  return entry ? { ...card, ...toCard(entry) } : card;
}

/**
 * The state with the account and the service of an earlier one, and with what was known of them: it was emptied or
 * written over for others, and the screens that show it have loaded it once.
 */
export function withSelectionOf(earlier: RootState, state: RootState): RootState {
  const { accounts, voltia, tvApps, tvPacks, addon } = earlier;
  const { pendingActivateAccountList } = state.tvApps;
  return {
    ...state,
    accounts: {
      ...state.accounts,
      details: {
        ...withFieldsOf(accounts.details, state.accounts.details, ['currentPhoneNo']),
        current_account: accountOf(earlier, state),
      },
      accountDetails: {
        ...accounts.accountDetails,
        isLoading: false,
        isServiceLoading: false,
        isBillingLoading: false,
      },
      changePlan: ended(accounts.changePlan),
      deviceAddOn: withFieldsOf(accounts.deviceAddOn, state.accounts.deviceAddOn, [
        'bypassUpfrontPayment',
        'devicePenalty',
      ]),
      simCard: withFieldsOf(accounts.simCard, state.accounts.simCard, ['orderStatus']),
    },
    voltia,
    tvApps: ended({ ...tvApps, pendingActivateAccountList }),
    tvPacks: withFieldsOf(tvPacks, state.tvPacks, [
      'service',
      'personalInfo',
      'tvPackDetails',
      'currentTvPackPrice',
      'tvPackSubscribe',
      'tvPackUpgrade',
      'tvPackSwap',
      'tvSkinnyPackEligibility',
      'tvSkinnyPackPromoEligibility',
    ]),
    addon: {
      ...state.addon,
      getAddon: withFieldsOf(addon.getAddon, state.addon.getAddon, ['subscribedAddon']),
      checkAddon: withFieldsOf(addon.checkAddon, state.addon.checkAddon, ['addonOpenOrder']),
    },
  };
}
