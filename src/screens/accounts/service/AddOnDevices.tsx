import { Text } from '@/components/base/Text';
import { Button } from '@/components/buttons/Button';
import { Section } from '@/screens/accounts/service/Section';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { mayBuyDevice, startDevicePurchase } from '@/store/mobileLines/starts';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The way to a device on contract, for a line that is offered one. */
export function AddOnDevices(line: ServiceSelection) {
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector((state) => mayBuyDevice(state, line));
  if (!isOffered) return null;
  return (
    <Section title="Add-On Devices">
      <Text type={{ textSize: 'Description' }}>Looking for new device?</Text>
      <Button onPress={() => void dispatch(startDevicePurchase(line))}>BUY DEVICE</Button>
    </Section>
  );
}
