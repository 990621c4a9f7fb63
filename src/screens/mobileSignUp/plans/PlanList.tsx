/*
 * Shows the plans of one type, with a banner above them and, except for device plans, the support
 * documents below. The type comes from the store, or from the route's parameter when none was
 * chosen, and is then written back to the store. PlanList loads the catalogue if there is none yet
 * and decides between error, placeholder and list; Plans filters the catalogue and hands each card
 * its actions.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Picture } from '@/components/base/pictures/Picture';
import { SubTitleSeparator } from '@/components/base/separators';
import { DocumentRows } from '@/components/lists/DocumentRows';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { TealiumService } from '@/platform/vendors/tealiumService';
import { useParams } from '@/routes/navigate';
import { isSuspended, plansOfType } from '@/screens/mobileSignUp/plans/catalogue';
import { BANNER_RATIO, SignupUnavailableView } from '@/screens/mobileSignUp/plans/landingParts';
import { PlanCard, PlanSkeleton } from '@/screens/mobileSignUp/plans/PlanCard';
import { buyListedPlan, showPlanDetails } from '@/screens/mobileSignUp/plans/planActions';
import type { SignupCatalogue } from '@/services/types/mobileSignUp';
import { type PlanType, setPlanType } from '@/store/mobileSignUp/ostra';
import { getProductList } from '@/store/mobileSignUp/ostra.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

function Plans({ catalogue, planType }: { catalogue: SignupCatalogue; planType: PlanType }) {
  const dispatch = useAppDispatch();
  const plans = plansOfType(catalogue, planType);
  // Undefined when the type has no plans, which leads to the empty page. Otherwise this plan also
  // supplies the FAQ and terms links for the whole list.
  const [first] = plans;
  // The banner is found by exact title, so a PlanList title has to equal the plan type to the
  // letter.
  const banner = catalogue.PlanList.find(({ title }) => title === planType)?.banner;
  const isDevicePlan = planType === 'Device Plan';
  if (!first) return <CommonPage pageType="isEmptyPage" type="Layout" />;
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: 24 }}>
      {banner ? <Picture address={banner} glyph={null} style={{ aspectRatio: BANNER_RATIO }} /> : null}
      {plans.map((plan) => (
        <PlanCard
          key={plan.ProductCode}
          item={plan}
          isDevicePlan={isDevicePlan}
          goToBuy={() => dispatch(buyListedPlan(plan))}
          goToPlanDetail={() => dispatch(showPlanDetails(plan))}
        />
      ))}
      {!isDevicePlan && (
        <>
          <SubTitleSeparator header="Support" />
          <DocumentRows
            rows={[
              { icon: 'fa:question-circle', title: 'Frequently Asked Questions', link: first.Faq ?? '' },
              { icon: 'fa:file-text', title: 'Terms and Conditions', link: first.Tnc ?? '' },
            ]}
          />
        </>
      )}
    </ScrollView>
  );
}

/** The plans of one type. */
export function PlanList() {
  const dispatch = useAppDispatch();
  // Held in state so that the value of the first render stays, even if the route's parameters
  // change later.
  const [fromWeb] = useState(useParams('PlanList')?.fromWeb);
  const { listOfProduct: catalogue, planType: chosen, hasError } = useAppSelector(({ ostra }) => ostra.ostra);
  // A chosen type wins. Otherwise fromWeb may name one: 'Value' gives 'Value Plan', while true or
  // nothing gives 'Ultimate Plan'.
  const planType = chosen ?? `${(fromWeb !== true && fromWeb) || 'Ultimate'} Plan`;
  const load = () => void dispatch(getProductList());

  // A catalogue that is already in the store is reused. The effect event reads the current values,
  // so the effect below can run on mount alone.
  const begin = useEffectEvent(() => {
    if (!catalogue) load();
    TealiumService.trackEvent('plan_view', { screen_name: planType, tealium_event: 'plan_view' });
  });
  useEffect(() => begin(), []);
  // Stores the fallback type, because other screens read it from there: the web order form takes
  // its variant from planType. Once a type is stored, this does nothing.
  useEffect(() => {
    if (!chosen) dispatch(setPlanType(planType));
  }, [dispatch, chosen, planType]);

  function body() {
    // The error is tested first, so a failed load hides even a catalogue that is still in the
    // store.
    if (hasError) return <CommonPage type="Layout" onPressCallApiAgain={load} />;
    return catalogue ? <Plans catalogue={catalogue} planType={planType} /> : <PlanSkeleton />;
  }

  // While the catalogue is null this is false, so loading does not count as suspended. The return
  // has to stay below the hooks, which must run on every render.
  if (isSuspended(catalogue)) return <SignupUnavailableView />;
  return (
    <Container>
      <Header caption={planType} />
      {body()}
    </Container>
  );
}
