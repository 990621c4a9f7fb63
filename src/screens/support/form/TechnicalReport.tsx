/*
 * Lays out the questions about a failing mobile network: fixed choices as radio buttons, time and
 * date on wheel pickers, the rest as text boxes, and the place as an address. It keeps no state of
 * its own. Values come from the form it is given and go back through handleChange, called first
 * with a field's name and then with the new value. Selector draws the questions with fixed
 * choices, whose texts come from selectors in supportFields. That module also sets the starting
 * answers in emptyForm and decides in missingOf which address fields must be filled.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { Touchable } from '@/components/buttons/Touchable';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { FieldRow, FormField } from '@/components/forms/FormField';
import { FormBoundPicker } from '@/components/forms/pickers/FormBoundPicker';
import { inFrame } from '@/components/forms/pickers/PickerComponent';
import { DatePicker, TimePicker } from '@/components/forms/pickers/wheelPickers';
import { RadioButton } from '@/components/forms/RadioButton';
import type { Form } from '@/components/forms/useForm';
import type { SupportTexts } from '@/config/support/supportForm';
import { selectors } from '@/screens/support/form/supportFields';
import { statePickerData } from '@/utils/pickers';

interface Props {
  /**
   * Belongs to the caller, so the answers outlast this component when it leaves the screen. toSend
   * counts on that, since typed answers go out with other types of enquiry too.
   */
  form: Form<SupportTexts>;
}

/** What the engineers need to know of a failure of the mobile network. */
export const TechnicalReport = ({ form }: Props) => (
  <>
    <Selector form={form} fieldName="effectedService" label="Effected Service" />
    <FieldRow>
      <FormBoundTextBox form={form} fieldName="deviceModel" label="Device Model" />
    </FieldRow>
    <Selector form={form} fieldName="signalBar" label="Signal bar" />
    <Selector form={form} fieldName="networkIndicator" label="Network Indicator" />
    <Selector form={form} fieldName="environment" label="Environment" />
    <FieldRow>
      <FormField label="Failure Time">
        <TimePicker
          name="Failure Time"
          placeholder="Select time"
          pattern="h:mm A"
          field={inFrame}
          value={form.values.failureTime}
          onChange={form.handleChange('failureTime')}
        />
      </FormField>
      <FormField label="Failure Date">
        <DatePicker
          name="Failure Date"
          placeholder="Select date"
          pattern="DD-MM-YYYY"
          earliest={dayjs('2000-01-01')}
          latest={dayjs()}
          field={inFrame}
          value={form.values.failureDate}
          onChange={form.handleChange('failureDate')}
        />
      </FormField>
    </FieldRow>
    <FieldRow>
      <FormBoundTextBox form={form} fieldName="errorMessage" label="Error Message if Any" multiline height={80} />
    </FieldRow>
    <FieldRow>
      <FormField label="Location Details" isRequired>
        <View style={{ gap: 12 }}>
          <FieldRow>
            <FormBoundTextBox form={form} fieldName="addressLine1" placeholder="Address Line 1" />
            <FormBoundTextBox form={form} fieldName="addressLine2" placeholder="Address Line 2" />
          </FieldRow>
          <FieldRow>
            <FormBoundTextBox form={form} fieldName="addressLine3" placeholder="Address Line 3" />
            <FormBoundTextBox form={form} fieldName="city" placeholder="Town/City" />
          </FieldRow>
          <FieldRow>
            <FormBoundTextBox form={form} fieldName="postcode" placeholder="Postcode" />
            <FormBoundPicker form={form} fieldName="state" placeholder="Select State" data={statePickerData()} />
          </FieldRow>
        </View>
      </FormField>
    </FieldRow>
  </>
);

/**
 * fieldName has to be a key of selectors, so a new question needs an entry there before it can be
 * drawn. The text of a choice is at once its React key, its label and the stored value: pressing
 * Low under signalBar calls handleChange('signalBar')('Low'), and the comparison with form.values
 * then marks that row. Rewording a choice therefore changes what is sent, and two equal texts in
 * one list would clash as keys.
 */
const Selector = ({ form, fieldName, label }: Props & { fieldName: keyof typeof selectors; label: string }) => (
  <FieldRow>
    <FormField label={label}>
      <View role="radiogroup" aria-label={label} style={styles.choices}>
        {selectors[fieldName].map((choice) => (
          <Touchable
            key={choice}
            role="radio"
            aria-checked={choice === form.values[fieldName]}
            onPress={() => form.handleChange(fieldName)(choice)}
            style={styles.choice}
          >
            <RadioButton dot size={16} isSelected={choice === form.values[fieldName]} />
            <Text type={{ textSize: 'Description' }}>{choice}</Text>
          </Touchable>
        ))}
      </View>
    </FormField>
  </FieldRow>
);

/**
 * Choices that do not fit on one line wrap onto the next. minHeight keeps a row 36 high to press,
 * although its round button measures 16.
 */
const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
});
