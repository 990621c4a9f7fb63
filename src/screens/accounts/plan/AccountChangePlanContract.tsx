import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelValue } from '@/components/base/LabelValue';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Consents } from '@/components/forms/Consents';
import { CustomTextBox } from '@/components/forms/CustomTextBox';
import { RadioButtonBox } from '@/components/forms/RadioButton';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { requestConsents } from '@/screens/accounts/plan/consents';
import { PlanPage } from '@/screens/accounts/plan/PlanPage';
import type { ChangePlanProduct } from '@/services/types/changePlan';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { requestChangePlan } from '@/store/accounts/plan/changePlan.requests';
import { type ContactTime, toLead } from '@/store/accounts/plan/changePlanUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';
import { sensitiveData } from '@/utils/masks';

const contactTimes = { AM: 'Morning', PM: 'Afternoon' } satisfies Record<ContactTime, string>;

/** Where a customer says how the staff can reach them, agrees, and sends the request for another plan. */
export const AccountChangePlanContract = () => (
  <PlanPage header={<Header isSolid caption="Change Plan" />}>
    {(selection, plan) => <Contract selection={selection} plan={plan} />}
  </PlanPage>
);

function Contract({ selection, plan }: { selection: ServiceSelection; plan: ChangePlanProduct }) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector((state) => state.persist.profile);
  const { salutation } = useAppSelector((state) => state.accounts.changePlan);
  const [secondaryMobileNumber, setSecondaryMobileNumber] = useState('');
  const [preferredContactTime, setPreferredContactTime] = useState<ContactTime>();
  const [given, setGiven] = useState<number[]>([]);
  const { email, phone } = selection.acctObj;
  const consents = requestConsents(plan);

  const submit = () => {
    if (!preferredContactTime) return;
    const wishes = { salutation, secondaryMobileNumber, preferredContactTime };
    logEvent('A76', { info: plan.id });
    void internetConnectionCheck(() => void dispatch(requestChangePlan(toLead(selection, plan, profile, wishes))));
  };
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <ContentTitle text="Contact Details" />
        <LabelValue label="Email Address">{sensitiveData(email, 'email')}</LabelValue>
        <LabelValue label="Mobile Number">{sensitiveData(phone, 'phoneNumber')}</LabelValue>
        <CustomTextBox
          labelText="Secondary Mobile Number (Optional)"
          placeholder="Secondary Mobile Number (Optional)"
          keyboardType="phone-pad"
          mandatoryTextBox={false}
          textBoxValue={secondaryMobileNumber}
          onChangeText={setSecondaryMobileNumber}
        />
        <ContactTimes chosen={preferredContactTime} onChoose={setPreferredContactTime} />
        <View>
          <Consents consents={consents} given={given} onChange={setGiven} />
        </View>
      </ScrollView>
      <BottomActionButton
        content="SUBMIT"
        isInactive={!preferredContactTime || given.length < consents.length}
        onPress={submit}
      />
    </>
  );
}

function ContactTimes({ chosen, onChoose }: { chosen?: ContactTime; onChoose: (time: ContactTime) => void }) {
  return (
    <View role="radiogroup" aria-label="Preferred Contact Time">
      <Text isBold type={{ textSize: 'Description' }}>
        Preferred Contact Time
      </Text>
      <View style={styles.times}>
        {Object.entries(contactTimes).map(([time, name]) => (
          <View key={time} style={{ flex: 1 }}>
            <RadioButtonBox name={name} isSelected={time === chosen} onPress={() => onChoose(time as ContactTime)} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 18, padding: 15, paddingBottom: 32 },
  times: { flexDirection: 'row', marginHorizontal: -5, marginTop: 4 },
});
