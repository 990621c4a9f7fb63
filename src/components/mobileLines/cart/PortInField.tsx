import { LocalNumberField } from '@/components/forms/LocalNumberField';

interface Props {
  isPrincipal?: boolean;
  /** The number without its leading 0. */
  digits: string;
  isValid: boolean;
  /** Another line of the cart has this number. */
  isTaken: boolean;
  onChangeDigits: (digits: string) => void;
  onFocus: () => void;
}

/** The number that a line brings over from another operator. */
export const PortInField = ({ isPrincipal, isValid, isTaken, ...field }: Props) => (
  <LocalNumberField
    {...field}
    labelText={isPrincipal ? 'PRINCIPAL NUMBER' : 'SUPPLEMENTARY NUMBER'}
    placeholder={isPrincipal ? '+60  |  Principal number' : '+60  |  Supplementary Number'}
    validTextState={isValid}
    errorText={
      isTaken
        ? 'Mobile number already exist. Enter another number.'
        : 'Invalid format. Please check your principal mobile number'
    }
    verified={isValid && field.digits !== ''}
  />
);
