import type { HomeAddonProduct } from '@/services/types/broadbandSignUp';
import { checkSmartDeviceStock } from '@/store/addOns/checkAddon.requests';
import { getOstraHomeProductAddon } from '@/store/broadbandSignUp/catalogue.requests';
import {
  resetSelectedDevice,
  setDraftInfo,
  setSelectedAddOn,
  setSelectedAddOnTvPack,
  setSelectedAddOnTvPackByProductId,
} from '@/store/broadbandSignUp/choices';
import { freePackIndexOf, optionsOf, tvPacksOf } from '@/store/broadbandSignUp/homePlans';
import { chosenPlanOf, homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import {
  resetSelectedAddOn,
  resetSelectedCallPlan,
  resetSelectedDeviceDraft,
  resetSelectedIddDraft,
  resetSelectedTvPackDraft,
  setSelectedCallPlan,
  setSelectedDevice,
  setSelectedTVPack,
  setSmartDeviceProducts,
} from '@/store/broadbandSignUp/ostraHome.actions';
import type { AppThunk } from '@/store/store';

/** A device whose stock is not known counts as there. */
export const isInStock = ({ stockAvailable }: HomeAddonProduct) => stockAvailable !== 'Out of Stock';

const checkStock: AppThunk<Promise<void>> = async (dispatch, getState) => {
  const held = () => homeSignUpOf(getState()).smartDeviceProducts;
  const devices = held() ?? [];
  const checked = await Promise.all(
    devices.map(async (device) => ({
      ...device,
      stockAvailable: device.itemSku ? await dispatch(checkSmartDeviceStock(device.itemSku)) : undefined,
    })),
  );
  // Another plan's devices may have come meanwhile.
  if (held() !== devices) return;
  dispatch(setSmartDeviceProducts(checked));
  // A device that was ticked meanwhile, or came with a draft, may be sold out. No other takes its place unasked.
  const chosenId = homeSignUpOf(getState()).selectedSmartDevice?.deviceId;
  const isSoldOut = chosenId && checked.some((device) => device.deviceId === chosenId && !isInStock(device));
  const { isLoading, submitted } = getState().ostraHome.order;
  if (isSoldOut && !isLoading && !submitted) dispatch(switchDevice(false));
};

/** The device of a draft may be a price option of its plan, which the catalogue of extras doesn't list. */
const restoreOption: AppThunk = (dispatch, getState) => {
  const { draftInfo, selectedSmartDevice, productList } = homeSignUpOf(getState());
  const plan = chosenPlanOf(getState());
  const savedId = draftInfo?.SmartDevices?.DeviceId;
  if (!plan || !savedId || selectedSmartDevice) return;
  const index = optionsOf(plan).findIndex(({ deviceId }) => deviceId === savedId);
  if (index >= 0) dispatch(setSelectedAddOn(index, productList?.indexOf(plan) ?? -1));
};

/** The TV pack of a draft is one that its plan comes with, or one of the catalogue. */
const restoreTvPack: AppThunk = (dispatch, getState) => {
  const { draftInfo, selectedTvPack, productList } = homeSignUpOf(getState());
  const plan = chosenPlanOf(getState());
  const savedId = draftInfo?.tvPack?.ProductID;
  if (!savedId || selectedTvPack) return;
  const index = tvPacksOf(plan).findIndex(({ productId }) => productId === savedId);
  if (plan && index >= 0) dispatch(setSelectedAddOnTvPack(index, productList?.indexOf(plan) ?? -1));
  else dispatch(setSelectedAddOnTvPackByProductId(savedId));
};

/** Loads the extras of the chosen plan, with the choices of a draft that was taken up. Their stock follows later. */
export const loadExtras = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (!(await dispatch(getOstraHomeProductAddon()))) return;
  void dispatch(checkStock);
  dispatch(restoreOption);
  dispatch(restoreTvPack);
  dispatch(setDraftInfo());
};

/** Adds the first call plan to the order, or takes any out of it. */
export const switchCallPlan =
  (isOn: boolean): AppThunk =>
  (dispatch, getState) => {
    const first = homeSignUpOf(getState()).iddProducts?.[0];
    if (isOn && first) dispatch(setSelectedCallPlan(first));
    if (!isOn) {
      dispatch(resetSelectedCallPlan());
      dispatch(resetSelectedIddDraft());
    }
    dispatch(setDraftInfo());
  };

/** Adds the first TV pack to the order, or leaves the plan with what it comes with. */
export const switchTvPack =
  (isOn: boolean): AppThunk =>
  (dispatch, getState) => {
    const { tvPackProducts, productList } = homeSignUpOf(getState());
    const plan = chosenPlanOf(getState());
    const first = tvPackProducts?.[0];
    if (isOn && first) dispatch(setSelectedTVPack(first));
    if (!isOn) {
      dispatch(resetSelectedTvPackDraft());
      if (plan) dispatch(setSelectedAddOnTvPack(freePackIndexOf(plan), productList?.indexOf(plan) ?? -1));
    }
    dispatch(setDraftInfo());
  };

/** Adds the first device that is in stock, or leaves the plan alone. */
export const switchDevice =
  (isOn: boolean): AppThunk =>
  (dispatch, getState) => {
    const first = homeSignUpOf(getState()).smartDeviceProducts?.find(isInStock);
    if (isOn && first) dispatch(setSelectedDevice(first));
    if (!isOn) {
      dispatch(resetSelectedDevice());
      dispatch(resetSelectedDeviceDraft());
      dispatch(resetSelectedAddOn());
    }
    dispatch(setDraftInfo());
  };
