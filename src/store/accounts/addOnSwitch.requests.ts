import { PAYMENT_SOURCE, ROAMING_DEPOSIT, returnAddress, revenueCodes } from '@/config/payments/payments';
import { valueAddedEvents } from '@/config/valueAddedServices';
import { type CapitalAnswer, type Failure, isNotRefused, refusalOf } from '@/services/answers';
import { accountApi } from '@/services/api/accountApi';
import type { AddOnRequest, AddOnResponse } from '@/services/types/accountChanges';
import type { SubscribedAddOn } from '@/services/types/accounts';
import { getAccountDetails } from '@/store/accounts/accountDetails.requests';
import type { AccountCard } from '@/store/accounts/accountUtils';
import {
  irEligibilityFailed,
  irEligibilityStarted,
  irEligibilitySuccess,
  updateAddOnFailed,
  updateAddOnStarted,
  updateAddOnSuccess,
} from '@/store/accounts/details';
import { isSwitchedOn, lineOf, toMsisdn } from '@/store/accounts/lines';
import { logEvent } from '@/store/analytics/firebase.requests';
import { convertIDAASTOJWT } from '@/store/identity/profile.signIn';
import { openOrderCheck } from '@/store/mobileLines/verdo.requests';
import { setIRParams } from '@/store/payments/global';
import { requestOwnerCreatedetailsInternationalRoaming } from '@/store/payments/paymentOwner.requests';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { quasorEncryptValue } from '@/utils/secrets/cipher';

/** A value-added service to switch on or off for a line. */
interface AddOnSwitch {
  offering: AddOnRequest;
  line: string;
  isOn: boolean;
}

const sendSwitch = request({
  start: updateAddOnStarted,
  send: ({ offering, isOn }: AddOnSwitch) =>
    isOn ? accountApi.requestActivateQuasorAddOn(offering) : accountApi.requestDeactivateQuasorAddOn(offering),
  test: (answer) => Boolean(answer.Status) && isNotRefused(answer),
  done: (_, { offering, line, isOn }) => updateAddOnSuccess({ code: offering.OfferingId, line, isOn }),
  failed: () => updateAddOnFailed(),
  event({ offering, isOn }) {
    const { done, failed } = valueAddedEvents(offering.OfferingId) ?? {};
    return { done, failed, addOnEnable: isOn };
  },
  isBusy: true,
  isSingle: true,
});

/** Why the mobile system did not take an order, in words for the customer. */
function reasonOf(failure: Failure): string | undefined {
  const { Status, Response } = refusalOf<CapitalAnswer<AddOnResponse>>(failure) ?? {};
  const { Status: result, validateResults = [] } = Response?.CreateVASResponse ?? {};
  return result === 'FAIL' ? (validateResults[0]?.reason ?? Status?.Message) : undefined;
}

export const tellSwitched =
  ({ offering, line, isOn }: AddOnSwitch): AppThunk =>
  (dispatch) => {
    const told = { addOnEnabled: isOn, addOn: offering.OfferingName, contactNumber: toMsisdn(line) };
    dialogBoxList('ADD_ON_SUBSCRIBED', () => void dispatch(getAccountDetails()), told);
  };

/** Switches a value-added service of a line, and tells how that went. Resolves to whether it was done. */
export const requestUpdateQuasorAddOn =
  (change: AddOnSwitch): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const outcome = await dispatch(sendSwitch(change));
    if (outcome.ok) {
      dispatch(tellSwitched(change));
    } else if (outcome.failure) {
      const errorMessage = reasonOf(outcome.failure);
      dialogBoxList(errorMessage ? 'TOPUP_FAILED' : 'GENERIC_ERROR_DIALOG', null, { errorMessage });
    }
    return outcome.ok;
  };

const requestInterRoamEligibility = request({
  start: irEligibilityStarted,
  /** The entry of the account; an answer without one says nothing. */
  async send({ card: { id, idValue }, line }: { card: AccountCard; line: string }) {
    const answer = await accountApi.requestQuasorIREligibility({
      BillingAccountNumber: quasorEncryptValue(id),
      IdValue: quasorEncryptValue(idValue),
      PrimaryIdentity: quasorEncryptValue(line),
    });
    const { Status, Response } = answer?.CheckDepositEligibilityResponse ?? {};
    if (Status?.Message !== 'SUCCESS') return undefined;
    return Response?.CheckDepositResponse.DepositInfo.find(({ AccountNumber }) => AccountNumber === id);
  },
  test: () => true,
  done: ({ EligibilityFlag }) => irEligibilitySuccess(EligibilityFlag),
  failed: () => irEligibilityFailed(),
  event: { done: 'A37', failed: 'A38', api1: 'requestIREligibility' },
  isBusy: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

const payDeposit =
  (card: AccountCard, line: string): AppThunk =>
  (dispatch) => {
    logEvent('A39');
    void dispatch(
      requestOwnerCreatedetailsInternationalRoaming({
        paymentMethod: '',
        URL: returnAddress,
        systemName: card.SystemName,
        source: PAYMENT_SOURCE,
        mobileNo: line,
        revenueCode: revenueCodes.roamingDeposit,
        billings: [{ billingAccountNo: card.billingAccountNumber, amount: ROAMING_DEPOSIT }],
      }),
    );
  };

/** Whether a line may roam now. Some customers pay a deposit first, and are asked to: once it is paid, its receipt switches roaming on. */
const mayRoam =
  (card: AccountCard, { offering, line }: AddOnSwitch): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    if (!(await dispatch(convertIDAASTOJWT())).ok) return false;
    const deposit = await dispatch(requestInterRoamEligibility({ card, line }));
    if (!deposit.ok) return false;
    if (deposit.answer.EligibilityFlag !== 'Y') return true;
    dispatch(
      setIRParams({ params: offering, vas: { Action: 'ENABLE', MSISDN: line, ProductName: offering.OfferingName } }),
    );
    dialogBoxList('INTL_ROAMING_PAYMENT', () => dispatch(payDeposit(card, line)));
    return false;
  };

/** Asks whether to switch a value-added service of a line on or, when it is on, off; then does so. */
export const toggleAddOn =
  (addOn: SubscribedAddOn, line: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { details, accountDetails } = getState().accounts;
    const card = details.current_account;
    const isOn = !isSwitchedOn(addOn);
    const offering = {
      BillingAccountNo: card.billingAccountNumber,
      SubscriberId: lineOf(accountDetails.currentService.serviceObj, line)?.subscriberId,
      OfferingId: addOn.Code,
      OfferingName: addOn.Name,
    };
    const change = () =>
      withBusy(async () => {
        const needsCheck = isOn && addOn.Name === 'International Roaming';
        if (needsCheck && !(await dispatch(mayRoam(card, { offering, line, isOn })))) return;
        await dispatch(requestUpdateQuasorAddOn({ offering, line, isOn }));
      });

    if (!(await dispatch(openOrderCheck()))) return;
    const events = valueAddedEvents(addOn.Code);
    if (events) logEvent(events.tapped);
    dialogBoxList('ACCOUNT_ADD_ON_CONFIRM', () => void change(), {
      subscribe: isOn ? 'subscribe' : 'unsubscribe',
      addOn: addOn.Name,
      contactNumber: toMsisdn(line),
    });
  };
