import { View } from 'react-native';

import { Text } from '@/components/base/Text';
import { FieldRow } from '@/components/forms/FormField';
import { LocalNumberField } from '@/components/forms/LocalNumberField';
import { ChoiceField, type FieldProps, TextField } from '@/components/mobileLines/checkout/fields';
import { states } from '@/config/states';
import { updateTempDeliveryAddress } from '@/store/mobileLines/checkout/registerProfile';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { BillingAddressForm } from '@/utils/products/mobileOrder';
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
  const field = (key: keyof BillingAddressForm): FieldProps => ({
    value: address[key],
    onChange: (value) => dispatch(updateTempDeliveryAddress({ ...address, [key]: value }, tempProfile)),
  });
  return (
    <>
      <TextField name="Address Line 1" {...field('billAddr1')} isWrong={!address.billAddr1} />
      <TextField name="Address Line 2" {...field('billAddr2')} />
      <FieldRow>
        <View style={{ flex: 1 }}>
          <TextField name="City" {...field('billCity')} isWrong={!address.billCity} />
        </View>
        <View style={{ flex: 1 }}>
          <TextField
            name="Postcode"
            {...field('billPostcode')}
            takesDigits={textboxValidator.isNumberPostcode}
            isWrong={!textboxValidator.isValidPostcode(address.billPostcode)}
          />
        </View>
      </FieldRow>
      <ChoiceField name="State" options={states} {...field('billState')} />
      <ManageAlternateContact />
    </>
  );
}

const note = { textSize: 'Description2' } as const;

const DeliveryNotes = () => (
  <View style={{ gap: 8 }}>
    <Text type={{ ...note, textColor: 'grey' }}>DELIVERY NOTES</Text>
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
