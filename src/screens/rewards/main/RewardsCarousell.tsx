import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RightArrow } from '@/components/base/pictures/icons';
import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { Touchable } from '@/components/buttons/Touchable';
import { CustomCarousel } from '@/components/lists/CustomCarousel';
import { FailedPart } from '@/components/page/states/FailedPart';
import { NothingListed } from '@/screens/rewards/notices';
import { RewardCardSkeleton } from '@/screens/rewards/RewardCard';
import { isLoaded, type LoadedLater } from '@/store/rewards/catalogue';
import type { RewardsItem } from '@/utils/products/rewards';

interface Props {
  title: string;
  data: LoadedLater;
  renderCard: (item: RewardsItem) => ReactNode;
  /** A list that is neither loaded nor on its way has failed. */
  isLoading: boolean;
  onRetry: () => void;
  onSeeAll?: () => void;
  /** Tells when a finger or a mouse comes onto the cards, and when it has left. */
  onHeld?: (isHeld: boolean) => void;
}

export function RewardsCarousell({ title, data, renderCard, isLoading, onRetry, onSeeAll, onHeld }: Props) {
  const hold = () => onHeld?.(true);
  const release = () => onHeld?.(false);
  return (
    <View>
      <Row style={styles.head}>
        <SectionHeading style={{ flexShrink: 1 }}>{title}</SectionHeading>
        {onSeeAll && (
          <Touchable role="link" aria-label="See All" hitSlop={8} onPress={onSeeAll} style={styles.link}>
            <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
              See All
            </Text>
            <RightArrow isEnable />
          </Touchable>
        )}
      </Row>
      {data.length === 0 ? (
        <NothingListed>Do checkout this space for more rewards coming to you soon.</NothingListed>
      ) : !isLoaded(data) && !isLoading ? (
        <FailedPart onRetry={onRetry} />
      ) : (
        <View
          onTouchStart={hold}
          onTouchEnd={release}
          onTouchCancel={release}
          onPointerEnter={hold}
          onPointerLeave={release}
        >
          <CustomCarousel<LoadedLater[number]>
            payload={data}
            renderCard={(item) => (
              <View style={styles.place}>{typeof item === 'number' ? <RewardCardSkeleton /> : renderCard(item)}</View>
            )}
            initialView={0}
            widthSize={260}
            autoplay={false}
            isPaginationDot={false}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 36, paddingHorizontal: 20 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 36 },
  place: { padding: 6 },
});
