import { View, type ViewProps } from 'react-native';

import { useTheme } from '@/components/base/useTheme';

interface Props extends Omit<ViewProps, 'children'> {
  lineWidth?: number;
  isLight?: boolean;
}

export function HorizontalLine({ lineWidth = 0.5, isLight, style }: Props) {
  const { colors } = useTheme();
  const borderBottomColor = isLight ? colors.horizontalLineColor2 : colors.horizontalLineColor;
  return <View style={[{ borderBottomWidth: lineWidth, borderBottomColor, padding: 10, marginBottom: 10 }, style]} />;
}
