import { navigate } from '@/routes/navigate';
import { firstErrorText, isNotRefused } from '@/services/answers';
import { addSupplementaryApi } from '@/services/api/addSupplementaryApi';
import type { NumberQuery } from '@/services/types/mobileLines';
import { leaveOrder } from '@/store/mobileLines/checkout/leaveOrder';
import { needed } from '@/store/mobileLines/checkout/needed';
import {
  addMemberFailed,
  addMemberStarted,
  addMemberSuccess,
  getNumbersFailed,
  getNumbersStarted,
  getNumbersSuccess,
} from '@/store/mobileLines/supplementary/addSupplementaryLines';
import { request } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { searchNumbers } from '@/utils/products/mobileCart';

/** Loads a page of the numbers that can be had. */
export const retrieveAvailableNumber = request({
  start: getNumbersStarted,
  send: (query: NumberQuery) =>
    searchNumbers(query.startNum, {
      ask: (startNum) => addSupplementaryApi.request5gSuppLinesAvailableNumber({ ...query, startNum }),
      read: (page) => ({ total: page?.response?.TotalNumbers, numbers: page?.response?.AvailableNumbers }),
      withBlank: (page) =>
        page && { ...page, response: { ...page.response, AvailableNumbers: [{ Number: null, SkuCode: null }] } },
    }),
  test: (answer) => isNotRefused(answer) && Boolean(answer.response),
  done: ({ response }) => getNumbersSuccess(response),
  failed: getNumbersFailed,
  dialog: 'GENERIC_ERROR_DIALOG',
  isLatestOnly: true,
});

/** Has the lines of the order's record join the group of the current line. */
export const addMembers = request({
  start: addMemberStarted,
  send: async ({ accounts, verdo }: RootState) => {
    const principal = needed(accounts.accountDetails.currentService.serviceObj, 'principal line');
    return addSupplementaryApi.addMemberSupplementary({
      subscriberId: principal.SubscriberId,
      groupId: principal.GroupId,
      billingAccountId: principal.BillingAccountId,
      offeringId: needed(verdo.managePlan.selectedPlantoBuy, 'plan').OfferingId,
      externalOrderId: verdo.verdo.transactionId,
    });
  },
  test: ({ Status }) => Status?.Type === 'OK',
  done: () => addMemberSuccess(),
  failed: addMemberFailed,
  isBusy: true,
  isSingle: true,
});

/** The same for lines that cost nothing. Resolves to whether they were taken; when not, the customer knows why. */
export const handleAddSupplementaryNumber = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const outcome = await dispatch(addMembers(getState()));
  if (outcome.ok || !outcome.failure) return outcome.ok;
  if (firstErrorText(outcome.failure.data) === 'Locked MSISDN is expired') {
    dialogBoxList('VERDO_LOCK_EXPIRE', () => {
      dispatch(leaveOrder('linesLockExpired'));
      navigate('AccountDetails');
    });
  } else dialogBoxList('GENERIC_ERROR_DIALOG');
  return false;
};
