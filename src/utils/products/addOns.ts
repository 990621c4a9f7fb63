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

/** The back end writes a single payment as a term of "0" or "2". Every other term is a number of months. */
export const isOneTime = ({ contractTerm }: Prices) => ['0', '2'].includes(String(contractTerm));

/** What one unit costs, once or every month, in ringgit. */
export const priceOf = (device: Prices): number =>
  amountOf(isOneTime(device) ? device.devicePrice : device.monthlyCommitment) ?? 0;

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
