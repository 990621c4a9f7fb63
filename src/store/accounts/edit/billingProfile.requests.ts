import type { DialogKey } from '@/config/dialogs';
import { goBack } from '@/routes/navigate';
import { type EitherAnswer, type Failure, hasFields, isNotRefused, readAnswer, refusalOf } from '@/services/answers';
import { accountApi } from '@/services/api/accountApi';
import type { BillingProfileChange } from '@/services/types/accountChanges';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import {
  updateBillingAddressFailed,
  updateBillingAddressStarted,
  updateBillingAddressSuccess,
  updateBillingEmailFailed,
  updateBillingEmailStarted,
  updateBillingEmailSuccess,
} from '@/store/accounts/details';
import { getAccountMainV3 } from '@/store/accounts/details.requests';
import { addressChange, emailChange } from '@/store/accounts/edit/billingProfileChange';
import { convertIDAASTOJWT } from '@/store/identity/profile.signIn';
import { type Outcome, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import type { Address } from '@/utils/addresses';

type UpdateAnswer = EitherAnswer<{ SRNumber?: string; caseId?: string }>;

/** The fixed-line systems take a change themselves; for the mobile system its staff get a case. */
export const sendBy =
  (operation: typeof accountApi.requestUpdateBillingEmail) =>
  (change: BillingProfileChange): Promise<UpdateAnswer | undefined> =>
    'requestHeader' in change ? accountApi.requestUpdateBillingProfile(change) : operation(change);

/** An answer without content is no yes. */
export const isAccepted = (answer: UpdateAnswer): boolean => isNotRefused(answer) && hasFields(readAnswer(answer).body);

/** Nor is it a no: for the reports it counts as neither. */
export function isUndecided(failure: Failure): boolean {
  const answer = refusalOf<UpdateAnswer>(failure);
  return answer !== undefined && readAnswer(answer).type !== 'NOK';
}

/** The mobile system wants a token of its own for a change. When there is none, the customer has been told. */
export const mayChange =
  ({ CustomerAccount }: AccountListEntry): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    CustomerAccount.SystemName !== 'QUASOR' || (await dispatch(convertIDAASTOJWT())).ok;

/** A change that seems to have failed may have been made all the same. */
function reloadAfter(outcome: Outcome<unknown>): void {
  if (outcome.ok || outcome.failure) void getAccountMainV3();
}

/** Ends a change that has a screen of its own: the screen closes with the dialog. */
export function conclude(outcome: Outcome<UpdateAnswer>, success: DialogKey<'messageBody'>): void {
  reloadAfter(outcome);
  if (outcome.ok) dialogBoxList(success, goBack, { messageBody: readAnswer(outcome.answer).body?.SRNumber });
  else if (outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG', goBack);
}

/** What became of a new value. What was not even sent can be tried again at once. */
export type ChangeOutcome = 'saved' | 'notSaved' | 'notSent';

const sendEmail = request({
  start: updateBillingEmailStarted,
  send: sendBy(accountApi.requestUpdateBillingEmail),
  test: isAccepted,
  done: () => updateBillingEmailSuccess(),
  failed: () => updateBillingEmailFailed(),
  event: { done: 'MA07', failed: 'MA08', api1: 'requestUpdateBillingEmail' },
  isBusy: true,
  isSingle: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

/** Changes where bills go. In the mobile system the new address counts once its owner has confirmed it. */
export const updateBillingEmail =
  (entry: AccountListEntry, email: string): AppThunk<Promise<ChangeOutcome>> =>
  (dispatch) =>
    withBusy(async () => {
      if (!(await dispatch(mayChange(entry)))) return 'notSent';
      const outcome = await dispatch(sendEmail(emailChange(entry, email)));
      const isMobile = entry.CustomerAccount.SystemName === 'QUASOR';
      if (!isMobile) reloadAfter(outcome);
      if (!outcome.ok) return 'notSaved';
      if (isMobile) dialogBoxList('UPDATE_ACCOUNT_BILLING_EMAIL_SUCCESS', null, { email });
      else dialogBoxList('UPDATE_ACCOUNT_DETAILS_SUCCESS');
      return 'saved';
    });

const sendAddress = request({
  start: updateBillingAddressStarted,
  send: sendBy(accountApi.requestUpdateBillingAddress),
  test: isAccepted,
  done: () => updateBillingAddressSuccess(),
  failed: () => updateBillingAddressFailed(),
  isBusy: true,
});

export const requestUpdateBillingAddress =
  (entry: AccountListEntry, address: Address): AppThunk<Promise<void>> =>
  (dispatch) =>
    withBusy(async () => {
      if (!(await dispatch(mayChange(entry)))) return;
      conclude(await dispatch(sendAddress(addressChange(entry, address))), 'CHANGE_ADDRESS_SUCCESS');
    });
