import { openRoutes } from '@/routes/navigate';
import { type CapitalAnswer, listOf, readAnswer, refusalOf } from '@/services/answers';
import { accountApi } from '@/services/api/accountApi';
import { noAnswer } from '@/services/exchange';
import type { AccountListResponse, CustomerAccountAnswer } from '@/services/types/accounts';
import {
  askForBillings,
  askForServices,
  billingsRequest,
  servicesFrom,
  servicesRequest,
} from '@/store/accounts/accountRequest';
import {
  type AccountCard,
  type AccountListEntry,
  accountMainUtils,
  billingMainUtils,
  toCard,
} from '@/store/accounts/accountUtils';
import {
  accountListIsEmpty,
  currentAccountSet,
  getAccountMainSuccess,
  getAccountMainV3Failed,
  getAccountMainV3Started,
  getAccountMainV3Success,
  getAccountMainV3TibcoFailed,
  getAccountMainV6Failed,
  getAccountMainV6Started,
  getAccountMainV6Success,
  getAccountMainV6Wso2Failed,
  getBillingFailed,
} from '@/store/accounts/details';
import { logEvent } from '@/store/analytics/firebase.requests';
import { getStore } from '@/store/getStore';
import type { UserProfile } from '@/store/identity/profile';
import { isStillFor, request } from '@/store/request';
import type { AppThunk } from '@/store/store';

type AccountListAnswer = CapitalAnswer<AccountListResponse>;

/** A request that got no answer fails like one that was refused. */
async function answered<T>(operation: Promise<T | undefined>): Promise<T> {
  const answer = await operation;
  if (answer === undefined) throw noAnswer;
  return answer;
}

/** Closed accounts come from an answer of their own, the same for every customer account that has some. */
async function withFinalAccounts(customer: CustomerAccountAnswer): Promise<CustomerAccountAnswer> {
  if (customer.HasFinal !== 'Y') return customer;
  const { code, Status, Response } = await answered(accountApi.getFinalAccount());
  if (code === 204 || Number(Status?.Code) !== 200) return customer;
  const closed = listOf(Response?.CustomerAccounts).flatMap(({ BillingAccounts }) => listOf(BillingAccounts));
  return { ...customer, BillingAccounts: [...listOf(customer.BillingAccounts), ...closed] };
}

async function listWithFinalAccounts(isNonOwner: boolean): Promise<AccountListAnswer | undefined> {
  const answer = await accountApi.getAccountMainV3(isNonOwner);
  if (!answer || !hasAccounts(answer)) return answer;
  const CustomerAccounts = await Promise.all(answer.Response.CustomerAccounts.map(withFinalAccounts));
  return { ...answer, Response: { ...answer.Response, CustomerAccounts } };
}

const hasAccounts = ({ Status, Response }: AccountListAnswer) =>
  Status?.Type === 'OK' &&
  Array.isArray(Response?.CustomerAccounts) &&
  Array.isArray(Response.CustomerAccountsNonOwner);

/** The accounts are read within the request: a list that can't be read has failed, and can be asked for again. */
async function readList(asked: Promise<AccountListAnswer | undefined>) {
  const answer = await asked;
  return answer && { ...answer, entries: hasAccounts(answer) ? accountMainUtils(answer.Response) : undefined };
}

interface ListQuery {
  isNonOwner: boolean;
  /** The load has begun by itself, over a list that is there. */
  isUnasked: boolean;
}

const lists = {
  accounts: {
    started: getAccountMainV3Started,
    ask: request({
      start: getAccountMainV3Started,
      send: ({ isNonOwner }: ListQuery) => readList(listWithFinalAccounts(isNonOwner)),
      test: ({ entries }) => Boolean(entries),
      failed: (failure, { isUnasked }) => {
        const answer = refusalOf<AccountListAnswer>(failure);
        // What nobody has asked for takes nothing away when it fails, nor the error of what was asked for meanwhile. But
        // nothing may be paid by amounts that are old.
        const isSilent = isUnasked && !openRoutes().includes('PayScreen');
        if (answer?.code === 204 || isSilent) return accountListIsEmpty();
        const isRefused = answer && answer.Status?.Type !== 'OK';
        return isRefused ? getAccountMainV3TibcoFailed('Tibco failed') : getAccountMainV3Failed(failure);
      },
    }),
    delivered: getAccountMainV3Success,
  },
  accountsV6: {
    started: getAccountMainV6Started,
    ask: request({
      start: getAccountMainV6Started,
      send: ({ isNonOwner }: ListQuery) => readList(accountApi.getAccountMainV6(isNonOwner)),
      test: ({ entries }) => Boolean(entries),
      failed: (failure) => {
        const answer = refusalOf<AccountListAnswer>(failure);
        const isRefused = answer && answer.code !== 204 && answer.Status?.Type !== 'OK';
        return isRefused ? getAccountMainV6Wso2Failed('WSO2 failed') : getAccountMainV6Failed(failure);
      },
    }),
    delivered: getAccountMainV6Success,
  },
};

