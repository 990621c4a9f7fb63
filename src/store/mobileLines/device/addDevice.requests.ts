import { goBack, navigate } from '@/routes/navigate';
import { single } from '@/store/guards';
import { updateCartWithDevice, updateCartWithoutDevice } from '@/store/mobileLines/cart/planChangeLine';
import { checkoutSteps } from '@/store/mobileLines/checkout/checkoutState';
import { lockDevice, unlockDevice } from '@/store/mobileLines/checkout/deviceLock.requests';
import { updateTransactionRecord } from '@/store/mobileLines/checkout/record.requests';
import { setCurrentPosition } from '@/store/mobileLines/checkout/registerProfile';
import type { DeviceSpecRecord } from '@/store/mobileLines/device/deviceAddOn';
import {
  queryDeviceStockAmount,
  queryDeviceStockAmountCOP,
  setCart,
} from '@/store/mobileLines/device/deviceAddOn.requests';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';

/** Locks a unit of a device that is in stock. When there is none to be had, the customer knows by then. */
const holdDevice =
  (isChangeOfPlan: boolean, skuCode: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const askStock = isChangeOfPlan ? queryDeviceStockAmountCOP : queryDeviceStockAmount;
    const isHeld = (await dispatch(askStock({ skuCode }))) && (await dispatch(lockDevice(isChangeOfPlan, skuCode)));
    if (isHeld === false) dialogBoxList('GENERIC_ERROR_DIALOG');
    return isHeld === true;
  };

/** Begins the checkout of the current device. One that did not get into the order's record is released again. */
export const beginDeviceCheckout = single(
  (skuCode: string): AppThunk<Promise<void>> =>
    (dispatch) =>
      withBusy(async () => {
        dispatch(setCurrentPosition(checkoutSteps.profile));
        if (!(await dispatch(holdDevice(false, skuCode)))) return;
        const isInOrder = (await dispatch(updateTransactionRecord(1, 'CS'))) && dispatch(setCart());
        if (isInOrder) navigate('DeviceAddOnRegistration');
        else await dispatch(unlockDevice());
      }),
);

/** Adds a device to a change of plan, and goes back to its review. */
export const addDeviceToPlanChange = single(
  ({ DeviceInfo: device }: DeviceSpecRecord): AppThunk<Promise<void>> =>
    (dispatch) =>
      withBusy(async () => {
        if (!(await dispatch(holdDevice(true, device.skucode)))) return;
        dispatch(updateCartWithDevice(device));
        if (await dispatch(updateTransactionRecord(1, 'CS'))) return goBack();
        // The release reads the device from the cart.
        await dispatch(unlockDevice());
        dispatch(updateCartWithoutDevice());
      }),
);
