import type { InvoiceAddress } from '@/services/types/accounts';
import type { PersonalDetails } from '@/services/types/mobileCheckout';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import type { UserProfile } from '@/store/identity/profile';
import { needed } from '@/store/mobileLines/checkout/needed';
import type { OrderPrefill } from '@/store/mobileLines/checkout/registerProfile';
import type { RootState } from '@/store/store';
import { followed } from '@/utils/addresses';
import { transformString } from '@/utils/formatters';
import {
  type BillingAddressForm,
  profileOnFile,
  unknownAddress,
  unknownProfile,
  withFormIdType,
} from '@/utils/products/mobileOrder';
import { asText } from '@/utils/text';

interface InvoicedAccount {
  entry: AccountListEntry;
  invoice: InvoiceAddress;
}

/** The open account as the order system lists it, and where its bills go. */
export function invoicedAccountOf({ persist, accounts }: RootState): InvoicedAccount {
  const { billingAccountNumber } = accounts.details.current_account;
  const entry = needed(
    persist.cacheState.accountsV6.list_of_accounts.find(({ AccountNumber }) => AccountNumber === billingAccountNumber),
    'account',
  );
  return { entry, invoice: needed(entry.ListOfOrbelComInvoiceProfileIntegration?.[0], 'billing address') };
}

/** A number without the country's prefix, and with its "0". */
function toLocalNumber(phone: string): string {
  if (phone.startsWith('+')) return phone.slice(2);
  if (phone.startsWith('6')) return phone.slice(1);
  return phone.startsWith('1') ? `0${phone}` : phone;
}

const toLine = (parts: (string | undefined)[]) => transformString(parts.filter(Boolean).join(' ')).trim();

const addressOf = (invoice: InvoiceAddress): BillingAddressForm => ({
  billAddr1: toLine([
    invoice.ApartmentNumber,
    invoice.OrbelFloorNo && `Floor ${invoice.OrbelFloorNo},`,
    followed(invoice.OrbelBuildingName, ','),
    followed(invoice.Section, ','),
  ]),
  billAddr2: toLine([invoice.StreetType, followed(invoice.StreetName, ',')]),
  billCity: asText(invoice.City),
  billPostcode: asText(invoice.PostalCode),
  billState: asText(invoice.State),
  billCountry: '',
});

/** What an existing customer's checkout begins with. Half an address is not offered. */
export function prefillOf(
  details: PersonalDetails,
  { entry, invoice }: InvoicedAccount,
  user: Pick<UserProfile, 'name' | 'email' | 'idType' | 'idValue'>,
): OrderPrefill {
  const deposit = details.Deposit ?? {};
  const named = { ...unknownProfile, fullName: asText(user.name), email: asText(user.email) };
  if (!details.OrbelPrimaryCustomerIDType) {
    const personal = withFormIdType({ ...named, idType: asText(user.idType), idValue: asText(user.idValue) });
    return { personal, address: unknownAddress, deposit, alternateContact: '' };
  }

  const { idType, idValue, caPhone } = entry.CustomerAccount;
  const contactNo = toLocalNumber(asText(caPhone));
  const address = addressOf(invoice);
  const isComplete = ![address.billCity, address.billPostcode, address.billState, entry.Country].includes('');
  const personal = withFormIdType({
    ...named,
    ...profileOnFile(details),
    existingUser: isComplete,
    existingUserDataNotComplete: !isComplete,
    idType: asText(idType),
    idValue: asText(idValue),
    contactNo,
  });
  return { personal, address: isComplete ? address : unknownAddress, deposit, alternateContact: contactNo };
}
