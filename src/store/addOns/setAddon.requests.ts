import { FREE_BOX } from '@/config/addOns/addonCategories';
import { navigate } from '@/routes/navigate';
import {
  type EitherAnswer,
  type Failure,
  firstErrorText,
  isNotRefused,
  isOk,
  readAnswer,
  refusalOf,
} from '@/services/answers';
import { campaignApi } from '@/services/api/campaignApi';
import { serviceApi } from '@/services/api/serviceApi';
import type { AddonOrderBody, AddonOrderRequest, NewDeliveryAddress } from '@/services/types/addOns';
import { getSlotListByDateForAddon } from '@/store/activity/appointmentSlotUtils';
import { getAddonEligibleProduct } from '@/store/addOns/checkAddon.requests';
import {
  createAppointmentStarted,
  dateFromCalenderSet,
  offeredSlots,
  type SelectedService,
  setSelectedService,
  slotsByDateSet,
  submitOrderFailed,
  submitOrderStarted,
  submitOrderSuccess,
} from '@/store/addOns/setAddon';
import { logEvent } from '@/store/analytics/firebase.requests';
import { guard, single } from '@/store/guards';
import { request, wasRejected } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import type { PointsUse } from '@/utils/products/addOns';

/** Selects the service that the add-on is for. Of the free box it is asked at once whether the account may have it. */
export const setSelectedAddonService =
  (service: SelectedService): AppThunk =>
  (dispatch, getState) => {
    dispatch(setSelectedService(service));
    const { billingAccountNo = '' } = service;
    if (getState().addon.setAddon.selectedAddon?.campaignCategory === FREE_BOX) {
      void dispatch(getAddonEligibleProduct({ category: FREE_BOX, billingAccountNo }));
    }
  };

/** Takes the day, as "MM/DD/YYYY", whose slots are to be shown. */
export const setDateFromCalender =
  (date: string): AppThunk =>
  (dispatch, getState) => {
    dispatch(dateFromCalenderSet(date));
    dispatch(slotsByDateSet(getSlotListByDateForAddon(date, offeredSlots(getState()))));
  };

/** Analytics knows two kinds of order: that of the older mesh devices, and all others. */
const eventsOf = ({ category }: { category: string }) =>
  category === 'mesh'
    ? ({ started: 'CG16', accepted: 'CG17', refused: 'CG18' } as const)
    : ({ started: 'CG20', accepted: 'CG21', refused: 'CG22' } as const);

const toBody = (order: AddonOrderRequest): AddonOrderBody => ({
  addressId: order.addressId,
  billingAccountNo: order.billingAccountNo,
  accountNo: order.accountNo,
  deviceName: order.deviceName,
  partnerId: order.partnerId,
  devicePrice: String(order.devicePrice),
  totalQuantity: order.totalQuantity,
  category: order.category,
  purchasePrice: String(order.purchasePrice),
  leasingType: order.leasingType,
  name: order.name,
  contactNo: order.contactNo,
  email: order.email,
  contractTerm: order.contractTerm,
  defaultAddress: order.defaultAddress,
  contactId: order.contactId,
  monthlyCommitment: order.monthlyCommitment,
  billingAddress: order.billingAddress,
  frontendOrderId: order.frontendOrderId,
  reservationNo: order.reservationNo,
  transactionId: order.transactionId,
});

const bookAppointment = request({
  start: createAppointmentStarted,
  send: campaignApi.createAddonAppointment,
  test: isOk,
  isBusy: true,
});

const registerAddress = request({
  send: serviceApi.submitMeshZpbAddress,
  test: (answer) => isNotRefused(answer) && Boolean(answer.response?.addressId),
  failed: submitOrderFailed,
  isBusy: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

const createOrder = request({
  send: serviceApi.submitMeshZpbOrder,
  test: (answer) => isNotRefused(answer) && answer.response?.Status === 'SUCCESS',
  done: ({ response }) => submitOrderSuccess(response.OrderNo ?? ''),
  failed: (failure) => submitOrderFailed(refusalOf(failure) ? 'submit nok' : failure),
  event: (body, failure = {}) => {
    const { accepted, refused } = eventsOf(body);
    const { type } = readAnswer(refusalOf<EitherAnswer>(failure) ?? {});
    return { done: accepted, failed: type === 'NOK' ? refused : undefined };
  },
  isBusy: true,
});

function tell(failure?: Failure): void {
  if (!failure) return;
  const isPending = !refusalOf(failure) && firstErrorText(failure.data) === 'Account Has Pending Order';
  dialogBoxList(isPending ? 'DEVICE_PENDING_ORDER_ERROR' : 'GENERIC_ERROR_DIALOG');
}

const begin =
  (order: AddonOrderRequest): AppThunk =>
  (dispatch) => {
    dispatch(submitOrderStarted());
    logEvent(eventsOf(order).started, { api1: undefined });
  };

const submission = guard();

/** Orders for the address of the service. An installation is booked first; without its appointment nothing is ordered. */
export const submitOrder = single(
  ({ arg, willUsePoint, accId }: PointsUse & { arg: AddonOrderRequest }): AppThunk<Promise<void>> =>
    async (dispatch) => {
      const { orderNumber, selectedAddonAppointmentSlot: slot, billingContactNo, serviceId, displayName } = arg;
      dispatch(begin(arg));
      let body = { ...toBody(arg), billingContactNo, frontendOrderId: orderNumber || arg.frontendOrderId };
      if (slot) {
        const booking = await dispatch(
          bookAppointment({
            assetId: arg.servicePointId,
            serviceRegion: arg.serviceRegion,
            externalId: orderNumber,
            orderNumber,
            appointmentId: slot.appointmentId,
            slotStart: slot.slotStartDate,
            slotEnd: slot.slotEndDate,
          }),
        );
        if (!booking.ok) {
          if (booking.failure && wasRejected(booking)) dispatch(submitOrderFailed(booking.failure));
          return tell(booking.failure);
        }
        body = { ...body, activityId: booking.answer.Response?.ReplyHeader?.activityId, serviceId, displayName };
      }
      const outcome = await dispatch(createOrder(body));
      if (outcome.ok) navigate('AddOnOrderStatus', { willUsePoint, accId, arg });
      else tell(outcome.failure);
    },
  submission,
);

interface NewAddressOrder extends PointsUse {
  arg1: NewDeliveryAddress;
  arg2: AddonOrderRequest;
}

/** Registers an address, and orders for it. */
export const submitOrderWithNewDeliveryAddress = single(
  ({ arg1, arg2, willUsePoint, accId }: NewAddressOrder): AppThunk<Promise<void>> =>
    async (dispatch) => {
      dispatch(begin(arg2));
      const address = await dispatch(registerAddress(arg1));
      if (!address.ok) return;
      const outcome = await dispatch(createOrder({ ...toBody(arg2), addressId: address.answer.response.addressId }));
      if (outcome.ok) navigate('AddOnOrderStatus', { willUsePoint, accId });
      else if (outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG');
    },
  submission,
);
