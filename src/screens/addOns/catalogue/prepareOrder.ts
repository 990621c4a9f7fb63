/*
 * Turns the selected service and the chosen device into a delivery address, an order and, for Mesh
 * 6, a request for installation slots, and then opens the checkout. The mappers are pure and copy
 * field by field; `prepareOrder` reads the store, dispatches their results and navigates last. The
 * service and the offer have to be selected in the store beforehand, because only the device and
 * the quantity arrive as arguments.
 */
import { addonCategoryOf, MESH_6 } from '@/config/addOns/addonCategories';
import { navigate } from '@/routes/navigate';
import type { AddonDeliveryAddress, AddonDevice, AddonOrder, InstallationSlotRequest } from '@/services/types/addOns';
import { retrieveAddonAppointmentSlots } from '@/store/addOns/checkAddon.requests';
import {
  resetAppointmentDateSlot,
  type SelectedService,
  setAddonDeliveryAddressList,
  setAddonOrder,
} from '@/store/addOns/setAddon';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import type { AppThunk } from '@/store/store';

/**
 * Copies named fields only, so account numbers and the rest of the service stay out of the
 * address.
 */
const addressOf = (service: SelectedService): AddonDeliveryAddress => ({
  name: service.name,
  email: service.email,
  contactNo: service.contactNo,
  addressId: service.addressId,
  unitNo: service.unitNo,
  floorNo: service.floorNo,
  buildingName: service.buildingName,
  streetType: service.streetType,
  streetName: service.streetName,
  section: service.section,
  postcode: service.postcode,
  city: service.city,
  state: service.state,
  country: service.country,
});

/**
 * The service's `customerAccountNo` travels as `accountNo` here but as `customerAccountId` in the
 * slot request, where `accountId` is another field of the service.
 */
const orderOf = (service: SelectedService, device: AddonDevice, totalQuantity: number): AddonOrder => ({
  accountNo: service.customerAccountNo,
  contactId: service.contactId,
  encryptedBillingAccountNo: service.encryptedBillingAccountNo,
  billingAccountNo: service.billingAccountNo,
  addressId: service.addressId,
  billingAddress: service.billingAddress,
  contactNo: service.contactNo,
  planName: service.planName,
  contractTerm: device.contractTerm,
  deviceName: device.deviceName,
  devicePrice: device.devicePrice,
  leasingType: device.leasingType,
  partnerId: device.partnerId,
  purchasePrice: device.purchasePrice,
  monthlyCommitment: device.monthlyCommitment,
  totalQuantity,
  transactionId: '',
});

/**
 * Names the device once and carries no quantity, so an order of two units asks for the same slots
 * as an order of one.
 */
const slotRequestOf = (
  service: SelectedService,
  { deviceName: name, partNumber }: AddonDevice,
  segmentGroup?: string,
): InstallationSlotRequest => ({
  accountId: service.accountId,
  appointmentProducts: { appointmentProduct: [{ action: 'add', name, partNumber }] },
  contactId: service.contactId,
  customerAccountId: service.customerAccountNo,
  dpLocation: service.orbelDPLocation,
  exchangeName: service.orbelExchangeName,
  orderType: 'Modify',
  premiseType: service.orbelPremiseType,
  QueryAppointmentSlotsFlag: 'Y',
  reservationId: '',
  segmentGroup,
  servicePointId: service.servicePointId,
  systemName: 'KELVA',
  technologyType: service.orbelAccessTechnology,
});

/** Puts the order of a device for the selected service together, and opens its checkout. */
export const prepareOrder =
  (device: AddonDevice, quantity: number): AppThunk =>
  (dispatch, getState) => {
    // Read once before the first dispatch, so the address, the order and the slot request all
    // describe the same service.
    const { addon, persist, nav } = getState();
    const { selectedService: service, selectedAddon: offer } = addon.setAddon;
    dispatch(setAddonDeliveryAddressList(addressOf(service)));
    dispatch(setAddonOrder(orderOf(service, device, quantity)));
    // The type of the device decides, not the category: Mesh 6 devices are also listed under MESH.
    if (device.deviceType === MESH_6.deviceType) {
      // Not awaited: the checkout opens while the slots may still be on their way.
      void dispatch(retrieveAddonAppointmentSlots(slotRequestOf(service, device, persist.profile.accountMode)));
    } else {
      // Without an installation, no slot from an earlier order may stay behind.
      dispatch(resetAppointmentDateSlot());
    }
    // The offer may be absent, and a category without a next event logs SA13 alone.
    const id = addonCategoryOf(offer?.campaignCategory).events.next;
    dispatch(moeAnalyticsLog({ id: 'SA13', screenName: nav.activeScreen, api1: device.deviceName }));
    if (id) dispatch(moeAnalyticsLog({ id, screenName: nav.activeScreen }));
    navigate('AddOnCheckout2');
  };
