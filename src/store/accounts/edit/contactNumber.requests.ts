/*
 * Loads the contact number of an account and changes it in two steps. First changeContactNumber
 * builds the change and has a code sent to the new number; on success the answer and the unsent
 * change are stored together in accounts.details. Later verifyTacChangeNumber reads both back,
 * checks the typed part of the code and only then sends the change. The steps share nothing but
 * that state, so the second does nothing unless the first has filled it.
 */
import { goHome, navigate } from '@/routes/navigate';
import { type CapitalAnswer, refusalOf } from '@/services/answers';
import { accountApi } from '@/services/api/accountApi';
import type { BillingProfileChange } from '@/services/types/accountChanges';
import type { AccountCard, AccountListEntry } from '@/store/accounts/accountUtils';
import {
  currentPhoneNoFailed,
  currentPhoneNoStarted,
  currentPhoneNoSuccess,
  tacChangeNumberFailed,
  tacChangeNumberStarted,
  tacChangeNumberSuccess,
  updateContactNumberFailed,
  updateContactNumberStarted,
  updateContactNumberSuccess,
  verifyTacChangeNumberFailed,
  verifyTacChangeNumberStarted,
  verifyTacChangeNumberSuccess,
} from '@/store/accounts/details';
import {
  type ChangeOutcome,
  conclude,
  isAccepted,
  isUndecided,
  mayChange,
  sendBy,
} from '@/store/accounts/edit/billingProfile.requests';
import { numberChange } from '@/store/accounts/edit/billingProfileChange';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';

const askForNumber = request({
  start: currentPhoneNoStarted,
  // Falls back to the plain billingAccountNumber when the card has no EncryptedAccountNumber.
  send: ({ billingAccountNumber, EncryptedAccountNumber = billingAccountNumber }: AccountCard) =>
    accountApi.getBillingProfile({ RetrieveBillingProfileRequest: { BillingAccountNo: EncryptedAccountNumber } }),
  test: ({ Status }) => Status?.Type === 'OK',
  // The second argument is the card that was asked for, so the number is stored under its
  // billingAccountNumber and not under anything read from the answer.
  done: ({ Response }, { billingAccountNumber }) => {
    const { MobileNumber } = Response.BillingProfileDetails.BillingAccounts.InvoiceProfileDetails.InvoiceProfile;
    return currentPhoneNoSuccess({ billingAccountNumber, phone: MobileNumber });
  },
  failed: () => currentPhoneNoFailed(),
});

/** Loads the contact number of an account. That of a mobile account came with its card. */
export const setPhoneNo =
  (card: AccountCard): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { SystemName, billingAccountNumber, phone = '' } = card;
    // No request is made here, and a card without a phone stores an empty string.
    if (SystemName === 'QUASOR') dispatch(currentPhoneNoSuccess({ billingAccountNumber, phone }));
    else await dispatch(askForNumber(card));
  };

interface NewNumber {
  PhoneNumber: string;
  /** Waits until the number is proved. */
  changeNumberInfo: BillingProfileChange;
}

/**
 * Has no start action of its own, because requestTacChangeNumber dispatches tacChangeNumberStarted
 * itself, with the number in it.
 */
const sendCode = request({
  send: ({ PhoneNumber }: NewNumber) =>
    accountApi.requestTacNumber({ PhoneNumber, Context: 'Billing Profile : Edit Contact Number' }),
  // Number() lets both 200 and '200' pass; a missing Status becomes NaN and fails.
  test: ({ Status }) => Number(Status?.Code) === 200,
  done: ({ Response: tacResult }, { changeNumberInfo }) => tacChangeNumberSuccess({ tacResult, changeNumberInfo }),
  failed: () => tacChangeNumberFailed(),
  isBusy: true,
});

/** Sends a code to a new number, and opens the screen that asks for it. */
export const requestTacChangeNumber =
  ({ PhoneNumber, changeNumberInfo }: NewNumber): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(tacChangeNumberStarted({ PhoneNumber }));
    const outcome = await dispatch(sendCode({ PhoneNumber, changeNumberInfo }));
    // An outcome that is neither ok nor a failure ends silently. A refusal by the service leads
    // home after its dialog, while a failure without an answer shows the generic dialog and leaves
    // the customer on the same screen.
    if (outcome.ok) navigate('BillingProfileOtpVerifyCode');
    else if (!outcome.failure) return;
    else if (refusalOf(outcome.failure)) dialogBoxList('OSTRA_HOME_TAC_REQUEST_EXCEEDED', goHome);
    else dialogBoxList('GENERIC_ERROR_DIALOG');
  };

/** Begins the change of a contact number. The account keeps the old one until the code sent to the new one is typed. */
export const changeContactNumber =
  (entry: AccountListEntry, PhoneNumber: string): AppThunk<Promise<ChangeOutcome>> =>
  (dispatch) =>
    withBusy(async () => {
      // Asked before the code goes out, so no code is sent for a change that could not be made
      // anyway.
      if (!(await dispatch(mayChange(entry)))) return 'notSent';
      await dispatch(requestTacChangeNumber({ PhoneNumber, changeNumberInfo: numberChange(entry, PhoneNumber) }));
      // Holds even when the code was sent: the number itself changes only in
      // verifyTacChangeNumber.
      return 'notSaved';
    });

type CheckAnswer = CapitalAnswer<{ Status: boolean }>;

const checkCode = request({
  start: verifyTacChangeNumberStarted,
  send: (code: { Id: string; Part2: string }) => accountApi.verifyTacNumber(code),
  test: ({ Response }) => Response?.Status === true,
  done: ({ Response }) => verifyTacChangeNumberSuccess(Response),
  // Stores the Response of a refusal if there is one, otherwise the failure itself.
  failed: (failure) => verifyTacChangeNumberFailed(refusalOf<CheckAnswer>(failure)?.Response ?? failure),
  isBusy: true,
});

const sendNumber = request({
  start: updateContactNumberStarted,
  send: sendBy(accountApi.requestUpdateBillingContactNumber),
  test: isAccepted,
  done: () => updateContactNumberSuccess(),
  failed: () => updateContactNumberFailed(),
  // An answer without content whose type is not 'NOK' fails isAccepted but is undecided, so it
  // gets no failure event, though updateContactNumberFailed is still its failure action. A 'NOK',
  // or no answer at all, gives 'MA12'.
  event: (_change, failure) => ({
    done: 'MA11',
    failed: failure && isUndecided(failure) ? undefined : 'MA12',
    api1: 'requestUpdateBillingContactNumber',
  }),
  isBusy: true,
  isSingle: true,
});

/** Checks the part of the code that the customer typed, and makes the change that waits for it. */
export const verifyTacChangeNumber =
  (Part2: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withBusy(async () => {
      const { tacResult, changeNumberInfo } = getState().accounts.details;
      // Without a code that was sent and a change that waits for it, there is nothing to check.
      if (!tacResult || !changeNumberInfo) return;
      const check = await dispatch(checkCode({ Id: tacResult.Id, Part2 }));
      if (check.ok) {
        conclude(await dispatch(sendNumber(changeNumberInfo)), 'CHANGE_PHONE_NUMBER_SUCCESS');
      } else if (check.failure) {
        // Only an explicit false means a mistyped code. A refusal without a Response, or no answer
        // at all, gets the generic dialog.
        const isWrong = refusalOf<CheckAnswer>(check.failure)?.Response?.Status === false;
        dialogBoxList(isWrong ? 'OSTRA_TAC_NOT_MATCH' : 'GENERIC_ERROR_DIALOG');
      }
    });
