import { type TextInputProps, View } from 'react-native';

import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { useTheme } from '@/components/useTheme';

/** What a screen keeps of its form, by the names of the fields. */
export interface FormState<Name extends string> {
  values: Record<Name, string>;
  errors: Partial<Record<Name, string>>;
  /** The fields that the customer has been in. */
  touched: Partial<Record<Name, boolean>>;
  handleChange: (name: Name) => (text: string) => void;
  handleBlur: (name: Name) => () => void;
}

interface Props<Name extends string>
  extends Pick<TextInputProps, 'placeholder' | 'keyboardType' | 'multiline' | 'aria-label'> {
  form: FormState<Name>;
  fieldName: NoInfer<Name>;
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
  placeholder,
  'aria-label': label = placeholder,
  ...rest
}: Props<Name>) {
  const { colors } = useTheme();
  const error = form.touched[fieldName] && form.errors[fieldName];
  return (
    <View>
      <TextInput
        {...rest}
        aria-label={label}
        placeholder={placeholder}
        placeholderTextColor="grey"
        value={value || form.values[fieldName]}
        editable={!value}
        onChangeText={form.handleChange(fieldName)}
        onBlur={form.handleBlur(fieldName)}
        style={{
          height,
          paddingHorizontal: 12,
          paddingVertical: 8,
          borderWidth: 0.8,
          borderRadius: 5,
          borderColor: error ? 'red' : colors.color7,
          color: value ? colors.color2 : colors.color1,
          backgroundColor: value ? colors.color8 : 'transparent',
        }}
      />
      {error && (
        <Text role="alert" type={{ textColor: 'red' }} style={{ marginTop: 4 }}>
          {error}
        </Text>
      )}
    </View>
  );
}
