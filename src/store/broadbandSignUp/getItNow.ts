import { URL } from '@/config/backEnd/url';
import { openWebPage } from '@/platform/openAddress';
import { navigate } from '@/routes/navigate';
import type { HomePlan } from '@/services/types/broadbandSignUp';
import { logEvent } from '@/store/analytics/firebase.requests';
import { setDraftInfo, setSelectedAddOn, setSelectedAddOnTvPack } from '@/store/broadbandSignUp/choices';
import { resetOrderId } from '@/store/broadbandSignUp/order';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import {
  resetDraftOrder,
  resetSelectedCallPlan,
  resetSelectedTVPack,
  setSelectedPlanToBuy,
} from '@/store/broadbandSignUp/ostraHome.actions';
import { resetInstallationAddress } from '@/store/broadbandSignUp/places/address';
import type { AppThunk } from '@/store/store';

const businessIds: unknown[] = ['Business Registration Number', 'Company without BRN'];

/** Where a plan is ordered when the app can't do it. */
function webPageFor({ orderable, micrositeUrl = '', planId }: HomePlan, idType: string | null): string | undefined {
  if (businessIds.includes(idType)) return URL.drupal.bizFibreBroadbandPage;
  if (orderable === 'N') return micrositeUrl + planId;
  return orderable === 'T' ? micrositeUrl : undefined;
}

/** Begins the order of a plan of the list. From the list it is the plan alone; its details have stored an option. */
export const getItNow =
  (plan: HomePlan, tvPackIndex: number, from: 'list' | 'details'): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const { token, idType } = state.persist.profile;
    const { isCheckCoverage } = state.ostraHome.address;
    const { productList, selectedAddonIndex } = homeSignUpOf(state);
    // The confirmation of an order that is being submitted comes first.
    if (state.ostraHome.order.isLoading) return;
    const page = webPageFor(plan, idType);
    if (page !== undefined) return void openWebPage(page);

    // Neither a saved draft nor an order begun before takes the place of this plan, or leaves it a house or extras.
    dispatch(resetDraftOrder());
    dispatch(resetOrderId());
    if (!isCheckCoverage) dispatch(resetInstallationAddress());
    dispatch(resetSelectedCallPlan());
    const productIndex = productList?.findIndex(({ planId }) => planId === plan.planId) ?? -1;
    dispatch(setSelectedPlanToBuy(plan.planId, productIndex));
    dispatch(setSelectedAddOn(from === 'list' ? 0 : selectedAddonIndex, productIndex));
    dispatch(resetSelectedTVPack());
    dispatch(setSelectedAddOnTvPack(tvPackIndex, productIndex));
    dispatch(setDraftInfo());
    logEvent(from === 'list' ? 'QX15' : 'QX02', { planName: plan.planName });

    if (!token) navigate('GetStarted', { nextScreen: 'zelvoHomeMain' });
    else navigate(isCheckCoverage ? 'zelvoHomeCustomerProfile' : 'ExistingPlans');
  };
