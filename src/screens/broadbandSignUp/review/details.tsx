import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelValue, Value } from '@/components/base/LabelValue';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { ExpandNCollapse } from '@/components/lists/ExpandNCollapse';
import { navigate } from '@/routes/navigate';
import { installationAddressLine } from '@/store/broadbandSignUp/homePlans';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { useAppSelector } from '@/store/store';

// What the review and the confirmation tell of an order, beside its summary.

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <ExpandNCollapse title={title} textSize="SubHeadline">
      <View style={styles.facts}>{children}</View>
    </ExpandNCollapse>
  </View>
);

export function PersonalDetail() {
  const { guestUser, MobileNumber } = useAppSelector(homeSignUpOf);
  const profile = useAppSelector((state) => state.persist.profile);
  const told = (field: 'name' | 'email' | 'idType' | 'idValue') => guestUser[field] || profile[field] || '';
  return (
    <Section title="Personal Details">
      <LabelValue label="FULL NAME">{told('name')}</LabelValue>
      <LabelValue label="MOBILE NUMBER">{MobileNumber ?? ''}</LabelValue>
      <LabelValue label="EMAIL ADDRESS">{told('email')}</LabelValue>
      <LabelValue label="ID INFORMATION">{`${told('idType')}\n${told('idValue')}`}</LabelValue>
    </Section>
  );
}

const notes = [
  'You will be receving an email that confirm this installation appointment',
  'We will also send you a link to track your order and change appointment.',
];

export function InstallationDetail({ editInstallation = true }: { editInstallation?: boolean }) {
  const { installationSlots, selectedInstallationSlot } = useAppSelector(homeSignUpOf);
  const { installationAddress } = useAppSelector((state) => state.ostraHome.address);
  const isSending = useAppSelector((state) => state.ostraHome.order.isLoading);
  const slot = installationSlots?.[selectedInstallationSlot];
  return (
    <Section title="Installation Details">
      <LabelValue label="INSTALLATION ADDRESS">{installationAddressLine(installationAddress)}</LabelValue>
      <Row>
        <LabelValue label="INSTALLATION TIMEFRAME">
          <Value>{slot?.days}</Value>
          <Text type={{ textSize: 'Description' }}>{slot?.time}</Text>
        </LabelValue>
        {editInstallation && (
          <TextLink disabled={isSending} onPress={() => navigate('zelvoHomeInstallationTime')}>
            Edit
          </TextLink>
        )}
      </Row>
      {notes.map((note) => (
        <Text key={note} type={{ textSize: 'Description2', textColor: 'grey' }}>
          {note}
        </Text>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20, paddingVertical: 4 },
  facts: { gap: 12, paddingBottom: 12 },
});
