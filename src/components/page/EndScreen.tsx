import { View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';

/** Marks the end of a long page. */
export function EndScreen() {
  const { colors } = useTheme();
  return (
    <View style={{ margin: 30, alignItems: 'center', gap: 4 }}>
      <Glyph name="fa:check-circle" size={24} color={colors.placeholderColor} />
      <Text type={{ textColor: 'grey' }} style={{ fontSize: 12, textAlign: 'center' }}>
        That's All for Now
      </Text>
    </View>
  );
}
