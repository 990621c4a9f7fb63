import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/components/base/useTheme';
import { Container } from '@/components/page/Container';
import { EndScreen } from '@/components/page/EndScreen';
import { WithPullToRefresh } from '@/components/page/WithPullToRefresh';
import { drawnWhenNear } from '@/platform/views/browserStyles';
import { FavouriteAccount } from '@/screens/home/FavouriteAccount';
import { HomeGreetings } from '@/screens/home/HomeGreetings';
import { HomeHeader } from '@/screens/home/HomeHeader';
import { refreshHome, startHome } from '@/screens/home/homeLoads';
import { AppCard } from '@/screens/home/offers/AppCard';
import { MoreAppMenu } from '@/screens/home/offers/MoreAppMenu';
import { OfferList } from '@/screens/home/offers/OfferList';
import { PersonalizedRewards } from '@/screens/home/offers/PersonalizedRewards';
import { ProductMenu } from '@/screens/home/offers/ProductMenu';
import { SpecialOffer } from '@/screens/home/offers/SpecialOffer';
import { StreamingActivationButton } from '@/screens/home/offers/StreamingActivationButton';
import { QuickLinksMenu } from '@/screens/home/QuickLinksMenu';
import { returnHome } from '@/screens/home/returnHome';
import { SurveyInvitation } from '@/screens/home/SurveyInvitation';
import { fsPushLogin } from '@/store/analytics/fullStory';
import { getPromoV2 } from '@/store/home/promotions.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { onReturn } from '@/store/ui/onReturn';

/** The first thing that customers see of the app every day. */
export function Home() {
  const dispatch = useAppDispatch();
  const { colors, userType } = useTheme();
  // One by one: a sign-in changes the profile many times, and all of Home would be drawn anew each time.
  const token = useAppSelector((state) => state.persist.profile.token);
  const id = useAppSelector((state) => state.persist.profile.id);
  const email = useAppSelector((state) => state.persist.profile.email);
  const [isRefreshing, setIsRefreshing] = useState(false);

  useEffect(() => dispatch(startHome()), [dispatch]);
  useEffect(() => onReturn(() => dispatch(returnHome())), [dispatch]);

  // Each type of customer has promotions of its own, and guests have those of personal customers.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the type decides what is loaded
  useEffect(() => void dispatch(getPromoV2()), [dispatch, userType]);

  useEffect(() => {
    if (email) dispatch(fsPushLogin({ id, email }));
  }, [dispatch, id, email]);

  const refresh = async () => {
    setIsRefreshing(token !== null);
    await dispatch(refreshHome());
    setIsRefreshing(false);
  };

  return (
    <Container>
      <HomeHeader />
      <WithPullToRefresh
        caption="Home"
        fetchApi={refresh}
        loading={isRefreshing}
        style={{ backgroundColor: colors.backgroundColor1 }}
      >
        <HomeGreetings />
        <SurveyInvitation />
        <FavouriteAccount />
        <QuickLinksMenu />
        <SpecialOffer />
        <PersonalizedRewards />
        <View style={drawnWhenNear}>
          <ProductMenu />
          <MoreAppMenu />
          <OfferList />
          <AppCard />
          <EndScreen />
        </View>
      </WithPullToRefresh>
      <StreamingActivationButton />
    </Container>
  );
}
