import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ServicePage } from '@/components/accounts/ServicePage';
import { Picture } from '@/components/base/pictures/Picture';
import { Tag } from '@/components/base/Tag';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { Header } from '@/components/page/Header';
import { PullToRefresh } from '@/components/page/PullToRefresh';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { navigate } from '@/routes/navigate';
import { listsFor, offersOf, type PackOffer } from '@/screens/addOns/tvPacks/packRules';
import { hasFields } from '@/services/answers';
import type { TvPackItem } from '@/services/types/addOns';
import { setSelectedPlanTvPacks } from '@/store/addOns/tvPacks';
import { getTvPackList } from '@/store/addOns/tvPacks.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { showRinggit } from '@/utils/price';
import { asText } from '@/utils/text';

/** The TV packs that the current service can move to. */
export const TvpackList = () => <ServicePage header={<Header caption="TV Packs" />}>{() => <Packs />}</ServicePage>;

function Packs() {
  const dispatch = useAppDispatch();
  const { tvPackDetails, tvPackList, currentTvPackPrice, isLoading, hasError } = useAppSelector(
    (state) => state.tvPacks,
  );
  const own = hasFields(tvPackDetails) ? asText(tvPackDetails.ProductName) : undefined;
  const offers = offersOf(tvPackList, own, currentTvPackPrice);

  const load = useCallback(() => {
    for (const list of listsFor(own)) void dispatch(getTvPackList(...list));
  }, [dispatch, own]);
  useEffect(load, [load]);

  const choose = (pack: TvPackItem) => {
    dispatch(setSelectedPlanTvPacks(pack));
    navigate('TvpackReviewOrder');
  };

  if (offers.length === 0) {
    if (isLoading) return <LoadingActivityIndicator />;
    if (hasError) return <CommonPage type="Layout" onPressCallApiAgain={load} onRefresh={load} />;
    return <CommonPage type="Layout" pageType="isEmptyPage" onRefresh={load} />;
  }
  return (
    <ScrollView
      refreshControl={<PullToRefresh refreshing={isLoading} onRefresh={load} />}
      contentContainerStyle={styles.list}
    >
      {offers.map((offer) => (
        <TvSubscribe key={`${offer.pack.partnerId} ${offer.pack.deviceName}`} {...offer} onChoose={choose} />
      ))}
    </ScrollView>
  );
}

function TvSubscribe({ pack, label, onChoose }: PackOffer & { onChoose: (pack: TvPackItem) => void }) {
  const { rule, strong } = useTheme();
  return (
    <Touchable onPress={() => onChoose(pack)} style={[styles.row, rule]}>
      <Picture address={pack.deviceImage} glyph="ionic:tv-outline" glyphSize={20} style={styles.picture} />
      <View style={{ flex: 1, gap: 3 }}>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {pack.displayName}
        </Text>
        <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
          {`${showRinggit(pack.monthlyCommitment)}/per month`}
        </Text>
        <Text type={{ textSize: 'SmallDescription' }}>{pack.deviceDescription}</Text>
        {Boolean(pack.deviceSummary) && (
          <Text type={{ textSize: 'Reference', textColor: 'grey' }}>{pack.deviceSummary}</Text>
        )}
      </View>
      {label && (
        <Tag color="white" fill={strong}>
          {label}
        </Tag>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingBottom: 40 },
  row: { flexDirection: 'row', gap: 14, paddingVertical: 16 },
  picture: { width: 40, height: 40, borderRadius: 8 },
});
