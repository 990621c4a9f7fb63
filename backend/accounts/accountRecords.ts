/*
 * Turns held accounts into the records that the routes send. `toAccountList` parts own accounts
 * from linked ones, `toCustomers` groups each part by customer, and `toBillingAccount` adds either
 * the owner's details or just the label and id of the link. Services take a similar fork in
 * `toServices`. Whatever is added for owners must stay on their side of these forks, or link
 * holders will see it.
 */
import type {
  AccountListResponse,
  BillingAccount,
  CustomerAccountAnswer,
  InvoiceAddress,
  ServiceAccount,
} from '@/services/types/accounts';
import { type Account, type Address, encryptNumber, type Held } from './accounts';

// How the model's accounts travel. Whoever has an account through a link sees nothing of its owner but the name.

const toInvoiceAddress = (address: Address): InvoiceAddress => ({
  ApartmentNumber: address.unit,
  OrbelFloorNo: address.floor,
  OrbelBuildingName: address.building,
  Section: address.section,
  StreetType: address.streetType,
  StreetName: address.street,
  City: address.city,
  PostalCode: address.postcode,
  State: address.state,
});

/**
 * Takes the whole account because it runs for owners alone. Without a nickname both `AccountLabel`
 * and `Vid` are undefined, and without an autopay request the history is.
 */
const forOwner = ({
  email,
  phone,
  address,
  paymentMethod,
  autopay: { token, lastRequest },
  links,
  nickname,
  ...account
}: Account): Partial<BillingAccount> => ({
  AccountLabel: nickname?.text,
  Vid: nickname?.id,
  InvoiceProfileIntegration: {
    Id: `P${account.number}`,
    EmailBillTo: email,
    PaymentMethod: paymentMethod,
    AutopayTokenID: token,
    AutopayRequestHistory: lastRequest && {
      Type: lastRequest.type,
      Date: lastRequest.date.format('YYYY-MM-DD HH:mm:ss'),
    },
  },
  MobileNumber: phone,
  ApartmentNumber: address.unit,
  BuildingName: address.building,
  FloorNumber: address.floor,
  Section: address.section,
  StreetType: address.streetType,
  StreetName: address.street,
  PostalCode: address.postcode,
  City: address.city,
  State: address.state,
  AddrId: `AD${account.number}`,
  ListOfOrbelComInvoiceProfileIntegration:
    account.customer.system === 'QUASOR' ? [toInvoiceAddress(address)] : undefined,
  LinkedAccount: links.map(({ id, personName, relationship }) => ({
    acctId: account.number,
    id,
    nonOwnerName: personName,
    relationship,
  })),
});

/**
 * For account 1000100001 the owner gets label 'My House' with `Vid` N1, while marco gets 'Flat in
 * Petaling Jaya' with `Id` L1.
 */
const toBillingAccount = ({ account, link }: Held): BillingAccount => ({
  AccountNumber: account.number,
  EncryptedAccountNumber: encryptNumber(account.number),
  AccountId: account.id,
  AccountStatus: account.isClosed ? 'Terminated' : 'Active',
  AccountType: account.isWireless ? 'Wireless' : undefined,
  BillingName: account.customer.name,
  ListOfServices: account.customer.system === 'QUASOR' ? toServices({ account, link }) : undefined,
  ...(link ? { AccountLabel: link.label, Id: link.id } : forOwner(account)),
});

/**
 * A closed account stays visible through a link, since the answer for closed accounts holds just
 * one's own.
 */
const isOpen = ({ account, link }: Held) => Boolean(link) || !account.isClosed;

/** The customers of these accounts, each with those of their accounts that are to be shown. */
export function toCustomers(held: Held[], isShown = isOpen): CustomerAccountAnswer[] {
  // Grouping goes by object identity, not by customer number: accounts of one customer must share
  // one `Customer` object, or the customer is listed twice.
  const customers = [...new Set(held.map(({ account }) => account.customer))];
  return customers.map((customer) => {
    const theirs = held.filter(({ account }) => account.customer === customer);
    // Hiding accounts doesn't hide their customer. With one open and one closed account, the
    // customer comes with a single account and `HasFinal` 'Y', which is judged on all that are
    // held.
    const shown = theirs.filter(isShown);
    // Id number and phone are given away only if at least one account here is held without a link.
    // The phone is that of the first such account.
    const owned = theirs.find(({ link }) => !link)?.account;
    return {
      OrbelPrimaryCustomerIDType: customer.idType,
      OrbelCustomerIDNumber: owned ? customer.idValue : '',
      SystemName: customer.system,
      Name: customer.name,
      AccountNo: customer.number,
      PreferredCustomerContactDetails: { OrbelContactCellPhone: owned?.phone },
      EncryptedAccountNo: encryptNumber(customer.number),
      EncryptedCustomerIdNumber: owned && encryptNumber(customer.idValue),
      HasFinal: theirs.every(isOpen) ? 'N' : 'Y',
      BillingAccounts: shown.length > 0 ? shown.map(toBillingAccount) : undefined,
    };
  });
}

/** The list of accounts. Closed accounts of one's own are left to an answer of their own. */
export function toAccountList(held: Held[]): AccountListResponse {
  const own = held.filter(({ link }) => !link);
  return {
    CustomerAccounts: toCustomers(own),
    CustomerAccountsNonOwner: toCustomers(held.filter(({ link }) => link)),
    encryptedCustomerId: own[0] && encryptNumber(own[0].account.customer.idValue),
  };
}

/**
 * Names the fields that may be seen, so a new field stays hidden until it is added here. An id
 * keeps five characters and gets six stars whatever its length: 0123456789 becomes 01234******.
 */
const toSharedService = ({ ServiceID, Products, ...service }: ServiceAccount): ServiceAccount => ({
  ServiceID: `${ServiceID.slice(0, 5)}******`,
  Status: service.Status,
  Type: service.Type,
  NetworkType: service.NetworkType,
  ProductName: service.ProductName,
  PrimaryOfferingName: service.PrimaryOfferingName,
  ProdPromName: service.ProdPromName,
  Products: Products?.map(({ ProductName }) => ({ ProductName, SerialNumber: '' })),
});

/**
 * An owner gets the account's own array, not a copy, so changing the result would change the
 * account.
 */
export const toServices = ({ account, link }: Held): ServiceAccount[] =>
  link ? account.services.map(toSharedService) : account.services;
