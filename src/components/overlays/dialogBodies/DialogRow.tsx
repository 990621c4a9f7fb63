import { View } from 'react-native';

import { Text } from '@/components/base/Text';

const size = { textSize: 'SmallDescription' } as const;

/** A label on the left and its value on the right. */
export const DialogRow = ({ label, value, isBold }: { label: string; value: string; isBold?: boolean }) => (
  <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 3 }}>
    <Text isBold={isBold} type={size} style={{ flexShrink: 1 }}>
      {label}
    </Text>
    <Text isBold={isBold} type={size} style={{ maxWidth: '50%', textAlign: 'right' }}>
      {value}
    </Text>
  </View>
);
