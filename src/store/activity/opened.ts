import { type ActionReducerMapBuilder, createAction } from '@reduxjs/toolkit';

import { type Failure, listOf } from '@/services/answers';
import type { ServiceAccount } from '@/services/types/accounts';
import type {
  ActivityRecord,
  DeliveryTrackingEntry,
  DeviceDetail,
  DeviceRecipient,
  HomeOrderDetail,
  MobileOrderStatus,
  OrderDeliveryDetail,
  OrderLineStatus,
  TicketDetails,
} from '@/services/types/activity';
import type { ActivitiesState } from '@/store/activity/activities';
import { noAppointment } from '@/store/activity/appointment';
import type { TimelineEvent } from '@/store/activity/timeline';
import { patch } from '@/utils/patch';
import { asText } from '@/utils/text';

// The share of the slice `activities` that tells of the entry which the customer has opened.

/** An entry with its dates taken apart, as "05 Mar 2024" and "09:05 PM". */
export type OpenedActivity = ActivityRecord & Partial<Record<'date' | 'time' | 'closedDate' | 'closedTime', string>>;

export interface DeviceOrder {
  deviceDetail: DeviceDetail;
  orderDeliveryDetail: OrderDeliveryDetail;
  orderTracking: DeliveryTrackingEntry[];
}

type HttpStatus = Failure['status'];

export const setSelectedRefNo = createAction<string>('activity/SET_SELECTED_REFNO');
export const activityRequestSelected = createAction<OpenedActivity>('activity/SET_SELECTED_ACTIVITY_REQUEST');

export const getRequestDetailStarted = createAction('activity/GET_ACTIVITY_REQUEST_DETAIL');
export const getRequestDetailSuccess = createAction<TicketDetails>('activity/GET_ACTIVITY_REQUEST_DETAIL_SUCCESS');
export const getRequestDetailFailed = createAction<HttpStatus | Failure>('activity/GET_ACTIVITY_REQUEST_DETAIL_FAILED');

export const resetHomeOrderDetail = createAction('activity/RESET_HOME_ORDER_DETAIL');
export const getHomeOrderStarted = createAction('activity/GET_HOME_ORDER_DETAIL');
export const getHomeOrderSuccess = createAction<HomeOrderDetail>('activity/GET_HOME_ORDER_DETAIL_SUCCESS');
export const getHomeOrderFailed = createAction<HttpStatus>('activity/GET_HOME_ORDER_DETAIL_FAILED');
export const getFormStarted = createAction('activity/GET_ORBEL_FORCE_ACCEPTANCE_FORM');
export const getFormSuccess = createAction<string | null>('activity/GET_ORBEL_FORCE_ACCEPTANCE_FORM_SUCCESS');
export const getFormFailed = createAction<HttpStatus>('activity/GET_ORBEL_FORCE_ACCEPTANCE_FORM_FAILED');
export const getProgressStarted = createAction('activity/GET_HOME_PROGRESS_UPDATE');
export const getProgressSuccess = createAction<TimelineEvent<string>[]>('activity/GET_HOME_PROGRESS_UPDATE_SUCCESS');
export const getProgressFailed = createAction<HttpStatus>('activity/GET_HOME_PROGRESS_UPDATE_FAILED');

export const getMobileStatusStarted = createAction('activity/GET_MOBILE_TRANS_STATUS');
export const getMobileStatusSuccess = createAction<MobileOrderStatus>('activity/GET_MOBILE_TRANS_STATUS_SUCCESS');
export const getMobileStatusFailed = createAction('activity/GET_MOBILE_TRANS_STATUS_FAILED');
export const setActivityData = createAction<OrderLineStatus>('activity/SET_ACTIVITY_DATA');

export const getServicesStarted = createAction('activity/ACTIVITY_SERVICE_INFORMATION');
export const getServicesSuccess = createAction<ServiceAccount[]>('activity/ACTIVITY_SERVICE_INFORMATION_SUCCESS');
export const getServicesFailed = createAction('activity/ACTIVITY_SERVICE_INFORMATION_FAILED');

export const getCustomerInfoStarted = createAction('activity/GET_CUSTOMER_INFO');
export const getCustomerInfoSuccess = createAction<DeviceRecipient & { selectedRefNum: string }>(
  'activity/GET_CUSTOMER_INFO_SUCCESS',
);
export const getCustomerInfoFailed = createAction<Failure>('activity/GET_CUSTOMER_INFO_FAILED');
export const getOrderDetailsStarted = createAction('activity/GET_ORDER_DETAILS');
export const getOrderDetailsSuccess = createAction<DeviceOrder>('activity/GET_ORDER_DETAILS_SUCCESS');
export const getOrderDetailsFailed = createAction<Failure>('activity/GET_ORDER_DETAILS_FAILED');

const idle = { isLoading: false, hasError: false };
const noRecipient: DeviceRecipient = { customerInfo: {}, deliveryInfo: {} };
export const noDeviceOrder: DeviceOrder = { deviceDetail: {}, orderDeliveryDetail: {}, orderTracking: [] };

