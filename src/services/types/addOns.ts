// What the back end says of the things that can be added to a fibre service.

import type { AppointmentSlot } from '@/services/types/activity';
import type { AddonPrices } from '@/utils/products/addOns';

/** What an order takes over from its device. */
interface OrderedDevice extends AddonPrices {
  /** The name under which it is ordered: its variants share it. */
  deviceName: string;
  /** By which the stock knows it. */
  partnerId: string;
  purchasePrice: number | string;
  leasingType: string;
}

/** A device that an offer sells. */
export interface AddonDevice extends OrderedDevice {
  displayName: string;
  deviceSummary: string;
  deviceDescription: string[];
  deviceImage: string;
  /** "Mesh WiFi 6" is installed by a technician, all others are delivered. */
  deviceType: 'Mesh WiFi 6' | 'Mesh WiFi' | 'Smart Devices' | 'SMARTHOME' | 'ZPB';
  partNumber?: string;
  /** A web page of mesh devices, else a document. */
  deviceSpec?: string;
  warrantyPolicy?: string;
  campaignFaqLink?: string;
  campaignTncLink?: string;
  campaignWarrantyPolicy?: string;
}

export type StockStatus = 'Available' | 'Low Stock' | 'Out of Stock';

/** Where a fibre service is installed. */
export interface AddonServiceAddress {
  addressId: string;
  buildingName?: string;
  city?: string;
  country?: string;
  floorNo?: string;
  postcode?: string;
  section?: string;
  state?: string;
  streetType?: string;
  unitNo?: string;
  streetName?: string;
}

/** How a fibre service is connected: an installation is planned by it. */
export interface AccessNetwork {
  servicePointId?: string;
  orbelAccessTechnology?: string;
  orbelDPLocation?: string;
  orbelExchangeName?: string;
  orbelPremiseType?: string;
}

/** The fibre service that an add-on is ordered for. */
export interface AddonCustomerService extends AddonServiceAddress, AccessNetwork {
  name: string;
  contactNo: string;
  email: string;
  /** The id of the service. */
  serviceName: string;
  customerAccountNo: string;
  accountId: string;
  billingAccountNo: string;
  encryptedBillingAccountNo: string;
  contactId: string;
  billingAddress?: string;
  planName?: string;
}

export type EligibilityQuery = { category: string; billingAccountNo: string; serviceId?: string };

export interface AddonEligibility {
  eligibility: boolean;
  /** How many more the account may take. */
  count?: number;
  transactionId?: string;
  errorMsg?: string;
}

export interface StockReservationRequest {
  /** The number of the billing account. */
  itemLineID: string;
  category: string;
  deviceName: string;
  itemSKU: string;
  ratePlan?: string;
}

export interface StockReservation {
  frontendOrderId: string;
  reservationNo: string;
}

export interface InstallationSlotRequest {
  accountId?: string;
  appointmentProducts: { appointmentProduct: { action: 'add'; name: string; partNumber?: string }[] };
  contactId?: string;
  customerAccountId?: string;
  dpLocation?: string;
  exchangeName?: string;
  orderType: 'Modify';
  premiseType?: string;
  QueryAppointmentSlotsFlag: 'Y';
  reservationId: '';
  segmentGroup?: string;
  servicePointId?: string;
  systemName: 'KELVA';
  technologyType?: string;
}

/** When a technician can come, and the number that the order will have. */
export interface OrderReviewResponse {
  OrderId?: string;
  GetAppointmentSlots?: { AppointmentSlot?: AppointmentSlot[]; RNORegion?: string };
}

/** The slot that the customer has confirmed. */
export interface AppointmentChoice {
  /** "MM/DD/YYYY" */
  date: string;
  startTime: string;
  endTime: string;
  slotStartDate: string;
  slotEndDate: string;
  appointmentId: string;
}

export interface AddonAppointmentRequest {
  assetId?: string | null;
  serviceRegion?: string | null;
  externalId?: string | null;
  orderNumber?: string | null;
  appointmentId: string;
  slotStart: string;
  slotEnd: string;
}

/** Where a device goes: to the address of its service, or to one that was typed. That has `propirty` and no id. */
export interface AddonDeliveryAddress extends Partial<AddonServiceAddress> {
  name?: string;
  email?: string;
  contactNo?: string;
  propirty?: string;
}

export interface NewDeliveryAddress extends Omit<AddonServiceAddress, 'addressId'> {
  addressType?: string;
}

/** What the detail of a device hands to the checkout. */
export interface AddonOrder extends OrderedDevice {
  /** Of the customer, not of the bill. */
  accountNo?: string;
  addressId?: string;
  contactId?: string;
  billingAccountNo?: string;
  encryptedBillingAccountNo?: string;
  billingAddress?: string;
  contactNo?: string;
  planName?: string;
  totalQuantity: number;
  transactionId: string;
}

/** An order as the checkout submits it. */
export interface AddonOrderRequest
  extends OrderedDevice,
    Pick<AddonOrder, 'accountNo' | 'addressId' | 'contactId' | 'billingAddress' | 'totalQuantity'> {
  /** Encrypted. */
  billingAccountNo?: string;
  category: string;
  name?: string;
  email?: string;
  contactNo?: string;
  billingContactNo?: string;
  defaultAddress: boolean;
  // Of a reserved device.
  frontendOrderId?: string | null;
  reservationNo?: string | null;
  transactionId?: string | null;
  // Of an installation.
  orderNumber?: string | null;
  selectedAddonAppointmentSlot?: AppointmentChoice | null;
  serviceRegion?: string | null;
  servicePointId?: string | null;
  serviceId?: string;
  displayName?: string;
}

/** The same as it travels: with the booked appointment in the place of the slot. */
export interface AddonOrderBody
  extends Omit<AddonOrderRequest, 'orderNumber' | 'selectedAddonAppointmentSlot' | 'serviceRegion' | 'servicePointId'> {
  devicePrice: string;
  purchasePrice: string;
  activityId?: string;
}

export type TvPackQuery = {
  currentTvPack: string;
  tvSkinnyPackEligibility: boolean;
  tvSkinnyPackPromoEligibility: boolean;
};

/** A TV pack on offer. Its prices are in ringgit. */
export interface TvPackItem {
  /** By which it is ordered. */
  deviceName: string;
  displayName: string;
  monthlyCommitment: number | string;
  devicePrice: number | string;
  partnerId: string;
  contractTerm: string;
  deviceImage: string;
  deviceDescription: string;
  deviceSummary: string;
}

export interface TvPackOrder
  extends Pick<TvPackItem, 'deviceName' | 'partnerId' | 'contractTerm' | 'monthlyCommitment'> {
  addressId: string;
  /** Encrypted. */
  billingAccountNo: string;
  /** Of the customer, not of the bill. */
  accountNo: string;
  devicePrice: string;
  totalQuantity: 1;
  category: 'tvpack';
  purchasePrice: string;
  leasingType: 'Lease to Own';
  name: string;
  contactNo: string;
  email: string;
  contactId: string;
  defaultAddress: true;
  billingAddress?: string;
}

export interface TvPackReceipt {
  OrderNo: string;
  /** The login of the television. */
  IptvId?: string;
}
