import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { ContentTitle } from '@/components/base/separators';
import { FilterChips } from '@/components/buttons/FilterChips';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { speedFilters } from '@/config/broadbandSignUp/homeSpeeds';
import { unscrolled } from '@/platform/views/browserStyles';
import { goBack, navigate, openRoutes, resetStack, useParams } from '@/routes/navigate';
import { OstraHomePlanCard, viewPlan } from '@/screens/broadbandSignUp/plans/OstraHomePlanCard';
import { Maintenance } from '@/screens/core/Maintenance';
import { logEvent } from '@/store/analytics/firebase.requests';
import { getOstraHomeProductList } from '@/store/broadbandSignUp/catalogue.requests';
import { resetOrderId } from '@/store/broadbandSignUp/order';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { resetInstallationAddress } from '@/store/broadbandSignUp/places/address';
import { maintenanceFor } from '@/store/core/screenMaintenance';
import { checkMaintenanceScreen } from '@/store/core/screenMaintenance.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

const titles = speedFilters.map(({ title }) => title);
const routes = titles.map((key) => ({ key }));

function leave(isCheckCoverage: boolean) {
  const [, second, third] = openRoutes();
  if (isCheckCoverage) navigate('GeoLocation');
  else if (second === 'zelvoHomeMain') goBack();
  else if (third === 'zelvoHomeMain') navigate('Home');
  else resetStack('zelvoHomeMain');
}

/** Opens the details of the plan that a link names: once, as soon as the plans are there. */
function useLinkedPlan(hasPlans: boolean) {
  const dispatch = useAppDispatch();
  const { fromWeb } = useParams('zelvoHomeMain') ?? {};
  const { productList } = useAppSelector(homeSignUpOf);
  const isDue = useIsFocused() && hasPlans;
  const followed = useRef<string>(undefined);

  useEffect(() => {
    if (!isDue || followed.current === fromWeb) return;
    followed.current = fromWeb;
    const productIndex = productList?.findIndex(({ planId }) => planId === fromWeb) ?? -1;
    if (fromWeb && productIndex >= 0) dispatch(viewPlan(fromWeb, productIndex));
  }, [dispatch, isDue, fromWeb, productList]);
}

/** Where the sign-up for home broadband begins: the plans, by speed. */
export function ZelvoHomeMain() {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const { isLoading, hasError } = useAppSelector(homeSignUpOf);
  const isCheckCoverage = useAppSelector((state) => state.ostraHome.address.isCheckCoverage);
  const isSending = useAppSelector((state) => state.ostraHome.order.isLoading);
  const maintenance = useAppSelector((state) => maintenanceFor(state, 'zelvoHomeMain'));
  const [index, setIndex] = useState(0);
  const [hasLoaded, setHasLoaded] = useState(false);
  useLinkedPlan(hasLoaded && !maintenance);

  async function load(filter: number) {
    setIndex(filter);
    const { ok } = await dispatch(getOstraHomeProductList(speedFilters[filter]?.speed));
    if (ok) setHasLoaded(true);
  }

  function choose(title: (typeof titles)[number]) {
    if (title === titles[index]) return;
    logEvent('QX19', { info: title });
    void load(titles.indexOf(title));
  }

  const begin = useEffectEvent(() => {
    void dispatch(checkMaintenanceScreen());
    void load(0);
    // A link may have led here from an order that is being submitted: its confirmation still tells of it.
    if (isSending) return;
    if (!isCheckCoverage) dispatch(resetInstallationAddress());
    dispatch(resetOrderId());
  });
  useEffect(() => begin(), []);

  // The later steps share the two flags, and may leave them set.
  const isFocused = useIsFocused();
  const recover = useEffectEvent(() => hasLoaded && (isLoading || hasError) && void load(index));
  useEffect(() => {
    if (isFocused) recover();
  }, [isFocused]);

  return (
    <Container>
      <Header isSolid isBorderless onPress={() => leave(isCheckCoverage)} />
      {maintenance ? (
        <Maintenance data={maintenance} />
      ) : (
        <>
          <View>
            <View style={{ paddingHorizontal: 20, paddingTop: 20 }}>
              <ContentTitle text="Choose the right plan for you" />
            </View>
            <FilterChips choices={titles} chosen={titles[index]} onChoose={choose} />
          </View>
          {/* A swipe only marks its filter: every tab shows the plans that were loaded last. */}
          <TabView
            style={unscrolled}
            lazy
            navigationState={{ index, routes }}
            onIndexChange={setIndex}
            initialLayout={{ width }}
            renderTabBar={() => null}
            renderScene={() => <OstraHomePlanCard onRetry={() => void load(0)} />}
          />
        </>
      )}
    </Container>
  );
}
