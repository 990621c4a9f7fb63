import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelValue, Value } from '@/components/base/LabelValue';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomLoadingButton } from '@/components/buttons/BottomGradientButton';
import { TextLink } from '@/components/buttons/TextLink';
import { Consents } from '@/components/forms/Consents';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { FieldRow, FormField } from '@/components/forms/FormField';
import { RadioRow } from '@/components/forms/RadioRow';
import { useForm } from '@/components/forms/useForm';
import { PageBody } from '@/components/page/PageBody';
import { URL } from '@/config/backEnd/url';
import { openAddress } from '@/platform/openAddress';
import { gamingConsents } from '@/screens/addOns/requests/consents';
import { FibreServicePage } from '@/screens/addOns/requests/FibreServicePage';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { serviceIdOf } from '@/store/accounts/plan/changePlanUtils';
import { type CloudGamingValues, cloudGamingFormSubmission } from '@/store/addOns/frel.requests';
import { useAppDispatch } from '@/store/store';
import { formatAddressData, formatAddressData2 } from '@/utils/addresses';

const valuesOf = (selection: ServiceSelection): CloudGamingValues => ({
  idType: selection.acctObj.idType ?? '',
  idNumber: selection.acctObj.idValue ?? '',
  customerName: selection.acctObj.billingName ?? '',
  billingAccountEmail: selection.acctObj.email ?? '',
  serviceLoginID: serviceIdOf(selection),
  servicePlanName: selection.serviceObj.ProdPromName ?? '',
  mobileNumber: selection.acctObj.phone ?? '',
  secondaryMobileNumber: '',
});

const validate = ({ mobileNumber }: CloudGamingValues) =>
  mobileNumber ? {} : { mobileNumber: 'Please fill in this field' };

/** Where a customer asks for cloud gaming on the current service, with or without a gamepad. */
export const CloudGamingForm = () => <FibreServicePage>{(selection) => <Request {...selection} />}</FibreServicePage>;

function Request(selection: ServiceSelection) {
  const dispatch = useAppDispatch();
  const form = useForm(valuesOf(selection), validate);
  const [hasGamepad, setHasGamepad] = useState(false);
  const [given, setGiven] = useState<number[]>([]);
  const { values } = form;
  const phoneField = { form, keyboardType: 'numeric', placeholder: 'eg: 0123456789' } as const;

  const submit = form.handleSubmit(() => {
    const address = hasGamepad ? formatAddressData2(selection.serviceObj) : '';
    void dispatch(cloudGamingFormSubmission(values, hasGamepad, address));
  });
  return (
    <>
      <PageBody>
        <Offer hasGamepad={hasGamepad} onGamepad={setHasGamepad} />
        <Fact label="SERVICE ID" value={values.serviceLoginID} />
        <Fact label="PLAN NAME" value={values.servicePlanName} />
        <SectionHeading style={{ marginTop: 8 }}>Personal Detail</SectionHeading>
        <FieldRow>
          <View style={{ flex: 1 }}>
            <Fact label="ID TYPE" value={values.idType} />
          </View>
          <View style={{ flex: 1 }}>
            <Fact label="ID NUMBER" value={values.idNumber} />
          </View>
        </FieldRow>
        <Fact label="NAME AS PER IC" value={values.customerName} />
        <Fact
          label="EMAIL ADDRESS"
          value={values.billingAccountEmail}
          note="This email address will be use to register your Blacknut cloud gaming"
        />
        <Fact
          label="DELIVERY ADDRESS (IF REQUIRED)"
          value={formatAddressData(selection.serviceObj)}
          note="Your Logitech F710 Wireless Gamepad (if any) will be delivered to this address"
        />
        <FieldRow>
          {selection.acctObj.phone ? (
            <FormField label="MOBILE NUMBER" isRequired>
              <Value>{values.mobileNumber}</Value>
            </FormField>
          ) : (
            <FormBoundTextBox {...phoneField} fieldName="mobileNumber" label="MOBILE NUMBER" isRequired />
          )}
        </FieldRow>
        <FieldRow>
          <FormBoundTextBox
            {...phoneField}
            fieldName="secondaryMobileNumber"
            label="SECONDARY MOBILE NUMBER (OPTIONAL)"
          />
        </FieldRow>
        <View>
          <Consents consents={gamingConsents} given={given} onChange={setGiven} />
        </View>
      </PageBody>
      <BottomLoadingButton label="Submit" disabled={given.length < gamingConsents.length} onPress={submit} />
    </>
  );
}

function Offer({ hasGamepad, onGamepad }: { hasGamepad: boolean; onGamepad: (hasGamepad: boolean) => void }) {
  const { tint } = useTheme();
  return (
    <>
      <View style={[styles.banner, { backgroundColor: tint }]}>
        <Text role="heading" isBold type={{ textSize: 'Headline' }} style={styles.centred}>
          {'Elevate Your Experience with\nZelvo Cloud Gaming'}
        </Text>
        <Text type={{ textSize: 'Description' }} style={[styles.centred, { lineHeight: 20 }]}>
          {
            'Discover the Blacknut cloud gaming and\nplay 500+ game title in one click!\nYou can also create up to 5 separate profile'
          }
        </Text>
        <Text isBold type={{ textSize: 'Description' }} style={styles.centred}>
          REGISTER HERE
        </Text>
      </View>
      <Fact
        label="CLOUD GAMING SUBSCRIPTION PLAN"
        value="Blacknut Cloud Gaming, RM35/month Subscription, Free 1 month waiver"
      />
      <Fact
        label="YOUR GAMING EXPERIENCE JUST GET BETTER WITH A GAMING CONTROLLER"
        value="Would you like to add Logitech F710 Wireless Gamepad? Only add RM9/month for 24 months."
      />
      <View style={{ marginVertical: -10 }}>
        <View role="radiogroup">
          <RadioRow title="Yes, please add." isSelected={hasGamepad} onPress={() => onGamepad(true)} />
          <RadioRow title="No, I'm not interested" isSelected={!hasGamepad} onPress={() => onGamepad(false)} />
        </View>
        <TextLink align="right" onPress={() => void openAddress(`${URL.drupalHostname}/cloud-gaming`)}>
          More Info
        </TextLink>
      </View>
    </>
  );
}

const Fact = ({ label, value, note }: { label: string; value: string; note?: string }) => (
  <LabelValue label={label}>
    <Value>{value}</Value>
    {note && <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>{note}</Text>}
  </LabelValue>
);

const styles = StyleSheet.create({
  banner: { gap: 10, paddingVertical: 18, paddingHorizontal: 8, borderRadius: 10 },
  centred: { textAlign: 'center' },
});
