import { View as PlainView, type ViewProps, type ViewStyle } from 'react-native';

import { useTheme } from '@/components/base/useTheme';
import type { ColorKey } from '@/config/look/colors';

const fills: ViewStyle = { flex: 1 };

const types = {
  Container: ['backgroundColor1', fills],
  WhiteContainer: ['backgroundColor2', fills],
  Layout: ['backgroundColor2'],
  type1: ['backgroundColor1'],
  type2: ['backgroundColor2'],
  type3: ['backgroundColor3'],
  carouselSkeletonDark: ['backgroundColor5'],
  Splash: ['backgroundColor4', { ...fills, alignItems: 'center', justifyContent: 'center' }],
} as const satisfies Record<string, readonly [ColorKey, ViewStyle?]>;

/** A box with the background of its type, or none. */
export function View({ type, style, ...rest }: ViewProps & { type?: keyof typeof types }) {
  const { colors } = useTheme();
  const [color, shape] = (type ? types[type] : []) as [ColorKey?, ViewStyle?];
  return <PlainView {...rest} style={[{ backgroundColor: color ? colors[color] : 'transparent' }, shape, style]} />;
}
