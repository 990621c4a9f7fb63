import type { StyleProp, ViewStyle } from 'react-native';

import { Spinkit } from '@/components/Spinkit';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';
import { appMetrics, dense } from '@/platform/appMetrics';

const notch = appMetrics.isHasNotch ? 24 : 0;

/** Its height, for what has to keep clear of it. */
export const bottomButtonHeight = appMetrics.isHasNotch ? dense(60, 70) : dense(40, 50);

interface Props {
  content: string;
  onPress?: () => void;
  isInactive?: boolean;
  isCopied?: boolean;
  isLoading?: boolean;
  custom?: StyleProp<ViewStyle>;
}

/** The full-width button at the foot of a screen. */
export function BottomActionButton({ content, onPress, isInactive, isCopied, isLoading = false, custom }: Props) {
  const { accent } = useTheme();
  const fill = isInactive ? '#E9E9E9' : isCopied ? 'blue' : accent;
  return (
    <Touchable
      aria-label={content}
      disabled={isInactive}
      onPress={onPress}
      style={[
        {
          height: bottomButtonHeight,
          paddingBottom: notch,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: fill,
        },
        custom,
      ]}
    >
      {isLoading ? (
        <Spinkit size={20} color="white" />
      ) : (
        <Text style={{ fontFamily: 'Lato-Bold', fontSize: dense(14, 16), color: isInactive ? '#767676' : '#ffffff' }}>
          {content}
        </Text>
      )}
    </Touchable>
  );
}
