import Feather from '@expo/vector-icons/Feather';
import FontAwesome from '@expo/vector-icons/FontAwesome';
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import Octicons from '@expo/vector-icons/Octicons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useTheme } from '@/components/base/useTheme';

const families = {
  fa: FontAwesome,
  feather: Feather,
  ionic: Ionicons,
  materialicons: MaterialIcons,
  octicons: Octicons,
};

type Families = typeof families;

/** A glyph of one of the icon fonts: the family, a colon and its name there, as in "fa:check". */
export type GlyphName = {
  [Family in keyof Families]: `${Family}:${ComponentProps<Families[Family]>['name']}`;
}[keyof Families];

interface Props {
  name: GlyphName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

export function Glyph({ name, size = 24, color, style }: Props) {
  const { colors } = useTheme();
  const [family, glyph] = name.split(':') as [keyof Families, string];
  const Icon = families[family];
  return <Icon name={glyph as never} size={size} color={color ?? colors.color5} style={style} aria-hidden />;
}
