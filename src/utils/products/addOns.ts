import { amountOf, toPriceFormat } from '@/utils/price';

/** A device or service that a fibre account has besides its plan. */
export interface SubscribedAddon {
  category: string;
  name: string;
  quantity: number;
  monthlyCharge: string;
  addonDate: string;
  contractTerm: string;
  deviceImage: string;
  deviceSummary: string;
  productDetails: string[];
  deviceSpec: string;
  faqLink: string;
  tncLink: string;
  warrantyPolicy: string;
}

/** Whether reward points pay for an order, and the bill that gets their rebate, as the rewards platform knows it. */
export interface PointsUse {
  willUsePoint: boolean;
  accId?: number | string;
}

/** What a device costs, in ringgit. Only one of the two prices counts. */
export interface AddonPrices {
  /** Months; "0" and "2" stand for one payment. */
  contractTerm: string;
  devicePrice: number | string;
  monthlyCommitment: number | string;
}

type Prices = Partial<AddonPrices>;

const OUTRIGHT = '0';

/** The back end writes a single payment as a term of "0" or "2". Every other term is a number of months. */
export const isOneTime = ({ contractTerm }: Prices) => [OUTRIGHT, '2'].includes(String(contractTerm));

/** What one unit costs, once or every month, in ringgit. */
export const priceOf = (device: Prices): number =>
  amountOf(isOneTime(device) ? device.devicePrice : device.monthlyCommitment) ?? Number.NaN;

/** The devices that can be sold: not at a price that nobody knows. One without a contract is sold outright. */
export const forSale = <Device extends AddonPrices>(devices: Device[]): Device[] =>
  devices
    .map((device) => ({ ...device, contractTerm: device.contractTerm || OUTRIGHT }))
    .filter((device) => !Number.isNaN(priceOf(device)));

const money = (device: Prices) => toPriceFormat(priceOf(device));

/** On a card of the list. */
export const cardPrice = (device: Prices) =>
  isOneTime(device)
    ? `RM${money(device)} (One Time Payment)`
    : `RM ${money(device)}/months for ${device.contractTerm} months`;

/** Under the title of the detail. */
export function titlePrice(device: Prices): string {
  if (priceOf(device) <= 0) return 'FREE OF CHARGE';
  return `RM ${money(device)}${isOneTime(device) ? ' (One Time Payment)' : `/month for ${device.contractTerm} months`}`;
}

/** Beside the quantity: the price of one unit, and how it is paid. `once` are the words for a single payment. */
export function unitPrice(device: Prices, once: string): { amount: string; note?: string } {
  if (priceOf(device) <= 0) return { amount: 'FREE' };
  return isOneTime(device)
    ? { amount: `RM${money(device)}`, note: once }
    : { amount: `RM${money(device)}/month`, note: `for ${device.contractTerm} months` };
}
