import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { getOstraHomeProductList } from '@/store/broadbandSignUp/catalogue.requests';
import { resetSelectedDevice, setDraftInfo } from '@/store/broadbandSignUp/choices';
import { draftSettled, getDraftOrder } from '@/store/broadbandSignUp/draft.requests';
import { ostraHomeCreateOrder } from '@/store/broadbandSignUp/order.requests';
import { planWith } from '@/store/broadbandSignUp/orderSummary';
import { chosenPlanOf, homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import {
  type GuestUser,
  resetFromTacScreenFlag,
  resetSelectedAddOn,
  resetSelectedPlan,
  resetSelectedTVPack,
  saveGuestUser,
  setOrderMobileNumber,
  setSelectedPlanToBuy,
} from '@/store/broadbandSignUp/ostraHome.actions';
import { modifyInstallationAddress, resetInstallationAddress } from '@/store/broadbandSignUp/places/address';
import { getAddressListFromSolr } from '@/store/broadbandSignUp/places/address.requests';
import { setSelectedSmartMapAddress } from '@/store/broadbandSignUp/places/smartMap';
import { single } from '@/store/guards';
import { isStillFor } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { withBusy } from '@/store/ui/withBusy';
import type { SavedInstallationAddress } from '@/utils/addresses';

type Flow = AppThunk<Promise<void>>;

/** Whether the customer still looks at the screen on which they began something. */
const hasStayed = (before: RootState, now: RootState) =>
  isStillFor(before, now) && before.nav.activeScreen === now.nav.activeScreen;

/** Where to make up for what a link into the middle of the sign-up has skipped. */
function skippedStep(state: RootState) {
  const { draftOrder, selectedPlan } = homeSignUpOf(state);
  const { installationAddress, isCheckCoverage } = state.ostraHome.address;
  // What is still held of a submitted order is not ordered again.
  if (state.ostraHome.order.submitted) return 'zelvoHomeMain';
  // A draft that was continued keeps its plan, also one that the catalogue no longer lists.
  const hasPlan = chosenPlanOf(state) || (draftOrder && draftOrder.Data.ProductDetails.PlanID === selectedPlan);
  if (!hasPlan) return draftOrder ? 'zelvoHomeDraftOrder' : 'zelvoHomeMain';
  if (!installationAddress) return isCheckCoverage ? 'GeoLocation' : 'SearchAddress';
  return undefined;
}

/** Begins the order with its applicant, and goes on to the extras. Without a session no draft was looked for yet. */
export const submitPersonalDetails = single(
  (applicant: Required<GuestUser>, hasSession: boolean): Flow =>
    async (dispatch, getState) => {
      const before = getState();
      dispatch(saveGuestUser(applicant));
      logEvent('QX06');
      logEvent('QX26');
      await (hasSession ? draftSettled() : dispatch(getDraftOrder()));
      if (!hasStayed(before, getState())) return;
      const skipped = skippedStep(getState());
      if (skipped) return navigate(skipped);

      const isBegun = getState().ostraHome.order.orderId || (await dispatch(ostraHomeCreateOrder('J1'))) !== 'error';
      const isTaken = isBegun && (await dispatch(ostraHomeCreateOrder('J3'))) !== 'error';
      if (!isStillFor(before, getState())) return;
      dispatch(setOrderMobileNumber(applicant.phoneNumber));
      if (isTaken && hasStayed(before, getState())) navigate('zelvoHomeAddOn');
    },
);

/** Opens the houses around the place that was chosen on the map. */
const chooseHouse: Flow = async (dispatch, getState) => {
  const before = getState();
  await withBusy(() => dispatch(getAddressListFromSolr(before.ostra.smartMap.selectedAddress)));
  if (hasStayed(before, getState())) navigate('SelectHouse');
};

export const backToInstallationAddress = (): Flow => async (dispatch, getState) => {
  dispatch(resetFromTacScreenFlag());
  if (getState().ostraHome.address.isCheckCoverage) navigate('GeoLocation');
  else await dispatch(chooseHouse);
};

/** Goes on with the plan and the address of the draft that is held. A coverage check may bring another address. */
export const continueDraft = single(
  (checked?: SavedInstallationAddress): Flow =>
    async (dispatch, getState) => {
      const before = getState();
      const { draftOrder, productList } = homeSignUpOf(before);
      if (!draftOrder) return;
      const { ProductDetails, InstallationAddress: saved, SmartMapInstallationAddress: place } = draftOrder.Data;
      if (!planWith(productList, ProductDetails.PlanID)) {
        const { ok } = await withBusy(() => dispatch(getOstraHomeProductList('')));
        if (!ok || !hasStayed(before, getState())) return;
      }

      const plans = homeSignUpOf(getState()).productList ?? [];
      const productIndex = plans.findIndex(({ planId }) => planId === ProductDetails.PlanID);
      dispatch(resetSelectedDevice());
      dispatch(resetSelectedPlan());
      dispatch(resetSelectedTVPack());
      dispatch(setSelectedPlanToBuy(ProductDetails.PlanID, productIndex));
      dispatch(resetSelectedAddOn());

      // The house of another sign-up may still be held, and its place on the map.
      const address = (getState().ostraHome.address.isCheckCoverage && checked) || saved;
      dispatch(address ? modifyInstallationAddress(address) : resetInstallationAddress());
      if (place) dispatch(setSelectedSmartMapAddress(place));
      dispatch(setDraftInfo());
      if (address) navigate('zelvoHomeCustomerProfile');
      else await dispatch(chooseHouse);
    },
);
