/*
 * Turns the presses on a plan's buttons into log events, a stored choice and the next page. The
 * three thunks log the press before they decide anything. Both buying thunks then put the chosen
 * plan into the store, send whoever has no token to GetStarted and hand the others to
 * checkBeforeBuy. That call gets no argument, so the choice has to be stored before it is
 * dispatched.
 */
import { URL } from '@/config/backEnd/url';
import { openAddress } from '@/platform/openAddress';
import { navigate } from '@/routes/navigate';
import { planTypeOf } from '@/screens/mobileSignUp/plans/catalogue';
import type { SignupProduct } from '@/services/types/mobileSignUp';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { logEvent } from '@/store/analytics/firebase.requests';
import { setSelectedDevicePlan, setSelectedPlanToBuy } from '@/store/mobileSignUp/managePlan';
import { isDevicePlan, setPlanType, setSelectedPlan } from '@/store/mobileSignUp/ostra';
import { checkBeforeBuy } from '@/store/mobileSignUp/ostra.requests';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList, internetConnectionCheck } from '@/store/ui/dialogBoxList';

/**
 * Only these two exact strings count as a business; a profile with another id type, or with none,
 * does not.
 */
const isBusiness = ({ persist: { profile } }: RootState) =>
  profile.idType === 'Business Registration Number' || profile.idType === 'Company without BRN';

const toBusinessPortal = () =>
  dialogBoxList('OSTRA_BRN&SME_NOT_ALLOWED', () => void openAddress(URL.drupal.businessPostpaidPage));

/** "BUY NOW" on the card of a listed plan. The choice is stored first: it passes a guest's sign-in. */
export const buyListedPlan =
  ({ PlanName, ProductCode, PlanCode }: SignupProduct): AppThunk =>
  (dispatch, getState) => {
    // Taken once, before the dispatches: the plan type and the token below are those at the moment
    // of the press.
    const state = getState();
    dispatch(moeAnalyticsLog({ id: 'QO01', api1: PlanName, screenName: state.nav.activeScreen }));
    logEvent('QO33', { info: PlanName });
    logEvent('QO04', { planName: PlanName });
    dispatch(setSelectedPlanToBuy(ProductCode));
    if (isDevicePlan(state)) dispatch(setSelectedDevicePlan(PlanCode, ProductCode));

    // The token comes before the id type, so a guest is sent to sign in even if the saved profile
    // names a business.
    if (!state.persist.profile.token) navigate('GetStarted');
    else if (isBusiness(state)) toBusinessPortal();
    else void dispatch(checkBeforeBuy());
  };

export const showPlanDetails =
  ({ PlanName, ProductCode }: SignupProduct): AppThunk =>
  (dispatch, getState) => {
    logEvent('QO06', { planName: PlanName });
    logEvent('QO34', { info: PlanName });
    // Returns before the selection is stored, so a business leaves the plan selected earlier as it
    // was.
    if (isBusiness(getState())) return toBusinessPortal();
    dispatch(setSelectedPlan(String(ProductCode)));
    navigate('PlanDetails');
  };

/** "BUY NOW" under the details. The offer itself says which type of plan it is, whatever list came before. */
export const buyOffer =
  (offer: SignupProduct): AppThunk =>
  (dispatch, getState) => {
    const { PlanName, PlanCode, OriginalProductCode = null } = offer;
    logEvent('QO05', { planName: PlanName });
    logEvent('QO33', { info: PlanName });
    dispatch(moeAnalyticsLog({ id: 'QO05', api1: PlanName, screenName: getState().nav.activeScreen }));
    // The choice and the way onward wait for internetConnectionCheck to call back, while the
    // events above go out regardless.
    void internetConnectionCheck(() => {
      dispatch(setSelectedPlanToBuy(OriginalProductCode));
      dispatch(setSelectedDevicePlan(PlanCode, OriginalProductCode));
      // Read again here, as the callback may run later than the press.
      if (!getState().persist.profile.token) return navigate('GetStarted');
      // Has to come before the check: a 'Device Plan' left in the store gives way to 'Value Plan'
      // when planTypeOf says so of this offer.
      dispatch(setPlanType(planTypeOf(offer)));
      void dispatch(checkBeforeBuy());
    });
  };
