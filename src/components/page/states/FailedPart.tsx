import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { TryAgain } from '@/components/page/states/commonPageElements';
import { commonPages } from '@/config/commonPages';

/** Takes the place of a part that did not load, on a page whose rest is still of use. */
export const FailedPart = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.part}>
    <Text isBold type={{ textSize: 'SubHeadline' }}>
      {commonPages.error.title}
    </Text>
    <TryAgain onPressCallApiAgain={onRetry} />
  </View>
);

const styles = StyleSheet.create({ part: { alignItems: 'center', gap: 12, padding: 20 } });
