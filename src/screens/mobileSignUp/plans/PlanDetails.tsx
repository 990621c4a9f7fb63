import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { Row } from '@/components/base/Row';
import { PlanDetail, PlanDetailSkeleton } from '@/components/mobileLines/PlanDetail';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { TealiumService } from '@/platform/vendors/tealiumService';
import { goBack, navigate, resetStack, useParams } from '@/routes/navigate';
import { useSignInGate } from '@/routes/signInGate';
import { isSuspended, planTypeOf } from '@/screens/mobileSignUp/plans/catalogue';
import { DevicePrices } from '@/screens/mobileSignUp/plans/DevicePrices';
import { SignupUnavailableView } from '@/screens/mobileSignUp/plans/landingParts';
import { DeviceShowcase, OfferPricing, PlanFeatureRow } from '@/screens/mobileSignUp/plans/offerParts';
import { buyOffer } from '@/screens/mobileSignUp/plans/planActions';
import type { SignupProduct } from '@/services/types/mobileSignUp';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { isDevicePlan, offerOfPlan, setSelectedPlan } from '@/store/mobileSignUp/ostra';
import { getProductList } from '@/store/mobileSignUp/ostra.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

function Offer({ offer }: { offer: SignupProduct }) {
  const dispatch = useAppDispatch();
  // The type may be left from a list that has nothing to do with this plan.
  const showsDevice = useAppSelector(isDevicePlan) && planTypeOf(offer) === 'Device Plan';
  const name = offer.DisplayName;

  useEffect(() => {
    if (name) TealiumService.trackEvent('plan_detail_view', { screen_name: name, tealium_event: 'plan_detail_view' });
  }, [name]);

  return (
    <PlanDetail
      plan={offer}
      picture={showsDevice && <DeviceShowcase plan={offer} />}
      Feature={PlanFeatureRow}
      price={
        showsDevice ? (
          <Row style={{ alignItems: 'flex-start', justifyContent: 'space-around', gap: 16 }}>
            <DevicePrices plan={offer} />
          </Row>
        ) : (
          <OfferPricing plan={offer} />
        )
      }
      button="BUY NOW"
      onPress={() => dispatch(buyOffer(offer))}
    />
  );
}

/** Behind a plan that a link has opened lie the other plans. */
function toPlanList(): void {
  resetStack('zelvoMobileMain');
  navigate('PlanList');
}

/** One plan of the sign-up in full. A guest is asked to sign in, and comes back here. */
export function PlanDetails() {
  const dispatch = useAppDispatch();
  const { originalProductCode: linkedCode } = useParams('PlanDetails') ?? {};
  const [isLinked] = useState(Boolean(linkedCode));
  const { listOfProduct: catalogue, selectedPlanName, hasError } = useAppSelector(({ ostra }) => ostra.ostra);
  const isSignedIn = useIsSignedIn();
  const code = linkedCode || selectedPlanName;
  const offer = useAppSelector((state) => (code ? offerOfPlan(state, code) : undefined));
  const load = () => void dispatch(getProductList());

  useSignInGate({ nextScreen: 'PlanDetails', originalProductCode: linkedCode }, !isSignedIn);

  // An offer that a link names, or that takes the place of another, is read from a fresh catalogue.
  const lastCode = useRef(code);
  const refresh = useEffectEvent(() => {
    if (linkedCode) dispatch(setSelectedPlan(linkedCode));
    if ((isSignedIn && linkedCode) || code !== lastCode.current || !(catalogue || hasError)) load();
    lastCode.current = code;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another plan and a sign-in are the occasions.
  useEffect(() => refresh(), [code, isSignedIn]);

  function body() {
    if (offer) return <Offer key={code} offer={offer} />;
    if (hasError) return <CommonPage type="Layout" onPressCallApiAgain={load} />;
    return catalogue ? <CommonPage type="Layout" pageType="isPlanNotAvailable" /> : <PlanDetailSkeleton />;
  }

  if (isSuspended(catalogue)) return <SignupUnavailableView />;
  return (
    <Container>
      <Header onPress={isLinked ? toPlanList : goBack} />
      {body()}
    </Container>
  );
}
