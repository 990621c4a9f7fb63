import type { RewardsItem } from '@/utils/products/rewards';

export interface Tier {
  name: string;
  benefit?: string[];
  banner_url?: string;
}

/** A customer as the rewards platform knows them. */
export interface TallixMembership {
  /** Names the member in every other request. */
  id: number;
  /** Missing for whoever may join and has not yet. */
  member_status?: 'Active' | 'Suspended' | 'Not Eligible' | (string & {}) | null;
  /** Empty for whoever is no member. */
  member_no?: string;
  tier?: string;
  tier_info?: Tier[];
  /** The member's page at the platform. */
  redirect_url?: string | null;
  available_points?: number;
  points_expired_thismonth?: number;
  promo_info?: { banner_url?: string; redirect_url?: string | null }[];
  /** Both of the running campaign. */
  banner_url?: string | null;
  game_url?: string | null;
}

export interface MembershipQuery {
  login_scope: 'CONSUMER' | 'SME';
  login_source: 'DODIRAD-MOBILE';
  action_flag: 'query' | 'pre_register';
}

/** Times are written "YYYY-MM-DD hh:mm:ss". */
export interface PointsTransaction {
  id: number;
  name?: string;
  description?: string;
  created_at?: string;
  expiry_at?: string | null;
}

/** Days are written "YYYY-MM-DD"; an empty text is no bound. */
export interface DateRange {
  fromDate: string;
  toDate: string;
}

export interface TransactionsQuery extends DateRange {
  customerId: number;
  page: number;
  perPage: number;
  type: 'earning' | 'redeemed' | 'expired';
}

export interface CatalogueCategory {
  id: number;
  name: string;
}

export interface ItemsQuery {
  type: 'all' | 'highlighted';
  page: number;
  sort_type: 'asc' | 'desc';
  sort_by: 'point_value' | 'created_at';
  /** "0" for all. */
  categoryId: string;
  tier?: string;
  customerId: number;
}

export interface Paged {
  paginationDetails?: { current_page?: number | string; last_page?: number | string };
}

export type ItemsPage = Paged & { items: RewardsItem[] };
export type VouchersPage = Paged & { data: RewardsItem[] };

export interface VouchersQuery {
  customerId: number;
  fulfilStatus: 'redeemed';
  page: number;
  exclude: 1;
  voucherFlag: 'all' | 'new' | 'used';
}

export interface VoucherUpdate {
  voucherFlag: 'use' | 'archive';
  redemptionId: RewardsItem['redemptionId'];
}

export interface RedemptionOrder {
  itemId: number | null;
  customerId: number;
  /** One voucher, or hundreds of points with their fraction. */
  quantity: number;
  /** The bill that gets a rebate. */
  accountId: number | string | null;
}

export interface Redemption {
  code?: string;
}

/** The personal report that a member may read; without a banner there is none. */
export interface ReportEligibility {
  bannerUrl: string;
  bannerIds: number[];
  reportDateRange: string;
}

/** One page of that report. */
export interface ReportPage {
  background?: string;
  /** Behind the three texts, which are HTML. */
  backgroundColor?: string;
  position1?: string;
  position2?: string;
  position3?: string;
  buttonAttribute?: { purpose?: string; label?: string; itemId?: number | string | null }[];
}
