import { View } from 'react-native';

import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { MissingLists, useAddressLists } from '@/components/forms/AddressFields';
import { CustomTextBox } from '@/components/forms/CustomTextBox';
import { FieldRow } from '@/components/forms/FormField';
import { PickerComponent } from '@/components/forms/pickers/PickerComponent';
import { type Messages, useForm } from '@/components/forms/useForm';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { toOptions } from '@/config/options';
import { navigate } from '@/routes/navigate';
import { addAddonDeliveryAddressList } from '@/store/addOns/setAddon';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { HIGH_RISE } from '@/utils/addresses';
import { textboxValidator as is } from '@/utils/validators';

const COUNTRY = 'MALAYSIA';
const MISSING = 'Please fill up this field';

const withoutBuilding = { floorNo: '', buildingName: '' };

const blank = {
  name: '',
  contactNo: '',
  email: '',
  propirty: '',
  unitNo: '',
  ...withoutBuilding,
  section: '',
  streetType: '',
  streetName: '',
  postcode: '',
  city: '',
  state: '',
  country: COUNTRY,
};

type Values = typeof blank;
type Name = keyof Values;

const formats: { [Field in Name]?: [isRight: (text: string) => boolean, message: string] } = {
  name: [is.isValidFullName, 'Please provide valid name'],
  contactNo: [is.isValidMobileNumber7, 'Invalid format. Phone no format is 01123456789'],
  email: [is.isValidEmail, 'Invalid format. Email format is name@example.com'],
  postcode: [is.isValidPostcode, 'Invalid format. Postcode format is 00000'],
};

function validate(values: Values): Messages<Values> {
  const messages: Messages<Values> = {};
  for (const name of Object.keys(blank) as Name[]) {
    if (name === 'section' || (name in withoutBuilding && values.propirty !== HIGH_RISE)) continue;
    const [isRight = is.isNotEmptyString, message = MISSING] = formats[name] ?? [];
    if (!isRight(values[name])) messages[name] = values[name] ? message : MISSING;
  }
  return messages;
}

/** Takes another address for the delivery of an add-on. It stands second at the checkout, in place of an earlier one. */
export function FormValidationAddress() {
  const dispatch = useAppDispatch();
  const lists = useAddressLists();
  const stored = useAppSelector((state) => state.addon.setAddon.adressList[1]);
  const form = useForm<Values>({ ...blank, ...stored }, validate, 'asTyped');
  const isHighRise = form.values.propirty === HIGH_RISE;

  const box = (name: Name, labelText: string, placeholder: string) => {
    const message = form.touched[name] ? form.errors[name] : undefined;
    const edit = { textBoxValue: form.values[name], onChangeText: form.handleChange(name) };
    return { ...edit, labelText, placeholder, validTextState: !message, errorText: message };
  };
  const picker = (name: Name, label: string) => ({
    placeholder: { label, value: '' },
    selectedValue: form.values[name],
    onValueChange: form.handleChange(name),
  });

  function save() {
    dispatch(addAddonDeliveryAddressList(isHighRise ? form.values : { ...form.values, ...withoutBuilding }));
    navigate('AddOnCheckout2');
  }

  return (
    <Container>
      <Header isSolid caption="Address" />
      <PageBody gap={2}>
        <MissingLists />
        <CustomTextBox {...box('name', 'RECIPIENT NAME', 'Enter Recipient Name')} />
        <CustomTextBox
          {...box('contactNo', 'CONTACT NUMBER', 'Enter Contact Number')}
          keyboardType="number-pad"
          maxLength={11}
        />
        <CustomTextBox {...box('email', 'EMAIL ADDRESS', 'Enter Email Address')} keyboardType="email-address" />
        <PickerComponent {...picker('propirty', 'Select Property')} data={lists.propertyType} />
        <CustomTextBox {...box('unitNo', 'UNIT NO', 'Unit No')} />
        {isHighRise && <CustomTextBox {...box('floorNo', 'FLOOR', 'Floor')} />}
        {isHighRise && <CustomTextBox {...box('buildingName', 'BUILDING NAME', 'Building Name')} />}
        <CustomTextBox {...box('section', 'SECTION NAME', 'Section Name (Optional)')} />
        <PickerComponent {...picker('streetType', 'Select Street Type')} data={lists.streetType} />
        <CustomTextBox {...box('streetName', 'STREET NAME', 'Street Name')} />
        <FieldRow>
          <View style={{ flex: 1 }}>
            <CustomTextBox {...box('postcode', 'POSTCODE', 'Enter Postcode')} keyboardType="number-pad" maxLength={5} />
          </View>
          <View style={{ flex: 1 }}>
            <CustomTextBox {...box('city', 'CITY', 'Enter City')} />
          </View>
        </FieldRow>
        <FieldRow>
          <View style={{ flex: 1 }}>
            <PickerComponent {...picker('state', 'Select State')} data={lists.stateType} />
          </View>
          <View style={{ flex: 1 }}>
            <PickerComponent
              aria-label="Country"
              data={toOptions([COUNTRY])}
              onValueChange={form.handleChange('country')}
            />
          </View>
        </FieldRow>
      </PageBody>
      <BottomActionButton content="SAVE" isInactive={!form.isValid} onPress={save} />
    </Container>
  );
}
