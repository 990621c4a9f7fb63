import { Text } from '@/components/base/Text';
import { View } from '@/components/base/View';

/** The strip that begins a section of an order or a report. */
export const ActivityDetailBlock = ({ title }: { title: string }) => (
  <View type="type1" style={{ paddingHorizontal: 20, paddingVertical: 14 }}>
    <Text role="heading" isBold type={{ textSize: 'Heading', textColor: 'grey' }}>
      {title}
    </Text>
  </View>
);
