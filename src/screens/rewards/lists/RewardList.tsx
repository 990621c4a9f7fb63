import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { usePagedList } from '@/components/lists/usePagedList';
import { PullToRefresh } from '@/components/page/PullToRefresh';
import type { RewardsItem } from '@/utils/products/rewards';

interface ChipProps {
  name: string;
  onPress: () => void;
}

function CategoryChip({ name, onPress }: ChipProps) {
  const { colors, iconColor } = useTheme();
  return (
    <View style={[styles.band, { backgroundColor: colors.backgroundColor2 }]}>
      <Touchable
        aria-label={`Category: ${name}`}
        hitSlop={6}
        onPress={onPress}
        style={[styles.chip, { borderColor: colors.selectorButtonBorder }]}
      >
        <Glyph name="fa:sliders" size={16} color={iconColor} />
        <Text numberOfLines={1} type={{ textSize: 'Description2', textColor: 'grey' }} style={{ flexShrink: 1 }}>
          Category:{' '}
          <Text isBold type={{ textSize: 'Description2', textColor: 'userTypeColor' }}>
            {name}
          </Text>
        </Text>
      </Touchable>
    </View>
  );
}

interface Props {
  items: readonly RewardsItem[] | undefined;
  renderCard: (item: RewardsItem, place: number) => ReactElement;
  /** What a pull loads again. */
  caption: string;
  onRefresh: () => void;
  loadMore: () => Promise<unknown>;
  /** The chip above the list, which leads to its filter. */
  category?: ChipProps;
  /** Shows while there are no items. */
  instead?: ReactElement | null;
}

/** Cards of rewards, page by page. */
export function RewardList({ items, renderCard, caption, onRefresh, loadMore, category, instead }: Props) {
  const { colors } = useTheme();
  const paging = usePagedList(loadMore);
  return (
    <FlatList
      {...paging}
      data={items}
      windowSize={5}
      keyExtractor={(_, place) => String(place)}
      renderItem={({ item, index }) => <View style={styles.place}>{renderCard(item, index)}</View>}
      ListHeaderComponent={category && <CategoryChip {...category} />}
      ListEmptyComponent={instead}
      refreshControl={<PullToRefresh title={`Refreshing Your ${caption}`} refreshing={false} onRefresh={onRefresh} />}
      style={{ backgroundColor: colors.backgroundColor1 }}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 30 },
  place: { paddingHorizontal: 15, paddingTop: 15 },
  band: { alignItems: 'flex-start', paddingHorizontal: 15, paddingVertical: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '100%',
    minHeight: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 18,
  },
});
