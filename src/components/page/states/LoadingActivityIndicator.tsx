/*
 * Centres a spinner, with an optional text below it, in the height that its parent has to spare;
 * flexGrow adds nothing in a parent that is only as tall as its content.
 */
import { View } from 'react-native';

import { Spinkit } from '@/components/base/Spinkit';
import { Text } from '@/components/base/Text';

/** Stands in the middle of what is still loading. */
export function LoadingActivityIndicator({ size, bottomText }: { size?: number; bottomText?: string }) {
  return (
    <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 32, padding: 20 }}>
      <Spinkit size={size} />
      {bottomText && (
        <Text type={{ textSize: 'Heading' }} style={{ textAlign: 'center' }}>
          {bottomText}
        </Text>
      )}
    </View>
  );
}
