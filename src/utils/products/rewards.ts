import { environment } from '@/config/backEnd/api';
import { POINTS_PER_UNIT } from '@/config/rewards/rewards';
import { amountOf } from '@/utils/price';

/** Something of the rewards platform: an item of the catalogue, a promotion, or a voucher that a member holds. */
export interface RewardsItem {
  id: number;
  /** By which the platform's own campaigns name it. */
  itemId?: number;
  name?: string;
  /** May hold tags. */
  description?: string;
  image?: string | null;
  /** 1: a promotion, which is everybody's and can't be deleted. */
  category?: number;
  point_value?: number;
  /** A bill rebate, points in steps such as a donation, one voucher, a voucher of a merchant's page. */
  redemption_flow?: 'account' | 'multiple' | 'default' | 'download' | (string & {});
  /** Which bills a rebate may go to. */
  redemption_scope?: string;
  redemption_limit?: { quantity_available?: number } | null;
  /** Null while it is offered. */
  deleted_at?: string | null;
  end_date?: string | null;
  /** HTML. */
  tnc?: string | null;
  download_url?: string | null;
  barcode?: 'No barcode' | 'Code 39' | 'Code 128' | 'UPC' | 'EAN' | (string & {});
  qrcode?: 'No QR code' | (string & {});
  // Of a held voucher.
  redemptionId?: number;
  /** By which messages name it. */
  vouchers_ID?: number;
  code_value?: string | null;
  redeemSuccess?: boolean;
  redemption_created_at?: string | null;
  expiry_date?: string | null;
  useDate?: string | null;
}

/** A bill that a rebate can go to. */
export interface CustomerBill {
  account_id: number | string;
  account_number: string;
  account_label?: string | null;
  /** The billing system. */
  source?: string;
  bill_date?: string;
  /** In ringgit; below zero when too much was paid. */
  total_due?: number | string;
}

/** The address of a picture of the rewards platform, which names most of them by their path. */
export function platformImage(image: unknown, platform = environment.tallixURL): string | undefined {
  if (typeof image !== 'string' || !image) return undefined;
  return /^https?:/i.test(image) ? image : `${platform.replace(/\/$/, '')}/${image.replace(/^\//, '')}`;
}

export const isPromotion = (item: RewardsItem) => item.category === 1;

export const isInStock = (item: RewardsItem) => Number(item.redemption_limit?.quantity_available) > 0;

/** The points that the member wants to give. A donation and a rebate make do with what there is. */
function pointSliderValue(item: RewardsItem, available: number, bill?: CustomerBill): number {
  const price = amountOf(item.point_value) ?? 0;
  const flow = item.redemption_flow;
  if (flow !== 'account' && flow !== 'multiple') return price;
  if (available < POINTS_PER_UNIT) return 0;
  const due = Math.round(POINTS_PER_UNIT * (amountOf(bill?.total_due) ?? 0));
  return Math.min(flow === 'account' ? Math.max(due, 0) : price, available);
}

/** What a redemption costs a member with so many points, and the quantity by which the platform is told so. */
export function priceOfRedemption(item: RewardsItem, available: number, bill?: CustomerBill) {
  const wanted = pointSliderValue(item, available, bill);
  if (item.redemption_flow === 'default') return { points: wanted, quantity: 1 };
  const points = wanted || POINTS_PER_UNIT;
  return { points, quantity: points / POINTS_PER_UNIT };
}

/** The points that the platform takes for a quantity of an item. */
export const pointsFor = (item: RewardsItem, quantity: number) =>
  Math.round(quantity * (item.redemption_flow === 'default' ? (amountOf(item.point_value) ?? 0) : POINTS_PER_UNIT));
