import type { CustomerInfoEntry } from '@/services/api/campaignApi';
import { type Account, encryptNumber, heldBy } from '../accounts/accounts';
import { ok } from '../core/answers';
import type { Routes } from '../types';
import { catalogue, kindOf, toAddonDevice } from './devices';

const toCustomerInfo = ({ customer, number, phone, email, address, services }: Account): CustomerInfoEntry => ({
  billingAccountNumber: number,
  encryptedBillingAccountNo: encryptNumber(number),
  customerAccountNo: customer.number,
  contactId: `C${customer.number}`,
  name: customer.name,
  contactNo: phone,
  email,
  serviceId: services[0]?.ServiceID ?? '',
  planName: services[0]?.ProdPromName ?? '',
  billingAddress: `${address.unit}, ${address.streetType} ${address.street}, ${address.postcode} ${address.city}`,
  deliveryAddress: {
    addressId: services[0]?.addressId ?? '',
    unitNo: address.unit,
    floorNo: address.floor ?? '',
    buildingName: address.building ?? '',
    streetType: address.streetType,
    streetName: address.street,
    section: address.section ?? '',
    postcode: address.postcode,
    city: address.city,
    state: address.state,
    country: 'MALAYSIA',
  },
  servicePointId: `SP${number}`,
  orbelAccessTechnology: 'FTTH',
  orbelDPLocation: `DP${address.postcode}`,
  orbelExchangeName: address.city,
  orbelPremiseType: address.building ? 'High Rise' : 'Landed',
});

/** What can be added to a home, and to which of the customer's. */
export const addOnRoutes: Routes = {
  getAddonProducts({ operator, query }) {
    const kind = kindOf(query.category);
    return ok(kind ? catalogue[kind].map((device) => toAddonDevice(kind, device, operator.atSite)) : []);
  },
  getAddonServices({ person, operator }) {
    const fibre = heldBy(person, operator.accounts).filter(
      ({ account, link }) => account.customer.system === 'KELVA' && !account.isClosed && !link,
    );
    return ok(fibre.map(({ account }) => toCustomerInfo(account)));
  },
};
