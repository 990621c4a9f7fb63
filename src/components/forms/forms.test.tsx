import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef, type ReactNode, useState } from 'react';
import { Button, type TextInput as PlainInput } from 'react-native';
import { Provider } from 'react-redux';
import { CustomTextBox } from '@/components/forms/CustomTextBox';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { LocalNumberField } from '@/components/forms/LocalNumberField';
import { CustomDropdownPicker } from '@/components/forms/pickers/CustomDropdownPicker';
import { PickerComponent } from '@/components/forms/pickers/PickerComponent';
import { TextInput } from '@/components/forms/TextInput';
import { useForm } from '@/components/forms/useForm';
import { toOptions } from '@/config/options';
import { freshStore } from '@/testing/openScreen';

const show = (children: ReactNode) => render(<Provider store={freshStore().store}>{children}</Provider>);

function Box(props: ComponentProps<typeof CustomTextBox>) {
  const [text, setText] = useState('');
  return <CustomTextBox labelText="EMAIL" textBoxValue={text} onChangeText={setText} {...props} />;
}

test('an invalid text box says that it is empty until the customer has been in it, and when they empty it again', () => {
  show(<Box validTextState={false} errorText="Invalid format" />);
  const box = screen.getByLabelText('EMAIL');
  expect(screen.getByText('Please fill up this field')).toBeTruthy();
  fireEvent(box, 'focus');
  fireEvent(box, 'blur');
  expect(screen.getByText('Invalid format')).toBeTruthy();
  fireEvent.changeText(box, 'a');
  fireEvent.changeText(box, '');
  expect(screen.getByText('Please fill up this field')).toBeTruthy();
});

test('a field that disappears while it has the focus closes the keyboard', () => {
  const ref = createRef<PlainInput>();
  const { unmount } = show(<TextInput ref={ref} />);
  const field = ref.current as PlainInput;
  jest.spyOn(field, 'isFocused').mockReturnValue(true);
  const blur = jest.spyOn(field, 'blur');
  unmount();
  expect(blur).toHaveBeenCalled();
});

test('an address loses the blank that phone keyboards leave behind it; a name keeps its own', () => {
  const change = jest.fn();
  show(
    <>
      <TextInput aria-label="E-mail" keyboardType="email-address" onChangeText={change} />
      <TextInput aria-label="Name" onChangeText={change} />
    </>,
  );
  fireEvent.changeText(screen.getByLabelText('E-mail'), 'a@example.com ');
  fireEvent.changeText(screen.getByLabelText('Name'), 'Aina ');
  expect(change.mock.calls).toEqual([['a@example.com'], ['Aina ']]);
});

test('the label gives its place to the text', () => {
  show(<Box placeholder="Your email" />);
  expect(screen.getByText('Your email', { includeHiddenElements: true })).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('EMAIL'), 'a');
  expect(screen.getByText('EMAIL', { includeHiddenElements: true })).toBeTruthy();
});

test.each([
  ['an invalid text can not be saved', { validTextState: false }, 0],
  ['unless the screen judges it itself', { validTextState: false, saveButtonAlwaysEnabled: true }, 1],
  ['a valid one can', {}, 1],
])('%s', (_name, props, times) => {
  const save = jest.fn();
  show(<Box textBoxEditSave={save} {...props} />);
  fireEvent.press(screen.getByText('SAVE'));
  expect(save).toHaveBeenCalledTimes(times);
});

test('a code can be asked for again when two minutes have passed, and no more once it is verified', () => {
  jest.useFakeTimers();
  const finished = jest.fn();
  const tac = { requestTac: jest.fn(), onCountdownFinish: finished };
  const { rerender } = show(<Box {...tac} showCountDownTimer />);
  expect(screen.getByText('02:00')).toBeTruthy();
  expect(screen.queryByText('REQUEST TAC')).toBeNull();
  act(() => jest.advanceTimersByTime(119_000));
  expect(screen.getByText('00:01')).toBeTruthy();
  expect(finished).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(5_000));
  expect(finished).toHaveBeenCalledTimes(1);

  const { store } = freshStore();
  rerender(<Provider store={store}>{<Box {...tac} />}</Provider>);
  expect(screen.getByText('REQUEST TAC')).toBeTruthy();
  rerender(<Provider store={store}>{<Box {...tac} verified />}</Provider>);
  expect(screen.queryByText('REQUEST TAC')).toBeNull();
  jest.useRealTimers();
});

