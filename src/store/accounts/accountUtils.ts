import { listOf } from '@/services/answers';
import type {
  AccountListResponse,
  BillingAccount,
  BillingRecord,
  CustomerAccountAnswer,
  InvoiceProfile,
  ServiceAccount,
  SystemName,
} from '@/services/types/accounts';
import { patterns, readDay } from '@/utils/dates';
import { amountOf, NO_AMOUNT_YET } from '@/utils/price';
import { asText } from '@/utils/text';

/** The customer to whom a billing account belongs. */
export interface CustomerAccount {
  idType: string;
  idValue: string;
  BillingAccountNo: string;
  BillingEncryptedAccountNumber?: string;
  SystemName: SystemName;
  Name: string;
  caId: string;
  caPhone?: string;
  email?: string;
  paymentMethod: string;
  EncryptedAccountNo?: string;
  EncryptedCustomerIdNumber?: string;
}

/** One billing account of the customer's list: what the back end sent, with its customer and its latest bill. */
export interface AccountListEntry extends BillingAccount {
  CustomerAccount: CustomerAccount;
  isNonOwnerAccount: boolean;
  latestBilling?: Partial<NonNullable<BillingRecord['BillingHistory']>[number]>;
  latestPayment?: Partial<NonNullable<BillingRecord['PaymentHistory']>[number]>;
  creditUtilization: NonNullable<BillingRecord['CreditUtilization']>;
  latestDueUnbilledUsage: { OutstandingAmount?: string; UnbilledAmount?: string };
  /** When bill and amounts came. */
  billedAt?: number;
}

/** An account as the screens show it. */
export interface AccountCard {
  nickname?: string;
  status?: string;
  iconText: string;
  /** Text with two decimals, or `NO_AMOUNT_YET`. */
  amount: string | 0;
  unbillAmount: string | 0;
  latestBillingDate: string | null;
  /** "DD MMM, YYYY", or "-". */
  dueDate: string;
  creditLimit?: string;
  exposurePct?: string;
  /** The customer account number in the mobile system, the billing account number elsewhere. */
  id: string;
  idType: string;
  idValue: string;
  SystemName: SystemName;
  phone?: string;
  billingName?: string;
  billingAccountNumber: string;
  billingAccountId?: string;
  billingNo?: string;
  email?: string;
  isNonOwnerAccount: boolean;
  isNonOwnerAccountId?: string;
  invoiceProfileIntegration?: InvoiceProfile;
  EncryptedAccountNumber?: string;
  EncryptedAccountNo?: string;
  EncryptedCustomerIdNumber?: string;
  ListOfServices?: ServiceAccount[];
}

function customerOf(customer: CustomerAccountAnswer, account: BillingAccount): CustomerAccount {
  const contact = customer.PreferredCustomerContactDetails ?? customer;
  const profile = account.InvoiceProfileIntegration;
  return {
    idType: customer.OrbelPrimaryCustomerIDType,
    idValue: customer.OrbelCustomerIDNumber,
    BillingAccountNo: account.AccountNumber,
    BillingEncryptedAccountNumber: account.EncryptedAccountNumber,
    SystemName: customer.SystemName,
    Name: customer.Name,
    caId: customer.AccountNo,
    caPhone: asText(contact.OrbelContactCellPhone),
    email: profile?.EmailBillTo,
    paymentMethod: profile?.PaymentMethod ?? '',
    EncryptedAccountNo: customer.EncryptedAccountNo,
    EncryptedCustomerIdNumber: customer.EncryptedCustomerIdNumber,
  };
}

/**
 * The back end leaves out some of what an account lacks, and writes null for the rest. Within its fields null may mean
 * something else, as for autopay.
 */
const withoutNullFields = (account: BillingAccount) =>
  Object.fromEntries(Object.entries(account).filter(([, value]) => value !== null)) as unknown as BillingAccount;

/** One entry for each billing account: the customer's own first, then those of other owners. */
export function accountMainUtils({
  CustomerAccounts,
  CustomerAccountsNonOwner,
}: AccountListResponse): AccountListEntry[] {
  const entriesOf = (customers: CustomerAccountAnswer[], isNonOwnerAccount: boolean) =>
    customers.flatMap((customer) =>
      listOf(customer.BillingAccounts)
        .map(withoutNullFields)
        .map((account) => ({
          ...account,
          // An empty text stands for an empty list.
          LinkedAccount: account.LinkedAccount || undefined,
          ListOfServices: account.ListOfServices || undefined,
          CustomerAccount: customerOf(customer, account),
          latestBilling: {},
          creditUtilization: {},
          latestDueUnbilledUsage: { OutstandingAmount: NO_AMOUNT_YET },
          isNonOwnerAccount,
        })),
    );
  return [...entriesOf(CustomerAccounts, false), ...entriesOf(CustomerAccountsNonOwner, true)];
}

/** The entry with its latest bill, payment and amounts. */
export function billingMainUtils(billing: BillingRecord, entry: AccountListEntry): AccountListEntry {
  const latestBilling: AccountListEntry['latestBilling'] = billing.BillingHistory ? billing.BillingHistory[0] : {};
  const due: AccountListEntry['latestDueUnbilledUsage'] = billing.LatestDueUnbilledUsage || {};
  const isNothingDue = !latestBilling?.BillNo || billing.LatestDueUnbilledUsage === '';
  return {
    ...entry,
    billedAt: Date.now(),
    latestBilling,
    latestPayment: billing.PaymentHistory?.[0] ?? {},
    creditUtilization: billing.CreditUtilization ?? {},
    // An account without a bill owes nothing, nor does one with an empty text. Else a missing amount is not 0.
    latestDueUnbilledUsage:
      isNothingDue || due.OutstandingAmount != null ? due : { ...due, OutstandingAmount: NO_AMOUNT_YET },
  };
}

