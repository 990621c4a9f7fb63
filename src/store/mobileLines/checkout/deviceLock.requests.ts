import { readAnswer, refusalOf } from '@/services/answers';
import { postpaidCOPApi } from '@/services/api/postpaidCOPApi';
import { verdoApi } from '@/services/api/verdoApi';
import { planChangeLine } from '@/store/mobileLines/cart/managePlan';
import { needed } from '@/store/mobileLines/checkout/needed';
import {
  lockDeviceFailed,
  lockDeviceStarted,
  lockDeviceSuccess,
  unlockDeviceFailed,
  unlockDeviceStarted,
  unlockDeviceSuccess,
} from '@/store/mobileLines/checkout/registerProfile';
import { request } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';

interface Lock {
  isChangeOfPlan: boolean;
  skuCode: string;
  transactionId: string | null;
}

const lock = request({
  start: lockDeviceStarted,
  send({ isChangeOfPlan, skuCode, transactionId }: Lock) {
    const query = { TransactionID: needed(transactionId, 'transaction'), skuCode };
    return isChangeOfPlan ? postpaidCOPApi.lockDeviceCOP(query) : verdoApi.lockDeviceSoftBundle(query);
  },
  test: (answer) => readAnswer(answer).type === 'OK' && answer.Response === 'Device Locked successfully',
  done: () => lockDeviceSuccess(),
  failed: lockDeviceFailed,
  isBusy: true,
});

/** Holds a device for the running order. Resolves to whether it is held, or to nothing when there is nothing to tell. */
export const lockDevice =
  (isChangeOfPlan: boolean, skuCode: string): AppThunk<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    const { transactionId } = getState().verdo.verdo;
    const outcome = await dispatch(lock({ isChangeOfPlan, skuCode, transactionId }));
    return outcome.ok || (outcome.failure ? false : undefined);
  };

const heldDeviceOf = (state: RootState) =>
  state.verdo.verdo.flowType === 'SOFT_BUNDLE'
    ? state.accounts.deviceAddOn.currentDevice.DeviceInfo
    : planChangeLine(state)?.deviceAddOn;

const unlock = request({
  start: unlockDeviceStarted,
  send: (state: RootState) =>
    postpaidCOPApi.unlockDevice({
      transactionId: needed(state.verdo.verdo.transactionId, 'transaction'),
      skuCode: needed(heldDeviceOf(state), 'device').skucode,
    }),
  test: ({ status, data }) => status === 200 && data === 'Device Unlocked successfully',
  done: () => unlockDeviceSuccess(),
  failed: (failure) => unlockDeviceFailed(refusalOf(failure) ? 'Unsuccessful attempt to unlock device' : failure),
  isBusy: true,
});

/** Releases the order's device, and resolves to whether it is free. The order may be emptied without waiting. */
export const unlockDevice = (): AppThunk<Promise<boolean>> => async (dispatch, getState) =>
  (await dispatch(unlock(getState()))).ok;
