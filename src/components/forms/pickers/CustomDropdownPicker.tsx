import { useState } from 'react';

import { CancelOrDone, Choices, onRule, Select } from '@/components/forms/pickers/PickerComponent';
import { toOptions } from '@/config/options';

interface Props {
  pickerDataList: readonly string[];
  pickerClickedTitle?: string;
  /** The empty text while nothing is chosen. */
  selectedPickerState: string;
  /** Has one value and one index. */
  onPickerConfirm: (values: [string], indexes: [number]) => void;
  labelText?: string;
  placeholderText?: string;
  disabled?: boolean;
}

/** A choice from a list that counts only with "Done". */
export function CustomDropdownPicker(props: Props) {
  const {
    pickerClickedTitle: title = 'Selection',
    selectedPickerState: chosen,
    labelText,
    placeholderText = 'selection',
  } = props;
  return (
    <Select
      name={labelText ?? title}
      title={title}
      text={chosen || placeholderText}
      isChosen={chosen !== ''}
      disabled={props.disabled}
      field={onRule(labelText)}
    >
      {(close) => <Popup {...props} pickerClickedTitle={title} close={close} />}
    </Select>
  );
}

function Popup({
  pickerDataList,
  pickerClickedTitle,
  selectedPickerState,
  onPickerConfirm,
  close,
}: Props & { close: () => void }) {
  const [index, setIndex] = useState(Math.max(0, pickerDataList.indexOf(selectedPickerState)));
  const choices = toOptions(pickerDataList);
  const chosen = choices[index];

  const confirm = () => {
    close();
    if (chosen) onPickerConfirm([chosen.value], [index]);
  };

  return (
    <>
      <Choices
        name={pickerClickedTitle}
        choices={choices}
        chosen={chosen}
        onChoose={(choice) => setIndex(choices.indexOf(choice))}
      />
      <CancelOrDone onCancel={close} onDone={confirm} />
    </>
  );
}
