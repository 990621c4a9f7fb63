import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { FieldRow, FormField } from '@/components/forms/FormField';
import { FramedInput } from '@/components/forms/FramedInput';
import { FormBoundPicker } from '@/components/forms/pickers/FormBoundPicker';
import { inFrame } from '@/components/forms/pickers/PickerComponent';
import { DatePicker } from '@/components/forms/pickers/wheelPickers';
import { idType } from '@/config/options';
import { type Applicant, EXAMPLE_EMAIL, idFormats } from '@/screens/broadbandSignUp/applicant/applicantRules';
import type { useApplicantForm } from '@/screens/broadbandSignUp/applicant/useApplicantForm';
import { useAppSelector } from '@/store/store';
import { countryPickerData } from '@/utils/pickers';

type Props = ReturnType<typeof useApplicantForm>;

const countries = countryPickerData();

export function ApplicantFields({ form, locks, phone }: Props) {
  const hasPassport = useAppSelector((state) => state.persist.profile.idType === 'Passport');
  const { values, touched } = form;
  const idHint = (touched.idValue ? idFormats[values.idType]?.hint : undefined) ?? 'eg: 000000-00-000000';

  const textBox = (fieldName: keyof Applicant, label: string, placeholder: string) => (
    <FieldRow>
      <FormBoundTextBox
        isRequired
        {...{ form, fieldName, label, placeholder }}
        keyboardType={fieldName === 'email' ? 'email-address' : undefined}
        value={locks[fieldName] ? values[fieldName] : undefined}
      />
    </FieldRow>
  );
  const picker = (
    fieldName: keyof Applicant,
    label: string,
    placeholder: string,
    data: ComponentProps<typeof FormBoundPicker>['data'],
  ) => (
    <FieldRow>
      <FormBoundPicker isRequired {...{ form, fieldName, label, placeholder, data }} disabled={locks[fieldName]} />
    </FieldRow>
  );

  return (
    <>
      {textBox('name', 'FULL NAME', 'Name as per ID')}
      {picker('idType', 'ID TYPE', 'Please select ID Type', idType)}
      {textBox('idValue', 'ID NUMBER', idHint)}
      {hasPassport && (
        <>
          {picker('country', 'COUNTRY OF ISSUE', 'Please select country of issue', countries)}
          <FieldRow>
            <FormField isRequired label="DATE OF BIRTH">
              <DatePicker
                name="DATE OF BIRTH"
                placeholder="Please select date of birth"
                field={inFrame}
                pattern="DD-MM-YYYY"
                earliest={dayjs(new Date(1900, 0, 1))}
                latest={dayjs().subtract(18, 'year')}
                value={values.date_of_birth}
                onChange={form.handleChange('date_of_birth')}
              />
            </FormField>
          </FieldRow>
        </>
      )}
      {textBox('email', 'EMAIL ADDRESS', EXAMPLE_EMAIL)}
      <PhoneField {...{ form, locks, phone }} />
    </>
  );
}

const PhoneField = ({ form: { values, errors }, locks, phone }: Props) => (
  <FieldRow>
    <FormField isRequired label="PHONE NUMBER" error={errors.phoneNumber}>
      <View>
        <FramedInput
          aria-label="PHONE NUMBER"
          placeholder="eg: 601110001000"
          keyboardType="number-pad"
          inset={80}
          value={values.phoneNumber}
          editable={!locks.phoneNumber}
          onChangeText={phone.type}
          isWrong={Boolean(errors.phoneNumber)}
        />
        <View style={styles.link}>
          {locks.phoneNumber && <TextLink onPress={phone.unlock}>Change</TextLink>}
          {phone.canVerify && <TextLink onPress={phone.verify}>Verify</TextLink>}
        </View>
      </View>
    </FormField>
  </FieldRow>
);

const styles = StyleSheet.create({
  link: { position: 'absolute', top: 0, right: 4, bottom: 0, justifyContent: 'center' },
});
