/*
 * Supplies the autopay buttons and the thunks behind them. The system name splits the work:
 * "QUASOR" accounts go through the gateway requests, all others through the card form, whose way
 * in is loading the bank list. Signing up and changing a card start at once, while ending autopay
 * first opens a dialog and sends its request from the dialog's button. One shared button
 * dispatches whichever thunk it is given.
 */
import { useTheme } from '@/components/base/useTheme';
import { Button } from '@/components/buttons/Button';
import { currentEntry } from '@/store/accounts/accountInfoUtils';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { getBankList, submitAutoPayForm } from '@/store/payments/autopay/autoPayForm.requests';
import {
  type AutopayHolder,
  getAutopayCreatedetailsIpay88,
  registerOnGateway,
} from '@/store/payments/autopay/autopayIpay88.requests';
import { getIsNewQuasorAccount } from '@/store/payments/autopay/status';
import { type AppThunk, type RootState, useAppDispatch } from '@/store/store';
import { showDialogDispatch } from '@/store/ui/app.dispatchers';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { patterns, readDay } from '@/utils/dates';

/**
 * A date that is absent or cannot be read shows as "-", so the dialogs and the request get a text
 * in any case.
 */
const showDay = (text: unknown) => readDay(text)?.format(patterns.date) ?? '-';

/**
 * Profile fields that are missing go out as empty strings, because the request type wants text and
 * not undefined.
 */
const holderOf = (account: AccountCard, { persist: { profile } }: RootState): AutopayHolder => ({
  billingAccountNo: account.billingAccountNumber,
  userEmail: profile.email ?? '',
  idtype: profile.idType ?? '',
  idvalue: profile.idValue ?? '',
  systemName: account.SystemName,
});

/**
 * The order of the cases matters: a new account gets the notice before its missing token is looked
 * at, or it would be sent to the gateway. An account that already has a token falls through, and
 * the press does nothing.
 */
const signUp =
  (account: AccountCard): AppThunk =>
  (dispatch, getState) => {
    if (account.SystemName !== 'QUASOR') {
      void dispatch(getBankList());
      logEvent('A52', { accountNumber: account.id });
    } else if (getIsNewQuasorAccount(account)) {
      dialogBoxList('AUTOPAY_REGISTER_NOTICE');
    } else if (!account.invoiceProfileIntegration?.AutopayTokenID) {
      void dispatch(registerOnGateway(holderOf(account, getState())));
    }
  };

const askToDeactivate =
  ({ id, SystemName, invoiceProfileIntegration }: AccountCard): AppThunk =>
  (dispatch, getState) => {
    const { name, email } = getState().persist.profile;
    // The last payment is read from the list entry of the current account, not from the card
    // passed in. All the values are fixed when the question opens.
    const convertedDate = showDay(currentEntry(getState())?.latestPayment?.TransactionDatetime);
    showDialogDispatch({
      type: 'warning',
      title: 'Deactivate Autopay?',
      body: { type: 'autopayDeactivate', dialogParams: { name: name ?? '', accountNumber: id, convertedDate } },
      hasClose: true,
      buttonTitle: 'YES, PROCEED',
      onButtonPress: () =>
        void dispatch(
          submitAutoPayForm({
            accountNumber: id,
            systemName: SystemName,
            notificationEmail: email ?? '',
            requestType: 'Termination',
            autopayRequestHistory: showDay(invoiceProfileIntegration?.AutopayRequestHistory?.Date),
          }),
        ),
    });
  };

/**
 * The holder is put together before the question shows, so the termination goes out with the
 * profile as it was then. Closing the dialog sends nothing.
 */
const askToTerminate =
  (account: AccountCard): AppThunk =>
  (dispatch, getState) => {
    const holder = holderOf(account, getState());
    showDialogDispatch({
      type: 'warning',
      title: 'Warning!',
      body: { type: 'quasorAutopayDeactivate' },
      hasClose: true,
      buttonTitle: 'Proceed Terminate Autopay',
      onButtonPress: () =>
        void dispatch(getAutopayCreatedetailsIpay88({ ...holder, userRequest: 'Termination', userAction: 'UBC' })),
    });
  };

interface ActionProps {
  children: string;
  action: AppThunk<unknown>;
  disabled?: boolean;
  /** It ends something: a red text without a frame. */
  isEnding?: boolean;
}

function Action({ children, action, disabled, isEnding }: ActionProps) {
  const dispatch = useAppDispatch();
  const { colors, inks } = useTheme();
  const grey = colors.textInputTextColor;
  // Later styles win: an ending action that is disabled turns from red to grey but keeps its
  // missing frame, since the width of 0 is not set again.
  return (
    <Button
      type="Outline"
      disabled={disabled}
      onPress={() => void dispatch(action)}
      style={[
        { height: 44, margin: 0, borderRadius: 22 },
        isEnding && { borderWidth: 0, color: inks.red },
        disabled && { borderColor: grey, color: grey },
      ]}
    >
      {children}
    </Button>
  );
}

export const Signup = ({ account }: { account: AccountCard }) => (
  <Action action={signUp(account)}>SIGNUP AUTOPAY</Action>
);

/** Nothing can be changed while the last request is being carried out. */
export const AccountAutopayModify = ({ account, isPending }: { account: AccountCard; isPending: boolean }) =>
  account.SystemName === 'QUASOR' ? (
    <Action action={askToTerminate(account)} disabled={isPending}>
      Modify Autopay
    </Action>
  ) : (
    <>
      <Action action={getBankList()} disabled={isPending}>
        MODIFY AUTOPAY
      </Action>
      <Action isEnding action={askToDeactivate(account)} disabled={isPending}>
        DEACTIVATE
      </Action>
    </>
  );
