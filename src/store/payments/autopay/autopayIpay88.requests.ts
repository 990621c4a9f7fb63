/*
 * Has the back end prepare a registration or a termination of autopay, then carries on with what
 * it answered. A registration keeps the details in the store and opens the gateway's screen. A
 * termination puts them into a form that goes out through sendAutopayRequest, and the dialog after
 * its success leads into a fresh registration for the same holder. A failed preparation has the
 * account's payment method asked for again.
 */
import { isSecure } from '@/config/backEnd/origins';
import { returnAddress } from '@/config/payments/payments';
import { navigate } from '@/routes/navigate';
import { isNotRefused } from '@/services/answers';
import { paymentApi } from '@/services/api/paymentApi';
import type { SystemName } from '@/services/types/accounts';
import type { AutopayCreateDetails, AutopayCreateDetailsRequest, AutopayFormRequest } from '@/services/types/autopay';
import { openAccountNumber } from '@/store/accounts/accountDetails';
import { logEvent } from '@/store/analytics/firebase.requests';
import { single } from '@/store/guards';
import { ifStillSignedIn, recheckAutopay, sendAutopayRequest } from '@/store/payments/autopay/autoPayForm.requests';
import {
  autopayDetailsFailed,
  autopayDetailsStarted,
  autopayDetailsSuccess,
} from '@/store/payments/autopay/autopayIpay88';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';

// The mobile system takes cards only on the gateway's own page. To change one, autopay is ended and registered anew.

/** An account of the mobile system, and who holds it. */
export interface AutopayHolder {
  billingAccountNo: string;
  userEmail: string;
  idtype: string;
  idvalue: string;
  systemName: SystemName;
}

/**
 * userRequest does two jobs: it picks the entry of `prepare` and goes out as Type. userAction is
 * only passed on, as ActionType.
 */
interface Input extends AutopayHolder {
  userRequest: AutopayCreateDetailsRequest['Type'];
  userAction: AutopayCreateDetailsRequest['ActionType'];
}

/**
 * Builds one preparation request; isUsable adds a condition of its own to the shared test and by
 * default accepts everything.
 */
const preparation = (isUsable: (details: AutopayCreateDetails) => boolean = () => true) =>
  request({
    start: autopayDetailsStarted,
    send: (input: Input) =>
      paymentApi.requestAutopayCreatedetailsIpay88({
        BillingAccNo: input.billingAccountNo,
        URL: returnAddress,
        Email: input.userEmail,
        IdType: input.idtype,
        IdValue: input.idvalue,
        SystemName: input.systemName,
        Type: input.userRequest,
        ActionType: input.userAction,
        PaymentMethod: '55',
        Amount: 1,
      }),
    // The order matters: the check for SRNumber also proves that Response is there, so isUsable
    // and `done` can read from it. An answer without that number counts as a failure.
    test: (answer) => isNotRefused(answer) && Boolean(answer.Response?.SRNumber) && isUsable(answer.Response),
    // CCID is taken out before the details reach the store. A termination still gets it, because
    // it reads the answer in the outcome and not the state.
    done: ({ Response: { CCID, ...details } }) => autopayDetailsSuccess(details),
    failed: autopayDetailsFailed,
    event: { done: 'A59', failed: 'A60' },
    dialog: 'GENERIC_ERROR_DIALOG',
    about: openAccountNumber,
  });

/**
 * The keys must match the values of userRequest, which indexes this object. Both entries report
 * through the same actions.
 */
const prepare = {
  // The address is about to get the customer's name and e-mail.
  Registration: preparation(({ PaymentUrl }) => isSecure(String(PaymentUrl))),
  Termination: preparation(),
};

/**
 * Can only be built from a successful preparation, since ccNumber and srNumber come from its
 * answer. The holder's identity is given as that of the card's owner.
 */
const termination = (holder: AutopayHolder, { CCID, SRNumber }: AutopayCreateDetails): AutopayFormRequest => ({
  accountNumber: holder.billingAccountNo,
  systemName: holder.systemName,
  ccNumber: CCID,
  ccIssuerBank: '',
  ccIssuerBankName: '',
  ccExpiryMonth: '',
  ccExpiryYear: '',
  ccHolderName: '',
  ccOwnerIdType: holder.idtype,
  ccOwnerIdNumber: holder.idvalue,
  ccCardType: '',
  ccOwnerCustomerRelation: '',
  notificationEmail: holder.userEmail,
  requestType: 'Termination',
  tokenID: '',
  srNumber: SRNumber,
});

/** Has the gateway prepared; then opens its page for a registration, or carries a termination out. */
export const getAutopayCreatedetailsIpay88 = single(
  (input: Input): AppThunk<Promise<void>> =>
    (dispatch) =>
      withBusy(async () => {
        const outcome = await dispatch(prepare[input.userRequest](input));
        if (!outcome.ok) {
          // An outcome may be not ok and still carry no failure; then nothing is asked anew. The
          // recheck is not awaited, so this flow ends without it.
          if (outcome.failure) void dispatch(recheckAutopay());
          return;
        }
        if (input.userRequest === 'Registration') return navigate('AccountAutopayIpay88');
        // On a refusal sendAutopayRequest shows the dialog and starts the recheck itself, so false
        // needs no handling here.
        if (await dispatch(sendAutopayRequest(termination(input, outcome.answer.Response)))) {
          const register = ifStillSignedIn(() => void dispatch(registerOnGateway(input)));
          dialogBoxList('SUCCESS_QUASOR_AUTOPAY_TERMINATION', register);
        }
      }),
);

export const registerOnGateway =
  (holder: AutopayHolder): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The two literals must follow the spread: after a termination the holder passed in is the
    // whole earlier input, and its userRequest of "Termination" has to be overwritten.
    await dispatch(getAutopayCreatedetailsIpay88({ ...holder, userRequest: 'Registration', userAction: 'BT' }));
    logEvent('A55', { accountNumber: holder.billingAccountNo });
  };
