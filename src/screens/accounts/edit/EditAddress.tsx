import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContentTitle } from '@/components/base/separators';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { FormBoundPicker } from '@/components/forms/FormBoundPicker';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { useForm } from '@/components/forms/useForm';
import { CommonPage } from '@/components/page/CommonPage';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { toOptions } from '@/config/options';
import type { ListedValue } from '@/services/api/serviceApi';
import { currentEntry } from '@/store/accounts/accountInfoUtils';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { requestUpdateBillingAddress } from '@/store/accounts/edit/billingProfile.requests';
import { type BillingAddress, HIGH_RISE } from '@/store/accounts/edit/billingProfileChange';
import { getPropertyType, getStateType, getstreetType } from '@/store/addOns/lovAddon.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';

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

  const field = (fieldName: FieldName, label: string) => ({
    form,
    fieldName,
    label,
    isRequired: fieldName in required,
  });
  const listed = (list: ListedValue[]) => toOptions(list.map(({ value }) => value));
  const save = form.handleSubmit(
    (address) => void internetConnectionCheck(() => void dispatch(requestUpdateBillingAddress(entry, address))),
  );

  return (
    <PageBody>
      <ContentTitle text="Edit Billing Address" />
      <FormBoundTextBox {...field('buildingName', 'BUILDING NAME')} placeholder="eg: Apartment Sastria" />
      <View style={styles.row}>
        <FormBoundPicker
          {...field('propertyType', 'BUILDING TYPE')}
          placeholder="Select Building Type"
          // Nobody lives in one.
          data={listed(lists.propertyType.filter(({ value }) => value !== 'P.O.Box'))}
        />
        <FormBoundTextBox {...field('houseNo', 'UNIT NO')} placeholder="eg: B-11-02" />
      </View>
      {isHighRise && (
        <View style={styles.row}>
          <FormBoundTextBox {...field('floor', 'FLOOR NUMBER')} placeholder="eg: 21" keyboardType="number-pad" />
          <FormBoundTextBox {...field('section', 'SECTION')} placeholder="eg: Seksyen 13" />
        </View>
      )}
      <View style={styles.row}>
        <FormBoundTextBox {...field('street', 'STREET')} placeholder="eg: jalan" />
        <FormBoundPicker
          {...field('streetType', 'STREET TYPE')}
          placeholder="Select Street"
          data={listed(lists.streetType)}
        />
      </View>
      <View style={styles.row}>
        <FormBoundTextBox {...field('postcode', 'POSTCODE')} placeholder="eg: 00000" keyboardType="number-pad" />
        <FormBoundTextBox {...field('city', 'CITY')} placeholder="eg: City" />
      </View>
      <FormBoundPicker {...field('state', 'STATE')} placeholder="Select State" data={listed(lists.stateType)} />
      <BottomGradientButton title="Save" onPress={save} style={styles.button} />
    </PageBody>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 14 },
  button: { marginTop: 12 },
});
