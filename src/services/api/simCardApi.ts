/*
 * Covers a SIM replacement from the customer's details, the reasons and the fee to the order
 * itself. Each of the five answers may carry null, so callers have to test the data before reading
 * it.
 */
import type { Answer, CapitalAnswer } from '@/services/answers';
import { get, post } from '@/services/operation';
import type {
  CodedValue,
  SimCustomerInfo,
  SimFeeQuery,
  SimOrderResult,
  SimReplacementFee,
  SimReplacementOrder,
} from '@/services/types/lineServices';

/**
 * Reasons and states come from one operation; `subCategory` picks between them.
 */
type ListQuery = { category: 'SIMSWAP'; subCategory: 'reasonType' | 'state' };
/**
 * Callers vary just the number, as the type admits a single `businessCode`.
 */
type OpenOrderQuery = { serviceNumber: string; businessCode: 'SwapSimMobile' };

/** SIM replacement. */
export const simCardApi = {
  getSimCustomerInfo: get<CapitalAnswer<SimCustomerInfo | null>>('getSimCustomerInfo'),
  getLovReason: get<Answer<CodedValue[] | null>, ListQuery>('getLovReason'),
  getSimReplacementFeeData: get<CapitalAnswer<SimReplacementFee | null>, SimFeeQuery>('getSimReplacementFeeData'),
  checkOrderSimCardReplacement: get<Answer<{ status?: boolean } | null>, OpenOrderQuery>(
    'simCardReplacementCheckOrder',
  ),
  submitSimCardReplacementOrder: post<CapitalAnswer<SimOrderResult | null>, SimReplacementOrder>(
    'submitSimCardReplacementOrder',
  ),
};
