import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ServicePage } from '@/components/accounts/ServicePage';
import { Rule, RuledSection } from '@/components/base/Section';
import { ContentTitle, SubTitleSeparator } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { type Consent, Consents } from '@/components/forms/Consents';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { FieldRow, FormField } from '@/components/forms/FormField';
import { useForm } from '@/components/forms/useForm';
import { PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { URL } from '@/config/backEnd/url';
import { navigate } from '@/routes/navigate';
import { stillOffered } from '@/screens/support/relocation/installationDays';
import { idText, relocationFields } from '@/screens/support/relocation/relocationFields';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { MovingHome } from '@/store/support/movingHome';
import { requestRelocation } from '@/store/support/movingHome.requests';
import { phoneNumber } from '@/utils/validators';

const terms: Consent = [
  'By submitting this form, I have read and agree with ',
  { text: "Orbel's Privacy Policy", uri: URL.drupal.orbelPrivacyNotice, caption: "Orbel's Privacy Notice" },
  ' and the ',
  { text: 'Terms and Conditions', uri: URL.drupal.orbelGeneralTnC, caption: 'General Terms & Conditions of zelvo' },
  ' of the product offerings.',
];

function checkNumber({ secondNumber }: { secondNumber: string }) {
  const { isValid, message } = phoneNumber(secondNumber);
  return { secondNumber: isValid ? undefined : message };
}

function ReadOnly({ label, value }: { label: string; value?: string | null }) {
  const { colors } = useTheme();
  return (
    <FieldRow>
      <FormField label={label}>
        <View
          accessible
          role="group"
          aria-label={`${label}: ${value ?? ''}`}
          style={[styles.box, { backgroundColor: colors.color8 }]}
        >
          <Text type={{ textSize: 'Description' }}>{value}</Text>
        </View>
      </FormField>
    </FieldRow>
  );
}

/** All that a relocation request says, to be checked before it goes out. */
export function ReviewRelocationRequest() {
  // It keeps what it was opened with: a failure empties the state while the page still shows.
  const [move] = useState(useAppSelector(({ accounts }) => accounts.movingHome));
  return (
    <ServicePage>
      {(selection) =>
        move.preferredTime ? (
          <Review selection={selection} move={move} />
        ) : (
          <CommonPage pageType="isEmptyPage" type="Layout" />
        )
      }
    </ServicePage>
  );
}

function Review({ selection, move }: { selection: ServiceSelection; move: MovingHome }) {
  const dispatch = useAppDispatch();
  const email = useAppSelector(({ persist }) => persist.profile.email);
  // Its message only marks the field: the number goes out as it was typed.
  const form = useForm({ secondNumber: '' }, checkNumber, 'atOnce');
  const [given, setGiven] = useState<number[]>([]);
  const isAgreed = given.length > 0;
  const fields = relocationFields(selection, move, { email, ...form.values });

  async function submit() {
    if (!isAgreed) return;
    if (![move.preferredDate, move.alternativeDate].every(stillOffered)) return navigate('RelocationDate');
    const response = await dispatch(requestRelocation(fields));
    if (response) navigate('StatusRelocationRequest', response);
  }

  return (
    <>
      <PageBody>
        <ContentTitle
          text="Review Relocation Request"
          description="Please review your application and check on the Terms and Condition before submit."
        />
        <Rule />
        <View style={{ gap: 12 }}>
          <SubTitleSeparator isFlush header="Customer Information" />
          <ReadOnly label="ZELVO ACCOUNT NO" value={fields.BillingAccountNo} />
          <ReadOnly label="PLAN NAME" value={fields.CurrentPlan} />
          <ReadOnly label="ID NUMBER" value={idText(selection.acctObj)} />
          <ReadOnly label="CURRENT ADDRESS" value={fields.CurrentServiceAddress} />
          <ReadOnly label="MOBILE NUMBER" value={fields.MobileNumber} />
          <FieldRow>
            <FormBoundTextBox
              form={form}
              fieldName="secondNumber"
              label="SECONDARY MOBILE NUMBER"
              placeholder="Mobile No.(eg:01123456789)"
              keyboardType="number-pad"
            />
          </FieldRow>
          <ReadOnly label="NEW ADDRESS" value={fields.NewServiceAddressType} />
          <ReadOnly label="PREFERRED INSTALLATION DATE TIME" value={fields.PreferredAppointment} />
          <ReadOnly label="ALTERNATIVE INSTALLATION DATE TIME" value={fields.AlternativeAppointment} />
        </View>
        <RuledSection title="Terms & Conditions" style={{ gap: 4 }}>
          <Consents consents={[terms]} given={given} onChange={setGiven} />
        </RuledSection>
      </PageBody>
      <BottomGradientButton title="Submit" type={isAgreed ? 'Solid' : 'Disabled'} onPress={() => void submit()} />
    </>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 12, paddingVertical: 10, borderRadius: 5 },
});
