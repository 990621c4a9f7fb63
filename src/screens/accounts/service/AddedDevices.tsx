import { Image, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { Section } from '@/screens/accounts/service/Section';
import type { SubscribedDevice } from '@/services/types/accounts';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const showContract = ({ ContractEffDate, ContractExpDate }: SubscribedDevice) =>
  dialogBoxList('VERDO_DEVICE_CONTRACT_DETAILS', null, {
    contractStart: ContractEffDate,
    contractEnd: ContractExpDate,
  });

/** The devices that were bought on contract with a line. */
export const AddedDevices = ({ devices }: { devices: SubscribedDevice[] }) => (
  <Section title="Added Devices">
    {devices.map((device) => (
      <View key={device.OfferingInstId} style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
        <Image source={{ uri: device.DefaultImageURL }} resizeMode="contain" style={{ width: 80, height: 80 }} />
        <View style={{ flex: 1, gap: 4 }}>
          <Text isBold type={{ textSize: 'Description', textColor: 'blue' }}>
            {device.DeviceName}
          </Text>
          <TextLink align="left" onPress={() => showContract(device)}>
            Contract Details
          </TextLink>
        </View>
      </View>
    ))}
  </Section>
);
