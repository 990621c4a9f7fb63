import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { TextInput as PlainInput, TextInputProps } from 'react-native';
import { useTheme } from '@/components/base/useTheme';
import { Field } from '@/components/forms/Field';
import { TextInput } from '@/components/forms/TextInput';
import { SideControls, type TextBoxControls } from '@/components/forms/textBoxControls';

type InputProps =
  | 'onFocus'
  | 'editable'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'textContentType'
  | 'autoComplete'
  | 'aria-label';

interface Props extends Pick<TextInputProps, InputProps>, TextBoxControls {
  textBoxValue?: string;
  onChangeText?: (text: string) => void;
  labelText?: string;
  /** Stands in the place of the text while there is none, and the box is not in use. */
  placeholder?: string;
  /** The box never judges its text: the screen does. */
  validTextState?: boolean;
  errorText?: string;
  emptyErrorText?: string;
  errorTextColor?: string;
  borderBottomColor?: string;
  mandatoryTextBox?: boolean;
  textBoxHeight?: number;
}

/** The text box of most forms: a label that makes room for the text, a rule, and a line for what is wrong. */
export function CustomTextBox(props: Props) {
  const { inks } = useTheme();
  const {
    textBoxValue,
    onChangeText,
    labelText,
    placeholder,
    validTextState: isValid = true,
    errorText,
    emptyErrorText = 'Please fill up this field',
    errorTextColor = inks.red,
    borderBottomColor = '#c4c4c4',
    mandatoryTextBox = true,
    textBoxHeight,
    editable = true,
    onFocus,
    keyboardType,
    textContentType,
    autoComplete,
    maxLength = 60,
    multiline,
  } = props;
  const [isFocused, setFocused] = useState(false);
  const [countsAsEmpty, setCountsAsEmpty] = useState(true);
  const input = useRef<ComponentRef<typeof PlainInput>>(null);
  const isBeingEdited = editable && props.textBoxEditSave !== undefined;
  const isInUse = isFocused || textBoxValue !== '';

  useEffect(() => {
    // "EDIT" leads straight into the text.
    if (isBeingEdited) input.current?.focus();
  }, [isBeingEdited]);

  return (
    <Field
      label={labelText}
      placeholder={labelText && (placeholder ?? labelText)}
      inset={props.imageOnRight && 40}
      hasValue={isInUse}
      height={textBoxHeight}
      ruleColor={isValid ? borderBottomColor : errorTextColor}
      ruleWidth={isFocused ? 2 : 1}
      message={mandatoryTextBox && !isValid ? (countsAsEmpty && !textBoxValue ? emptyErrorText : errorText) : undefined}
      messageColor={errorTextColor}
    >
      <TextInput
        ref={input}
        aria-label={props['aria-label'] ?? labelText ?? placeholder}
        value={textBoxValue}
        placeholder={labelText ? undefined : placeholder}
        editable={editable}
        keyboardType={keyboardType}
        textContentType={textContentType}
        autoComplete={autoComplete}
        maxLength={maxLength}
        multiline={multiline}
        returnKeyType="done"
        onChangeText={(text) => {
          onChangeText?.(text);
          setCountsAsEmpty(text === '');
        }}
        onFocus={(event) => {
          onFocus?.(event);
          setFocused(true);
          setCountsAsEmpty(false);
        }}
        onBlur={() => setFocused(false)}
        style={{ flex: 1, alignSelf: 'stretch', paddingTop: 14, paddingBottom: 2, paddingHorizontal: 0, fontSize: 14 }}
      />
      <SideControls {...props} editable={editable} isValid={isValid} isInUse={isInUse} />
    </Field>
  );
}
