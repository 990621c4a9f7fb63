import { optionsOf, tvPacksOf } from '@/store/broadbandSignUp/homePlans';
import { type DraftInfo, summaryOfDraft, summaryOfNewOrder } from '@/store/broadbandSignUp/orderSummary';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import {
  deviceUnselected,
  draftInfoSet,
  optionSelected,
  planTvPackSelected,
  setSelectedDevice,
  setSelectedTVPack,
} from '@/store/broadbandSignUp/ostraHome.actions';
import { resetDeliveryAddress } from '@/store/broadbandSignUp/places/address';
import type { AppThunk, RootState } from '@/store/store';

/** Chooses a price option of a plan of the list. It is the device of the order too, until another is chosen. */
export const setSelectedAddOn =
  (selectedAddonIndex: number, productIndex: number): AppThunk =>
  (dispatch, getState) => {
    const selectedAddon = optionsOf(homeSignUpOf(getState()).productList?.[productIndex])[selectedAddonIndex] ?? null;
    dispatch(optionSelected({ selectedAddon, productIndex, selectedAddonIndex }));
    dispatch(setSelectedDevice(selectedAddon));
  };

/** Chooses one of the TV packs that a plan of the list comes with. */
export const setSelectedAddOnTvPack =
  (selectedTvPackAddonIndex: number, productIndex: number): AppThunk =>
  (dispatch, getState) => {
    const choice = tvPacksOf(homeSignUpOf(getState()).productList?.[productIndex])[selectedTvPackAddonIndex];
    if (!choice) return;
    const { name, description, price, productId } = choice;
    const selectedTvPack = { marketingName: name, marketingDesc: description, price, productId };
    dispatch(planTvPackSelected({ selectedTvPack, productIndex, selectedTvPackAddonIndex }));
  };

export const setSelectedAddOnTvPackByProductId =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    const pack = homeSignUpOf(getState()).tvPackProducts?.find(({ productId }) => productId === id);
    if (pack) dispatch(setSelectedTVPack(pack));
  };

export const resetSelectedDevice = (): AppThunk => (dispatch) => {
  dispatch(deviceUnselected());
  dispatch(resetDeliveryAddress());
};

/** The summary of the draft that is held, else of what is chosen now. */
export function orderSummaryOf(state: RootState): DraftInfo | null {
  const signUp = homeSignUpOf(state);
  const { installationAddress } = state.ostraHome.address;
  if (signUp.draftOrder) return { ...summaryOfDraft(signUp.draftOrder, signUp), installationAddress };
  if (signUp.productIndex === null || state.nav.activeScreen === 'zelvoHomeDraftOrder') return null;
  return { ...summaryOfNewOrder(signUp), installationAddress };
}

/** Follows every change of a choice. */
export const setDraftInfo = (): AppThunk => (dispatch, getState) => {
  dispatch(draftInfoSet(orderSummaryOf(getState())));
};

/** Makes a summary where there is none, as after a sign-in. That of a continued draft stays: only it knows the extras. */
export const ensureDraftInfo = (): AppThunk => (dispatch, getState) => {
  if (!homeSignUpOf(getState()).draftInfo?.ProductDetails) dispatch(setDraftInfo());
};
