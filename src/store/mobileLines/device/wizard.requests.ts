import { navigate } from '@/routes/navigate';
import { refusalOf } from '@/services/answers';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { single } from '@/store/guards';
import { checkoutSteps, deliveryMethods } from '@/store/mobileLines/checkout/checkoutState';
import { unlockDevice } from '@/store/mobileLines/checkout/deviceLock.requests';
import { leaveOrder } from '@/store/mobileLines/checkout/leaveOrder';
import { requestAddDeviceSoftBundle } from '@/store/mobileLines/checkout/order.requests';
import { requestProceedToPayment, retrieveTransactionRecord } from '@/store/mobileLines/checkout/payment.requests';
import { retrieveQuasorDeliveryInfo } from '@/store/mobileLines/checkout/profile.requests';
import { updateTransactionRecord } from '@/store/mobileLines/checkout/record.requests';
import { setCurrentPosition } from '@/store/mobileLines/checkout/registerProfile';
import { askToLeaveOrder } from '@/store/payments/finishPayment';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';

// What the buttons of a device's checkout do.

const report =
  (id: 'QO31' | 'PN34' | 'PN35'): AppThunk =>
  (dispatch, getState) =>
    dispatch(moeAnalyticsLog({ id, screenName: getState().nav.activeScreen }));

/** Saves the address that was entered, when the courier goes there. */
export const saveDelivery = single(
  (): AppThunk<Promise<void>> => (dispatch, getState) =>
    withBusy(async () => {
      const { selectedDeliveryIndex, tempDeliveryAddress } = getState().accounts.registerProfile;
      if (selectedDeliveryIndex !== deliveryMethods.doorstep) return;
      const isServed = await dispatch(retrieveQuasorDeliveryInfo(tempDeliveryAddress));
      if (isServed) await dispatch(updateTransactionRecord(1, 'DEL'));
    }),
);

/** Leads to the gateway, or orders a device that costs nothing. A total that could not be read is read again. */
export const payForDevice = single(
  (): AppThunk<Promise<unknown>> => (dispatch, getState) =>
    withBusy(async () => {
      const { hasError, paymentDetails } = getState().accounts.registerProfile;
      if (hasError || Number.isNaN(paymentDetails.grandTotal)) return dispatch(retrieveTransactionRecord());
      if (paymentDetails.grandTotal !== 0) {
        dispatch(report('QO31'));
        return dispatch(requestProceedToPayment());
      }
      if (!(await dispatch(updateTransactionRecord(1, 'FO-1')))) return;
      const outcome = await dispatch(requestAddDeviceSoftBundle(getState()));
      // An answer leads to the confirmation, which tells whether the order was taken.
      if (outcome.ok || (outcome.failure && refusalOf(outcome.failure))) {
        dispatch(setCurrentPosition(checkoutSteps.confirmation));
      } else if (outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG');
    }),
);

/** The device is released too, unless it may be paid. */
export const leaveDeviceCheckout = (): AppThunk => (dispatch, getState) => {
  const { accounts, payment } = getState();
  const { currentPosition } = accounts.registerProfile;
  const isDeclined = payment.global.paymentStatus.status === 'UNSUCCESSFUL';
  // At the confirmation of a free device, a declined payment is an earlier one.
  const isOpen = currentPosition < checkoutSteps.payment || (currentPosition === checkoutSteps.payment && isDeclined);
  if (isOpen) void dispatch(unlockDevice());
  dispatch(leaveOrder('device'));
};

/** The way Home from the result of a payment. Only a declined one gives the device up. */
export const leavePaymentResult = single(
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const { status } = getState().payment.global.paymentStatus;
    if (status === 'PENDING') dispatch(report('PN34'));
    if (status === 'UNSUCCESSFUL') {
      dispatch(report('PN35'));
      await dispatch(unlockDevice());
    }
    const leave = () => {
      dispatch(leaveOrder('device'));
      navigate('Home');
    };
    dispatch(askToLeaveOrder(leave));
  },
);
