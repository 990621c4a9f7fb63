/*
 * Searches for new numbers, holds them for an order, and answers questions about numbers. The
 * handlers only read the request and shape the answer; what is free or held is kept in
 * mobile.numbers. A hold belongs to a transaction of the caller, so an order has to be open first.
 */
import type { AvailableNumbers, NumberQuery, ReservationRequest } from '@/services/types/mobileLines';
import { capitalOk, ok, refuse } from '../core/answers';
import type { Route, Routes } from '../types';
import { skuOfNumber } from './numbers';

/** Locks or releases a new number. A release may name the code of another number, so only the number counts. */
export const reserveNumber: Route = ({ person, operator: { mobile }, body }) => {
  const { MSISDN, OperationType, SessionID }: ReservationRequest = body;
  const transaction = mobile.transactions.find(person, SessionID);
  if (!transaction) return refuse(403, 'This is not an order of yours', 'NOT_YOURS');
  if (OperationType === 'UNRESERVE') mobile.numbers.release(transaction, String(MSISDN));
  // Any operation but RESERVE skips the reservation. A failed one reads 'Item is Unlocked', just
  // like a release, so only 'Item is Locked' means success.
  const isLocked = OperationType === 'RESERVE' && mobile.numbers.reserve(transaction, MSISDN);
  return ok({ Status: isLocked ? 'Item is Locked' : 'Item is Unlocked' });
};

export const checkPortIn: Route = ({ operator, body }) =>
  capitalOk(operator.mobile.numbers.portInStatus(String(body.MSISDN)));

export const orderBriefs: Route = ({ operator, query: { serviceNumber = '' } }) =>
  ok({ status: operator.mobile.numbers.hasOpenOrder(serviceNumber) });

/** The numbers that supplementary lines get. */
export const numberRoutes: Routes = {
  request5gSuppLinesAvailableNumber({ operator, body }) {
    const { NumPatterns = '', NumberQuantity, startNum }: NumberQuery = body;
    const size = Number(NumberQuantity);
    // startNum counts pages from 0: page 2 with 10 numbers each starts at 20.
    const { total, numbers } = operator.mobile.numbers.search(NumPatterns, startNum * size, size);
    return ok({
      TotalNumbers: total,
      AvailableNumbers: numbers?.map((number) => ({ Number: number, SkuCode: skuOfNumber(number) })),
    } satisfies AvailableNumbers);
  },
  reserve5gSuppLinesAvailableNumber: reserveNumber,
  validatePortInNumber: checkPortIn,
  get5gOrderBriefs: orderBriefs,
};
