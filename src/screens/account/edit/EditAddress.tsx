import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomGradientButton } from '@/components/BottomGradientButton';
import { CommonPage } from '@/components/CommonPage';
import { Container } from '@/components/Container';
import { FormBoundTextBox } from '@/components/FormBoundTextBox';
import { Header } from '@/components/Header';
import { PickerRectangle } from '@/components/PickerComponent';
import { ScrollView } from '@/components/ScrollView';
import { ContentTitle } from '@/components/separators';
import { Text } from '@/components/Text';
import { useForm } from '@/components/useForm';
import { toOptions } from '@/config/options';
import type { ListedValue } from '@/services/api/serviceApi';
import { currentEntry } from '@/store/accounts/accountInfoUtils';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { requestUpdateBillingAddress } from '@/store/accounts/billingProfile.requests';
import { type BillingAddress, HIGH_RISE } from '@/store/accounts/billingProfileChange';
import { getPropertyType, getStateType, getstreetType } from '@/store/addon/lovAddon.requests';
import { internetConnectionCheck } from '@/store/dialogBoxList';
import { useAppDispatch, useAppSelector } from '@/store/store';

type FieldName = keyof BillingAddress;

const addressOf = (entry: AccountListEntry): BillingAddress => ({
  buildingName: entry.BuildingName ?? '',
  propertyType: entry.FloorNumber ? HIGH_RISE : 'Landed',
  houseNo: entry.ApartmentNumber ?? '',
  floor: entry.FloorNumber ?? '',
  section: entry.Section ?? '',
  street: entry.StreetName ?? '',
  streetType: entry.StreetType ?? '',
  postcode: entry.PostalCode ?? '',
  city: entry.City ?? '',
  state: entry.State ?? '',
});

/** The fields that have to be filled, with what they say when they are not. */
const required: Partial<BillingAddress> = {
  propertyType: 'Please select this field',
  houseNo: 'Please insert this field',
  street: 'Please insert this field',
  streetType: 'Please insert this field',
  postcode: 'Please insert this field',
  city: 'Please insert this field',
  state: 'Please insert this field',
};

const missing = (address: BillingAddress): Partial<BillingAddress> =>
  Object.fromEntries(Object.entries(required).filter(([name]) => address[name as FieldName] === ''));

/** Where the bills of the open account are sent by post. */
export function EditAddress() {
  const entry = useAppSelector(currentEntry);
  return (
    <Container>
      <Header />
      {entry ? <AddressForm entry={entry} /> : <CommonPage pageType="isEmptyPage" type="Layout" />}
    </Container>
  );
}

function AddressForm({ entry }: { entry: AccountListEntry }) {
  const dispatch = useAppDispatch();
  const lists = useAppSelector((state) => state.addon.lovAddon);
  const form = useForm(addressOf(entry), missing);
  const isHighRise = form.values.propertyType === HIGH_RISE;

  useEffect(() => {
    for (const load of [getPropertyType, getStateType, getstreetType]) void dispatch(load());
  }, [dispatch]);

  const text = (name: FieldName, label: string, placeholder: string, keyboardType?: 'number-pad') => (
    <Labelled label={label} isRequired={name in required}>
      <FormBoundTextBox
        form={form}
        fieldName={name}
        aria-label={label}
        placeholder={placeholder}
        keyboardType={keyboardType}
      />
    </Labelled>
  );
  const choice = (name: FieldName, label: string, placeholder: string, list: ListedValue[]) => (
    <Labelled label={label} isRequired={name in required} error={form.errors[name]}>
      <PickerRectangle
        aria-label={label}
        data={offered(list, form.values[name])}
        placeholder={{ label: placeholder, value: '' }}
        selectedValue={form.values[name]}
        onValueChange={form.handleChange(name)}
      />
    </Labelled>
  );
  const save = form.handleSubmit(
    (address) => void internetConnectionCheck(() => void dispatch(requestUpdateBillingAddress(entry, address))),
  );

  return (
    <ScrollView contentContainerStyle={styles.form}>
      <ContentTitle text="Edit Billing Address" />
      {text('buildingName', 'BUILDING NAME', 'eg: Apartment Sastria')}
      <View style={styles.row}>
        {choice(
          'propertyType',
          'BUILDING TYPE',
          'Select Building Type',
          // Nobody lives in one.
          lists.propertyType.filter(({ value }) => value !== 'P.O.Box'),
        )}
        {text('houseNo', 'UNIT NO', 'eg: B-11-02')}
      </View>
      {isHighRise && (
        <View style={styles.row}>
          {text('floor', 'FLOOR NUMBER', 'eg: 21', 'number-pad')}
          {text('section', 'SECTION', 'eg: Seksyen 13')}
        </View>
      )}
      <View style={styles.row}>
        {text('street', 'STREET', 'eg: jalan')}
        {choice('streetType', 'STREET TYPE', 'Select Street', lists.streetType)}
      </View>
      <View style={styles.row}>
        {text('postcode', 'POSTCODE', 'eg: 00000', 'number-pad')}
        {text('city', 'CITY', 'eg: City')}
      </View>
      {choice('state', 'STATE', 'Select State', lists.stateType)}
      <BottomGradientButton title="Save" onPress={save} style={styles.button} />
    </ScrollView>
  );
}

/** What is chosen is always there, also before the list has come. */
const offered = (list: ListedValue[], chosen: string) =>
  toOptions([...new Set([...list.map(({ value }) => value), chosen])].filter(Boolean));

interface LabelledProps {
  label: string;
  isRequired: boolean;
  error?: string;
  children: ReactNode;
}

const Labelled = ({ label, isRequired, error, children }: LabelledProps) => (
  <View style={styles.field}>
    <Text aria-hidden isBold type={{ textSize: 'Reference', textColor: 'grey' }}>
      {label}
      {isRequired && <Text type={{ textSize: 'Reference', textColor: 'red' }}> *</Text>}
    </Text>
    {children}
    {error && (
      <Text role="alert" type={{ textColor: 'red' }}>
        {error}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  form: { gap: 18, padding: 20, paddingBottom: 40 },
  row: { flexDirection: 'row', gap: 14 },
  field: { flex: 1, gap: 6 },
  button: { marginTop: 12 },
});
