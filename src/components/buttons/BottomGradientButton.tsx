import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ButtonGradient, type GradientType, LoadingButtonGradient } from '@/components/buttons/ButtonGradient';

/** With its own margin, a button stands 20 from the edges, in line with the texts above it. */
export const footMargins: ViewStyle = { paddingHorizontal: 15, paddingVertical: 5 };

interface Props {
  title: string;
  onPress: () => void;
  /** In place of the margins at the foot of a page. */
  style?: StyleProp<ViewStyle>;
  type?: GradientType;
}

/** The main action at the foot of a page. */
export const BottomGradientButton = ({ title, onPress, style = footMargins, type }: Props) => (
  <View style={style}>
    <ButtonGradient type={type} onPress={onPress}>
      {title}
    </ButtonGradient>
  </View>
);

/** The same for one that can be disabled, or shows that it is at work. */
export const BottomLoadingButton = (button: ComponentProps<typeof LoadingButtonGradient>) => (
  <View style={footMargins}>
    <LoadingButtonGradient {...button} />
  </View>
);
