import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import type { Checkout } from '@/screens/addOns/checkout/checkout';
import { Note } from '@/screens/addOns/checkout/Note';
import { itemPrice, totalOf, totalPrice } from '@/screens/addOns/checkout/orderTexts';
import { isOneTime } from '@/utils/products/addOns';

export const AddOnItem = ({ device, order }: Pick<Checkout, 'device' | 'order'>) => (
  <View style={styles.item}>
    <Picture address={device.deviceImage} fit="contain" style={styles.picture} />
    <View style={styles.words}>
      <Text isBold type={{ textSize: 'SubHeadline' }}>
        {device.displayName}
      </Text>
      <Text type={{ textSize: 'Description', textColor: 'grey' }}>{`x ${order.totalQuantity} Unit`}</Text>
      <Text type={{ textSize: 'Description' }}>{itemPrice(order)}</Text>
    </View>
  </View>
);

const NO_CANCELLATION = 'No cancellation upon order submission.';

const notesOnBills = [
  'In your first bill, you may find that there is a double charge of smart device subscription as the charges for the device are not prorated.',
  'The charges are based on the number of calendar months, so you may refer to "Start Date" and "End Date" for the actual period. Rest assured that you will only be billed for 24 months subscription period.',
];

export function SubscriptionDetials({ order }: Pick<Checkout, 'order'>) {
  const { inks } = useTheme();
  const costs = totalOf(order) > 0;
  // The term "2" is a single payment too, but one that comes with the bill.
  const isBilled = Number(order.contractTerm) > 0;
  const months = isOneTime(order) ? '' : ` for the next ${order.contractTerm} months`;
  return (
    <View style={styles.words}>
      <Row>
        <Text type={{ textSize: 'SubHeadline', textColor: 'grey' }}>Total</Text>
        <Text isBold type={{ textSize: 'Header' }}>
          {totalPrice(order)}
        </Text>
      </Row>
      {costs && isBilled && <Note>{`Will be charged in your monthly bill${months}`}</Note>}
      {costs && <Note>*Price shown is exclusive of Service Tax</Note>}
      <View style={[styles.notes, { backgroundColor: `${inks.red}12` }]}>
        <Text isBold type={{ textSize: 'Description2', textColor: 'red' }}>
          IMPORTANT NOTES
        </Text>
        {[NO_CANCELLATION, ...(isBilled ? notesOnBills : [])].map((note) => (
          <View key={note} style={styles.note}>
            <View style={[styles.bullet, { backgroundColor: inks.red }]} />
            <Note color="red">{note}</Note>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  picture: { width: 76, height: 76, borderRadius: 8 },
  words: { flexShrink: 1, gap: 4 },
  notes: { gap: 6, marginTop: 10, padding: 15, borderRadius: 10 },
  note: { flexDirection: 'row', gap: 8 },
  bullet: { width: 4, height: 4, marginTop: 7, borderRadius: 2 },
});
