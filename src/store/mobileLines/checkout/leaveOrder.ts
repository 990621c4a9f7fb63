import type { UnknownAction } from '@reduxjs/toolkit';

import { resetCartReservePage, setCartEmpty } from '@/store/mobileLines/cart/managePlan';
import { deliveryMethods } from '@/store/mobileLines/checkout/checkoutState';
import { resetTotalUpfrontPayment, updateDeliveryMethod } from '@/store/mobileLines/checkout/registerProfile';
import { setCartEmptyDeviceAddOn } from '@/store/mobileLines/device/deviceAddOn';
import { setInitialState, setInitialUserAgreement } from '@/store/mobileLines/plan/postpaidCOP';
import {
  resetCurrentTotalUpfrontPayment,
  resetEverythingAddSupp,
  setUserSelectedNumber,
  setUserSelectedSKUCode,
} from '@/store/mobileLines/supplementary/addSupplementaryLines';
import { setFlowType, setPlanTypeVerdo, setSuppType } from '@/store/mobileLines/verdo';
import type { AppThunk } from '@/store/store';

const cart = [setInitialState(), setCartEmpty()];
const order = [...cart, setFlowType(''), setPlanTypeVerdo(''), resetTotalUpfrontPayment()];
const orderOfLines = [...order, resetCurrentTotalUpfrontPayment()];

/** What each way out of an existing customer's order empties. */
const resets = {
  device: [setCartEmptyDeviceAddOn()],
  planReviewBack: [setInitialUserAgreement(), setCartEmpty()],
  planReviewHome: order,
  planLockExpired: [...order, updateDeliveryMethod(deliveryMethods.doorstep)],
  // The order goes on at the choice between new and ported numbers.
  lineListBack: [
    setPlanTypeVerdo(''),
    setSuppType(null),
    resetTotalUpfrontPayment(),
    setCartEmpty(),
    resetCurrentTotalUpfrontPayment(),
  ],
  lineListHome: [...orderOfLines, setSuppType(null)],
  reservePageHome: [
    ...orderOfLines,
    setSuppType(null),
    setUserSelectedNumber(''),
    setUserSelectedSKUCode(''),
    resetCartReservePage(),
  ],
  linesReviewHome: orderOfLines,
  linesLockExpired: [...orderOfLines, updateDeliveryMethod(deliveryMethods.doorstep)],
  /** "BACK TO HOME" under a payment's result, and under the confirmation. */
  finished: [...cart, resetEverythingAddSupp(), resetTotalUpfrontPayment()],
  confirmationHome: [...cart, resetEverythingAddSupp()],
} satisfies Record<string, UnknownAction[]>;

export type OrderExit = keyof typeof resets;

/** Empties what an exit gives up. The caller releases device or numbers before, and leads on after. */
export const leaveOrder =
  (exit: OrderExit): AppThunk =>
  (dispatch) => {
    for (const reset of resets[exit]) dispatch(reset);
  };
