import type { ViewStyle } from 'react-native';
import { useTheme } from '@/components/base/useTheme';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';

interface Props extends TouchableProps {
  /** Children beside or under each other; without it the row has no look of its own. */
  isRow?: boolean;
  isLight?: boolean;
  lineWidth?: number;
}

export function TouchableListItem({ isRow, isLight, lineWidth = 0.5, style, ...rest }: Props) {
  const { colors } = useTheme();
  const row: ViewStyle = {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 20,
    borderBottomWidth: lineWidth,
    borderBottomColor: isLight ? colors.horizontalLineColor2 : colors.horizontalLineColor,
  };
  const column: ViewStyle = { paddingVertical: 20, borderBottomWidth: 0.5, borderBottomColor: '#e4e4e4' };
  return <Touchable {...rest} style={[isRow === undefined ? undefined : isRow ? row : column, style]} />;
}
