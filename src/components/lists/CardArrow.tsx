import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ArrowRight } from '@/components/base/pictures/icons';
import { useTheme } from '@/components/base/useTheme';
import { CardView } from '@/components/lists/CardView';

interface Props {
  children: ReactNode;
  onPress: () => void;
  borderColor?: string;
  /** The space above the arrow, which is in the middle without it. */
  alertArrowTop?: number;
  isStill?: boolean;
}

/** A card that leads somewhere. */
export function CardArrow({ children, borderColor = 'transparent', alertArrowTop, ...card }: Props) {
  const { iconColor } = useTheme();
  const place = alertArrowTop === undefined ? { alignSelf: 'center' as const } : { marginTop: alertArrowTop };
  return (
    <CardView {...card} style={{ flexDirection: 'row', marginHorizontal: 8, marginVertical: 4, borderColor }}>
      <View style={{ flex: 1 }}>{children}</View>
      <ArrowRight color={iconColor} style={[{ marginRight: 10 }, place]} />
    </CardView>
  );
}
