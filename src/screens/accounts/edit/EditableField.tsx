import { type ComponentProps, useState } from 'react';
import { useTheme } from '@/components/base/useTheme';
import { CustomTextBox } from '@/components/forms/CustomTextBox';
import type { EventId } from '@/config/analytics/events';
import type { ChangeOutcome } from '@/store/accounts/edit/billingProfile.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { dialogBoxList, internetConnectionCheck } from '@/store/ui/dialogBoxList';
import type { Check } from '@/utils/validators';

interface Props extends Pick<ComponentProps<typeof CustomTextBox>, 'labelText' | 'keyboardType' | 'maxLength'> {
  /** What the field begins with. */
  saved: string;
  /** Shows while the field is edited. */
  hint?: string;
  /** Shows when the check refuses the text. */
  errorText?: string;
  check?: (text: string) => Check;
  question: (text: string) => string;
  events: { edit: EventId<never>; confirm: EventId<never> };
  save: (text: string) => Promise<ChangeOutcome>;
}

/** A detail that is read until the customer presses "EDIT", and changes only after they have confirmed it. */
export function EditableField({ saved, hint, errorText, check, question, events, save, ...box }: Props) {
  const { inks } = useTheme();
  /** What was saved last: saving it again changes nothing. */
  const [shown, setShown] = useState(saved);
  /** What the customer is typing; nothing while the field is only read. */
  const [typed, setTyped] = useState<string>();
  const [isRefused, setRefused] = useState(false);
  const isEditing = typed !== undefined;

  const edit = () => {
    logEvent(events.edit);
    setTyped(shown);
  };
  const close = (text = shown) => {
    setShown(text);
    setTyped(undefined);
    setRefused(false);
  };
  const update = async (text: string) => {
    const outcome = await save(text);
    if (outcome !== 'notSent') close(outcome === 'saved' ? text : undefined);
  };
  const submit = (text: string) => {
    if (text.trim() !== '' && text === shown) {
      close(text);
    } else if (text.trim() === '' || check?.(text).isValid === false) {
      setRefused(true);
    } else {
      logEvent(events.confirm);
      const confirm = () => void internetConnectionCheck(() => void update(text));
      dialogBoxList('ACCOUNT_EDIT_CONFIRMATION', confirm, { bodyData: question(text) });
    }
  };

  return (
    <CustomTextBox
      {...box}
      textBoxValue={typed ?? shown}
      onChangeText={setTyped}
      editable={isEditing}
      textBoxEditSave={() => (isEditing ? submit(typed) : edit())}
      saveButtonAlwaysEnabled
      validTextState={hint ? !isEditing : !isRefused}
      errorText={hint ?? errorText}
      errorTextColor={hint && inks.grey}
    />
  );
}
