import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { Skeleton } from '@/components/base/Skeleton';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';

interface Props {
  picture: string;
  title: ReactNode;
  text: ReactNode;
  onPress: () => void;
}

/** Something to buy or to have, in a grid of tiles. */
export function OfferTile({ picture, title, text, onPress }: Props) {
  const { colors } = useTheme();
  return (
    <Touchable
      onPress={onPress}
      style={[styles.tile, { backgroundColor: colors.homeCardColor, borderColor: colors.cardBorderColor }]}
    >
      <Picture address={picture} style={styles.picture} />
      <View style={styles.texts}>
        <Text isBold type={{ textSize: 'SubHeadline2' }} numberOfLines={2}>
          {title}
        </Text>
        <Text type={{ textSize: 'Description2', textColor: 'grey' }} numberOfLines={3} style={{ lineHeight: 17 }}>
          {text}
        </Text>
      </View>
    </Touchable>
  );
}

/** Stands in the place of a tile that is still loading. */
export const OfferTileSkeleton = () => (
  <View style={{ gap: 10 }}>
    <Skeleton width="100%" height={120} style={{ borderRadius: 12 }} />
    <Skeleton width="70%" height={14} />
    <Skeleton width="90%" height={12} />
  </View>
);

const styles = StyleSheet.create({
  tile: { flexGrow: 1, borderRadius: 12, borderWidth: 0.5, overflow: 'hidden' },
  picture: { height: 120 },
  texts: { gap: 4, padding: 12 },
});
