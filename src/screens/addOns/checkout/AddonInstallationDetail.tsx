import { View } from 'react-native';

import { LabelValue } from '@/components/base/LabelValue';
import { Row } from '@/components/base/Row';
import { Spinkit } from '@/components/base/Spinkit';
import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { navigate } from '@/routes/navigate';
import { Note } from '@/screens/addOns/checkout/Note';
import { installationLine } from '@/screens/addOns/checkout/orderTexts';
import type { AddonDeliveryAddress } from '@/services/types/addOns';
import { slotPatterns } from '@/store/activity/appointmentSlotUtils';
import { confirmedSlot } from '@/store/addOns/setAddon';
import { useAppSelector } from '@/store/store';
import { readDate } from '@/utils/dates';

const openCalendar = () => navigate('ChangeAppointmentSelectDateAddon');

function InstallationTime() {
  const slot = useAppSelector(confirmedSlot);
  const { appointmentSlot, isLoadingAppointment } = useAppSelector((state) => state.addon.checkAddon);
  if (slot) {
    return (
      <>
        <Row style={{ marginBottom: 8 }}>
          <View style={{ flexShrink: 1, gap: 2 }}>
            <Text isBold type={{ textSize: 'Description' }}>
              {readDate(slot.date, slotPatterns.day)?.format('DD MMMM YYYY (dddd)')}
            </Text>
            <Text type={{ textSize: 'Description' }}>{`${slot.startTime} - ${slot.endTime}`}</Text>
          </View>
          <TextLink onPress={openCalendar}>Edit</TextLink>
        </Row>
        <Note>You will be receving an email that confirm this installation appointment</Note>
        <Note>We will also send you a link to track your order and change appointment.</Note>
      </>
    );
  }
  if (isLoadingAppointment) {
    return (
      <Row style={{ gap: 12, paddingVertical: 8 }}>
        <Note>Retrieving appointment slots, Please wait...</Note>
        <Spinkit size={18} />
      </Row>
    );
  }
  return appointmentSlot ? (
    <TextLink align="left" onPress={openCalendar}>
      Select Installation Time
    </TextLink>
  ) : (
    <Note color="red">Unexpected error occurred, Please try again later</Note>
  );
}

/** Where and when a technician sets the device up. */
export const AddonInstallationDetail = ({ address }: { address: AddonDeliveryAddress }) => (
  <View style={{ gap: 12 }}>
    <LabelValue label="INSTALLATION ADDRESS">{installationLine(address)}</LabelValue>
    <LabelValue label="INSTALLATION TIME">
      <InstallationTime />
    </LabelValue>
  </View>
);
