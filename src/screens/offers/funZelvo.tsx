/*
 * Shows a banner that moves with the scrolling, and below it either the videos or a card that asks
 * for a sign-in. The content is requested on opening and put in the store, from which the list of
 * videos reads it. One animated value links the scroll view to both the header and the banner.
 */
import { useEffect, useRef } from 'react';
import { Animated, useWindowDimensions } from 'react-native';

import { NormalSeparator } from '@/components/base/separators';
import { View } from '@/components/base/View';
import { YoutubeSpecialContent } from '@/components/offers/YoutubeSpecialContent';
import { AnimatedHeader } from '@/components/page/AnimatedHeader';
import { animatedBannerImage, animatedScrollView } from '@/components/page/animatedBanner';
import { useBottomInset } from '@/components/page/Container';
import { EndScreen } from '@/components/page/EndScreen';
import { URL } from '@/config/backEnd/url';
import { hasNativeDriver } from '@/platform/views/nativeDriver';
import { CardLock } from '@/screens/offers/CardLock';
import { FunApp } from '@/screens/offers/FunApp';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { getSpecialContent } from '@/store/offers/campaign.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/**
 * Relies on the parent for loading and reads just the store. While the list is empty it draws no
 * videos, and without a title it leaves out the heading together with its description.
 */
function Videos() {
  const items = useAppSelector((state) => state.campaign.campaign.specialContentItem);
  const header = useAppSelector((state) => state.campaign.campaign.specialContentBannerItem);
  return (
    <View>
      {header.MainHeaderTitle ? (
        <NormalSeparator header={header.MainHeaderTitle} subHeader={header.MainHeaderDescription} />
      ) : null}
      {items.map((item) => (
        <YoutubeSpecialContent key={item.id} data={item} disableDescription customHorizontalMargin={15} />
      ))}
    </View>
  );
}

/** The videos of the season, for customers who are signed in. */
function FunZelvo() {
  const dispatch = useAppDispatch();
  // Has two jobs: it chooses between the videos and the lock, and as a dependency of the effect
  // below it requests the content again at each sign-in or sign-out.
  const isSignedIn = useIsSignedIn();
  const { width } = useWindowDimensions();
  const paddingBottom = useBottomInset();
  // The ref keeps one value for the life of the screen. A new one at each render would cut the
  // header and the banner off from the scroll position.
  const scrollA = useRef(new Animated.Value(0)).current;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-in empties the list.
  useEffect(() => void dispatch(getSpecialContent()), [dispatch, isSignedIn]);

  return (
    // The banner reaches under the status bar.
    <View type="WhiteContainer">
      <AnimatedHeader caption="fun@Zelvo" scrollA={scrollA} />
      <Animated.ScrollView
        contentContainerStyle={{ paddingBottom }}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollA } } }], {
          useNativeDriver: hasNativeDriver,
        })}
      >
        <View style={animatedScrollView}>
          <Animated.Image source={{ uri: URL.drupal.ligaM }} style={animatedBannerImage(scrollA, 2 * width)} />
        </View>
        {isSignedIn ? (
          <Videos />
        ) : (
          <CardLock
            image={URL.drupal.ligaM}
            title="fun@Zelvo: Special entertainment just for you"
            action="LOGIN/REGISTER TO WATCH"
          />
        )}
        <FunApp />
        <EndScreen />
      </Animated.ScrollView>
    </View>
  );
}

/**
 * Whoever imports this has to give it a capital before using it as a tag, since JSX takes a
 * lower-case tag for a native element.
 */
export { FunZelvo as funZelvo };
