import { listOf } from '@/services/answers';
import { campaignApi } from '@/services/api/campaignApi';
import type { ActivityRecord } from '@/services/types/activity';
import {
  getCustomerInfoFailed,
  getCustomerInfoStarted,
  getCustomerInfoSuccess,
  getOrderDetailsFailed,
  getOrderDetailsStarted,
  getOrderDetailsSuccess,
} from '@/store/activity/opened';
import { getMobileTransStatus } from '@/store/activity/opened.requests';
import { single } from '@/store/guards';
import { convertIDAASTOJWT } from '@/store/identity/profile.signIn';
import { updateTransactionRecordOstra } from '@/store/mobileSignUp/record.requests';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { withBusy } from '@/store/ui/withBusy';

/** Cancels a mobile order that is still a draft, and loads it again. */
export const cancelMobileOrder = single(
  (transactionId: string): AppThunk<Promise<void>> =>
    async (dispatch) => {
      const outcome = await withBusy(async () => {
        // Without the token of its journey the gateway would end the customer's session.
        if (!(await dispatch(convertIDAASTOJWT())).ok) return undefined;
        return dispatch(updateTransactionRecordOstra({ status: 15, step: 'CANCEL', transactionId }));
      });
      // What seems to have failed may have been done all the same.
      if (outcome?.ok || outcome?.failure) await dispatch(getMobileTransStatus(transactionId));
    },
);

/** Loads who gets the customer's smart devices: the first service that may have one. */
export const getCustomerInfo = request({
  start: getCustomerInfoStarted,
  send: (_referenceNumber: string) => campaignApi.getAddonServices({ category: 'smart device' }),
  test: ({ response }) => Boolean(response?.[0]?.deliveryAddress),
  done: ({ response: [first] }, selectedRefNum) => {
    const { billingAccountNumber, contactNo, customerAccountNo, email, name, serviceId, deliveryAddress } = first;
    return getCustomerInfoSuccess({
      customerInfo: { billingAccountNumber, contactNo, customerAccountNo, email, name, serviceId },
      deliveryInfo: deliveryAddress,
      selectedRefNum,
    });
  },
  failed: getCustomerInfoFailed,
  isLatestOnly: true,
});

/** Loads the device of a smart-device order, and its way with the courier. */
export const getOrderStatus = request({
  start: getOrderDetailsStarted,
  send: ({ gavoOrderNumber, referenceNumber }: ActivityRecord) =>
    campaignApi.getDeviceAddonOrderStatus({
      orderId: gavoOrderNumber,
      // Only the first hyphen goes.
      siebelOrderId: referenceNumber.replace('-', ''),
    }),
  test: ({ response }) => Boolean(response?.deviceDetail) && Array.isArray(response.orderDeliveryDetail?.tracking),
  done: ({ response }) => {
    const { deviceName, paymentPeriod, warrantyPeriod } = response.deviceDetail;
    const { tracking, ...orderDeliveryDetail } = response.orderDeliveryDetail;
    return getOrderDetailsSuccess({
      deviceDetail: { deviceName, paymentPeriod, warrantyPeriod },
      orderDeliveryDetail,
      orderTracking: listOf(tracking),
    });
  },
  failed: getOrderDetailsFailed,
  isLatestOnly: true,
});
