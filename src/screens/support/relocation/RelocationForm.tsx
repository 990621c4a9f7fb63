import { View } from 'react-native';
import { ServicePage } from '@/components/accounts/ServicePage';
import { Link } from '@/components/base/inlineText';
import { Rule, RuledSection } from '@/components/base/Section';
import { ContentTitle, Intro, SubTitleSeparator } from '@/components/base/separators';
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
import { PageBody } from '@/components/page/PageBody';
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
      <PageBody>
        <View style={{ gap: 12 }}>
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
          <Intro>Please verify your details below and fill in your new address.</Intro>
        </View>
        <Rule />
        <View style={{ gap: 12 }}>
          <SubTitleSeparator isFlush header="Personal Information" />
          <Facts
            facts={{
              'Zelvo Account No.': account.billingAccountNumber,
              'Plan Name': service.ProdPromName,
              'Full Name': account.billingName,
              'ID Number': idText(account),
              'Current Service Address': currentAddressText(service),
            }}
          />
        </View>
        <RuledSection title="New Address">
          <AddressFields form={form} rows={rows} />
        </RuledSection>
      </PageBody>
      <BottomGradientButton title="Next" type={form.isValid ? 'Solid' : 'Disabled'} onPress={next} />
    </>
  );
}
