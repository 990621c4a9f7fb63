import type { AddonDeliveryAddress, AddonOrder } from '@/services/types/addOns';
import { showRinggit } from '@/utils/price';
import { isOneTime, priceOf } from '@/utils/products/addOns';

type Priced = Pick<AddonOrder, 'contractTerm' | 'devicePrice' | 'monthlyCommitment' | 'totalQuantity'>;

/** What all units cost, once or every month, in ringgit. */
export const totalOf = (order: Priced) => priceOf(order) * order.totalQuantity;

const money = (order: Priced) => showRinggit(totalOf(order));

const orFree = (order: Priced, text: string) => (totalOf(order) === 0 ? 'FREE' : text);

export const itemPrice = (order: Priced) =>
  isOneTime(order)
    ? `${money(order)} (One Time Payment)`
    : orFree(order, `${money(order)}/month for ${order.contractTerm} months`);

export const totalPrice = (order: Priced) => (isOneTime(order) ? money(order) : orFree(order, `${money(order)}/month`));

/** On the card of an order that was accepted. */
export function feeOf(order: Priced, isInstalled: boolean): { label: string; text: string } {
  if (isInstalled && isOneTime(order)) return { label: 'Total Fee', text: `${money(order)} (One time charge)` };
  const how = isOneTime(order) ? ' (One Time Payment)' : `(for ${order.contractTerm} months)`;
  return { label: 'Monthly Fee', text: orFree(order, `${money(order)} ${how}`) };
}

/** What there is, with commas between. */
export const listed = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ');

export function deliveryLines(address: AddonDeliveryAddress): string[] {
  const { unitNo = '', floorNo, buildingName, streetName = '', section, city = '', postcode = '' } = address;
  const place =
    floorNo === ''
      ? [`${unitNo}, ${streetName},`, `${section ?? ''}, ${city},`]
      : [`${listed(unitNo, floorNo && `Floor ${floorNo}`, buildingName)},`, `${listed(streetName, section)},`];
  return [...place, `${postcode},`, listed(address.state, address.country)];
}

export function installationLine(address: AddonDeliveryAddress): string {
  const { unitNo, floorNo, buildingName, section, city, postcode, state, country } = address;
  const street = [address.streetType, address.streetName].filter(Boolean).join(' ');
  return floorNo
    ? listed(unitNo, `Floor ${floorNo}`, buildingName, street, section, postcode, state, country)
    : listed(unitNo, street, section, city, postcode, state, country);
}
