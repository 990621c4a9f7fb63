import { View } from 'react-native';

import { ContentTitle } from '@/components/base/separators';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { AddressFields, type AddressRows, addressFields, missingIn } from '@/components/forms/AddressFields';
import { FieldRow, FormField } from '@/components/forms/FormField';
import { type Form, useForm } from '@/components/forms/useForm';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { useBackKey } from '@/routes/backKey';
import { goBack, navigate, useParams } from '@/routes/navigate';
import { AreaCoveredSignage } from '@/screens/broadbandSignUp/places/signs';
import type { InstallationAddress } from '@/services/types/premises';
import { logEvent } from '@/store/analytics/firebase.requests';
import { saveInstallationAddress } from '@/store/broadbandSignUp/places/address';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { HIGH_RISE, LANDED } from '@/utils/addresses';

const valuesOf = (stored: InstallationAddress | null) => ({
  propertyTypeVal: stored?.propertyTypeVal ?? '',
  houseNo: stored?.houseNo ?? '',
  floor: stored?.floor ?? '',
  block: stored?.block ?? '',
  building: stored?.building ?? '',
  streetType: '',
  street: stored?.street ?? '',
  section: stored?.section ?? '',
  postcode: stored?.postcode ?? '',
  city: stored?.city ?? '',
  state: stored?.state ?? '',
});

type Values = ReturnType<typeof valuesOf>;

const rows: AddressRows<keyof Values> = [
  [
    { fieldName: 'houseNo', label: 'HOUSE/UNIT NO', placeholder: 'eg: 1', isRequired: true },
    { fieldName: 'floor', label: 'Floor', placeholder: 'eg: 1', keyboardType: 'number-pad' },
    { fieldName: 'block', label: 'Block', placeholder: 'eg: A' },
  ],
  [{ fieldName: 'building', label: 'Building', placeholder: 'eg: Apartment' }],
  [{ ...addressFields.streetType, showsIf: ({ propertyTypeVal }) => propertyTypeVal === LANDED }],
  [addressFields.street, { fieldName: 'section', label: 'SECTION', placeholder: 'eg: section', isRequired: true }],
  [addressFields.postcode, addressFields.city],
  [addressFields.state],
];

const validate = (values: Values) => ({
  ...missingIn(rows, 'Please insert this field')(values),
  propertyTypeVal: values.propertyTypeVal ? undefined : 'Please select this field',
});

const purposes = {
  order: { heading: "Fill in this section if you can't find your address", note: '', button: 'Proceed' },
  waitList: {
    heading: 'Would you like to pledge or register under our waitlist?',
    note: 'Complete your application and we will update you via email',
    button: 'Proceed',
  },
  // Only a link leads to this one.
  delivery: {
    heading: 'Delivery Address',
    note: 'Items will be delivered to your doorstep 14 days after service installation',
    button: 'Save',
  },
};

function PropertyType({ form }: { form: Form<Values> }) {
  const listed = useAppSelector((state) => state.addon.lovAddon.propertyType);
  const types = listed.map(({ value }) => value).filter((type) => type === HIGH_RISE || type === LANDED);
  return (
    <FieldRow>
      <FormField label="PROPERTY TYPE" error={form.errors.propertyTypeVal}>
        <View role="radiogroup" aria-label="PROPERTY TYPE" style={{ flexDirection: 'row', gap: 10 }}>
          {types.map((type) => (
            <ButtonGradient
              key={type}
              role="radio"
              aria-checked={type === form.values.propertyTypeVal}
              type={type === form.values.propertyTypeVal ? 'Filter' : 'FilterWhite'}
              onPress={() => form.handleChange('propertyTypeVal')(type)}
              style={{ margin: 0, minWidth: 100, height: 40, borderRadius: 5, fontSize: 14 }}
            >
              {type}
            </ButtonGradient>
          ))}
        </View>
      </FormField>
    </FieldRow>
  );
}

/** The customer types an address that no search has found. */
export function TypedAddress() {
  const dispatch = useAppDispatch();
  const { isCheckCoverage, installationAddress, addressListFromSolr } = useAppSelector(
    (state) => state.ostraHome.address,
  );
  const form = useForm(valuesOf(installationAddress), validate);
  const isForInstallation = String(useParams('zelvoHomeDeliveryAddress')?.fromNearbyHouseScreen) === 'true';
  const purpose = isForInstallation ? (isCheckCoverage ? 'waitList' : 'order') : 'delivery';
  const { heading, note, button } = purposes[purpose];

  // Below lies a list without a house, which says that the area is covered.
  const isAfterEmptyList = isCheckCoverage && addressListFromSolr?.length === 0;
  useBackKey(() => navigate('GeoLocation'), isAfterEmptyList);

  function save({ streetType, ...typed }: Values) {
    if (!isForInstallation) return goBack();
    dispatch(saveInstallationAddress({ ...typed, ...(streetType && { streetType }), addressSource: 'UserInput' }));
    logEvent('QX05', { state: typed.state });
    logEvent('QX24');
    navigate(isCheckCoverage ? 'zelvoHomeMain' : 'zelvoHomeCustomerProfile');
  }

  return (
    <Container>
      <Header />
      <PageBody>
        {purpose === 'waitList' && (
          <AreaCoveredSignage isAreaCovered={false} caption={'Oh no! We have not reached your \narea yet'} />
        )}
        <ContentTitle text={heading} description={note || undefined} />
        <PropertyType form={form} />
        <AddressFields form={form} rows={rows} />
      </PageBody>
      <BottomActionButton content={button} onPress={form.handleSubmit(save)} />
    </Container>
  );
}
