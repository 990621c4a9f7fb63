import dayjs from 'dayjs';

import type { Product, ServiceAccount } from '@/services/types/accounts';
import type { AccountCard, AccountListEntry } from '@/store/accounts/accountUtils';
import type { AppThunk, RootState } from '@/store/store';
import { patterns, readDate, readDay } from '@/utils/dates';

/** A service that the customer picked, with the account it belongs to. */
export interface ServiceSelection {
  serviceObj: ServiceAccount;
  acctObj: AccountCard;
}

/** The fixed-line accounts of one system. The mobile systems are not asked for this way. */
export const filterAccountsBySystem = (system: 'KELVA' | 'DORVAN', entries: AccountListEntry[]) =>
  entries.filter(({ CustomerAccount }) => CustomerAccount?.SystemName === system);

/** The entry behind a card. Where a card's `id` is that of its customer, the billing account number tells. */
export const findEntry = (entries: AccountListEntry[], { id, billingAccountNumber }: AccountCard) =>
  entries.findLast(({ AccountNumber }) => AccountNumber === id || AccountNumber === billingAccountNumber);

/** The entry of the open account; nothing when the list has none. */
export const currentEntry = ({ accounts, persist }: RootState) =>
  findEntry(persist.cacheState.accounts.list_of_accounts, accounts.details.current_account);

/** Whether the customer owns a fibre account; one shared by somebody else does not count. */
export const ownsKelva = (entries: AccountListEntry[]) =>
  filterAccountsBySystem('KELVA', entries).some(({ isNonOwnerAccount }) => !isNonOwnerAccount);

/** What a service is called. */
export const getCaption = ({ acctObj, serviceObj }: ServiceSelection): string =>
  (acctObj.SystemName === 'QUASOR' ? serviceObj.ProductName : serviceObj.ProdPromName) ?? '';

/** Whether a service is switched off, for a bill that was not paid above all. */
export const isBarred = ({ Status }: ServiceAccount) => Status === 'Barring' || Status === 'Suspended';

/** The product by which a fixed-line service is known to other systems. */
export function getInternetServiceId({ Products }: ServiceAccount): Product {
  const products = Products ?? [];
  return (
    products.find(({ ProductName }) => ProductName === 'Internet') ??
    products[0] ?? { ProductName: '', SerialNumber: '' }
  );
}

export const getAccountProfile = <T extends { billingAccountNumber: string }>(
  { acctObj }: ServiceSelection,
  records: T[],
) => records.filter(({ billingAccountNumber }) => billingAccountNumber === acctObj.billingAccountNumber);

/** The last service of an account, by the account's number. */
export const getAcccountInformation = (entries: AccountListEntry[], accountNumber: string): ServiceAccount | null =>
  entries.findLast(({ AccountNumber }) => AccountNumber === accountNumber)?.ListOfServices?.at(-1) ?? null;

/** How the billing systems know the accounts of the saved list. */
export const getCustomerAccountNoSysName =
  (): AppThunk<Pick<AccountListEntry['CustomerAccount'], 'caId' | 'SystemName' | 'BillingAccountNo'>[]> =>
  (_, getState) =>
    getState().persist.cacheState.accounts.list_of_accounts.map(
      ({ CustomerAccount: { caId, SystemName, BillingAccountNo } }) => ({ caId, SystemName, BillingAccountNo }),
    );

const readDueDate = (text: string | undefined) => readDate(text, patterns.dueDate) ?? readDay(text);

/**
 * Whether to ask for payment by the due date. Between a passed due date and the next bill there are some days in which
 * the next bill is being made: then there is nothing to ask for. Takes dates as bills and as cards write them.
 */
export function getLatestBPNotReady(billDate: string | null | undefined, dueDate: string | undefined): boolean {
  const billed = readDay(billDate);
  const due = readDueDate(dueDate);
  if (!billed || !due) return true;
  const now = dayjs();
  const isBeingMade = now.isAfter(billed.add(1, 'month')) && now.isBefore(billed.add(5, 'day').add(1, 'month'));
  return !(due.isBefore(now) && isBeingMade);
}

interface Due {
  amount: number;
  billDate: string | null | undefined;
  dueDate: string | undefined;
}

/** What to say of the amount due on an account: that all is paid, or the request while there is something to ask for. */
export function dueCaption({ amount, billDate, dueDate }: Due, request: string): string | undefined {
  if (amount < 0) return 'Paid Extra';
  if (amount === 0) return 'All Clear';
  return readDueDate(dueDate) && getLatestBPNotReady(billDate, dueDate) ? request : undefined;
}
