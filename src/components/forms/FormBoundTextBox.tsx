import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { useTheme } from '@/components/base/useTheme';
import { type FieldName, FormField } from '@/components/forms/FormField';
import { TextInput } from '@/components/forms/TextInput';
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
  height = 40,
  label,
  isRequired,
  placeholder,
  ...rest
}: Props<Name>) {
  const { accent, colors, inks } = useTheme();
  const [isFocused, setFocused] = useState(false);
  const error = form.touched[fieldName] && form.errors[fieldName];
  const blur = () => {
    setFocused(false);
    form.handleBlur(fieldName)();
  };
  return (
    <FormField label={label} isRequired={isRequired} error={error}>
      <TextInput
        {...rest}
        aria-label={label ?? placeholder}
        placeholder={placeholder}
        value={value || form.values[fieldName]}
        editable={!value}
        onChangeText={form.handleChange(fieldName)}
        onFocus={() => setFocused(true)}
        onBlur={blur}
        style={{
          height,
          paddingHorizontal: 12,
          paddingVertical: 8,
          borderWidth: 1,
          borderRadius: 5,
          borderColor: error ? inks.red : isFocused ? accent : colors.color7,
          backgroundColor: value ? colors.color8 : 'transparent',
        }}
      />
    </FormField>
  );
}
