/*
 * Binds the rewards operations of the back end to the types of their bodies and answers, so that
 * the compiler checks the callers. Most entries are built by `get` or `post` from an operation's
 * name; two call `httpService` themselves, one for a rebate claim and one for a script whose
 * address isn't among `endpoints`. Nothing is stored here, so what one call returns reaches the
 * next only through the caller: a `referenceNumber` from `checkEligible24HourRebate`, for
 * instance, goes into `claimRebate24Hour`.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import { URL } from '@/config/backEnd/url';
import { wheelFiles } from '@/config/rewards/spinTheWheel';
import type { Answer, CapitalAnswer } from '@/services/answers';
import { httpService } from '@/services/httpService';
import { get, post } from '@/services/operation';
import type { Rebate, RebateClaim } from '@/services/types/rebates';
import type {
  CatalogueCategory,
  ItemsPage,
  ItemsQuery,
  MembershipQuery,
  PointsTransaction,
  Redemption,
  RedemptionOrder,
  ReportEligibility,
  ReportPage,
  TallixMembership,
  TransactionsQuery,
  VouchersPage,
  VouchersQuery,
  VoucherUpdate,
} from '@/services/types/rewards';
import type { CustomerBill, RewardsItem } from '@/utils/products/rewards';

/**
 * `More` adds the fields of one operation: `OfMember<{ date: string }>` needs both `customerId`
 * and `date`, while plain `OfMember` needs `customerId` alone, since intersecting with `unknown`
 * changes nothing.
 */
type OfMember<More = unknown> = { customerId: number } & More;
/**
 * Here the customer's id may be null or left out, so the compiler won't notice a caller that
 * forgets it.
 */
type OfCustomer<More> = { idValue?: string | null } & More;

/** Loyalty rewards, points, catalogue, 24-hour rebate. */
export const rewardsApi = {
  getInAppRewards: get<CapitalAnswer<RewardsItem[]>, undefined>('getInAppRewards'),
  getMyRewards: post('getMyRewards'),
  requestRedeemReward: post<{ Result?: string }, OfCustomer<{ idVoucher: string; OS: 'IOS' | 'ANDROID' }>>(
    'requestRedeemReward',
  ),
  requestDeleteReward: post<{ Result?: string }, OfCustomer<{ codeVoucher: string }>>('requestDeleteReward'),
  getMembershipReward: post<CapitalAnswer<TallixMembership | undefined>, MembershipQuery>('getMembershipReward'),
  getPoints: post<CapitalAnswer, OfMember<{ date: string }>>('getPoints'),
  getPointsTransactions: post<CapitalAnswer<{ data: PointsTransaction[] }>, TransactionsQuery>('getPointsTransactions'),
  getTallixCatalogue: post<CapitalAnswer<CatalogueCategory[]>, OfMember>('getTallixCatalogue'),
  getTallixRewardsItems: post<CapitalAnswer<ItemsPage>, ItemsQuery>('getTallixRewardsItems'),
  getTallixRewardsItemById: post<CapitalAnswer<RewardsItem>, { itemId: number | string; custId: number }>(
    'getTallixRewardsItemById',
  ),
  getPromotionRewardsItems: post<
    CapitalAnswer<{ response: RewardsItem[] }>,
    OfMember<{ take: number; type?: 'Privileges' }>
  >('getPromotionRewardsItems'),
  getRedeemItem: post<CapitalAnswer<Redemption>, RedemptionOrder>('getRedeemItem'),
  getTallixCustomerBills: post<CapitalAnswer<CustomerBill[]>, OfMember<{ redemptionScope?: string }>>(
    'getTallixCustomerBills',
  ),
  getTallixMyRewards: post<CapitalAnswer<VouchersPage>, VouchersQuery>('getTallixMyRewards'),
  updateRewardsItem: post<CapitalAnswer<{ message?: string } | undefined>, VoucherUpdate>('updateRewardsItem'),
  getReportEligibility: get<Answer<ReportEligibility>, { customerId: number }>('getReportEligibility'),
  getPersonalizedReward: get<ReportPage, { pageId: number; customerId: number }>('getPersonalizedReward'),
  checkEligible24HourRebate: get<Answer<Rebate[] | null>, undefined>('checkEligibilityRebate24Hour'),
  // Declares no answer type, unlike `claimRebate24HourV3`; the reference number keeps whatever
  // type `Rebate` gives it.
  claimRebate24Hour: (body: { idValue: string; referenceNumber: Rebate['referenceNumber'] }) =>
    httpService.postNoResponse(endpoints.claimRebate24Hour, body),
  claimRebate24HourV3: post<Answer<string>, RebateClaim>('claimRebate24HourV3'),
  // The two parts are joined as they are, so the slash between them has to come from one of them.
  getWheelScript: () => httpService.getBytes(URL.oldDrupalHostname + wheelFiles.script),
};
