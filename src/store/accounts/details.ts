import { createAction } from '@reduxjs/toolkit';

/** One billing account of the customer's list. */
export interface AccountListEntry {
  AccountNumber: string;
  AccountLabel?: string;
  CustomerAccount?: { SystemName?: string };
}

export const getAccountMainSuccess = createAction<AccountListEntry[]>('account/GET_ACCOUNT_MAIN_SUCCESS');
export const getAccountMainV3Success = createAction<{
  accounts: AccountListEntry[];
  encryptedCustomerId: string | null;
}>('account/GET_ACCOUNT_MAIN_V3_SUCCESS');
export const getAccountMainV6Success = createAction<AccountListEntry[]>('account/GET_ACCOUNT_MAIN_V6_SUCCESS');
