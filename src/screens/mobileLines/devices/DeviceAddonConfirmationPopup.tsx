import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Intro } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { View } from '@/components/base/View';
import { LoadingButtonGradient } from '@/components/buttons/ButtonGradient';
import { type Consent, Consents } from '@/components/forms/Consents';
import { Overlay } from '@/components/overlays/Overlay';
import { PopupCard } from '@/components/overlays/PopupCard';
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
      <PopupCard
        title="Oh Wait!"
        onClose={onClose}
        button={<LoadingButtonGradient label="YES, PROCEED" disabled={given.length === 0} onPress={proceed} />}
      >
        <Intro isCentred>Please review the add-on details below before proceed</Intro>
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
      </PopupCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  device: { gap: 6, padding: 15, borderRadius: 10 },
});