test('a choice is made from a list, where the placeholder takes it back', () => {
  const choose = jest.fn();
  const states = toOptions(['Johor', 'Sabah']);
  const placeholder = { label: 'Select State', value: '' };
  show(<PickerComponent data={states} placeholder={placeholder} selectedValue="Johor" onValueChange={choose} />);
  const choices = ['Sabah', 'Select State'];
  for (const choice of choices) {
    fireEvent.press(screen.getByRole('combobox'));
    fireEvent.press(screen.getByRole('radio', { name: choice }));
    expect(screen.queryByRole('radio')).toBeNull();
  }
  expect(choose.mock.calls).toEqual([
    ['Sabah', 1],
    ['', -1],
  ]);
});

test('a choice in the dropdown counts with "Done", and is forgotten with "Cancel"', () => {
  const confirm = jest.fn();
  show(
    <CustomDropdownPicker
      pickerDataList={['Johor', 'Kedah', 'Sabah']}
      selectedPickerState="Kedah"
      onPickerConfirm={confirm}
    />,
  );
  for (const presses of [['Johor', 'Cancel'], ['Done'], ['Sabah', 'Done']]) {
    fireEvent.press(screen.getByRole('combobox'));
    for (const text of presses) fireEvent.press(screen.getByText(text));
  }
  expect(confirm.mock.calls).toEqual([
    [['Kedah'], [1]],
    [['Sabah'], [2]],
  ]);
});

test('a field of a form shows its error once the customer has been in it; a fixed value can not be edited', () => {
  const form = {
    values: { city: 'Ipoh', postcode: '' },
    errors: { city: 'Wrong city', postcode: 'Wrong postcode' },
    touched: { city: false, postcode: true },
    handleChange: () => jest.fn(),
    handleBlur: () => jest.fn(),
  };
  show(
    <>
      <FormBoundTextBox form={form} fieldName="city" value="Johor Bahru" />
      <FormBoundTextBox form={form} fieldName="postcode" />
    </>,
  );
  expect(screen.getByText('Wrong postcode')).toBeTruthy();
  expect(screen.queryByText('Wrong city')).toBeNull();
  expect(screen.getByDisplayValue('Johor Bahru').props.editable).toBe(false);
});

function Order({ timing, onSend }: { timing?: Parameters<typeof useForm>[2]; onSend: (values: object) => void }) {
  const form = useForm(
    { name: '', city: '', isAgreed: false },
    ({ name, city }) => ({ name: name ? undefined : 'No name', city: city ? undefined : 'No city' }),
    timing,
  );
  return (
    <>
      <FormBoundTextBox form={form} fieldName="name" label="Name" />
      <FormBoundTextBox form={form} fieldName="city" label="City" />
      <Button title="AGREE" onPress={() => form.handleChange('isAgreed')(true)} />
      <Button title="SEND" onPress={form.handleSubmit(onSend)} />
    </>
  );
}

const messages = () => screen.queryAllByRole('alert').map((message) => message.props.children);

test.each([
  ['onceLeft', [], ['No name'], ['No name', 'No city']],
  ['atOnce', ['No name', 'No city'], ['No name', 'No city'], ['No name', 'No city']],
  ['onlyVisited', [], ['No name'], ['No name']],
] as const)('messages show %s, and only a valid form is sent', (timing, onChange, onBlur, onSubmit) => {
  const send = jest.fn();
  show(<Order timing={timing} onSend={send} />);
  fireEvent.press(screen.getByText('AGREE'));
  expect(messages()).toEqual(onChange);
  fireEvent(screen.getByLabelText('Name'), 'blur');
  expect(messages()).toEqual(onBlur);
  fireEvent.press(screen.getByText('SEND'));
  expect(messages()).toEqual(onSubmit);

  fireEvent.changeText(screen.getByLabelText('Name'), 'Aina');
  fireEvent.changeText(screen.getByLabelText('City'), 'Ipoh');
  fireEvent.press(screen.getByText('SEND'));
  expect(send.mock.calls).toEqual([[{ name: 'Aina', city: 'Ipoh', isAgreed: true }]]);
});

function Mobile() {
  const [digits, setDigits] = useState('12');
  return <LocalNumberField labelText="NUMBER" maxDigits={10} digits={digits} onChangeDigits={setDigits} />;
}

test.each([
  ['takes a digit', '+60 |  123', '123'],
  ['refuses a letter', '+60 |  12a', '12'],
  ['refuses a digit too many', '+60 |  12345678901', '12'],
  ['keeps its prefix', '+60 | 12', '12'],
  ['keeps the bar of its prefix', '+60   12', '12'],
  ['takes a number pasted behind the prefix', '+60 |  +60 11-2345 6789', '1123456789'],
  ['takes a number pasted over everything', '019-887 7665', '198877665'],
  ['takes a country code without a plus', '60198877665', '198877665'],
])('the box of a mobile number %s', (_name, reported, digits) => {
  show(<Mobile />);
  fireEvent.changeText(screen.getByLabelText('NUMBER'), reported);
  expect(screen.getByLabelText('NUMBER').props.value).toBe(`+60 |  ${digits}`);
});
