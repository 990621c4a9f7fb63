import { ProfileForm } from '@/components/mobileLines/checkout/ProfileForm';
import { validityOf } from '@/screens/mobileLines/devices/checkout/rules';
import { updateRegisterData } from '@/store/mobileLines/checkout/registerProfile';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { RegistrationProfile } from '@/utils/products/mobileOrder';

/** What is on file of the customer. They may change how they are reached. */
export function CustomerProfileDeviceAddOn() {
  const dispatch = useAppDispatch();
  const { registerProfile: profile, billingAddress } = useAppSelector((state) => state.accounts.registerProfile);
  const isOpen = !profile.existingUser && profile.idType !== 'NRIC';
  const { emailFormValidated, mobilenumFormValidated } = validityOf(profile, billingAddress);

  // The order system keeps the sex that it has on file.
  function change({ gender: _, ...changed }: Partial<RegistrationProfile>) {
    const registerProfile = { ...profile, ...changed };
    dispatch(updateRegisterData({ registerProfile, ...validityOf(registerProfile, billingAddress) }));
  }

  return (
    <ProfileForm
      profile={profile}
      editable={{ gender: isOpen, dob: isOpen, email: true, contactNo: true, language: true }}
      wrong={{ email: !emailFormValidated, contactNo: !mobilenumFormValidated }}
      onProfile={change}
      addressTitle="Billing Address"
      address={billingAddress}
    />
  );
}
