/*
 * Opens the sign-up with a banner for each type of plan and a block of promotions, all read from
 * the catalogue in the store. On mount it asks for the maintenance state and a fresh catalogue
 * side by side. A visitor from the web is then taken on to the Ultimate plans; others pick a
 * banner, and both ways run through goToPlanList.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { PlanTitle } from '@/components/lists/planParts';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { TealiumService } from '@/platform/vendors/tealiumService';
import { goBack, navigate, resetStack, useParams } from '@/routes/navigate';
import { Maintenance } from '@/screens/core/Maintenance';
import { isSuspended } from '@/screens/mobileSignUp/plans/catalogue';
import { PlanBanner, PromoCard, SignupUnavailableView } from '@/screens/mobileSignUp/plans/landingParts';
import { recordsOf } from '@/services/answers';
import { logEvent } from '@/store/analytics/firebase.requests';
import { maintenanceFor } from '@/store/core/screenMaintenance';
import { checkMaintenanceScreen } from '@/store/core/screenMaintenance.requests';
import { setPlanType } from '@/store/mobileSignUp/ostra';
import { getProductList } from '@/store/mobileSignUp/ostra.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Where the sign-up for a mobile plan begins: the types of plans, and what is promoted with them. */
export function ZelvoMobileMain() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isFromWeb] = useState(Boolean(useParams('zelvoMobileMain')?.fromWeb));
  const { listOfProduct: catalogue, hasError } = useAppSelector(({ ostra }) => ostra.ostra);
  const maintenance = useAppSelector((state) => maintenanceFor(state, 'zelvoMobileMain'));

  // The type is stored before the navigation, since PlanList prefers the stored type to its own
  // fallback.
  function goToPlanList(planType: string) {
    logEvent('QO31', { info: planType });
    dispatch(setPlanType(planType));
    navigate('PlanList');
  }

  const begin = useEffectEvent(async () => {
    // Not awaited, so a slow maintenance check does not hold up the catalogue.
    void dispatch(checkMaintenanceScreen());
    const event = 'mobile_postpaid_view';
    TealiumService.trackEvent(event, { screen_name: 'Mobile Postpaid', tealium_event: event });
    await dispatch(getProductList());
    // The load takes time, and the user may have moved to another screen meanwhile. Without the
    // focus check, the list would open on top of that one.
    if (isFromWeb && navigation.isFocused()) goToPlanList('Ultimate Plan');
  });
  // An effect may return only a cleanup function or nothing, so void drops the promise of begin.
  useEffect(() => void begin(), []);

  function body() {
    if (maintenance) return <Maintenance data={maintenance} />;
    // Without a catalogue the body stays blank until an error is known. Retrying loads the
    // catalogue only; it does not repeat the jump for web visitors. Once a catalogue is there, a
    // later error no longer hides it.
    if (!catalogue) {
      return hasError && <CommonPage type="Layout" onPressCallApiAgain={() => void dispatch(getProductList())} />;
    }
    return (
      <ScrollView contentContainerStyle={{ paddingBottom: 24 }}>
        <PlanTitle text="Find Your Plan" />
        {catalogue.PlanList.map(({ title, image }) => (
          <PlanBanner key={title} title={title} image={image} goToPlanList={goToPlanList} />
        ))}
        <PromoCard title="Get More with Zelvo Mobile" promoData={recordsOf(catalogue.PromotionCarouselDataTop)} />
      </ScrollView>
    );
  }

  // Comes before body(), so a suspended sale takes precedence over the maintenance page.
  if (isSuspended(catalogue)) return <SignupUnavailableView />;
  // A visitor from the web goes back by resetting the stack, others by one step.
  return (
    <Container>
      <Header onPress={() => (isFromWeb ? resetStack() : goBack())} />
      {body()}
    </Container>
  );
}
