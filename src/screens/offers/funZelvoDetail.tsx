/*
 * Shows the campaign that the store holds: banner, text, prizes, links and a button that opens the
 * campaign in the browser. Opening the screen requests nothing; a request goes out from here only
 * when a failed load is tried again. One of four views appears: the error, the skeleton, the
 * campaign or the empty page.
 */
import { View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { Skeleton, skeleton } from '@/components/base/Skeleton';
import { ContentTitle, TitleSection } from '@/components/base/separators';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { MoreInfo } from '@/components/offers/MoreInfo';
import { AnimatedHeader } from '@/components/page/AnimatedHeader';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { darkBand } from '@/config/look/colors';
import type { FunContent } from '@/services/types/offers';
import { getFunZelvoContent } from '@/store/offers/campaign.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

/**
 * The middle part takes all the height that is left, which keeps the last bar at the bottom, where
 * the real button will be.
 */
const FunZelvoSkeleton = () => (
  <View style={{ flex: 1 }}>
    <Skeleton {...skeleton.topBanner} />
    <View style={{ flex: 1, gap: 12, padding: 20 }}>
      <Skeleton {...skeleton.title} />
      <Skeleton {...skeleton.longDescription} />
      <Skeleton {...skeleton.shortDescription} />
      <Skeleton {...skeleton.longDescription} />
    </View>
    <Skeleton {...skeleton.bottomButton} />
  </View>
);

/**
 * The picture's height follows from its width. In a window 390 wide, the margins of 15 leave 360,
 * and 360 / 1.5 gives 240.
 */
const Prizes = ({ bannerPrizeImage }: { bannerPrizeImage: string }) => (
  <View style={{ backgroundColor: darkBand.bgColor }}>
    <TitleSection name="Prizes available to be won" color={darkBand} />
    <Picture address={bannerPrizeImage} style={{ aspectRatio: 1.5, margin: 15, marginTop: 0, borderRadius: 10 }} />
  </View>
);

/**
 * The button stands outside the scroll view, so it stays in reach however long the description is.
 */
const Campaign = ({ banner, title, description, bannerPrizeImage, faqLink, tncLink, ctaLink }: FunContent) => (
  <>
    <ScrollView>
      <Picture address={banner} style={{ aspectRatio: 1.2 }} />
      <View style={{ padding: 20 }}>
        <ContentTitle text={title} description={description} />
      </View>
      <Prizes bannerPrizeImage={bannerPrizeImage} />
      <MoreInfo faqLink={faqLink} tncLink={tncLink} />
    </ScrollView>
    <BottomActionButton content="Join Now" onPress={() => void inAppBrowserService.open(ctaLink)} />
  </>
);

/** The campaign with prizes, as Home has loaded it. */
function FunZelvoDetail() {
  const dispatch = useAppDispatch();
  const { funZelvoContent: content, isLoading, hasError } = useAppSelector((state) => state.campaign.campaign);

  // Checked before anything else, so an error hides content that was loaded earlier and also the
  // skeleton.
  if (hasError) {
    return (
      <Container>
        <AnimatedHeader caption="fun@Zelvo" />
        <CommonPage type="Layout" onPressCallApiAgain={() => void dispatch(getFunZelvoContent())} />
      </Container>
    );
  }
  // Both a missing content and an empty object count as no campaign. Without the count of keys, {}
  // would pass and the campaign would be drawn with no texts, pictures or link.
  const page =
    content && Object.keys(content).length > 0 ? (
      <Campaign {...content} />
    ) : (
      <CommonPage type="Layout" pageType="isEmptyPage" />
    );
  // While a load is running the skeleton wins, even if the store still holds a campaign.
  return (
    <Container>
      <Header isSolid caption="fun@Zelvo" />
      {isLoading ? <FunZelvoSkeleton /> : page}
    </Container>
  );
}

export { FunZelvoDetail as funZelvoDetail };
