import { createSelector } from '@reduxjs/toolkit';

import { signUpLines } from '@/store/mobileSignUp/managePlan';
import { isDevicePlan, isExempt } from '@/store/mobileSignUp/ostra';
import type { RootState } from '@/store/store';
import { amountOf, sumOf, wholeRinggit } from '@/utils/price';
import { isForeigner } from '@/utils/products/mobileOrder';

/** What the order in the cart costs at once, in ringgit. */
export const signUpAmounts = createSelector(
  signUpLines,
  isDevicePlan,
  ({ ostra }: RootState) => ostra.registerProfile.registerProfile.idType,
  ({ ostra }: RootState) => amountOf(ostra.registerProfile.deposit.DepositFee),
  (state: RootState) => amountOf(state.ostra.registerProfile.Payment?.[0]?.TotalAmount) ?? Number.NaN,
  isExempt,
  (lines, hasDevice, idType, depositFee, recordTotal, isFeeWaived) => {
    // The deposit of a passport holder takes the place of the upfront payment, except for a device.
    const isUpfrontSpared = idType === 'Passport' && !hasDevice;
    const depositPerLine = depositFee ?? 0;
    const upfrontCharge = isUpfrontSpared ? 0 : sumOf(lines.map((line) => line.planUpfrontPayment));
    const foreignerCharge = isForeigner(idType) ? sumOf(lines.map(() => depositPerLine)) : 0;
    const devicePrice = hasDevice ? sumOf(lines.map((line) => wholeRinggit(line.planDevicePrice))) : 0;
    const counted = sumOf([upfrontCharge, foreignerCharge, devicePrice]);
    // A fee or deposit that nobody has named counts as none. What is to be paid then, only the back end can tell.
    const isInDoubt =
      (isForeigner(idType) && depositFee === undefined) ||
      // The record of an exempt customer names no payment. Nobody is exempt from the deposit.
      (!isUpfrontSpared && !isFeeWaived && lines.some((line) => line.isFeeMissing));
    const grandTotal = isInDoubt ? Math.max(counted, recordTotal) : counted;
    return { isUpfrontSpared, depositPerLine, upfrontCharge, foreignerCharge, devicePrice, grandTotal };
  },
);
