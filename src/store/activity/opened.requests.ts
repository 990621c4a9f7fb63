import { endpoints } from '@/config/backEnd/endpoints';
import { type Answer, type Failure, isNotRefused, isRecord, listOf, refusalOf } from '@/services/answers';
import { activityApi } from '@/services/api/activityApi';
import { serviceApi } from '@/services/api/serviceApi';
import type { ActivityRecord, TicketDetails } from '@/services/types/activity';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import {
  activityRequestSelected,
  getFormFailed,
  getFormStarted,
  getFormSuccess,
  getHomeOrderFailed,
  getHomeOrderStarted,
  getHomeOrderSuccess,
  getMobileStatusFailed,
  getMobileStatusStarted,
  getMobileStatusSuccess,
  getProgressFailed,
  getProgressStarted,
  getProgressSuccess,
  getRequestDetailFailed,
  getRequestDetailStarted,
  getRequestDetailSuccess,
  getServicesFailed,
  getServicesStarted,
  getServicesSuccess,
} from '@/store/activity/opened';
import { toProgressEvents } from '@/store/activity/timeline';
import { stateNow } from '@/store/getStore';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { patterns, readDate } from '@/utils/dates';

function dateAndTime(text: string | undefined) {
  const moment = readDate(text, 'DD MMM YYYY h:m A');
  return [moment?.format(patterns.date), moment?.format('hh:mm A')];
}

/** Opens an entry of the list. */
export function setSelectedActivityRequest(entry: ActivityRecord) {
  const [date, time] = dateAndTime(entry.dateCreated);
  const [closedDate, closedTime] = dateAndTime(entry.dateClosed);
  return activityRequestSelected({ ...entry, date, time, closedDate, closedTime });
}

const isOkWith = (record: unknown, { code, status }: Answer) =>
  code === 200 && status?.type === 'OK' && isRecord(record);

/** For the events, an answer that says no is an answer all the same. */
const wasAnswered = (failure?: Failure) => failure && refusalOf(failure);

type Ticket = Pick<
  ActivityRecord,
  'referenceNumber' | 'category' | 'orderNumber' | 'siebelOrderStatus' | 'systemName' | 'truckRoll'
>;

export const ticketDetails = {
  send: ({ referenceNumber, category, orderNumber, siebelOrderStatus, systemName, truckRoll }: Ticket) =>
    activityApi.getActivityRequestDetail({
      referenceNumber: orderNumber || referenceNumber,
      category,
      siebelOrderStatus,
      systemName,
      isTruckRoll: truckRoll,
    }),
  test: (answer: Answer<TicketDetails>) => answer.code === 200 && isNotRefused(answer) && isRecord(answer.response),
};

export const getActivityRequestDetail = request({
  ...ticketDetails,
  start: getRequestDetailStarted,
  done: ({ response }) => getRequestDetailSuccess(response),
  failed: ({ status }) => getRequestDetailFailed(status),
  event: (_, failure) => ({
    done: 'AT04',
    failed: wasAnswered(failure) ? 'AT04' : 'AT05',
    api1: endpoints.getActivityRequestDetail,
  }),
  isBusy: true,
  isLatestOnly: true,
});

/** Loads the details of the open entry again. Only a home order is named by more than its reference and category. */
export const reloadOpened = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const entry = getState().activities.selectedActivityRequest;
  if (!entry) return;
  const { referenceNumber, category, truckRoll } = entry;
  await dispatch(
    getActivityRequestDetail(
      category === 'HOME' ? { ...entry, truckRoll: truckRoll ?? false } : { referenceNumber, category },
    ),
  );
};

export const getHomeOrderDetail = request({
  start: getHomeOrderStarted,
  send: ({ referenceNumber, orderId }: Pick<ActivityRecord, 'referenceNumber' | 'orderId'>) =>
    activityApi.getHomeOrderDetail({ referenceNumber: orderId || referenceNumber }),
  test: (answer) => isOkWith(answer.response, answer),
  done: ({ response }) => getHomeOrderSuccess(response),
  failed: ({ status }) => getHomeOrderFailed(status),
  isBusy: true,
  isLatestOnly: true,
});

export const getOrbelForceAcceptanceForm = request({
  start: getFormStarted,
  send: (referenceNumber: string) => activityApi.getOrbelForceAcceptanceForm({ referenceNumber }),
  // The body has no envelope that could say no.
  test: () => true,
  done: (form) => getFormSuccess(typeof form === 'string' ? form : null),
  failed: ({ status }) => getFormFailed(status),
  isBusy: true,
  isLatestOnly: true,
});

export const getHomeOrderProgress = request({
  start: getProgressStarted,
  send: (query: { referenceNumber: string }) => activityApi.getHomeOrderProgress(query),
  test: ({ code, response }) => code === 200 && isRecord(response),
  done: ({ response }) => getProgressSuccess(toProgressEvents(response.progressUpdateList)),
  failed: ({ status }) => getProgressFailed(status),
  isBusy: true,
});

export const getMobileTransStatus = request({
  start: getMobileStatusStarted,
  send: (trxId: string) =>
    activityApi.getQuasorMobileTransactionStatus({ idNo: stateNow().persist.profile.idValue, trxId }),
  test: (answer) => isOkWith(answer.response?.PortalMessage, answer),
  done: ({ response }) => getMobileStatusSuccess(response.PortalMessage),
  failed: () => getMobileStatusFailed(),
  event: (_, failure) => ({
    done: 'AT01',
    failed: wasAnswered(failure) ? 'AT01' : 'AT02',
    api1: 'getMobileTransStatus',
  }),
  isLatestOnly: true,
});

const getServices = request({
  send: ({ CustomerAccount: { BillingAccountNo, SystemName }, isNonOwnerAccount }: AccountListEntry) =>
    serviceApi.getServices({ BillingAccountNo, SystemName }, isNonOwnerAccount),
  test: ({ Status, Response }) => Number(Status?.Code) === 200 && listOf(Response?.ServiceAccount).length > 0,
  done: ({ Response }) => getServicesSuccess(listOf(Response.ServiceAccount)),
  failed: () => getServicesFailed(),
  isBusy: true,
});

export const getActivityServiceInformation =
  (billingAccountNo: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(getServicesStarted());
    const accounts = getState().persist.cacheState.accounts.list_of_accounts;
    const account = accounts.find(({ CustomerAccount }) => CustomerAccount.BillingAccountNo === billingAccountNo);
    if (account) await dispatch(getServices(account));
  };
