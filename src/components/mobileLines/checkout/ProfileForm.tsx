import dayjs from 'dayjs';

import { Section } from '@/components/base/Section';
import { onRule } from '@/components/forms/pickers/PickerComponent';
import { DatePicker } from '@/components/forms/pickers/wheelPickers';
import {
  AddressLines,
  ChoiceField,
  ContactField,
  type FieldProps,
  TextField,
} from '@/components/mobileLines/checkout/fields';
import { PageBody } from '@/components/page/PageBody';
import { countryPickerData, languagePickerData } from '@/utils/pickers';
import type { BillingAddressForm, RegistrationProfile } from '@/utils/products/mobileOrder';

const idTypes = ['NRIC', 'Old IC', 'Passport', 'Working Permit', 'Military', 'Company BRN', 'Other'];
const genderTypes = ['Male', 'Female'];
const countries = countryPickerData().map(({ value }) => value);
const languages = languagePickerData().map(({ value }) => value);

/** Eighteen years, without their leap days. */
const ADULT_DAYS = 6570;

type ProfileField = Exclude<keyof RegistrationProfile, 'existingUser' | 'existingUserDataNotComplete'>;

interface Props {
  profile: RegistrationProfile;
  /** What is not named here is locked. */
  editable: Partial<Record<ProfileField, boolean>>;
  wrong: Partial<Record<ProfileField, boolean>>;
  onProfile: (change: Partial<RegistrationProfile>) => void;
  addressTitle: string;
  address: BillingAddressForm;
  /** Without it the address is locked. */
  onAddress?: (change: Partial<BillingAddressForm>) => void;
}

/** The first step of a checkout: who orders, how they are reached, and where their bills go. */
export function ProfileForm({ profile, editable, wrong, onProfile, addressTitle, address, onAddress }: Props) {
  const field = (key: ProfileField): FieldProps => ({
    value: profile[key],
    onChange: (value) => onProfile({ [key]: value }),
    isLocked: !editable[key],
    isWrong: wrong[key],
  });
  return (
    <PageBody>
      <Section title="Personal Details">
        <TextField
          name="Full name as per ID"
          {...field('fullName')}
          errorText="Invalid format. Please check your full name"
        />
        <ChoiceField name="ID Type" options={idTypes} isRequired {...field('idType')} />
        <TextField name="ID Number" {...field('idValue')} errorText="Invalid IC format. Please check your IC number" />
        <ChoiceField name="Gender" options={genderTypes} {...field('gender')} />
        <DatePicker
          name="DATE OF BIRTH"
          placeholder="Date Of Birth"
          field={onRule('DATE OF BIRTH')}
          pattern="DD MMMM YYYY"
          earliest={dayjs(new Date(1900, 0, 1))}
          latest={dayjs().subtract(ADULT_DAYS, 'day')}
          value={profile.dob}
          disabled={!editable.dob}
          onChange={(dob) => onProfile({ dob })}
        />
        <ChoiceField name="Country" options={countries} {...field('country')} />
      </Section>
      <Section title="Contact Details">
        <TextField
          name="Email Address"
          isEmail
          {...field('email')}
          errorText="Invalid format. Please check your email format"
        />
        <ContactField name="Contact Number" {...field('contactNo')} />
        <ChoiceField
          name="Preferred Language"
          placeholder="And you wish to speak to us in"
          options={languages}
          isRequired
          {...field('language')}
        />
      </Section>
      <Section title={addressTitle}>
        <AddressLines
          address={address}
          isLocked={!onAddress}
          onChange={(change) => onAddress?.(change)}
          postcodeError="Invalid format. Please check your postcode"
        />
        <ChoiceField
          name="Country"
          placeholder="Select Country"
          options={['Malaysia']}
          value={address.billCountry}
          isLocked={!onAddress}
          onChange={() => onAddress?.({ billCountry: 'Malaysia' })}
        />
      </Section>
    </PageBody>
  );
}