function mobileKind(services: ServiceAccount[]): string {
  const kinds = new Set(services.map(({ Type }) => Type));
  const [first] = services;
  if (kinds.size > 1 && kinds.has('Broadband')) return 'zelvo World';
  if (kinds.size === 1 && kinds.has('Broadband')) return 'Broadband';
  const isAir = /zelvo air|zel5g air/i.test(first?.ProductName ?? '');
  return kinds.size === 1 && kinds.has('GSM') && isAir ? 'zelvo Air' : 'Postpaid';
}

/** What kind of account it is, in the words of its card. */
function kindText({ CustomerAccount: { SystemName }, AccountType, ListOfServices = [] }: AccountListEntry): string {
  if (SystemName === 'KELVA') return 'Fibre';
  if (SystemName === 'DORVAN') return 'Telephony/\nLumora';
  if (SystemName === 'QUASOR') return mobileKind(ListOfServices);
  return AccountType === 'Wireless' ? 'zelvo Air' : 'Postpaid';
}

/** The card of one account. */
export const toCard = (entry: AccountListEntry): AccountCard => {
  const { CustomerAccount: customer, latestBilling, latestDueUnbilledUsage: due, creditUtilization } = entry;
  return {
    nickname: entry.AccountLabel,
    status: entry.AccountStatus || entry.Status,
    iconText: kindText(entry),
    amount: due.OutstandingAmount ?? 0,
    unbillAmount: due.UnbilledAmount ?? 0,
    latestBillingDate: latestBilling?.BillDate ?? null,
    dueDate: readDay(latestBilling?.BillDueDate)?.format(patterns.dueDate) ?? '-',
    creditLimit: creditUtilization.CreditLimit,
    exposurePct: creditUtilization.ExposurePct,
    id: customer.SystemName === 'QUASOR' ? customer.caId : String(entry.AccountNumber),
    idType: customer.idType,
    idValue: customer.idValue,
    SystemName: customer.SystemName,
    phone: customer.caPhone,
    billingName: entry.BillingName,
    billingAccountNumber: entry.AccountNumber,
    billingAccountId: entry.AccountId,
    billingNo: latestBilling?.BillNo,
    email: entry.InvoiceProfileIntegration?.EmailBillTo,
    isNonOwnerAccount: entry.isNonOwnerAccount,
    isNonOwnerAccountId: entry.Id,
    invoiceProfileIntegration: entry.InvoiceProfileIntegration,
    EncryptedAccountNumber: entry.EncryptedAccountNumber,
    EncryptedAccountNo: customer.EncryptedAccountNo,
    EncryptedCustomerIdNumber: customer.EncryptedCustomerIdNumber,
    ListOfServices: entry.ListOfServices,
  };
};

/** The cards of a list of accounts, in its order. */
export const profilingData = (entries: AccountListEntry[]): AccountCard[] => entries.map(toCard);

/** What a payment form needs of accounts. */
export const paymentData = {
  /** The amount due, as text without commas; "0.00" while it is not known. */
  validateAmount: ({ latestDueUnbilledUsage }: AccountListEntry) =>
    (amountOf(latestDueUnbilledUsage.OutstandingAmount) ?? 0).toFixed(2),
  creditUtilization: ({ CreditLimit, ExposurePct }: AccountListEntry['creditUtilization']) =>
    CreditLimit && ExposurePct ? `${Math.round(Number(ExposurePct))}% of RM ${CreditLimit}` : 'Not Available',
};

/** The kind of an account by which a payment groups it. Reads other fields of a service than the card does. */
function paymentKind({ CustomerAccount: { SystemName }, ListOfServices = [] }: AccountListEntry) {
  if (SystemName === 'KELVA') return 'isZelvo';
  if (SystemName === 'DORVAN') return 'isLumora';
  if (SystemName === 'ZAZIDU' || ListOfServices.length === 0) return 'isMobile';
  const networks = new Set(ListOfServices.map(({ NetworkType }) => NetworkType));
  if (networks.has('Broadband')) return networks.size > 1 ? 'isZelvoWorld' : 'isZelvo';
  const isAir = ListOfServices[0]?.PrimaryOfferingName?.toLowerCase().includes('zelvo air');
  return networks.size === 1 && networks.has('GSM') && isAir ? 'isZelvoAir' : 'isMobile';
}

/** Numbers the accounts to pay: fibre accounts on their own, all others on their own. */
export function addItemPayment(entries: AccountListEntry[]) {
  const counts = { fibre: 0, other: 0 };
  return entries.map((entry) => {
    const kind = paymentKind(entry);
    const n = kind === 'isZelvo' ? ++counts.fibre : ++counts.other;
    return { ...entry, kind, n };
  });
}

/** The size of the steps in which a card counts up to its amount. */
export function outstandingAmount(amount: number): number {
  if (amount > 0 && amount < 10) return 1;
  if (amount > 100 && amount < 1000) return 10;
  if (amount > 1000 && amount < 10_000) return 100;
  if (amount < -10_000 && amount > -100_000) return 1000;
  if (amount < -1000 && amount > -10_000) return 100;
  return amount === 0 ? 100_000 : 1000;
}

export const nonOwnerAccountExistCheckingUtils = (entries: AccountListEntry[], account: { BillingAccountNo: string }) =>
  entries.some(({ AccountNumber }) => AccountNumber === account.BillingAccountNo);
