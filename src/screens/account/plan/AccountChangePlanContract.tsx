/*
 * Collects the last details of a plan change and sends the request. PlanPage hands the service
 * selection and the plan to the form, which keeps the optional second number, the contact time and
 * the given consents in local state and reads the salutation and the profile from the store. The
 * button stays inactive until a time is chosen and as many consents are given as the plan asks
 * for. On submit, toLead joins all of this into one lead, which is dispatched behind the
 * connection check.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomActionButton } from '@/components/BottomActionButton';
import { Consents } from '@/components/Consents';
import { CustomTextBox } from '@/components/CustomTextBox';
import { Header } from '@/components/Header';
import { LabelValue } from '@/components/LabelValue';
import { RadioButtonBox } from '@/components/RadioButton';
import { ScrollView } from '@/components/ScrollView';
import { ContentTitle } from '@/components/separators';
import { Text } from '@/components/Text';
import { requestConsents } from '@/screens/account/plan/consents';
import { PlanPage } from '@/screens/account/plan/PlanPage';
import type { ChangePlanProduct } from '@/services/changePlanTypes';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { requestChangePlan } from '@/store/accounts/changePlan.requests';
import { type ContactTime, toLead } from '@/store/accounts/changePlanUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { internetConnectionCheck } from '@/store/dialogBoxList';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { sensitiveData } from '@/utils/masks';

/**
 * The keys are what goes into the lead; the texts are only what the customer reads. Because of
 * satisfies, a ContactTime without a text here does not compile.
 */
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
  // Starts undefined, so no time is preselected and the customer has to pick one before the button
  // works.
  const [preferredContactTime, setPreferredContactTime] = useState<ContactTime>();
  // Only the length of this list is compared with the consents of the plan: with two consents
  // asked for, the button needs two entries here.
  const [given, setGiven] = useState<number[]>([]);
  const { email, phone } = selection.acctObj;
  const consents = requestConsents(plan);

  const submit = () => {
    // The button is already inactive without a time. The check also narrows the type, so that the
    // wishes carry a real ContactTime.
    if (!preferredContactTime) return;
    const wishes = { salutation, secondaryMobileNumber, preferredContactTime };
    // Logged on the tap itself, ahead of the connection check, so the event does not prove that a
    // request went out.
    logEvent('A76', { info: plan.id });
    // The lead is built inside the callback, so only when the check lets it run. Nothing here
    // waits for the outcome.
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

/**
 * Holds no state: the chosen time comes from the form, and a press goes back through onChoose.
 * Before the first press chosen is undefined and equals neither key, so both buttons are
 * unselected. Object.entries widens the keys to string, hence the cast.
 */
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
