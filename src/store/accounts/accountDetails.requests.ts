import { type EitherAnswer, type Failure, readAnswer, refusalOf } from '@/services/answers';
import type { BillingRecord, BillingRequest, ServicesRequest } from '@/services/types/accounts';
import {
  currentServiceSet,
  currentTabSet,
  getAccountDetailsFailed,
  getAccountDetailsStarted,
  getAccountDetailsSuccess,
  getBillingDetailsFailed,
  getBillingDetailsStarted,
  getBillingDetailsSuccess,
  getBillingsSuccess,
  getServiceDetailsFailed,
  getServiceDetailsStarted,
  getServiceDetailsSuccess,
  getServicesSuccess,
  openAccountNumber,
  type PhoneSettings,
  phoneSettingsSet,
} from '@/store/accounts/accountDetails';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import {
  askForBillings,
  askForServices,
  billingsRequest,
  servicesFrom,
  servicesRequest,
} from '@/store/accounts/accountRequest';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { billsRenewed } from '@/store/accounts/details';
import { getStore } from '@/store/getStore';
import { request } from '@/store/request';
import { checkEligibilityRebate24Hour } from '@/store/rewards/rebate.requests';
import type { AppThunk } from '@/store/store';
import { asText } from '@/utils/text';

const hasBills = (answer: EitherAnswer<BillingRecord>) => readAnswer(answer).type === 'OK';

/** The credit is shown as it is written, so a number becomes a text. */
function billsOf(answer: EitherAnswer<BillingRecord>): BillingRecord {
  const bills = readAnswer(answer).body ?? {};
  const { CreditUtilization: credit } = bills;
  if (!credit) return bills;
  const texts = { CreditLimit: asText(credit.CreditLimit), CreditUtilization: asText(credit.CreditUtilization) };
  return { ...bills, CreditUtilization: { ...credit, ...texts } };
}

const reasonOf = (failure: Failure) => readAnswer(refusalOf<EitherAnswer>(failure) ?? {}).message ?? failure;

interface Of<Named> {
  named: Named;
  isNonOwner: boolean;
  /** For the events, which name some accounts in another way. */
  accountNumber: string;
}

const servicesOf = {
  send: ({ named, isNonOwner }: Of<ServicesRequest>) => askForServices(named, isNonOwner),
  about: openAccountNumber,
};
const billingsOf = {
  send: ({ named, isNonOwner }: Of<BillingRequest>) => askForBillings(named, isNonOwner),
  test: hasBills,
  about: openAccountNumber,
};

type ServicesAnswer = NonNullable<Awaited<ReturnType<typeof askForServices>>>;

/** A refusal comes without a body. So does the answer about an account without services, which has no status either. */
const isAnswered = ({ Status, Response }: ServicesAnswer) => !Status?.Code || Boolean(Response);

const taggedServices = ({ Response }: ServicesAnswer, { named }: Of<ServicesRequest>) =>
  servicesFrom(Response?.ServiceAccount, named);

const loadServices = request({
  ...servicesOf,
  start: getServiceDetailsStarted,
  test: (answer) => isAnswered(answer) && answer.Response?.ServiceAccount !== null,
  done: (answer, query) => getServiceDetailsSuccess(answer.Status?.Code ? taggedServices(answer, query) : []),
  failed: getServiceDetailsFailed,
  event: ({ accountNumber }) => ({ done: 'A05', failed: 'A06', accountNumber, api1: 'getServices' }),
});

/** Loads the services of the account that the request names. */
export const getServiceDetails = (named: ServicesRequest, isNonOwner: boolean) => {
  const accountNumber = 'systemName' in named ? named.billingAccountNo : named.BillingAccountNo;
  return loadServices({ named, isNonOwner, accountNumber });
};

const loadBillings = request({
  ...billingsOf,
  start: getBillingDetailsStarted,
  done: (answer) => getBillingDetailsSuccess(billsOf(answer)),
  failed: (failure) => getBillingDetailsFailed(reasonOf(failure)),
  event: ({ accountNumber }, failure) => ({
    done: 'A05',
    failed: failure && refusalOf(failure) ? 'A06' : undefined,
    accountNumber,
    api1: 'getBillings',
  }),
});

/** Loads the bills of the account that the request names. */
export const getBillingDetails = (named: BillingRequest, isNonOwner: boolean) =>
  loadBillings({ named, isNonOwner, accountNumber: named.BillingAccountNo });

const loadAllServices = request({
  ...servicesOf,
  start: getAccountDetailsStarted,
  test: isAnswered,
  done: (answer, query) => getServicesSuccess(taggedServices(answer, query)),
  failed: getAccountDetailsFailed,
  event: ({ accountNumber }) => ({ failed: 'A06', accountNumber, api1: 'getServices' }),
});

const loadAllBillings = request({
  ...billingsOf,
  done: (answer) => getBillingsSuccess(billsOf(answer)),
  failed: (failure) => getAccountDetailsFailed(reasonOf(failure)),
  event: ({ accountNumber }, failure) => ({
    done: 'A05',
    failed: 'A06',
    accountNumber,
    api1: failure ? 'getBillings' : 'getAccountDetails',
  }),
});

/** Loads the open account anew: its services, then its bills. */
export const getAccountDetails = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const card = getState().accounts.details.current_account;
  const of = { isNonOwner: card.isNonOwnerAccount, accountNumber: card.id };
  const services = await dispatch(loadAllServices({ ...of, named: servicesRequest(card) }));
  if (!services.ok) return;
  const billings = await dispatch(loadAllBillings({ ...of, named: billingsRequest(card) }));
  if (billings.ok) dispatch(getAccountDetailsSuccess());
};

/**
 * Loads what the summary of an account shows: its services, then its bills, then an owner's rebates. One of them may fail
 * without the others, but nothing more is asked for when another account has been opened meanwhile. Resolves to whether
 * all was asked for.
 */
export const getAccountSummary =
  (card: AccountCard): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const services = await dispatch(getServiceDetails(servicesRequest(card), card.isNonOwnerAccount));
    if (!services.ok && !services.failure) return false;
    const bills = await dispatch(getBillingDetails(billingsRequest(card), card.isNonOwnerAccount));
    if (!bills.ok && !bills.failure) return false;
    const record = bills.ok && readAnswer(bills.answer).body;
    // An answer without one says nothing about what is due.
    if (record) dispatch(billsRenewed({ accountNumber: card.billingAccountNumber, bills: record }));
    if (card.isNonOwnerAccount === false) void dispatch(checkEligibilityRebate24Hour());
    return true;
  };

export const setCurrentService = (selection: ServiceSelection) => getStore().dispatch(currentServiceSet(selection));

export const setCurrentTabAccountDetails = (index: number) => getStore().dispatch(currentTabSet(index));

export const setCurrentPhoneSettings = (settings: PhoneSettings) => getStore().dispatch(phoneSettingsSet(settings));
