import { type ImageBackgroundProps, ImageBackground as PlainImageBackground } from 'react-native';

import { useTheme } from '@/components/base/useTheme';

/** See-through unless it takes the background of the theme. */
export function ImageBackground({ isTheme, style, ...rest }: ImageBackgroundProps & { isTheme?: boolean }) {
  const { colors } = useTheme();
  const backgroundColor = isTheme ? colors.backgroundColor2 : 'transparent';
  return <PlainImageBackground {...rest} style={[{ backgroundColor }, style]} />;
}
