import type { StyleProp, ViewStyle } from 'react-native';

import { useIsInContainer } from '@/components/Container';
import { Spinkit } from '@/components/Spinkit';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { commonStyles } from '@/components/textStyles';
import { useTheme } from '@/components/useTheme';
import { appMetrics, dense } from '@/platform/appMetrics';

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
  const touchesEdge = !useIsInContainer() && appMetrics.isHasNotch;
  const fill = isInactive ? '#E9E9E9' : isCopied ? 'blue' : accent;
  return (
    <Touchable
      aria-label={content}
      disabled={isInactive || isLoading}
      onPress={onPress}
      style={[
        {
          height: touchesEdge ? dense(60, 70) : dense(40, 50),
          paddingBottom: touchesEdge ? 24 : 0,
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
        <Text style={[commonStyles.headerBoldWhite, isInactive && { color: '#767676' }]}>{content}</Text>
      )}
    </Touchable>
  );
}
