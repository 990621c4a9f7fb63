import type { HomeAddonProduct } from '@/services/types/broadbandSignUp';
import { checkSmartDeviceStock } from '@/store/addOns/checkAddon.requests';
import { getOstraHomeProductAddon } from '@/store/broadbandSignUp/catalogue.requests';
import { resetSelectedDevice, setDraftInfo, setSelectedAddOnTvPackByProductId } from '@/store/broadbandSignUp/choices';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import {
  resetSelectedAddOn,
  resetSelectedCallPlan,
  resetSelectedDeviceDraft,
  resetSelectedIddDraft,
  setSelectedCallPlan,
  setSelectedDevice,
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
  if (held() === devices) dispatch(setSmartDeviceProducts(checked));
};

/** Loads the extras of the chosen plan, with the choices of a draft that was taken up. Their stock follows later. */
export const loadExtras = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!(await dispatch(getOstraHomeProductAddon()))) return;
  void dispatch(checkStock);
  const { selectedTvPack, draftInfo } = homeSignUpOf(getState());
  const savedPack = draftInfo?.tvPack?.ProductID;
  if (!selectedTvPack && savedPack) dispatch(setSelectedAddOnTvPackByProductId(savedPack));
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
