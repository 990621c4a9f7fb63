/*
 * Centres a spinner, with a text under it if one is given, in whatever room its parent leaves to
 * grow into.
 */
import { View } from 'react-native';

import { Spinkit } from '@/components/Spinkit';
import { Text } from '@/components/Text';
import { useTheme } from '@/components/useTheme';

/** Stands in the middle of what is still loading. */
export function LoadingActivityIndicator({ size, bottomText }: { size?: number; bottomText?: string }) {
  // Without a size, undefined is passed on and Spinkit settles the measure.
  const { colors } = useTheme();
  return (
    <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 32, padding: 20 }}>
      <Spinkit size={size} color={colors.color3} />
      {bottomText && (
        <Text type={{ textSize: 'Heading' }} style={{ textAlign: 'center' }}>
          {bottomText}
        </Text>
      )}
    </View>
  );
}
