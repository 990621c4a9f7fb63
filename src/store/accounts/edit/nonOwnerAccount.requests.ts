import type { PayloadAction } from '@reduxjs/toolkit';

import { navigate } from '@/routes/navigate';
import { type CapitalAnswer, type Failure, refusalOf } from '@/services/answers';
import { accountApi } from '@/services/api/accountApi';
import type { AccountSettingsRequest, AccountSettingsResponse, VerifiedAccount } from '@/services/types/accountChanges';
import { type AccountListEntry, nonOwnerAccountExistCheckingUtils } from '@/store/accounts/accountUtils';
import { noAccount } from '@/store/accounts/details';
import { getAccountMainV3, setCurrentAccount } from '@/store/accounts/details.requests';
import {
  addExist,
  addFailed,
  addStarted,
  addSuccess,
  addTibcoFailed,
  editFailed,
  editStarted,
  editSuccess,
  editTibcoFailed,
  removeFailed,
  removeStarted,
  removeSuccess,
  removeTibcoFailed,
  resetError,
  verifyFailed,
  verifyInvalid,
  verifyStarted,
  verifySuccess,
  verifyTibcoFailed,
} from '@/store/accounts/edit/nonOwnerAccount';
import { getFavouriteAccountHomev2 } from '@/store/accounts/favourite.requests';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';

const isYes = (answer: CapitalAnswer) => answer.Status?.Type === 'OK';

/** Tells a refusal of the systems behind the gateway from an answer without use, and that from none at all. */
const endIn =
  (failed: (why: string) => PayloadAction<string>, tibcoFailed: typeof failed, prefix = '') =>
  (failure: Failure) => {
    const answer = refusalOf<CapitalAnswer>(failure);
    if (answer) return isYes(answer) ? failed('something went wrong') : tibcoFailed('tibco down');
    return failed(`${prefix}${failure.message ?? `status ${failure.status}`}`);
  };

const verificationFailed = endIn(verifyFailed, verifyTibcoFailed, 'Error: ');

const verify = request({
  start: verifyStarted,
  send: ({ relationship, ...account }: NewLink) =>
    accountApi.getNonOwnerAccountManageVerification({ ...account, Relationship: relationship }),
  // Without its details there is nothing that the customer could confirm.
  test: (answer) => isYes(answer) && answer.Response?.Verification !== false && Boolean(answer.Response?.Details),
  done: ({ Response }) => verifySuccess(Response.Details as VerifiedAccount),
  failed: (failure) => {
    const answer = refusalOf<CapitalAnswer<{ Verification?: boolean }>>(failure);
    const isUnknown = answer && isYes(answer) && answer.Response?.Verification === false;
    return isUnknown ? verifyInvalid('account not valid') : verificationFailed(failure);
  },
});

interface NewLink {
  accountNumber: string;
  accountLabel: string;
  relationship: string;
}

/** Looks for an account of somebody else, and shows what was found. */
export const getNonOwnerAccountManageVerification =
  (link: NewLink): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(verify(link));
    // Whoever gave up waiting is not called back.
    if (getState().nav.screenState !== 'AccountAdd') return;
    if (outcome.ok) navigate('AccountVerify');
    else if (outcome.failure) dialogBoxList('PFA_INVALID_ACCOUNT', () => dispatch(resetError()));
  };

const send = (body: AccountSettingsRequest) => accountApi.requestNonOwnerAccount(body);

/** Whether an answer says that one of these things was done. */
const says =
  (...actions: string[]) =>
  (answer: CapitalAnswer<AccountSettingsResponse>) =>
    isYes(answer) && actions.includes(answer.Response?.Action);

const add = request({
  start: addStarted,
  send,
  test: (answer) => isYes(answer) && Object.keys(answer.Response ?? {}).length > 0,
  done: ({ Response }) => addSuccess(Response),
  failed: endIn(addFailed, addTibcoFailed, 'Error: '),
});

/** The new account is there when the tab opens. */
async function viewAccount() {
  await withBusy(getAccountMainV3);
  navigate('Account');
}

/** Links an account of somebody else to the customer's profile. Its owner, or the operator, may say no. */
export const requestNonOwnerAccountAdd =
  ({ AccountNumber, AccountLabel, Relationship }: Partial<VerifiedAccount>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const link = { BillingAccountNo: AccountNumber ?? '', AccountLabel, Relationship };
    if (nonOwnerAccountExistCheckingUtils(getState().persist.cacheState.accounts.list_of_accounts, link)) {
      dispatch(addExist());
      dialogBoxList('NON_OWNER_ADD_FAILED_EXISTING');
      return;
    }
    const outcome = await dispatch(add({ ...link, OperationType: 'ADD_NONOWNER' }));
    if (!outcome.ok) {
      // The page itself tells of it, with a way to try again.
      const isToldThere = getState().nav.screenState === 'AccountVerify';
      if (outcome.failure && !isToldThere) dialogBoxList('GENERIC_ERROR_DIALOG');
      return;
    }
    const { Action } = outcome.answer.Response;
    if (Action === 'ADDED') dialogBoxList('NON_OWNER_ADD_SUCCESS', () => void viewAccount());
    else if (Action === 'REJECTED') dialogBoxList('NON_OWNER_ADD_FAILED', () => navigate('Account'));
    else if (Action === 'LIMIT') dialogBoxList('NON_OWNER_ADD_FAILED_LIMIT');
    else dialogBoxList('GENERIC_ERROR_DIALOG');
  };

const remove = request({
  start: removeStarted,
  send,
  test: says('REMOVED'),
  done: ({ Response }, { v_id }) => removeSuccess({ ...Response, v_id }),
  failed: endIn(removeFailed, removeTibcoFailed),
  dialog: 'GENERIC_ERROR_DIALOG',
});

/** Ends a link, from either end of it. */
export const requestRemoveNonOwnerAccount =
  (BillingAccountNo: string, v_id?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { ok } = await dispatch(remove({ BillingAccountNo, v_id, OperationType: 'REMOVE_NONOWNER' }));
    if (!ok) return;
    void getAccountMainV3();
    // Home may have shown the account that is gone.
    void dispatch(getFavouriteAccountHomev2());
    navigate('Account');
    // Nor may a message lead to it, as it does to the account that was open last. An owner's stays.
    if (getState().accounts.details.current_account.isNonOwnerAccount) setCurrentAccount(noAccount);
  };

const rename = request({
  start: editStarted,
  send,
  test: says('UPDATED', 'ADDED'),
  done: ({ Response }) => editSuccess(Response),
  failed: endIn(editFailed, editTibcoFailed),
  isBusy: true,
  isSingle: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

/** A linked account is renamed for this customer only; an own one keeps its nickname under an id, once it has one. */
function nicknameOf({ isNonOwnerAccount, Id, Vid }: AccountListEntry) {
  if (isNonOwnerAccount) return { OperationType: 'UPDATE_NONOWNER', v_id: Id } as const;
  if (Vid) return { OperationType: 'UPDATE_OWNER', v_id: Vid, Relationship: 'Owner' } as const;
  return { OperationType: 'ADD_OWNER', Relationship: 'Owner' } as const;
}

/** Gives an account another nickname. Resolves to whether it has it now. */
export const requestAccountNicknameEdit =
  (entry: AccountListEntry, AccountLabel: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { ok } = await dispatch(
      rename({ BillingAccountNo: entry.AccountNumber, AccountLabel, ...nicknameOf(entry) }),
    );
    if (!ok) return false;
    dialogBoxList('UPDATE_ACCOUNT_DETAILS_SUCCESS');
    void getAccountMainV3();
    return true;
  };
