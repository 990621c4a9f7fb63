import { StyleSheet } from 'react-native';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';

export const BUTTON_WIDTH = 80;

interface Props {
  type?: 'solid' | 'outline';
  label: string;
  /** What it acts on, for whoever hears the page: many rows have the same label. */
  subject?: string;
  onClick?: () => void;
  disabled?: boolean;
}

/** The small button at the end of an app's row. */
export function SimpleButton({ type = 'solid', label, subject, onClick, disabled }: Props) {
  const { colors } = useTheme();
  const color = disabled ? colors.color2 : colors.color3;
  const isOutline = type === 'outline' && !disabled;
  return (
    <Touchable
      aria-label={subject ? `${label} ${subject}` : label}
      disabled={disabled}
      hitSlop={4}
      onPress={onClick}
      style={[styles.box, { borderColor: color, backgroundColor: isOutline ? 'transparent' : color }]}
    >
      <Text
        isBold
        type={{ textSize: 'SmallDescription', textColor: isOutline ? 'orange' : 'white' }}
        style={styles.label}
      >
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { width: BUTTON_WIDTH, minHeight: 36, justifyContent: 'center', padding: 3, borderWidth: 1, borderRadius: 6 },
  label: { textAlign: 'center' },
});