export const nothingOpened = {
  selectedRefNo: null as string | null,
  selectedActivityRequest: null as OpenedActivity | null,
  /** Empty while it loads and after a failure, as are the next two. */
  activityRequestDetails: {} as TicketDetails,
  homeOrderDetail: null as HomeOrderDetail | null,
  activityDetails: {} as MobileOrderStatus,
  /** Of the ticket details and of the home order alike. */
  hasErrorActivity: false,
  errorCodeActivityRequest: null as HttpStatus | Failure | null,
  /** Of the mobile order. */
  hasErrorStatus: false,
  activityData: null as OrderLineStatus | null,
  /** A PDF in base64. */
  acceptanceFormLink: null as string | null,
  homeOrderProgressUpdate: null as TimelineEvent<string>[] | HttpStatus | null,
  activityServiceInformation: null as ServiceAccount[] | null,
  activitySummary: { ...idle, ...noRecipient, selectedRefNum: '' },
  orderDetails: { ...idle, ...noDeviceOrder },
};

const asking = { isLoading: true, hasErrorActivity: false };
const answered = { isLoading: false, hasErrorActivity: false };
const failedWith = (errorCodeActivityRequest: HttpStatus | Failure) => ({
  isLoading: false,
  hasErrorActivity: true,
  errorCodeActivityRequest,
});

export function openedCases(on: ActionReducerMapBuilder<ActivitiesState>): void {
  on.addCase(setSelectedRefNo, (state, { payload }) => patch(state, { selectedRefNo: payload }))
    .addCase(activityRequestSelected, (state, { payload }) => patch(state, { selectedActivityRequest: payload }))

    .addCase(getRequestDetailStarted, (state) => patch(state, { ...asking, activityRequestDetails: {} }))
    .addCase(getRequestDetailSuccess, (state, { payload }) =>
      patch(state, { ...answered, activityRequestDetails: payload }),
    )
    .addCase(getRequestDetailFailed, (state, { payload }) =>
      patch(state, { ...failedWith(payload), activityRequestDetails: {} }),
    )

    // The next order must not be offered the slots or the form of the last.
    .addCase(resetHomeOrderDetail, (state) =>
      patch(state, { ...noAppointment, homeOrderDetail: null, acceptanceFormLink: null }),
    )
    .addCase(getHomeOrderStarted, (state) => patch(state, { ...asking, homeOrderDetail: {} }))
    .addCase(getHomeOrderSuccess, (state, { payload }) => patch(state, { ...answered, homeOrderDetail: payload }))
    .addCase(getHomeOrderFailed, (state, { payload }) => patch(state, { ...failedWith(payload), homeOrderDetail: {} }))
    .addCase(getFormStarted, (state) => patch(state, { isLoading: true }))
    .addCase(getFormSuccess, (state, { payload }) => patch(state, { isLoading: false, acceptanceFormLink: payload }))
    .addCase(getFormFailed, (state) => patch(state, { isLoading: false, acceptanceFormLink: null }))
    .addCase(getProgressStarted, (state) => patch(state, { isLoading: true }))
    .addCase(getProgressSuccess, (state, { payload }) =>
      patch(state, { isLoading: false, homeOrderProgressUpdate: payload }),
    )
    .addCase(getProgressFailed, (state, { payload }) =>
      patch(state, { isLoading: false, homeOrderProgressUpdate: payload }),
    )

    .addCase(getMobileStatusStarted, (state) =>
      patch(state, { isLoading: true, hasErrorStatus: false, activityDetails: {} }),
    )
    .addCase(getMobileStatusSuccess, (state, { payload }) =>
      patch(state, { isLoading: false, hasErrorStatus: false, activityDetails: payload }),
    )
    .addCase(getMobileStatusFailed, (state) =>
      patch(state, { isLoading: false, hasErrorStatus: true, activityDetails: {} }),
    )
    .addCase(setActivityData, (state, { payload }) => patch(state, { activityData: payload }))

    .addCase(getServicesStarted, (state) => patch(state, { activityServiceInformation: null }))
    .addCase(getServicesSuccess, (state, { payload }) => patch(state, { activityServiceInformation: payload }))
    .addCase(getServicesFailed, (state) => patch(state, { activityServiceInformation: null }))

    .addCase(getCustomerInfoStarted, (state) =>
      patch(state, { activitySummary: { ...nothingOpened.activitySummary, isLoading: true } }),
    )
    .addCase(getCustomerInfoSuccess, (state, { payload }) =>
      patch(state.activitySummary, { isLoading: false, ...payload }),
    )
    .addCase(getCustomerInfoFailed, (state) => patch(state.activitySummary, { isLoading: false, hasError: true }))
    .addCase(getOrderDetailsStarted, (state) => patch(state.orderDetails, { isLoading: true, hasError: false }))
    .addCase(getOrderDetailsSuccess, (state, { payload }) =>
      patch(state.orderDetails, { isLoading: false, ...payload }),
    )
    .addCase(getOrderDetailsFailed, (state) => patch(state.orderDetails, { isLoading: false, hasError: true }));
}

/** The title of the newest step; empty without one. */
export const currentStatus = ({ reportStatus }: TicketDetails): string => asText(listOf(reportStatus)[0]?.title);
