import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { IconButton } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { View } from '@/components/base/View';
import { LoadingButtonGradient } from '@/components/buttons/ButtonGradient';
import { type Consent, Consents } from '@/components/forms/Consents';
import { Overlay } from '@/components/overlays/Overlay';
import { URL } from '@/config/backEnd/url';
import { openAddress } from '@/platform/openAddress';
import { beginDeviceCheckout } from '@/store/mobileLines/device/addDevice.requests';
import type { DeviceAddOnPopUpParam } from '@/store/mobileLines/device/deviceAddOn';
import { useAppDispatch } from '@/store/store';

const terms: Consent = [
  'I have read and agree to the ',
  { text: 'Term and Condition', onPress: () => void openAddress(URL.drupal.postpaidTnC) },
];

interface Props {
  popUpParam: DeviceAddOnPopUpParam;
  /** Takes the pop-up away, and with it the tick. */
  onClose: () => void;
}

/** Repeats what was picked, and asks for the consent to the terms before the checkout begins. */
export function DeviceAddonConfirmationPopup({ popUpParam, onClose }: Props) {
  const dispatch = useAppDispatch();
  const [given, setGiven] = useState<number[]>([]);
  const { name, storageSize, color, price, upfront, contract, skuCode } = popUpParam;
  const facts = [`Device RM ${price}`, upfront ? `Upfront RM ${upfront}` : '', `Contract ${contract} months`];
  const proceed = () => {
    onClose();
    void dispatch(beginDeviceCheckout(skuCode));
  };

  return (
    <Overlay label="Oh Wait!">
      <View type="Layout" style={styles.box}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          <Text role="heading" isBold type={{ textSize: 'Headline' }} style={styles.centred}>
            Oh Wait!
          </Text>
          <Text type={{ textSize: 'Description', textColor: 'grey' }} style={styles.centred}>
            Please review the add-on details below before proceed
          </Text>
          <View type="type1" style={styles.device}>
            <Text isBold type={{ textSize: 'SubHeadline' }} style={styles.centred}>
              {[name, storageSize, color].join(', ')}
            </Text>
            {facts.filter(Boolean).map((fact) => (
              <Text key={fact} type={{ textSize: 'Description' }} style={styles.centred}>
                {fact}
              </Text>
            ))}
          </View>
          <Consents consents={[terms]} size={15} given={given} onChange={setGiven} />
          <LoadingButtonGradient label="YES, PROCEED" disabled={given.length === 0} onPress={proceed} />
        </ScrollView>
        <View style={styles.close}>
          <IconButton label="Close" glyph="fa:times" glyphSize={25} color="#C0C0C0" onPress={onClose} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: { width: '86%', maxWidth: 420, maxHeight: '80%', borderRadius: 10 },
  content: { gap: 12, padding: 20, paddingBottom: 15 },
  centred: { textAlign: 'center' },
  device: { gap: 6, padding: 15, borderRadius: 10 },
  close: { position: 'absolute', top: 10, right: 10 },
});
