import type { TextInputProps } from 'react-native';
import { type FieldName, FormField } from '@/components/forms/FormField';
import { FramedInput } from '@/components/forms/FramedInput';
import type { FormState } from '@/components/forms/useForm';

interface Props<Name extends string>
  extends FieldName,
    Pick<TextInputProps, 'placeholder' | 'keyboardType' | 'multiline' | 'maxLength'> {
  form: FormState<NoInfer<Name>>;
  fieldName: Name;
  /** Shown in place of what the form holds, and can't be edited. */
  value?: string;
  height?: number;
}

/** A text box in a frame that belongs to one field of a form. */
export function FormBoundTextBox<Name extends string>({
  form,
  fieldName,
  value,
  label,
  isRequired,
  placeholder,
  ...rest
}: Props<Name>) {
  const error = form.touched[fieldName] && form.errors[fieldName];
  return (
    <FormField label={label} isRequired={isRequired} error={error}>
      <FramedInput
        {...rest}
        aria-label={label ?? placeholder}
        placeholder={placeholder}
        value={value || form.values[fieldName]}
        editable={!value}
        onChangeText={form.handleChange(fieldName)}
        onBlur={form.handleBlur(fieldName)}
        isWrong={Boolean(error)}
      />
    </FormField>
  );
}
