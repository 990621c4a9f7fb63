import type { PersonalDetails } from '@/services/types/mobileCheckout';
import type { Prefill } from '@/store/mobileLines/checkout/checkoutState';
import { isChangeOfPlan } from '@/store/mobileSignUp/managePlan';
import type { RootState } from '@/store/store';
import { countryCodeToName } from '@/utils/addresses';
import {
  type BillingAddressForm,
  profileOnFile,
  unknownAddress,
  unknownProfile,
  withFormIdType,
} from '@/utils/products/mobileOrder';
import { asText } from '@/utils/text';

/** The address on file, when the back end has all of it and knows how to reach the customer. */
function completeAddress({ BillingAccount, OrbelCountry }: PersonalDetails, state: RootState) {
  const { CustomerName, ContactMobileNumber, ContactEmail } = state.ostra.registerProfile.CustomerDetails ?? {};
  const address: BillingAddressForm = {
    billAddr1: asText(BillingAccount?.AddressLine1),
    billAddr2: asText(BillingAccount?.AddressLine2),
    billCity: asText(BillingAccount?.City),
    billPostcode: asText(BillingAccount?.PostalCode),
    billState: asText(BillingAccount?.State),
    billCountry: asText(countryCodeToName(BillingAccount?.Country)),
  };
  const needed = [...Object.values(address), OrbelCountry, CustomerName, ContactMobileNumber, ContactEmail];
  return needed.every(Boolean) ? address : undefined;
}

/** What the sign-up's checkout begins with. */
export function prefillOf(details: PersonalDetails, state: RootState): Prefill {
  const user = state.persist.profile;
  const { Deposit } = details;
  // A line that the customer has needs no second deposit.
  const deposit = isChangeOfPlan(state) ? { ...Deposit, DepositFee: 0 } : (Deposit ?? {});
  const named = { ...unknownProfile, fullName: asText(user.name), email: asText(user.email) };
  if (!details.OrbelPrimaryCustomerIDType) {
    const personal = withFormIdType({ ...named, idType: asText(user.idType), idValue: asText(user.idValue) });
    return { personal, address: unknownAddress, deposit };
  }

  const address = completeAddress(details, state);
  const phone = asText(user.phone);
  const personal = withFormIdType({
    ...named,
    ...profileOnFile(details),
    existingUser: Boolean(address),
    existingUserDataNotComplete: !address,
    idType: details.OrbelPrimaryCustomerIDType,
    idValue: asText(details.OrbelCustomerIDNumber),
    gender: asText(details.OrbelGender),
    // A box that can be edited takes nothing but digits.
    contactNo: address ? phone : phone.replace('+', ''),
  });
  return { personal, address: address ?? unknownAddress, deposit };
}
