import type { UnknownAction } from '@reduxjs/toolkit';

import { FREE_BOX, MESH_6 } from '@/config/addOns/addonCategories';
import { type Answer, type Failure, isNotRefused, recordsOf } from '@/services/answers';
import { campaignApi } from '@/services/api/campaignApi';
import type {
  AddonDevice,
  EligibilityQuery,
  StockReservation,
  StockReservationRequest,
  StockStatus,
} from '@/services/types/addOns';
import { openAccountNumber } from '@/store/accounts/accountDetails';
import {
  checkStockFailed,
  checkStockStarted,
  checkStockSuccess,
  getAddonEligibleFailed,
  getAddonEligibleStarted,
  getAddonEligibleSuccess,
  getAddonOpenOrderFailed,
  getAddonOpenOrderStarted,
  getAddonOpenOrderSuccess,
  getEligibleProductFailed,
  getEligibleProductSuccess,
  reserveStockFailed,
  reserveStockStarted,
  reserveStockSuccess,
  retrieveSlotsFailed,
  retrieveSlotsStarted,
  retrieveSlotsSuccess,
} from '@/store/addOns/checkAddon';
import { guard } from '@/store/guards';
import { type Load, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { forSale } from '@/utils/products/addOns';

const hasResponse = (answer: Answer) => isNotRefused(answer) && Boolean(answer.response);

/** The store has room for the answers about one account and category: those that were asked about last. */
const eligibility = guard();

const checkEligibility = (failed: (failure: Failure) => UnknownAction) =>
  request({
    start: getAddonEligibleStarted,
    send: ({ serviceId, ...query }: EligibilityQuery) =>
      campaignApi.getAddonEligible(serviceId ? { ...query, serviceId } : query),
    test: hasResponse,
    done: ({ response }) => getAddonEligibleSuccess(response),
    failed,
    isLatestOnly: eligibility,
  });

/** Asks whether an account may take add-ons of a category, and how many. */
export const getAddonEligible = checkEligibility(() => getAddonEligibleFailed());

const checkForProducts = checkEligibility(getEligibleProductFailed);

/** The devices of a category that can be sold. The free box costs nothing, whether it says so or not. */
const soldIn = (category: string, devices: AddonDevice[] | undefined) =>
  forSale(
    category === FREE_BOX
      ? recordsOf(devices).map((box) => ({
          ...box,
          devicePrice: box.devicePrice ?? 0,
          monthlyCommitment: box.monthlyCommitment ?? 0,
        }))
      : recordsOf(devices),
  );

const loadProducts = request({
  send: (query: { category: string; serviceId?: string }) => campaignApi.getAddonProducts(query),
  test: isNotRefused,
  done: ({ response }, { category }) => getEligibleProductSuccess(soldIn(category, response)),
  failed: getEligibleProductFailed,
  isLatestOnly: eligibility,
});

/** Gives the devices that an account may order. Nothing when it may not, or when they can't be had: the store says why. */
export const getAddonEligibleProduct =
  (query: EligibilityQuery): Load<AddonDevice[]> =>
  async (dispatch) => {
    const { category, serviceId } = query;
    if (category === MESH_6.spelling.products) {
      dispatch(getAddonEligibleStarted());
    } else {
      const check = await dispatch(checkForProducts(query));
      if (!check.ok) return undefined;
      const { eligibility: isEligible, count, errorMsg } = check.answer.response;
      if (!isEligible) {
        if (count === 0) dispatch(getEligibleProductFailed(errorMsg));
        else await dispatch(loadProducts({ category }));
        return undefined;
      }
    }
    const products = await dispatch(loadProducts(serviceId ? { category, serviceId } : { category }));
    return products.ok ? soldIn(category, products.answer.response) : undefined;
  };

/** With this code the order system refuses even the question while an order is open. */
const ORDER_IS_OPEN = 'MS-ORD-3';

const saysOrderIsOpen = ({ data }: Failure) =>
  (data as Partial<Answer> | undefined)?.status?.errors?.[0]?.code === ORDER_IS_OPEN;

/** Asks whether an order of a category, or with "NA" of any, is under way for an account. Its number is encrypted. */
export const getAddonOpenOrder = request({
  start: getAddonOpenOrderStarted,
  send: ({ billingAccountNo = '', category }: { billingAccountNo?: string; category: string }) =>
    campaignApi.getAddonOpenOrder({ billingAccountNo, category }),
  test: ({ response }) => Boolean(response),
  done: ({ response }) => getAddonOpenOrderSuccess(Boolean(response.violateBusinessRule)),
  failed: (failure) => (saysOrderIsOpen(failure) ? getAddonOpenOrderSuccess(true) : getAddonOpenOrderFailed()),
  about: openAccountNumber,
  isLatestOnly: true,
});

/** Whether the back end says that an order is under way for an account. */
export const hasOpenOrder =
  (billingAccountNo: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const outcome = await dispatch(getAddonOpenOrder({ billingAccountNo, category: 'NA' }));
    if (outcome.ok) return Boolean(outcome.answer.response.violateBusinessRule);
    return outcome.failure !== undefined && saysOrderIsOpen(outcome.failure);
  };

const checkStock = request({
  start: checkStockStarted,
  send: (itemSku: string) => campaignApi.checkSmartDeviceStock({ itemSku }),
  test: isNotRefused,
  done: () => checkStockSuccess(),
  failed: () => checkStockFailed(),
});

/** Gives what the stock says of a device; nothing when it says nothing. Any number of checks may run at once. */
export const checkSmartDeviceStock =
  (itemSku: string): Load<StockStatus> =>
  async (dispatch) => {
    const outcome = await dispatch(checkStock(itemSku));
    return (outcome.ok && outcome.answer.response) || undefined;
  };

const reserveStock = request({
  start: reserveStockStarted,
  send: campaignApi.reserveSmartDeviceStock,
  test: hasResponse,
  done: () => reserveStockSuccess(),
  failed: () => reserveStockFailed(),
  dialog: 'RESERVED_DEVICE_STOCK_ERROR',
  isSingle: true,
});

/** Has a device put aside for an order. Without a reservation the customer has been told already. */
export const reserveSmartDeviceStock =
  (body: StockReservationRequest): Load<StockReservation> =>
  async (dispatch) => {
    const outcome = await dispatch(reserveStock(body));
    return outcome.ok ? outcome.answer.response : undefined;
  };

/** Loads the times at which a technician can install a device. */
export const retrieveAddonAppointmentSlots = request({
  start: retrieveSlotsStarted,
  send: campaignApi.retrieveAddonAppointmentSlots,
  test: (answer) => isNotRefused(answer) && Boolean(answer.Response),
  done: ({ Response }) => retrieveSlotsSuccess(Response.Response?.OrderReviewResponse ?? null),
  failed: () => retrieveSlotsFailed(),
  isLatestOnly: true,
});
