import { View } from 'react-native';

import { NormalSeparator } from '@/components/base/separators';
import { TileGrid } from '@/components/lists/TileGrid';
import { OfferTileSkeleton } from '@/screens/home/offers/OfferTile';
import { openPromotion } from '@/screens/home/offers/openPromotion';
import { PromotionTiles } from '@/screens/home/offers/PromotionTiles';
import { isForTelevision } from '@/store/home/promotions';
import { useAppSelector } from '@/store/store';

/** What is advertised to everybody. */
export function OfferList() {
  const { isLoading, list_of_promo } = useAppSelector((state) => state.happenings.promotions);
  const promotions = list_of_promo.filter((promotion) => !isForTelevision(promotion));
  return (
    <View>
      <NormalSeparator header="Amazing Promotions" subHeader="Checkout the latest online deals" />
      {promotions.length > 0 ? (
        <PromotionTiles promotions={promotions} open={openPromotion} />
      ) : (
        isLoading && (
          <TileGrid>
            <OfferTileSkeleton />
            <OfferTileSkeleton />
          </TileGrid>
        )
      )}
    </View>
  );
}
