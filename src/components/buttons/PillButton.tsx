import { commonStyles } from '@/components/base/commonStyles';
import { Spinkit } from '@/components/base/Spinkit';
import { Text, useTextScale } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';

interface Props {
  buttonText: string;
  buttonColor?: string;
  buttonTextColor?: string;
  buttonHeight?: number;
  disabled?: boolean;
  isLoading?: boolean;
  onPress?: () => void;
}

export function PillButton({
  buttonText,
  buttonColor,
  buttonTextColor = '#ffffff',
  buttonHeight = 40,
  disabled = false,
  isLoading = false,
  onPress,
}: Props) {
  const { strong } = useTheme();
  const sides = (isLoading ? 50 : 30) / useTextScale();
  const color = disabled ? '#BBBBBB' : (buttonColor ?? strong);
  return (
    <Touchable
      aria-label={buttonText}
      hitSlop={5}
      disabled={disabled || isLoading}
      onPress={onPress}
      style={{
        minHeight: buttonHeight,
        borderRadius: buttonHeight / 2,
        margin: 5,
        paddingVertical: 3,
        // A larger text takes their room.
        paddingHorizontal: sides,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 1,
        borderColor: color,
        backgroundColor: color,
      }}
    >
      {isLoading ? (
        <Spinkit size={25} color="white" />
      ) : (
        <Text
          style={[commonStyles.clickHeading, { color: disabled ? '#FFFFFF' : buttonTextColor, textAlign: 'center' }]}
        >
          {buttonText}
        </Text>
      )}
    </Touchable>
  );
}
