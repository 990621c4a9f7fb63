import { View } from 'react-native';

import { Text } from '@/components/base/Text';
import { CustomTextBox } from '@/components/forms/CustomTextBox';
import { FieldRow } from '@/components/forms/FormField';
import { LocalNumberField } from '@/components/forms/LocalNumberField';
import { PickerComponent } from '@/components/forms/PickerComponent';
import { updateTempDeliveryAddress } from '@/store/mobileLines/checkout/registerProfile';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { BillingAddressForm } from '@/utils/mobileOrder';
import { statePickerData } from '@/utils/pickers';
import { textboxValidator, validatePhoneNumber } from '@/utils/validators';

export function ManageAlternateContact() {
  const dispatch = useAppDispatch();
  const { tempDeliveryAddress, tempProfile } = useAppSelector((state) => state.accounts.registerProfile);
  const { contactNo } = tempProfile;
  return (
    <LocalNumberField
      labelText="ALTERNATE CONTACT NO."
      placeholder="+60 |  Alternate Contact No."
      maxDigits={10}
      digits={contactNo}
      onChangeDigits={(digits) => dispatch(updateTempDeliveryAddress(tempDeliveryAddress, { contactNo: digits }))}
      validTextState={!contactNo || validatePhoneNumber(contactNo)}
      errorText="Invalid format. Please check your mobile number"
    />
  );
}

function DeliveryDetails() {
  const dispatch = useAppDispatch();
  const { tempDeliveryAddress: address, tempProfile } = useAppSelector((state) => state.accounts.registerProfile);
  const { billAddr1, billCity, billPostcode, billState } = address;

  const change = (field: keyof BillingAddressForm) => (text: string) =>
    dispatch(updateTempDeliveryAddress({ ...address, [field]: text }, tempProfile));
  const box = (field: keyof BillingAddressForm, placeholder: string) => ({
    labelText: placeholder.toUpperCase(),
    placeholder,
    textBoxValue: address[field],
    onChangeText: change(field),
  });
  const states = statePickerData();
  // Billing names some states in its own way.
  const isListed = !billState || states.some(({ value }) => value === billState);

  return (
    <>
      <CustomTextBox {...box('billAddr1', 'Address Line 1')} validTextState={Boolean(billAddr1)} />
      <CustomTextBox {...box('billAddr2', 'Address Line 2')} />
      <FieldRow>
        <View style={{ flex: 1 }}>
          <CustomTextBox {...box('billCity', 'City')} validTextState={Boolean(billCity)} />
        </View>
        <View style={{ flex: 1 }}>
          <CustomTextBox
            {...box('billPostcode', 'Postcode')}
            keyboardType="number-pad"
            onChangeText={(text) => textboxValidator.isNumberPostcode(text) && change('billPostcode')(text)}
            validTextState={textboxValidator.isValidPostcode(billPostcode)}
          />
        </View>
      </FieldRow>
      <PickerComponent
        labelText="STATE"
        placeholder={{ label: 'State', value: '' }}
        data={isListed ? states : [...states, { label: billState, value: billState }]}
        selectedValue={billState}
        onValueChange={change('billState')}
      />
      <ManageAlternateContact />
    </>
  );
}

const note = { textSize: 'Description2' } as const;

const DeliveryNotes = () => (
  <View style={{ gap: 8 }}>
    <Text isBold type={{ textSize: 'Reference', textColor: 'grey' }}>
      DELIVERY NOTES
    </Text>
    <Text type={note}>
      <Text isBold type={note}>
        * FREE
      </Text>{' '}
      - No delivery charges imposed.
    </Text>
    <View style={{ gap: 2 }}>
      <Text isBold type={note}>
        * Estimated delivery
      </Text>
      <Text type={note}> - Within 7 working days for peninsular Malaysia.</Text>
      <Text type={note}> - Within 14 working days for East Malaysia.</Text>
    </View>
    <Text type={note}>* ID must be presented upon collection for verification purposes.</Text>
  </View>
);

export const ManageDeliveryAddress = () => (
  <>
    <DeliveryDetails />
    <DeliveryNotes />
  </>
);
