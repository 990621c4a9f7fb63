import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { Skeleton } from '@/components/base/Skeleton';
import { Text } from '@/components/base/Text';
import { CardView } from '@/components/lists/CardView';
import { logEvent } from '@/store/analytics/firebase.requests';
import { openReward } from '@/store/rewards/openReward';
import { htmlTagRemover } from '@/utils/formatters';
import { platformImage, type RewardsItem } from '@/utils/products/rewards';
import { asText } from '@/utils/text';

export const HEIGHT = 230;

interface Props {
  item: RewardsItem;
  /** What a press leads to. */
  label: string;
  /** Without it the card is faded. */
  onPress?: () => void;
  height?: number;
  picture?: Partial<Pick<ComponentProps<typeof Picture>, 'address' | 'fit'>>;
}

/** A reward, a promotion or a voucher in a list. */
export function RewardCard({ item, label, onPress, height = HEIGHT, picture }: Props) {
  const faded = onPress ? undefined : 'lightGrey';
  return (
    <CardView isStill onPress={onPress} style={[styles.card, { height }]}>
      <Picture address={platformImage(item.image)} {...picture} style={[styles.picture, faded && styles.faded]} />
      <View style={styles.texts}>
        <Text isBold numberOfLines={1} type={{ textSize: 'SubHeadline', textColor: faded }}>
          {asText(item.name)}
        </Text>
        <Text numberOfLines={1} type={{ textSize: 'Description2', textColor: 'grey' }}>
          {htmlTagRemover(asText(item.description))}
        </Text>
        <Text isBold type={{ textSize: 'Description', textColor: faded ?? 'userTypeColor' }} style={styles.label}>
          {label}
        </Text>
      </View>
    </CardView>
  );
}

export const RewardCardSkeleton = () => (
  <CardView style={[styles.card, { height: HEIGHT }]}>
    <Skeleton height={HEIGHT / 2} width="100%" />
    <View style={styles.bars}>
      <Skeleton height={14} width="60%" />
      <Skeleton height={12} width="100%" />
      <Skeleton height={14} width="35%" style={{ alignSelf: 'center' }} />
    </View>
  </CardView>
);

export function openListedReward(item: RewardsItem, viewOnly?: boolean): void {
  logEvent('R15', { rewardsItem: item.name });
  openReward(item, viewOnly);
}

/** What the card of an item to redeem says and does. */
export const toRedeem = (isAvailable: boolean, onPress: () => void) =>
  isAvailable ? { label: 'Redeem Now', onPress } : { label: 'Fully Redeemed' };

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  picture: { flex: 1 },
  faded: { opacity: 0.3 },
  texts: { gap: 3, padding: 12 },
  label: { marginTop: 6, textAlign: 'center' },
  bars: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: 12 },
});
