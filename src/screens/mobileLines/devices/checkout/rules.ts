import { deliveryMethods } from '@/store/mobileLines/checkout/checkoutState';
import type { CheckoutRecord } from '@/store/mobileLines/checkout/registerProfile';
import type { DeviceAddOnCartLine } from '@/store/mobileLines/device/deviceAddOn';
import type { BillingAddressForm, RegistrationProfile } from '@/utils/products/mobileOrder';
import { isFilled } from '@/utils/products/mobileOrder';
import { ostraValidator, textboxValidator } from '@/utils/validators';

const { isValidEmail, isValidFullName, isValidMobileNumber8, isValidPostcode } = textboxValidator;

export const isContactNumber = (number: string) => number.startsWith('0') && isValidMobileNumber8(number);

export function validityOf(profile: RegistrationProfile, address: BillingAddressForm) {
  const { existingUser, fullName, email, idType, idValue, contactNo } = profile;
  return {
    mobilenumFormValidated: isContactNumber(contactNo),
    emailFormValidated: isValidEmail(email),
    registerFormValidated:
      isFilled(profile) &&
      (existingUser || (isValidFullName(fullName) && isValidEmail(email))) &&
      (idType !== 'NRIC' || ostraValidator.isValidIDNumber(idValue)),
    billAddressFormValidated: isFilled(address),
  };
}

/** The second line of the address may be empty. */
export function isDeliveryComplete(record: CheckoutRecord): boolean {
  if (record.selectedDeliveryIndex !== deliveryMethods.doorstep) return record.storeAddress !== null;
  const { billAddr1, billCity, billPostcode, billState } = record.tempDeliveryAddress;
  return (
    isFilled({ billAddr1, billCity, billState }) &&
    isValidPostcode(billPostcode) &&
    isContactNumber(record.tempProfile.contactNo)
  );
}

export const deviceNameOf = (line: DeviceAddOnCartLine) =>
  [line.planName, line.deviceStorageSize, line.deviceColor].join(', ');
