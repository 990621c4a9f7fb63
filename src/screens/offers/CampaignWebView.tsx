/*
 * Shows the campaign's web page once the store has a link for it, and otherwise a loading, failed
 * or empty state. The component itself asks for the content only when the customer retries.
 */
import { GameFailed, GamePage } from '@/components/offers/GamePage';
import { CommonPage } from '@/components/page/states/CommonPage';
import { WebPage } from '@/components/page/WebPage';
import { goHome } from '@/routes/navigate';
import type { FunContent } from '@/services/types/offers';
import { getFunZelvoContent } from '@/store/offers/campaign.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

const CampaignOfferWebview = ({ content }: { content: FunContent }) => (
  <WebPage source={{ address: content.ctaLink }} />
);

/** The page of the campaign with prizes. */
export function CampaignWebView() {
  const dispatch = useAppDispatch();
  // A link already in the store wins over both flags: the page stays up during a reload and after
  // a failed one.
  const { funZelvoContent: content, isLoading, hasError } = useAppSelector((state) => state.campaign.campaign);
  // Stands in for the web page when there is no link: a retry after an error, an empty page
  // otherwise.
  const nothing = hasError ? (
    <GameFailed onRetry={() => void dispatch(getFunZelvoContent())} />
  ) : (
    <CommonPage type="Layout" pageType="isEmptyPage" />
  );
  return (
    <GamePage onBack={goHome} isLoading={isLoading && !content?.ctaLink}>
      {content?.ctaLink ? <CampaignOfferWebview content={content} /> : nothing}
    </GamePage>
  );
}
