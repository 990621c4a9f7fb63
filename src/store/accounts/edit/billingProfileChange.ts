/*
 * Builds the request body for a new billing email, contact number or postal address, without
 * sending anything. Each exported builder picks its shape by the SystemName of the account:
 * 'QUASOR' gets a case made by openCase, the other systems get a field update made by update. The
 * caller passes the result to sendBy, which tells the two shapes apart by the requestHeader key,
 * so only a case may carry that key at its top level.
 */
import type { BillingProfileCase, BillingProfileChange, BillingProfileUpdate } from '@/services/types/accountChanges';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { type Address, getStateCode } from '@/utils/addresses';
import { quasorEncryptValue } from '@/utils/secrets/cipher';

// What each billing system wants to be told when an account's owner is to be reached in another way.

type Contact = BillingProfileCase['accountProfileUpdate']['billContactInformation'];

/** By these numbers the staff of the mobile system know what to do. */
const enquiry = { enquiryType: 1001 };
const cases = {
  email: { caseTitle: 'dodirad - Change Email Address', caseLOVID: 10178, enquiryAttributes: enquiry },
  number: { caseTitle: 'dodirad - Change Mobile Number', caseLOVID: 10181, enquiryAttributes: undefined },
  address: { caseTitle: 'dodirad - Change Billing Address', caseLOVID: 10163, enquiryAttributes: enquiry },
};

/**
 * Splits the chosen row of cases: enquiryAttributes goes to the top level of the body, while
 * caseTitle and caseLOVID land in caseCreationDetails. For 'number' that top-level value stays
 * undefined.
 */
function openCase(kind: keyof typeof cases, entry: AccountListEntry, contact: Contact): BillingProfileCase {
  const { enquiryAttributes, ...kindOfCase } = cases[kind];
  // An entry without an invoice profile still gives a case, with contactPersonId undefined and an
  // empty EmailBillTo to encrypt.
  const { Id: contactPersonId, EmailBillTo = '' } = entry.InvoiceProfileIntegration ?? {};
  return {
    requestHeader: { eventName: 'DoDiradCreateCASE' },
    caseCreationDetails: {
      ...kindOfCase,
      caseSourceID: 2,
      billingAccountNo: quasorEncryptValue(entry.AccountNumber),
      email: quasorEncryptValue(EmailBillTo),
    },
    accountProfileUpdate: { billContactInformation: { contactPersonId, ...contact } },
    enquiryAttributes,
  };
}

type Update = BillingProfileUpdate['UpdateBillingProfileRequest'];

/**
 * The Omit type keeps callers from passing SystemName or BillingAccountNo, which the later spread
 * of fields would otherwise overwrite.
 */
const update = (
  { AccountNumber, CustomerAccount }: AccountListEntry,
  fields: Omit<Update, 'SystemName' | 'BillingAccountNo'>,
): BillingProfileUpdate => ({
  UpdateBillingProfileRequest: {
    SystemName: CustomerAccount.SystemName,
    BillingAccountNo: AccountNumber,
    ...fields,
  },
});

const profileOf = (entry: AccountListEntry) => ({ OrbelBillingProfileId: entry.InvoiceProfileIntegration?.Id });

export function emailChange(entry: AccountListEntry, email: string): BillingProfileChange {
  const { SystemName } = entry.CustomerAccount;
  // Both addresses travel in the case: the new one as contact information, the present EmailBillTo
  // in caseCreationDetails.
  if (SystemName === 'QUASOR') return openCase('email', entry, { email: quasorEncryptValue(email) });
  if (SystemName === 'DORVAN') return update(entry, { OrbelBEmailAddress: email });
  return update(entry, { ...profileOf(entry), BillingEmailTO: email });
}

/**
 * 'DORVAN' has no branch here, so it gets the same update as the remaining systems, profile id
 * included.
 */
export function numberChange(entry: AccountListEntry, number: string): BillingProfileChange {
  if (entry.CustomerAccount.SystemName === 'QUASOR') {
    return openCase('number', entry, { mobilePhone: quasorEncryptValue(number) });
  }
  return update(entry, { PerformAction: 'MODIFY', MobileNoFlag: 'Y', ...profileOf(entry), MobileNo: number });
}

export function addressChange(entry: AccountListEntry, address: Address): BillingProfileChange {
  const { buildingName, propertyType, houseNo, floor, section, street, streetType, postcode, city, state } = address;
  const { SystemName, caId } = entry.CustomerAccount;
  // Shared by the two update shapes below. They take the state as it was given, whereas the case
  // sends the result of getStateCode.
  const place = { City: city, Country: 'MALAYSIA', PostalCode: postcode, State: state, Section: section };

  if (SystemName === 'QUASOR') {
    return openCase('address', entry, {
      addressId: entry.AddrId,
      addrId: entry.AddrId,
      house_Unit_Lot: houseNo,
      level_FloorNo: floor,
      buildingName,
      streetType,
      streetName: street,
      section,
      city,
      state: getStateCode(state),
      country: 2001,
      postalCode: postcode,
    });
  }
  if (SystemName === 'DORVAN') {
    // The address lies flat in DORVANAddressRequest and no profile id goes along; the last branch
    // nests it in SBLAddressCreate and adds an id.
    return update(entry, {
      PerformAction: 'MODIFY',
      AddressFlag: 'Y',
      DORVANAddressRequest: {
        ...place,
        StreetAddress: street,
        OrbelBAddressNum: houseNo,
        OrbelBAddressType: propertyType,
        OrbelBStreetType: streetType,
        OrbelBFloor: floor,
        OrbelBBuildingName: buildingName,
        OrbelBForeignCity: '',
        OrbelBForeignPostalCode: '',
        OrbelBNewPostalRegionCode: '',
      },
    });
  }
  return update(entry, {
    PerformAction: 'MODIFY',
    AddressFlag: 'Y',
    // Here, and only here, this is the number of the customer account.
    OrbelBillingProfileId: caId,
    BillingProfileKELVA: {
      SBLAddressCreate: {
        ...place,
        UnitNumber: houseNo,
        StreetName: street,
        StreetType: streetType,
        OrbelAddressType: propertyType,
        BuildingName: buildingName,
        FloorNo: floor,
      },
    },
  });
}
