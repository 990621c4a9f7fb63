import type { CustomerInfoEntry } from '@/services/api/campaignApi';
import type { AddonCustomerService } from '@/services/types/addOns';

/** All that the delivery of a device needs of a service. */
export const toDeliveredService = ({
  deliveryAddress: address,
  ...entry
}: CustomerInfoEntry): AddonCustomerService => ({
  name: entry.name,
  contactNo: entry.contactNo,
  email: entry.email,
  addressId: address.addressId,
  unitNo: address.unitNo,
  floorNo: address.floorNo,
  buildingName: address.buildingName,
  streetType: address.streetType,
  streetName: address.streetName,
  section: address.section,
  postcode: address.postcode,
  city: address.city,
  state: address.state,
  country: address.country,
  serviceName: entry.serviceId,
  customerAccountNo: entry.customerAccountNo,
  accountId: entry.customerAccountNo,
  billingAccountNo: entry.billingAccountNumber,
  encryptedBillingAccountNo: entry.encryptedBillingAccountNo,
  contactId: entry.contactId,
  billingAddress: entry.billingAddress,
});

/** The same with what an installation needs. */
export const toAddonService = (entry: CustomerInfoEntry): AddonCustomerService => ({
  ...toDeliveredService(entry),
  planName: entry.planName,
  servicePointId: entry.servicePointId,
  orbelAccessTechnology: entry.orbelAccessTechnology,
  orbelDPLocation: entry.orbelDPLocation,
  orbelExchangeName: entry.orbelExchangeName,
  orbelPremiseType: entry.orbelPremiseType,
});
