import type { UnknownAction } from '@reduxjs/toolkit';

import type { DeviceInfo } from '@/services/types/mobileLines';
import {
  deviceAdded,
  deviceRemoved,
  isPlanChangeLine,
  type PlanChangeLine,
  penaltyChargesSet,
  setCartFailed,
  setCartStarted,
  setCartSuccess,
  updateCartStarted,
  type VerdoCart,
} from '@/store/mobileLines/cart/managePlan';
import { penaltyCents } from '@/store/mobileLines/device/deviceAddOn';
import type { AppThunk } from '@/store/store';
import { amountOf } from '@/utils/price';
import { featuresOf } from '@/utils/products/planFacts';

/** Makes the chosen plan the whole cart. */
export const setCartCOP = (): AppThunk => (dispatch, getState) => {
  dispatch(setCartStarted());
  const { postpaidCOP, deviceAddOn } = getState().accounts;
  const { selectedCOPPlan: plan, currentServiceId } = postpaidCOP;
  if (!plan) return void dispatch(setCartFailed());
  const line: PlanChangeLine = {
    productCode: plan.ProductCode,
    planName: plan.DisplayName,
    planData: featuresOf(plan.PlanFeaturesDesc),
    planPrice: plan.PlanFee,
    planUpfrontPayment: plan.UpfrontFee || 0,
    planCode: plan.PlanCode,
    offeringId: plan.OfferingId,
    offeringName: plan.OfferingName,
    subscriberId: plan.SubscriberId,
    penaltyCharges: penaltyCents(deviceAddOn.devicePenalty) / 100,
    serviceID: currentServiceId,
  };
  dispatch(setCartSuccess([line]));
};

const updateLine =
  (change: (line: PlanChangeLine) => PlanChangeLine, done: (cart: VerdoCart) => UnknownAction): AppThunk =>
  (dispatch, getState) => {
    dispatch(updateCartStarted());
    const { verdo, accounts } = getState();
    const cart = verdo.managePlan.cart.map((entry) =>
      isPlanChangeLine(entry) && entry.serviceID === accounts.postpaidCOP.currentServiceId ? change(entry) : entry,
    );
    dispatch(done(cart));
  };

/** Puts a device on the line, in place of the one it had. */
export const updateCartWithDevice =
  (device: DeviceInfo): AppThunk =>
  (dispatch, getState) => {
    const deviceAddOn = {
      brand: device.brand,
      model: device.model,
      deviceStorageSize: device.storageSize,
      deviceColor: device.color,
      deviceContractDuration: device.contractDuration,
      deviceUpfrontPayment: getState().accounts.deviceAddOn.bypassUpfrontPayment ? 0 : device.upfront,
      devicePrice: device.price,
      skucode: device.skucode,
      taxAmount: amountOf(device.taxAmount) ?? 0,
      taxCode: device.taxCode,
      deviceOfferingId: device.id,
    };
    dispatch(updateLine((line) => ({ ...line, deviceAddOn }), deviceAdded));
  };

export const updateCartWithoutDevice = () => updateLine(({ deviceAddOn: _, ...line }) => line, deviceRemoved);

export const updateCartWithPenaltyCharges = (penaltyCharges: number) =>
  updateLine((line) => ({ ...line, penaltyCharges }), penaltyChargesSet);
