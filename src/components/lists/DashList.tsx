import { View } from 'react-native';

import { Text } from '@/components/base/Text';

/** Points, each behind a dash. */
export const DashList = ({ lines }: { lines: readonly string[] }) =>
  lines.map((line, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two lines may say the same
    <View key={place} style={{ flexDirection: 'row', gap: 10 }}>
      <Text aria-hidden type={{ textSize: 'Description2' }}>
        -
      </Text>
      <Text type={{ textSize: 'Description2' }} style={{ flex: 1 }}>
        {line}
      </Text>
    </View>
  ));
