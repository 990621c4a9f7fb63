import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelValue } from '@/components/base/LabelValue';
import { ContentTitle } from '@/components/base/separators';
import { Text, useTextScale } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { type Consent, Consents } from '@/components/forms/Consents';
import { CustomTextBox } from '@/components/forms/CustomTextBox';
import { RadioButtonBox } from '@/components/forms/RadioButton';
import { PageBody } from '@/components/page/PageBody';
import type { AccountCard } from '@/store/accounts/accountUtils';
import type { ContactTime, Wishes } from '@/store/accounts/plan/changePlanUtils';
import { useAppSelector } from '@/store/store';
import { sensitiveData } from '@/utils/secrets/masks';

const contactTimes = { AM: 'Morning', PM: 'Afternoon' } satisfies Record<ContactTime, string>;

interface Props {
  account: AccountCard;
  consents: Consent[];
  onSubmit: (wishes: Wishes) => void;
}

/** The last step of a request for another plan: how the staff can reach the customer, and what they agree to. */
export function PlanRequestForm({ account: { email, phone }, consents, onSubmit }: Props) {
  // A failed request empties the state.
  const [{ salutation }] = useState(useAppSelector((state) => state.accounts.changePlan));
  const [secondaryMobileNumber, setSecondaryMobileNumber] = useState('');
  const [preferredContactTime, setPreferredContactTime] = useState<ContactTime>();
  const [given, setGiven] = useState<number[]>([]);

  const submit = () => preferredContactTime && onSubmit({ salutation, secondaryMobileNumber, preferredContactTime });
  return (
    <>
      <PageBody>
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
      </PageBody>
      <BottomActionButton
        content="SUBMIT"
        isInactive={!preferredContactTime || given.length < consents.length}
        onPress={submit}
      />
    </>
  );
}

function ContactTimes({ chosen, onChoose }: { chosen?: ContactTime; onChoose: (time: ContactTime) => void }) {
  // With a larger text they stand one below the other.
  const minWidth = 150 * useTextScale();
  return (
    <View role="radiogroup" aria-label="Preferred Contact Time">
      <Text isBold type={{ textSize: 'Description' }}>
        Preferred Contact Time
      </Text>
      <View style={styles.times}>
        {Object.entries(contactTimes).map(([time, name]) => (
          <View key={time} style={{ flex: 1, minWidth }}>
            <RadioButtonBox name={name} isSelected={time === chosen} onPress={() => onChoose(time as ContactTime)} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -5, marginTop: 4 },
});
