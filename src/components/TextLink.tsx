import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';
import { dense } from '@/platform/appMetrics';

interface Props {
  children: string;
  /** What a screen reader says, where several links read the same. */
  'aria-label'?: string;
  onPress: () => void;
  color?: string;
  disabled?: boolean;
}

/** A link on a line of its own. */
export function TextLink({ children, color, disabled, ...link }: Props) {
  const { ink, inks } = useTheme();
  return (
    <Touchable role="link" {...link} disabled={disabled} hitSlop={6} style={{ padding: 8 }}>
      <Text
        style={{
          fontFamily: 'Lato-Bold',
          fontSize: dense(12, 14),
          textAlign: 'center',
          color: disabled ? inks.grey : (color ?? ink),
        }}
      >
        {children}
      </Text>
    </Touchable>
  );
}
