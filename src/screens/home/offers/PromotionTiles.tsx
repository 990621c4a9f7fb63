import { HtmlWords } from '@/components/base/HtmlText';
import { TileGrid } from '@/components/lists/TileGrid';
import { OfferTile } from '@/screens/home/offers/OfferTile';
import type { PromotionItem } from '@/store/home/promotions';

interface Props {
  promotions: PromotionItem[];
  open: (promotion: PromotionItem) => void;
}

export const PromotionTiles = ({ promotions, open }: Props) => (
  <TileGrid>
    {promotions.map((promotion, place) => (
      <OfferTile
        // biome-ignore lint/suspicious/noArrayIndexKey: promotions have no names
        key={place}
        picture={promotion.image.uri}
        title={<HtmlWords>{promotion.header}</HtmlWords>}
        text={<HtmlWords>{promotion.body}</HtmlWords>}
        onPress={() => open(promotion)}
      />
    ))}
  </TileGrid>
);
