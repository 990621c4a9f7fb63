/*
 * Shows a chosen text in a field and opens a sheet with a wheel when that field is pressed. The
 * wheel moves only a draft position held in this component. Done hands the draft to the parent
 * through onPickerConfirm, while Cancel and closing the sheet leave the parent's value as it was.
 * The parent owns the value: the field shows a new one only once it comes back in
 * selectedPickerState.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Field } from '@/components/Field';
import { Glyph } from '@/components/Glyph';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';
import { Wheel } from '@/components/Wheel';

interface Props {
  pickerDataList: readonly string[];
  pickerClickedTitle?: string;
  /**
   * Shown as it stands, but the wheel opens on it only if it equals an entry of the list exactly.
   */
  selectedPickerState: string;
  /** Gets what was chosen and its position, each in a list. */
  onPickerConfirm: (values: string[], indexes: number[]) => void;
  labelText?: string;
  placeholderText?: string;
  disabled?: boolean;
}

/** A field whose value is chosen on a wheel. */
export function CustomDropdownPicker({
  pickerDataList,
  pickerClickedTitle = 'Selection',
  selectedPickerState,
  onPickerConfirm,
  labelText,
  placeholderText = 'selection',
  disabled,
}: Props) {
  const { accent, colors } = useTheme();
  const [isOpen, setOpen] = useState(false);
  // The draft: where the wheel stands, not what the parent holds.
  const [at, setAt] = useState(0);

  const open = () => {
    // Each opening starts from the parent's value, so a draft left by Cancel is forgotten. For 'C'
    // in ['A', 'B', 'C'] that is 2; a text that isn't in the list gives -1, which is raised to 0,
    // the first entry.
    setAt(Math.max(0, pickerDataList.indexOf(selectedPickerState)));
    setOpen(true);
  };
  const confirm = () => {
    setOpen(false);
    // Read from the full list, because the wheel gets its texts cut to 20 characters.
    onPickerConfirm([pickerDataList[at] ?? ''], [at]);
  };

  return (
    <>
      <Touchable
        role="combobox"
        aria-label={labelText ?? placeholderText}
        aria-valuetext={selectedPickerState}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
      >
        <Field
          label={labelText}
          placeholder={placeholderText}
          hasValue={selectedPickerState !== ''}
          ruleColor="#777777"
        >
          <Text
            numberOfLines={1}
            style={{
              flex: 1,
              marginBottom: 5,
              fontSize: 14,
              color: disabled ? colors.textInputTextColor : colors.textInputTextEditColor,
            }}
          >
            {selectedPickerState}
          </Text>
          <Glyph
            name="feather:chevron-down"
            size={18}
            color={disabled ? '#BBBBBB' : accent}
            style={{ marginBottom: 5 }}
          />
        </Field>
      </Touchable>
      {isOpen && (
        <Sheet title={pickerClickedTitle} onClose={() => setOpen(false)}>
          <Wheel items={pickerDataList.map((text) => text.slice(0, 20))} at={at} onChange={setAt} />
          <View style={{ flexDirection: 'row', justifyContent: 'flex-end', padding: 12 }}>
            <Button type="Outline" onPress={() => setOpen(false)}>
              Cancel
            </Button>
            <Button onPress={confirm}>Done</Button>
          </View>
        </Sheet>
      )}
    </>
  );
}
