import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { DoughnutChart } from '@/screens/bills/DoughnutChart';
import { SectionBill } from '@/screens/bills/SectionBill';
import { listOf } from '@/services/answers';
import type { BillAttributeItem, BillDetails } from '@/services/types/bills';
import { chargesOf, dataDonutGraph, isTotal } from '@/store/bills/billGraphUtils';
import { showRinggit } from '@/utils/price';

const ChargeList = ({ items }: { items: BillAttributeItem[] }) => (
  <View style={{ gap: 12 }}>
    {chargesOf(items).map(({ title, amount, colorCode }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two charges may be alike.
      <View key={index} style={styles.charge}>
        <View style={[styles.swatch, { backgroundColor: colorCode }]} />
        <Text type={{ textSize: 'Description' }} style={{ flex: 1 }}>
          <Text isBold type={{ textSize: 'Description' }}>
            {showRinggit(amount)}
          </Text>{' '}
          for {title}
        </Text>
      </View>
    ))}
  </View>
);

/** What a bill is made of: as a ring around its total, and as a list. */
export function BillDetailNormalBill({ title, details }: { title: string; details: BillDetails }) {
  const items = listOf(details.billAttribute);
  return (
    <SectionBill title={title} desc="Here is the amount breakdown of this month's bill">
      <DoughnutChart {...dataDonutGraph(items)}>
        <Text type={{ textSize: 'Description' }}>Current Bill Amount</Text>
        <Text isBold type={{ textSize: 'BigHeadline' }}>
          {showRinggit(items.findLast(isTotal)?.amount)}
        </Text>
      </DoughnutChart>
      <ChargeList items={items} />
    </SectionBill>
  );
}

const styles = StyleSheet.create({
  charge: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  swatch: { width: 14, height: 14, borderRadius: 4 },
});
