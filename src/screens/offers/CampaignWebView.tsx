import { GamePage } from '@/components/offers/GamePage';
import { WebPage } from '@/components/page/WebPage';
import { navigate } from '@/routes/navigate';
import type { FunContent } from '@/services/types/offers';
import { useAppSelector } from '@/store/store';

const CampaignOfferWebview = ({ content }: { content: FunContent }) => (
  <WebPage source={{ address: content.ctaLink }} />
);

/** The page of the campaign with prizes. */
export function CampaignWebView() {
  const content = useAppSelector((state) => state.campaign.campaign.funZelvoContent);
  return (
    <GamePage onBack={() => navigate('Home')}>
      {content?.ctaLink && <CampaignOfferWebview content={content} />}
    </GamePage>
  );
}
