/*
 * Shows the sign-up profile and address, and writes each edit back to the store with fresh
 * validity flags. An edit to either part passes through update together with the other part
 * unchanged, so the flags are worked out for the pair. What may be edited depends on whether the
 * customer already exists, on the type of ID and on an email already on file.
 */
import { ProfileForm } from '@/components/mobileLines/checkout/ProfileForm';
import { updateRegisterData } from '@/store/mobileSignUp/registerProfile';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { BillingAddressForm, RegistrationProfile } from '@/utils/products/mobileOrder';
import { isFilled } from '@/utils/products/mobileOrder';
import { ostraValidator, textboxValidator } from '@/utils/validators';

/** A name that is still missing is not wrong, and neither is what the customer has on file and can't change. */
const faultsOf = ({ existingUser, fullName, idType, idValue, email, contactNo }: RegistrationProfile) => ({
  fullName: !existingUser && fullName !== '' && !textboxValidator.isValidFullName(fullName),
  idValue: idType === 'NRIC' && idValue !== '' && !ostraValidator.isValidIDNumber(idValue),
  email: !textboxValidator.isValidEmail(email),
  contactNo: !existingUser && !textboxValidator.isValidMobileNumber7(contactNo),
});

/** Who signs up. Whoever is known with all their details has nothing to change. */
export function CustomerProfile() {
  const dispatch = useAppDispatch();
  const { registerProfile: profile, billingAddress: address } = useAppSelector(({ ostra }) => ostra.registerProfile);

  function update(registerProfile: RegistrationProfile, billingAddress: BillingAddressForm) {
    // Judged on the profile passed in, since the one read from the store is still that of before
    // the edit. The same rules mark the wrong fields while rendering.
    const faults = faultsOf(registerProfile);
    // The billing address doubles as the delivery address, and a wrong contact number is reported
    // in its own flag, not in registerFormValidated.
    dispatch(
      updateRegisterData({
        registerProfile,
        billingAddress,
        deliveryAddress: billingAddress,
        registerFormValidated: isFilled(registerProfile) && !faults.fullName && !faults.email && !faults.idValue,
        billAddressFormValidated: isFilled(billingAddress),
        postcodeFormValidated: textboxValidator.isValidPostcode(billingAddress.billPostcode),
        mobilenumFormValidated: !faults.contactNo,
        emailFormValidated: !faults.email,
      }),
    );
  }

  const isOpen = !profile.existingUser;
  // Read from the persisted profile, not from the form; otherwise the field would lock at the
  // first letter typed.
  const hasEmail = useAppSelector(({ persist }) => Boolean(persist.profile.email));
  // An identity card tells these itself.
  const isAsked = isOpen && profile.idType !== 'NRIC';
  return (
    <ProfileForm
      profile={profile}
      editable={{
        ...{ fullName: isOpen, contactNo: isOpen, language: isOpen, email: isOpen && !hasEmail },
        ...{ gender: isAsked, dob: isAsked, country: isAsked },
      }}
      wrong={faultsOf(profile)}
      onProfile={(change) => update({ ...profile, ...change }, address)}
      addressTitle="Billing/Delivery Address"
      address={address}
      onAddress={isOpen ? (change) => update(profile, { ...address, ...change }) : undefined}
    />
  );
}
