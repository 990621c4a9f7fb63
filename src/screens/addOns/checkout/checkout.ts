import { createSelector } from '@reduxjs/toolkit';

import { addonCategoryOf, MESH_6 } from '@/config/addOns/addonCategories';
import { chosenDevice } from '@/store/addOns/setAddon';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import type { RootState } from '@/store/store';

/** What is being ordered. Nothing until an order was prepared for the very device and service that are selected. */
export const checkoutOf = createSelector(
  [(state: RootState) => state.addon.setAddon, chosenDevice],
  ({ selectedAddon: offer, selectedService: service, order, adressList: [ownAddress, typedAddress] }, device) => {
    if (!offer || !device || !ownAddress || order.totalQuantity < 1) return undefined;
    if (order.partnerId !== device.partnerId || order.billingAccountNo !== service.billingAccountNo) return undefined;
    const category = addonCategoryOf(offer.campaignCategory);
    const isInstalled = device.deviceType === MESH_6.deviceType;
    return { offer, category, service, device, isInstalled, order, ownAddress, typedAddress };
  },
);

export type Checkout = NonNullable<ReturnType<typeof checkoutOf>>;

/** The number that a code has proved. The screens for that, and their state, are those of the broadband sign-up. */
export function verifiedNumber(state: RootState): string | undefined {
  const { tacVerification, MobileNumber } = homeSignUpOf(state);
  return (tacVerification?.FeFlag === true && MobileNumber) || undefined;
}
