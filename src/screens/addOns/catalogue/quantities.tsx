/*
 * Shows the price of a device next to the units that can be ordered: none, exactly one, or a
 * choice of one or two. The quantity belongs to the parent: `SelectQuantity` reports a new value
 * through `onChange` and shows it only once it comes back as `quantity`. Its own state merely
 * remembers whether the last step went past the limit.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { IconButton } from '@/components/base/pictures/icons';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { type AddonPrices, unitPrice } from '@/utils/products/addOns';

/** In one order, however many the account may still take. */
const MOST_UNITS = 2;

const Warning = ({ children }: { children: string }) => (
  <Text role="alert" type={{ textSize: 'Description', textColor: 'red' }}>
    {children}
  </Text>
);

/**
 * Receives the result of `unitPrice` spread into props, so it depends on the field names `amount`
 * and `note`.
 */
const Price = ({ amount, note }: ReturnType<typeof unitPrice>) => (
  <View style={{ flex: 1, gap: 2 }}>
    <Text isBold type={{ textSize: 'SubHeadline' }}>
      {amount}
    </Text>
    {note && <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{note}</Text>}
  </View>
);

export const NoQuantity = () => (
  <Warning>
    Unable to proceed. This may due to you have reached the limit of device add-ons (maximum 2 devices) for this
    account.
  </Warning>
);

export const OneQuantity = ({ device }: { device: AddonPrices }) => (
  <>
    <Row>
      <Price {...unitPrice(device, 'for one time payment')} />
      <Text isBold type={{ textSize: 'SubHeadline' }}>
        1 unit
      </Text>
    </Row>
    <Text type={{ textSize: 'Description2', textColor: 'grey' }}>You are only eligible for 1 unit only</Text>
  </>
);

interface Props {
  device: AddonPrices;
  /**
   * Shown as it is; the range of 1 to 2 is enforced only when a button is pressed.
   */
  quantity: number;
  onChange: (quantity: number) => void;
}

export function SelectQuantity({ device, quantity, onChange }: Props) {
  const { iconBackground } = useTheme();
  const [isOverLimit, setIsOverLimit] = useState(false);
  const look = { glyphSize: 14, disc: 34, discColor: iconBackground };
  function step(by: number) {
    // Judged before the value is clamped. At 2, plus makes 3: the warning appears and the parent
    // gets 2 again. Minus then makes 1 and clears the warning. At 1, minus makes 0, which is
    // raised to 1 without a warning.
    setIsOverLimit(quantity + by > MOST_UNITS);
    onChange(Math.min(Math.max(quantity + by, 1), MOST_UNITS));
  }
  return (
    <>
      <Row>
        <Price {...unitPrice(device, 'per device')} />
        <IconButton {...look} label="Decrease quantity" glyph="fa:minus" onPress={() => step(-1)} />
        <Text isBold aria-live="polite" type={{ textSize: 'Header' }} style={{ minWidth: 24, textAlign: 'center' }}>
          {quantity}
        </Text>
        <IconButton {...look} label="Increase quantity" glyph="fa:plus" onPress={() => step(1)} />
      </Row>
      {isOverLimit && (
        <Warning>You can select 2 add ons for now. If you need more, please create a new add on order.</Warning>
      )}
    </>
  );
}
