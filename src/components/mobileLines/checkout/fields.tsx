import { CustomTextBox } from '@/components/forms/CustomTextBox';
import { PickerComponent } from '@/components/forms/pickers/PickerComponent';
import { toOptions } from '@/config/options';
import { states } from '@/config/states';
import type { BillingAddressForm } from '@/utils/products/mobileOrder';
import { textboxValidator } from '@/utils/validators';

/** Whoever shows a field says whether it can be changed, and whether it is wrong. */
export interface FieldProps {
  value: string;
  onChange: (value: string) => void;
  isLocked?: boolean;
  isWrong?: boolean;
}

interface TextProps extends FieldProps {
  /** Stands in the empty box, and in capitals above a filled one. */
  name: string;
  errorText?: string;
  /** The box holds digits, and ignores a change that this does not pass. */
  takesDigits?: (text: string) => boolean;
  isEmail?: boolean;
}

export const TextField = ({ name, value, onChange, isLocked, isWrong, errorText, takesDigits, isEmail }: TextProps) => (
  <CustomTextBox
    labelText={name.toUpperCase()}
    placeholder={name}
    textBoxValue={value}
    editable={!isLocked}
    validTextState={!isWrong}
    errorText={errorText}
    keyboardType={takesDigits ? 'number-pad' : isEmail ? 'email-address' : undefined}
    onChangeText={(text) => (!takesDigits || takesDigits(text)) && onChange(text)}
  />
);

export const ContactField = (props: FieldProps & { name: string }) => (
  <TextField
    {...props}
    errorText="Invalid format. Phone no format is 01110001000"
    takesDigits={textboxValidator.isValidMobileNumberMax11}
  />
);

interface ChoiceProps extends FieldProps {
  name: string;
  options: readonly string[];
  /** Stands in the empty field, where that is not its name. */
  placeholder?: string;
  /** Once there is a choice, it can be changed but not taken back. */
  isRequired?: boolean;
}

/** A value on file that is none of the options, such as "WILAYAH PERSEKUTUAN", is shown and kept. */
export const ChoiceField = ({
  name,
  options,
  placeholder = name,
  isRequired,
  value,
  onChange,
  isLocked,
}: ChoiceProps) => (
  <PickerComponent
    labelText={name.toUpperCase()}
    placeholder={isRequired && value ? undefined : { label: placeholder, value: '' }}
    data={toOptions(value && !options.includes(value) ? [value, ...options] : options)}
    selectedValue={value}
    disabled={isLocked}
    onValueChange={(chosen) => onChange(chosen)}
  />
);

interface AddressProps {
  address: BillingAddressForm;
  onChange: (change: Partial<BillingAddressForm>) => void;
  isLocked?: boolean;
  postcodeError?: string;
}

/** An address in free text, without its country. One that can't be changed is never marked as wrong. */
export function AddressLines({ address, onChange, isLocked, postcodeError }: AddressProps) {
  const field = (key: keyof BillingAddressForm, isValid = address[key] !== ''): FieldProps => ({
    value: address[key],
    onChange: (value) => onChange({ [key]: value }),
    isLocked,
    isWrong: !isLocked && !isValid,
  });
  return (
    <>
      <TextField name="Address Line 1" {...field('billAddr1')} />
      <TextField name="Address Line 2" {...field('billAddr2')} />
      <TextField name="City" {...field('billCity')} />
      <TextField
        name="Postcode"
        {...field('billPostcode', textboxValidator.isValidPostcode(address.billPostcode))}
        errorText={postcodeError}
        takesDigits={textboxValidator.isNumberPostcode}
      />
      <ChoiceField name="State" options={states} {...field('billState')} />
    </>
  );
}
