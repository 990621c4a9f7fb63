import { MESH_6 } from '@/config/addOns/addonCategories';
import { type Checkout, verifiedNumber } from '@/screens/addOns/checkout/checkout';
import { pointsUseOf } from '@/screens/addOns/checkout/points';
import type {
  AddonDeliveryAddress,
  AddonOrderRequest,
  NewDeliveryAddress,
  StockReservation,
} from '@/services/types/addOns';
import { checkSmartDeviceStock, reserveSmartDeviceStock } from '@/store/addOns/checkAddon.requests';
import { confirmedSlot, orderPressed } from '@/store/addOns/setAddon';
import { submitOrder, submitOrderWithNewDeliveryAddress } from '@/store/addOns/setAddon.requests';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { resetTacVerification } from '@/store/broadbandSignUp/ostraHome.actions';
import { single } from '@/store/guards';
import { isStillFor, type Load } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** A stock that does not answer holds no order back: the reservation has the last word. */
const reserve =
  ({ order, offer }: Checkout): Load<StockReservation | 'soldOut'> =>
  async (dispatch, getState) => {
    const before = getState();
    const status = await dispatch(checkSmartDeviceStock(order.partnerId));
    if (!isStillFor(before, getState())) return undefined;
    if (status === 'Out of Stock') {
      dialogBoxList('CHECK_DEVICE_STOCK_ERROR');
      return 'soldOut';
    }
    return dispatch(
      reserveSmartDeviceStock({
        itemLineID: order.billingAccountNo ?? '',
        category: offer.campaignCategory,
        deviceName: order.deviceName,
        itemSKU: order.partnerId,
        ratePlan: order.planName,
      }),
    );
  };

function requestOf(state: RootState, checkout: Checkout, address: AddonDeliveryAddress, reserved?: StockReservation) {
  const { order, isInstalled } = checkout;
  const category = (isInstalled ? MESH_6 : checkout.category).spelling.order;
  return {
    addressId: order.addressId,
    billingAccountNo: order.encryptedBillingAccountNo,
    accountNo: order.accountNo,
    deviceName: order.deviceName,
    partnerId: order.partnerId,
    devicePrice: order.devicePrice,
    monthlyCommitment: order.monthlyCommitment,
    contactId: order.contactId,
    billingAddress: order.billingAddress,
    totalQuantity: order.totalQuantity,
    purchasePrice: order.purchasePrice,
    leasingType: order.leasingType,
    contractTerm: order.contractTerm,
    category,
    name: address.name,
    email: address.email,
    contactNo: ['smartdevice', 'smarthome'].includes(category) ? verifiedNumber(state) : address.contactNo,
    defaultAddress: address === checkout.ownAddress,
    frontendOrderId: reserved?.frontendOrderId ?? null,
    reservationNo: reserved?.reservationNo ?? null,
    transactionId: (reserved && state.addon.checkAddon.transactionId) ?? null,
  } satisfies AddonOrderRequest;
}

/** The slots of an earlier checkout may still be held: their order number must not become that of another device. */
function installationOf(state: RootState, { isInstalled, service, device }: Checkout) {
  const slots = isInstalled ? state.addon.checkAddon.appointmentSlot : null;
  return {
    orderNumber: slots?.OrderId ?? null,
    serviceRegion: slots?.GetAppointmentSlots?.RNORegion ?? null,
    selectedAddonAppointmentSlot: isInstalled ? confirmedSlot(state) : null,
    servicePointId: service.servicePointId ?? null,
    serviceId: service.serviceName,
    displayName: device.displayName,
  };
}

const toRegister = (address: AddonDeliveryAddress): NewDeliveryAddress => ({
  addressType: address.propirty,
  unitNo: address.unitNo,
  floorNo: address.floorNo,
  buildingName: address.buildingName,
  streetName: address.streetName,
  streetType: address.streetType,
  section: address.section,
  city: address.city,
  postcode: address.postcode,
  state: address.state,
  country: address.country,
});

/** Submits the order for one of its two addresses. A smart device is reserved first: without that nothing is sent. */
export const placeOrder = single(
  (checkout: Checkout, address: AddonDeliveryAddress, onReserved: () => void): AppThunk<Promise<'ended' | 'soldOut'>> =>
    async (dispatch, getState) => {
      // What was on the screen at the press is ordered, whatever changes while the stock is asked.
      const state = getState();
      dispatch(orderPressed());
      const { events, isSmart } = checkout.category;
      const screenName = state.nav.activeScreen;
      dispatch(moeAnalyticsLog({ id: 'SA14', api1: checkout.order.deviceName, screenName }));
      if (events.submit) dispatch(moeAnalyticsLog({ id: events.submit, screenName }));

      const reserved = isSmart ? await dispatch(reserve(checkout)) : undefined;
      if (reserved === 'soldOut') return reserved;
      if (isSmart && !reserved) return 'ended';
      onReserved();

      const points = pointsUseOf(state, checkout);
      const request = requestOf(state, checkout, address, reserved);
      if (request.defaultAddress) {
        const arg = { ...request, ...installationOf(state, checkout), billingContactNo: address.contactNo };
        await dispatch(submitOrder({ ...points, arg }));
      } else {
        await dispatch(submitOrderWithNewDeliveryAddress({ ...points, arg1: toRegister(address), arg2: request }));
      }
      dispatch(resetTacVerification());
      return 'ended';
    },
);
