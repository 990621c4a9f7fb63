import { commonStyles } from '@/components/base/commonStyles';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';

interface Props extends Pick<TouchableProps, 'aria-label' | 'aria-expanded' | 'disabled'> {
  children: string;
  onPress: () => void;
  /** Begins or ends with what is above it; without it the link stands in the middle. */
  align?: keyof typeof edges;
  isUnderlined?: boolean;
}

const PADDING = 8;

// The text keeps to the edge, and its touch zone reaches beyond.
const edges = {
  left: { alignSelf: 'flex-start', marginLeft: -PADDING },
  right: { alignSelf: 'flex-end', marginRight: -PADDING },
} as const;

/** A link on a line of its own. */
export function TextLink({ children, disabled, align, isUnderlined, ...link }: Props) {
  const { ink, inks } = useTheme();
  return (
    <Touchable
      role="link"
      {...link}
      disabled={disabled}
      hitSlop={8}
      style={[{ padding: PADDING }, align && edges[align]]}
    >
      <Text
        style={[
          commonStyles.clickHeading,
          { textAlign: 'center', color: disabled ? inks.grey : ink },
          isUnderlined && { textDecorationLine: 'underline' },
        ]}
      >
        {children}
      </Text>
    </Touchable>
  );
}
