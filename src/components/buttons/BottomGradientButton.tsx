import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ButtonGradient, type GradientType } from '@/components/buttons/ButtonGradient';

interface Props {
  title: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  type?: GradientType;
}

/** The main action at the foot of a form. */
export const BottomGradientButton = ({ title, onPress, style, type }: Props) => (
  <View style={style}>
    <ButtonGradient type={type} onPress={onPress}>
      {title}
    </ButtonGradient>
  </View>
);
