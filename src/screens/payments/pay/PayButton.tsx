import { View } from 'react-native';
import { footMargins } from '@/components/buttons/BottomGradientButton';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';

interface Props {
  onPress: () => void;
  isInactive?: boolean;
  children: string;
}

/** Stands under what scrolls, on both tabs of the Pay screen. */
export const PayButton = ({ onPress, isInactive, children }: Props) => (
  <View style={footMargins}>
    <ButtonGradient type={isInactive ? 'Disabled' : 'Solid'} disabled={isInactive} onPress={onPress}>
      {children}
    </ButtonGradient>
  </View>
);
