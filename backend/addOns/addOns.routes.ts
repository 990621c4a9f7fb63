/*
 * Answers requests about add-ons: what is for sale, whether an account may order it, whether it is
 * in stock and which accounts can have it. The category in a request is first turned into a kind,
 * which selects the devices and the allowance. Requests that concern one account go through a
 * wrapper that is told where the account number stands in the request. Orders and stock are held
 * by the operator, not here.
 */
import type { CustomerInfoEntry } from '@/services/api/campaignApi';
import { type Account, encryptNumber, heldBy } from '../accounts/accounts';
import { onOwnAccount } from '../accounts/onAccount';
import { scarceHomeDevices } from '../broadbandSignUp/catalogue';
import { ok, refuse } from '../core/answers';
import type { Routes } from '../types';
import { catalogue, kindOf, toAddonDevice } from './devices';
import { servicePointOf } from './installation.routes';

/**
 * The customer account number and the address id given here are sent back when an add-on is
 * ordered. Service fields come from the first service alone, and an account without services gets
 * fallbacks instead of an error. Only an address with a building counts as high rise.
 */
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
  servicePointId: servicePointOf(number),
  orbelAccessTechnology: 'FTTH',
  orbelDPLocation: `DP${address.postcode}`,
  orbelExchangeName: address.city,
  orbelPremiseType: address.building ? 'High Rise' : 'Landed',
});

/** The device that the warehouse can not look up. */
const UNLISTED_SKU = 'PHONE-S';

/** What can be added to a home, and to which of the customer's. */
export const addOnRoutes: Routes = {
  getAddonProducts({ operator, query }) {
    const kind = kindOf(query.category);
    // An unknown category gives an empty list here, while the question about eligibility refuses
    // it.
    return ok(kind ? catalogue[kind].map((device) => toAddonDevice(kind, device, operator.atSite)) : []);
  },
  getAddonEligible: onOwnAccount(
    ({ query }) => query.billingAccountNo,
    ({ account }, { operator, query }) => {
      const kind = kindOf(query.category);
      if (!kind) return refuse(400, 'No such category');
      // Being turned away is still a successful answer, with eligibility false and a count. Each
      // answer gets a new transaction reference.
      return ok({ ...operator.addOns.eligibility(account, kind), transactionId: operator.newReference('TX') });
    },
  ),
  getAddonOpenOrder: onOwnAccount(
    ({ query }) => query.billingAccountNo,
    ({ account }, { operator }) =>
      operator.addOns.hasOpenOrder(account)
        ? refuse(400, 'Account Has Pending Order', 'MS-ORD-3')
        : ok({ violateBusinessRule: Boolean(account.openOrder) }),
  ),
  // The sign-up for broadband asks here about its devices too.
  async checkSmartDeviceStock({ operator, query: { itemSku = '' } }) {
    const delayMs = operator.settings.slowLookUpsMs[itemSku];
    // The wait comes before the refusal below, so a device can be both slow and unlisted. A
    // missing or zero delay skips it.
    if (delayMs) await new Promise((resolve) => setTimeout(resolve, delayMs));
    if (itemSku === UNLISTED_SKU) return refuse(503, 'The warehouse does not answer');
    // The add-on stock is asked first, then the scarce devices of the broadband sign-up. A SKU
    // that neither knows counts as available.
    return ok(operator.addOns.stock.statusOf(itemSku) ?? scarceHomeDevices[itemSku] ?? 'Available');
  },
  reserveSmartDeviceStock: onOwnAccount(
    ({ body }) => body.itemLineID,
    ({ account }, { operator, body }) => {
      const reservation = operator.addOns.stock.reserve(account, body.itemSKU);
      return reservation ? ok(reservation) : refuse(409, 'Out of Stock');
    },
  ),
  getAddonServices({ person, operator }) {
    // An account is left out if it belongs to another system, is closed, or is held through a
    // link.
    const fibre = heldBy(person, operator.accounts).filter(
      ({ account, link }) => account.customer.system === 'KELVA' && !account.isClosed && !link,
    );
    return ok(fibre.map(({ account }) => toCustomerInfo(account)));
  },
};
