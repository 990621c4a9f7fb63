import { StyleSheet, View } from 'react-native';

import { ServicePage } from '@/components/accounts/ServicePage';
import { Link } from '@/components/base/inlineText';
import { ContentTitle, SubTitleSeparator } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import {
  AddressFields,
  type AddressRows,
  addressFields as field,
  isHighRise,
  missingIn,
  withoutHidden,
} from '@/components/forms/AddressFields';
import { useForm } from '@/components/forms/useForm';
import { Facts } from '@/components/lists/Facts';
import { ScrollView } from '@/components/page/ScrollView';
import { URL } from '@/config/backEnd/url';
import { navigate } from '@/routes/navigate';
import { currentAddressText, idText } from '@/screens/support/relocation/relocationFields';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { useAppDispatch } from '@/store/store';
import { type RelocationAddress, setRelocationAddress } from '@/store/support/movingHome';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { HIGH_RISE } from '@/utils/addresses';

const blank: RelocationAddress = {
  propertyType: HIGH_RISE,
  houseNo: '',
  floor: '',
  section: '',
  buildingName: '',
  street: '',
  streetType: '',
  postcode: '',
  city: '',
  state: '',
};

const rows: AddressRows = [
  [field.propertyType],
  [field.houseNo],
  [field.floor, field.section],
  [{ ...field.buildingName, placeholder: 'eg: Sri Menara Alam', showsIf: isHighRise }],
  [field.street, { ...field.streetType, waitsForSubmit: true }],
  [field.postcode, field.city],
  [{ ...field.state, waitsForSubmit: true }],
];

/** The first step of a relocation: whose service moves, and where to. */
export const RelocationForm = () => <ServicePage>{(selection) => <NewAddress {...selection} />}</ServicePage>;

function NewAddress({ acctObj: account, serviceObj: service }: ServiceSelection) {
  const dispatch = useAppDispatch();
  const form = useForm(blank, missingIn(rows, 'Please fill in this field'));
  const next = form.handleSubmit((typed) => {
    dispatch(setRelocationAddress(withoutHidden(typed, rows)));
    navigate('RelocationDate');
  });

  return (
    <>
      <ScrollView contentContainerStyle={{ paddingBottom: 24 }}>
        <View style={styles.section}>
          <ContentTitle
            text="Relocation Request"
            description={
              <>
                Planning to move? Learn more about relocating your Zelvo service{' '}
                <Link isUnderlined onPress={() => void inAppBrowserService.open(URL.drupal.relocationMicrosite)}>
                  here
                </Link>
              </>
            }
          />
          <Text type={{ textSize: 'Description', textColor: 'grey' }}>
            Please verify your details below and fill in your new address.
          </Text>
        </View>
        <Facts
          title="Personal Information"
          facts={{
            'Zelvo Account No.': account.billingAccountNumber,
            'Plan Name': service.ProdPromName,
            'Full Name': account.billingName,
            'ID Number': idText(account),
            'Current Service Address': currentAddressText(service),
          }}
        />
        <SubTitleSeparator header="New Address" />
        <View style={styles.section}>
          <AddressFields form={form} rows={rows} />
        </View>
      </ScrollView>
      <BottomGradientButton title="Next" type={form.isValid ? 'Solid' : 'Disabled'} onPress={next} />
    </>
  );
}

const styles = StyleSheet.create({ section: { gap: 12, paddingHorizontal: 15, paddingVertical: 10 } });
