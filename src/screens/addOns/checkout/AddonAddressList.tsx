/*
 * Shows the delivery addresses as a group of radio buttons and reports the entry whose button is
 * pressed. It keeps no state: the parent owns the selection and has to pass the new one back.
 */
import { View } from 'react-native';

import { Text } from '@/components/base/Text';
import { RadioButton } from '@/components/forms/RadioButton';
import { Note } from '@/screens/addOns/checkout/Note';
import { deliveryLines, listed } from '@/screens/addOns/checkout/orderTexts';
import type { AddonDeliveryAddress } from '@/services/types/addOns';

interface Props {
  /**
   * The `addressId` is the key of a row, so ids must differ, and at most one entry may come
   * without one: it gets the key 'typed'.
   */
  entries: readonly AddonDeliveryAddress[];
  /**
   * Must be one of the objects in `entries`. Rows are compared by reference, so an equal copy
   * would leave every button unselected.
   */
  selected: AddonDeliveryAddress;
  onSelect: (entry: AddonDeliveryAddress) => void;
}

/** The addresses that a device can be delivered to. */
export const AddonAddressList = ({ entries, selected, onSelect }: Props) => (
  <View role="radiogroup" style={{ gap: 20 }}>
    {entries.map((entry) => (
      <View key={entry.addressId ?? 'typed'} style={{ flexDirection: 'row', gap: 12 }}>
        <RadioButton
          label={listed(entry.name, deliveryLines(entry)[0])}
          isSelected={entry === selected}
          onPress={() => onSelect(entry)}
        />
        <View style={{ flex: 1, gap: 6, paddingTop: 3 }}>
          <Text isBold type={{ textSize: 'SubHeadline' }}>
            {entry.name}
          </Text>
          {[[entry.contactNo, entry.email], deliveryLines(entry)].map((lines) => (
            <Text key={lines.join()} type={{ textSize: 'Description' }} style={{ lineHeight: 20 }}>
              {lines.filter(Boolean).join('\n')}
            </Text>
          ))}
          <Note>
            Should you wish to change your delivery address after placing this order, contact our live chat agent for
            further assistance.
          </Note>
        </View>
      </View>
    ))}
  </View>
);