interface Load {
  isNonOwner: boolean;
  person: Pick<UserProfile, 'idType' | 'idValue'>;
  asksForMobileServices: boolean;
  /** The list that the customer had before. */
  known: AccountListEntry[];
}

async function billed(entry: AccountListEntry, { isNonOwner }: Load): Promise<AccountListEntry> {
  const { type, body } = readAnswer(await answered(askForBillings(billingsRequest(toCard(entry)), isNonOwner)));
  return type === 'OK' && body ? billingMainUtils(body, entry) : entry;
}

/** The services of an account. The mobile system sends them with the list; only some loads ask it again. */
async function servicesOf(entry: AccountListEntry, { person, asksForMobileServices }: Load) {
  const ca = servicesRequest(toCard(entry), person);
  const listed = entry.ListOfServices && servicesFrom(entry.ListOfServices, ca);
  if ('systemName' in ca && !asksForMobileServices) return listed;
  const { Status, Response } = await answered(askForServices(ca, entry.isNonOwnerAccount));
  const services = servicesFrom(Response?.ServiceAccount, ca);
  return Status?.Code && services.length > 0 ? services : entry.ListOfServices;
}

/** The bill that is known of an account. */
function withKnownBill(entry: AccountListEntry, known: AccountListEntry[]): AccountListEntry {
  const saved = known.find(({ AccountNumber }) => AccountNumber === entry.AccountNumber);
  if (!saved) return entry;
  const { latestBilling, latestPayment, creditUtilization, latestDueUnbilledUsage, billedAt } = saved;
  return { ...entry, latestBilling, latestPayment, creditUtilization, latestDueUnbilledUsage, billedAt };
}

/** An entry with what could be had of its bill and its services, and the reason when that is not all. */
async function complete(entry: AccountListEntry, load: Load): Promise<{ entry: AccountListEntry; failure?: unknown }> {
  const [bill, services] = await Promise.allSettled([billed(entry, load), servicesOf(entry, load)]);
  const withBill = bill.status === 'fulfilled' ? bill.value : withKnownBill(entry, load.known);
  return {
    entry: services.status === 'fulfilled' ? { ...withBill, ListOfServices: services.value } : withBill,
    failure: [bill, services].find((result) => result.status === 'rejected')?.reason,
  };
}

/**
 * Loads the accounts of the signed-in customer. They show at once, without amounts, when the cache has none yet; bills
 * and services of all follow together. An account whose bill can't be had keeps its place. Resolves to whether all is
 * well, which includes a customer who has to confirm their services first: there is nothing to load then.
 */
const loadAccounts =
  (kind: keyof typeof lists, asksForMobileServices = false, isUnasked = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { started, ask, delivered } = lists[kind];
    const before = getState();
    const { isCustomer, isValidated, idType, idValue } = before.persist.profile;
    const known = before.persist.cacheState[kind].list_of_accounts;
    const isCached = known.length > 0;
    if (isCustomer && !isValidated) {
      dispatch(started());
      return true;
    }

    const load = { isNonOwner: !isValidated, person: { idType, idValue }, asksForMobileServices, known };
    const list = await dispatch(ask({ isNonOwner: load.isNonOwner, isUnasked: isUnasked && isCached }));
    if (!list.ok) return false;
    const { entries = [], Response } = list.answer;
    const { encryptedCustomerId } = Response;
    if (!isCached) dispatch(delivered({ accounts: entries, state: 'PARTIAL', isLoading: true }));

    const results = await Promise.all(entries.map((entry) => complete(entry, load)));
    if (!isStillFor(before, getState())) return false;
    const accounts = results.map(({ entry }) => entry);
    const failed = results.find(({ failure }) => failure);
    const delivery = { accounts, state: 'COMPLETE', isLoading: false } as const;
    if (failed) {
      dispatch(getBillingFailed({ error: failed.failure, cache: isCached }));
      if (!isCached) dispatch(delivered({ ...delivery, encryptedCustomerId }));
      else if (kind === 'accounts') dispatch(getAccountMainSuccess(delivery));
      return false;
    }
    dispatch(delivered({ ...delivery, encryptedCustomerId }));
    if (kind === 'accounts') logEvent('A01', { api1: accounts.length > 0 ? 'getBillings' : 'getAccountMain' });
    return true;
  };

/** Reloads the account list. */
export const getAccountMainV3v3 = () => loadAccounts('accounts');

/** The same by itself: when that fails, the customer still has the list that she had. */
export const renewAccountList = () => loadAccounts('accounts', false, true);

/** Reloads the account list and asks the mobile system again for the services of its accounts. */
export const getAccountMainV3v2 = () => loadAccounts('accounts', true);

export const getAccountMainV3 = () => getStore().dispatch(getAccountMainV3v2());

/** Loads the list of the mobile order journey. Resolves to whether there is one, or need not be one. */
export const getAccountMainV6v2 = () => getStore().dispatch(loadAccounts('accountsV6'));

/** Opens an account: the screens that follow work on it. */
export const setCurrentAccount = (card: AccountCard) => getStore().dispatch(currentAccountSet(card));
