import { useState } from 'react';
import { View } from '@/components/base/View';
import { LoadingButtonGradient } from '@/components/buttons/ButtonGradient';
import { type Consent, Consents } from '@/components/forms/Consents';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import { PopUp } from '@/components/overlays/PopUp';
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
    <PopUp
      title="Oh Wait!"
      onClose={onClose}
      buttons={<LoadingButtonGradient label="YES, PROCEED" disabled={given.length === 0} onPress={proceed} />}
    >
      <Paragraph>Please review the add-on details below before proceed</Paragraph>
      <View type="type1" style={{ gap: 4, padding: 15, borderRadius: 10 }}>
        <Paragraph isBold type={{ textSize: 'SubHeadline' }}>
          {[name, storageSize, color].join(', ')}
        </Paragraph>
        {facts.filter(Boolean).map((fact) => (
          <Paragraph key={fact}>{fact}</Paragraph>
        ))}
      </View>
      <Consents consents={[terms]} size={15} given={given} onChange={setGiven} />
    </PopUp>
  );
}
