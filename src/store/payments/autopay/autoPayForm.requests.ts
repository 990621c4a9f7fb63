import { navigate, replaceScreen } from '@/routes/navigate';
import { type EitherAnswer, type Failure, firstErrorText, isNotRefused, listOf } from '@/services/answers';
import { accountApi } from '@/services/api/accountApi';
import { paymentApi } from '@/services/api/paymentApi';
import type { AutopayFormRequest } from '@/services/types/autopay';
import { openAccountNumber } from '@/store/accounts/accountDetails';
import { findEntry } from '@/store/accounts/accountInfoUtils';
import { type AccountCard, accountMainUtils } from '@/store/accounts/accountUtils';
import { getAccountMainV3, setCurrentAccount } from '@/store/accounts/details.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { stateNow } from '@/store/getStore';
import {
  getBankListFailed,
  getBankListStarted,
  getBankListSuccess,
  submitAutoPayFormFailed,
  submitAutoPayFormStarted,
  submitAutoPayFormSuccess,
  updatePayMethodFailed,
  updatePayMethodStarted,
  updatePayMethodSuccess,
} from '@/store/payments/autopay/autoPayForm';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';

const askForBanks = request({
  start: getBankListStarted,
  send: () => accountApi.requestListOfBank(),
  test: isNotRefused,
  done: ({ Response }) => getBankListSuccess(listOf(Response)),
  failed: () => getBankListFailed(),
  event: { done: 'A61', failed: 'A62' },
  dialog: 'GENERIC_ERROR_DIALOG',
  about: openAccountNumber,
  isBusy: true,
  isSingle: true,
});

/** Loads the banks that issue cards, and opens the card form. */
export const getBankList = (): AppThunk<Promise<void>> => async (dispatch) => {
  if ((await dispatch(askForBanks())).ok) navigate('AccountAutopay');
};

const askForProfile = request({
  start: updatePayMethodStarted,
  async send(card: AccountCard) {
    const own = listOf((await accountApi.getAccountMainV3(false))?.Response?.CustomerAccounts);
    const entry = findEntry(accountMainUtils({ CustomerAccounts: own, CustomerAccountsNonOwner: [] }), card);
    return { isListed: Boolean(entry), profile: entry?.InvoiceProfileIntegration };
  },
  test: ({ isListed }) => isListed,
  done: ({ profile }, card) => updatePayMethodSuccess({ accountNumber: card.billingAccountNumber, profile }),
  failed: () => updatePayMethodFailed(),
  about: openAccountNumber,
  isLatestOnly: true,
});

/**
 * Asks anew how the open account is paid, and keeps nobody waiting. For after a failure: a request whose answer was lost
 * may have been carried out, and a refused one may not have fitted the account as it is by now.
 */
export const recheckAutopay = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const openCard = () => getState().accounts.details.current_account;
  const outcome = await dispatch(askForProfile(openCard()));
  if (outcome.ok) setCurrentAccount({ ...openCard(), invoiceProfileIntegration: outcome.answer.profile });
};

/** The same after a change, under the busy overlay. */
export const updateStatusAutopay = (): AppThunk<Promise<void>> => (dispatch) =>
  withBusy(() => dispatch(recheckAutopay()));

/** For the button of a result. The question behind its dialog may end the session: then the sign-in stays in front. */
export const ifStillSignedIn = (goOn: () => void) => () => {
  if (stateNow().persist.profile.token) goOn();
};

const submit = request({
  start: submitAutoPayFormStarted,
  send: (form: AutopayFormRequest) => paymentApi.submitAutoPayForm(form),
  test: (answer: EitherAnswer) => Boolean(answer.Status ?? answer.status) && isNotRefused(answer),
  done: () => submitAutoPayFormSuccess(),
  failed: () => submitAutoPayFormFailed(),
  event: { failed: 'A57' },
  isBusy: true,
  isSingle: true,
});

const backToSummary = ifStillSignedIn(() => replaceScreen('AccountSummary'));

function explain({ data }: Failure, autopayRequestHistory?: string): void {
  const { Status, status } = (data ?? {}) as EitherAnswer;
  const errors = [firstErrorText({ Status }), firstErrorText({ status })];
  if (errors.includes('AutoPay SR already exist.')) {
    dialogBoxList('FAILED_AUTOPAY_30_DAYS', backToSummary, { autopayRequestHistory });
  } else {
    dialogBoxList(errors.includes('DEAI-VEMU-100') ? 'FAILED_AUTOPAY_PAYMENT_METHOD' : 'GENERIC_ERROR_DIALOG');
  }
}

/** Sends any request about autopay, and resolves to whether it was taken. The customer is told only of a refusal. */
export const sendAutopayRequest =
  (form: AutopayFormRequest): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const outcome = await dispatch(submit(form));
    if (outcome.ok) void dispatch(updateStatusAutopay());
    else if (outcome.failure) {
      explain(outcome.failure, form.autopayRequestHistory);
      void dispatch(recheckAutopay());
    }
    return outcome.ok;
  };

/** Signs an account outside the mobile system up for autopay, changes its card, or ends its autopay. */
export const submitAutoPayForm =
  (form: AutopayFormRequest): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await dispatch(sendAutopayRequest(form)))) return;
    void getAccountMainV3();
    logEvent('A56');
    dialogBoxList('SUCCESS_AUTOPAY_SUBMISSION', backToSummary);
  };
