import type { StyleProp, ViewStyle } from 'react-native';
import { commonStyles } from '@/components/base/commonStyles';
import { Spinkit } from '@/components/base/Spinkit';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { useBottomInset } from '@/components/page/Container';
import { dense } from '@/platform/appMetrics';

interface Props {
  content: string;
  onPress?: () => void;
  isInactive?: boolean;
  isLoading?: boolean;
  custom?: StyleProp<ViewStyle>;
}

/** The full-width button at the foot of a screen. */
export function BottomActionButton({ content, onPress, isInactive, isLoading = false, custom }: Props) {
  const { accent, colors, inks } = useTheme();
  const inset = useBottomInset();
  return (
    <Touchable
      aria-label={content}
      hitSlop={{ top: 4 }}
      disabled={isInactive || isLoading}
      onPress={onPress}
      style={[
        {
          height: dense(40, 50) + inset,
          paddingBottom: inset,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: isInactive ? colors.selectorButtonDisableBg : accent,
        },
        custom,
      ]}
    >
      {isLoading ? (
        <Spinkit size={20} color="white" />
      ) : (
        <Text style={[commonStyles.headerBoldWhite, isInactive && { color: inks.grey }]}>{content}</Text>
      )}
    </Touchable>
  );
}
