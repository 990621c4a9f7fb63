import { type FieldName, FormField } from '@/components/forms/FormField';
import { type Choice, PickerRectangle } from '@/components/forms/pickers/PickerComponent';
import type { FormState } from '@/components/forms/useForm';

interface Props<Name extends string> extends FieldName {
  form: FormState<NoInfer<Name>>;
  fieldName: Name;
  data: readonly Choice<string>[];
  /** Asks for a choice, and takes it back. */
  placeholder: string;
  /** Its message waits for a submit, and does not come up with the first change of another field. */
  waitsForSubmit?: boolean;
  disabled?: boolean;
}

/** A choice in a frame that belongs to one field of a form. */
export function FormBoundPicker<Name extends string>({
  form,
  fieldName,
  data,
  placeholder,
  label,
  isRequired,
  waitsForSubmit,
  disabled,
}: Props<Name>) {
  const chosen = form.values[fieldName];
  // What is chosen is always there, also before the list has come.
  const isListed = chosen === '' || data.some(({ value }) => value === chosen);
  const error = (!waitsForSubmit || form.touched[fieldName]) && form.errors[fieldName];
  return (
    <FormField label={label} isRequired={isRequired} error={error}>
      <PickerRectangle
        aria-label={label ?? placeholder}
        data={isListed ? data : [...data, { label: chosen, value: chosen }]}
        placeholder={{ label: placeholder, value: '' }}
        selectedValue={chosen}
        disabled={disabled}
        isWrong={Boolean(error)}
        onValueChange={form.handleChange(fieldName)}
      />
    </FormField>
  );
}
