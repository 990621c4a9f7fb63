import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

const margins = { small: 8, medium: 16, large: 24 };

interface Props {
  children: ReactNode;
  justifyContent?: ViewStyle['justifyContent'];
  /** The free space above and below it. */
  size?: keyof typeof margins;
  style?: StyleProp<ViewStyle>;
}

export const FlexBox = ({ children, justifyContent, size, style }: Props) => (
  <View
    style={[
      {
        flexDirection: 'row',
        alignItems: 'center',
        paddingHorizontal: 16,
        justifyContent,
        marginVertical: size ? margins[size] : 0,
      },
      style,
    ]}
  >
    {children}
  </View>
);
