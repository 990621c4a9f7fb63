import type { UnknownAction } from '@reduxjs/toolkit';

import { firstErrorText, listOf } from '@/services/answers';
import { ostraApi } from '@/services/api/ostraApi';
import type { BranchInfo, DeliveryInfo } from '@/services/types/mobileCheckout';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { deliveryDialogOf, toBranchQuery, toDeliveryQuery } from '@/utils/products/mobileOrder';

// A sign-up and an existing customer's order ask the same about their delivery, each with the actions of its own slice.

interface Actions<Result> {
  start: () => UnknownAction;
  success: (result: Result) => UnknownAction;
  failed: () => UnknownAction;
}

/** Makes the question whether the courier goes to a postcode. When not, the customer knows by then. */
export function deliveryCheck({ start, success, failed }: Actions<DeliveryInfo>) {
  const askCourier = request({
    start,
    send: (postcode: string) => ostraApi.retrieveQuasorDeliveryInfo(toDeliveryQuery(postcode)),
    test: ({ status }) => status?.type === 'OK',
    done: ({ response }) => success(response ?? {}),
    failed: () => failed(),
    isBusy: true,
    isLatestOnly: true,
  });
  return (postcode: string): AppThunk<Promise<boolean>> =>
    async (dispatch) => {
      const outcome = await dispatch(askCourier(postcode));
      if (!outcome.ok && outcome.failure) dialogBoxList(deliveryDialogOf(firstErrorText(outcome.failure.data)));
      return outcome.ok;
    };
}

/** Makes the search for the branches of a state, named in capitals, at which an order can be picked up. */
export function branchSearch({ start, success, failed }: Actions<{ result: BranchInfo[]; state: string }>) {
  const listBranches = request({
    start,
    send: (state: string) => ostraApi.retrieveQuasorBranchList(toBranchQuery(state)),
    test: ({ status, response }) => status?.type === 'OK' && Array.isArray(response?.BranchInfoList),
    done: ({ response }, state) => success({ result: listOf(response.BranchInfoList), state }),
    failed: () => failed(),
    isLatestOnly: true,
  });
  return (state: string): AppThunk<Promise<void>> =>
    async (dispatch) => {
      const outcome = await dispatch(listBranches(state));
      if (outcome.ok && !outcome.answer.response.BranchInfoList?.length) dialogBoxList('OSTRA_BRANCH_NOT_AVAILABLE');
    };
}
