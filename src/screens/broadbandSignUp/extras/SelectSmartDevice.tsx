import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionHeading } from '@/components/base/Section';
import { SeparatorLine } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useReflow } from '@/components/base/useReflow';
import { useTheme } from '@/components/base/useTheme';
import { FieldRow, FormField } from '@/components/forms/FormField';
import { FramedInput } from '@/components/forms/FramedInput';
import { RadioButton } from '@/components/forms/RadioButton';
import { cardOutset } from '@/components/page/PageBody';
import { ExtraPicker } from '@/screens/broadbandSignUp/extras/ExtraPicker';
import { logEvent } from '@/store/analytics/firebase.requests';
import { installationAddressLine } from '@/store/broadbandSignUp/homePlans';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { setAlternateContactNumber, setSelectedDevice } from '@/store/broadbandSignUp/ostraHome.actions';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The device of the order, which goes to the address of the installation. */
export function SelectSmartDevice() {
  const dispatch = useAppDispatch();
  const { rule } = useTheme();
  const { smartDeviceProducts, selectedSmartDevice } = useAppSelector(homeSignUpOf);
  const address = useAppSelector((state) => state.ostraHome.address.installationAddress);
  const [contactNumber, setContactNumber] = useState('');

  function confirm() {
    dispatch(setAlternateContactNumber(contactNumber));
    logEvent('QX13', { smartDeviceName: selectedSmartDevice?.deviceName });
  }

  return (
    <ExtraPicker
      title="Choose Smart Device"
      text={
        'Pair smart devices with your Zelvo Home plan with our easy\npayment plan for 24 months. Only applicable for one (1)\nSmart Device'
      }
      list={smartDeviceProducts}
      choice={selectedSmartDevice}
      knownBy="deviceId"
      select={setSelectedDevice}
      onConfirm={confirm}
    >
      <View style={styles.fullWidth}>
        <SeparatorLine />
      </View>
      <SectionHeading>Delivery Address</SectionHeading>
      <View style={[styles.address, rule]}>
        <Text type={{ textSize: 'Description' }} style={styles.line}>
          {installationAddressLine(address)}
        </Text>
        <RadioButton isSelected />
      </View>
      <FieldRow>
        <FormField label="Alternate Contact Number">
          <FramedInput
            aria-label="Alternate Contact Number"
            keyboardType="phone-pad"
            placeholder="601112345678"
            value={contactNumber}
            onChangeText={setContactNumber}
          />
        </FormField>
      </FieldRow>
      <ImportantNotes />
    </ExtraPicker>
  );
}

const notes = {
  Eligibility: 'For new customer with Malaysian ID holder.',
  Delivery:
    'Device will be delivered to your installation address within 14 business working days after you have paid the Advance payment for the device.',
  'Advance Payment':
    'A total of RM200 Advance Payment will be chargeable after\nZelvo installation. The amount will be offset in your first or\nsecond month bill, depending on bill cycle.',
};

function ImportantNotes() {
  const { tint } = useTheme();
  const reflow = useReflow();
  return (
    <View style={[styles.notes, { backgroundColor: tint }]}>
      <Text role="heading" isBold type={{ textSize: 'Description' }}>
        IMPORTANT NOTES
      </Text>
      {Object.entries(notes).map(([title, text]) => (
        <View key={title} style={styles.note}>
          <Text aria-hidden style={styles.bullet}>
            ⬤
          </Text>
          <View style={styles.line}>
            <Text isBold type={{ textSize: 'Description2' }}>
              {title}
            </Text>
            <Text type={{ textSize: 'SmallDescription' }}>{reflow(text)}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fullWidth: { marginHorizontal: -20 },
  address: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 16 },
  line: { flex: 1, gap: 2 },
  notes: { ...cardOutset, gap: 12, padding: 15, borderRadius: 10 },
  note: { flexDirection: 'row', gap: 8 },
  bullet: { fontSize: 6, lineHeight: 16 },
});
