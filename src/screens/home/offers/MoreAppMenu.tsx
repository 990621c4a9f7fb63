import { View } from 'react-native';

import { CardSlider } from '@/components/lists/CardSlider';
import { openBanner, openPromotionPage } from '@/screens/home/offers/openPromotion';
import { PromotionTiles } from '@/screens/home/offers/PromotionTiles';
import { isForTelevision } from '@/store/home/promotions';
import { useAppSelector } from '@/store/store';

/** Banners for the customer, and what is on television. */
export function MoreAppMenu() {
  const banners = useAppSelector((state) => state.persist.greetings.moreForYouItems);
  const promotions = useAppSelector((state) => state.happenings.promotions.list_of_promo);
  if (!banners?.length) return null;
  return (
    <View>
      <CardSlider
        header="More For You"
        subHeader="Discover the latest entertainment from Zelvo"
        list={banners.map((banner) => ({ image: banner.image, onPress: () => openBanner(banner) }))}
      />
      <PromotionTiles promotions={promotions.filter(isForTelevision)} open={openPromotionPage} />
    </View>
  );
}
