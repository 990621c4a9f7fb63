/*
 * Lets the customer choose between the billing address and a new one. The choice belongs to the
 * parent form and comes in as a prop, while the new address is read from the store, where the
 * address page puts it.
 */
import { View } from 'react-native';

import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { RadioRow } from '@/components/forms/RadioRow';
import { navigate } from '@/routes/navigate';
import { useAppSelector } from '@/store/store';

const editAddress = () => navigate('SimCardReplacementAddress');

interface Props {
  isSameAsBilling: boolean;
  onChange: (isSameAsBilling: boolean) => void;
}

/** Where the new SIM card goes. */
export function DeliveryOptions({ isSameAsBilling, onChange }: Props) {
  const newAddress = useAppSelector((state) => state.accounts.simCard.deliveryInfo);

  // The choice is reported before the address page opens, so it stands even if the customer
  // returns without saving. With an address already saved, no page opens; the Edit link leads
  // there instead.
  function chooseNew() {
    onChange(false);
    if (!newAddress) editAddress();
  }

  return (
    <View role="radiogroup" aria-label="Delivery Address">
      <RadioRow title="Same as Billing Address" isSelected={isSameAsBilling} onPress={() => onChange(true)} />
      <Row>
        <RadioRow title="Deliver to new address" isSelected={!isSameAsBilling} onPress={chooseNew} />
        {newAddress && !isSameAsBilling && <TextLink onPress={editAddress}>Edit</TextLink>}
      </Row>
      {newAddress && (
        <Text isBold type={{ textSize: 'Description' }} style={{ marginLeft: 35, lineHeight: 20 }}>
          {newAddress.fullAddress}
        </Text>
      )}
    </View>
  );
}
