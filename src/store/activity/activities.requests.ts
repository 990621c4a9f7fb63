import { activityCategories } from '@/config/activity';
import { endpoints } from '@/config/backEnd/endpoints';
import { type Answer, listOf, recordsOf, refusalOf } from '@/services/answers';
import { activityApi } from '@/services/api/activityApi';
import type { ActivityRecord } from '@/services/types/activity';
import { getCustomerAccountNoSysName } from '@/store/accounts/accountInfoUtils';
import {
  type ActivityCategory,
  activityCategorySet,
  getActivitiesFailed,
  getActivitiesStarted,
  getActivitiesSuccess,
  getCategoryListStarted,
  getCategoryListSuccess,
} from '@/store/activity/activities';
import { currentStatus, getRequestDetailFailed } from '@/store/activity/opened';
import { ticketDetails } from '@/store/activity/opened.requests';
import { getMainStatus } from '@/store/activity/statusStyles';
import { logEvent } from '@/store/analytics/firebase.requests';
import { beginLatest, guard } from '@/store/guards';
import { isStillFor, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { sortRecordBydateCreated } from '@/utils/dates';

type ListAnswer = Answer<{ records: ActivityRecord[] }>;

const api1 = endpoints.getQuasorActivityTracking;
const listLoad = guard();

const records = {
  send: activityApi.getQuasorActivityTracking,
  test: ({ response }: ListAnswer) => Array.isArray(response?.records),
};

const entriesOf = ({ response }: ListAnswer) => recordsOf(response.records);

const askForOrders = request({
  ...records,
  failed: getActivitiesFailed,
  event: { failed: 'AT02', api1 },
  isLatestOnly: listLoad,
});

/** Home orders show while the devices are still asked for. */
const getOrders = (): AppThunk<Promise<void>> => async (dispatch) => {
  const home = await dispatch(askForOrders({ category: 'HOME' }));
  if (!home.ok) return;
  const homeOrders = sortRecordBydateCreated(entriesOf(home.answer));
  if (homeOrders.length > 0) dispatch(getActivitiesSuccess(homeOrders));

  const devices = await dispatch(askForOrders({ category: 'SMARTDEVICE' }));
  if (!devices.ok) return;
  dispatch(getActivitiesSuccess(sortRecordBydateCreated([...homeOrders, ...entriesOf(devices.answer)])));
  logEvent('AT01', { api1 });
};

const askForReports = request(records);
const askForProgress = request(ticketDetails);

/** Adds a technical report to the list, once it is known how far it is. */
const addReport =
  (report: ActivityRecord, isWanted: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(askForProgress({ ...report, orderNumber: undefined }));
    if (!isWanted()) return;
    const { list_of_activities: list, selectedActivityRequest, selectedRefNo } = getState().activities;
    if (!outcome.ok) {
      // The mark would be taken for a failure of the entry that is open.
      const isOneOpen = selectedActivityRequest !== null || selectedRefNo !== null;
      const { failure } = outcome;
      if (failure && !refusalOf(failure) && !isOneOpen) dispatch(getRequestDetailFailed(failure));
      return;
    }
    const progressStatus = outcome.answer.response;
    if (listOf(progressStatus.reportStatus).length === 0) return;
    if (progressStatus.orbelforceTicketNotFoundFlag !== false) return;
    const status = getMainStatus(currentStatus(progressStatus));
    dispatch(getActivitiesSuccess([...list, { ...report, status, progressStatus }]));
  };

/** Technical reports are known by account only, and not to the mobile system. The list grows as they arrive. */
const getReports =
  (isWanted: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const accounts = dispatch(getCustomerAccountNoSysName());
    const asked = accounts
      .filter(({ SystemName }) => SystemName !== 'QUASOR')
      .map(async ({ SystemName: systemName, caId: accountNumber, BillingAccountNo: billingAccountNo }) => {
        const outcome = await dispatch(
          askForReports({ category: 'ORBELFORCE', systemName, accountNumber, billingAccountNo }),
        );
        if (outcome.ok && isWanted()) {
          await Promise.all(entriesOf(outcome.answer).map((report) => dispatch(addReport(report, isWanted))));
        }
        return outcome;
      });
    if (accounts.length > 0) logEvent('AT01', { api1 });

    const outcomes = await Promise.all(asked);
    if (!isWanted()) return;
    if (outcomes.length === 0 || outcomes.some(({ ok }) => ok)) {
      dispatch(getActivitiesSuccess(getState().activities.list_of_activities));
      return;
    }
    dispatch(getActivitiesFailed(outcomes.find((outcome) => !outcome.ok)?.failure));
    logEvent('AT02', { api1 });
  };

/** Loads the list of a category, or all orders. Only the latest load counts. */
export const getActivities =
  (category?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = getState();
    if (!before.persist.profile.token) return;
    const isLatest = beginLatest(listLoad);
    dispatch(getActivitiesStarted());
    if (!category || category === 'ORDER') await dispatch(getOrders());
    else if (category === 'ORBELFORCE') await dispatch(getReports(() => isLatest() && isStillFor(before, getState())));
    else dispatch(getActivitiesSuccess([]));
  };

export const setActivityCategory =
  (chosen: ActivityCategory): AppThunk<Promise<void>> =>
  (dispatch) => {
    dispatch(activityCategorySet(chosen));
    return dispatch(getActivities(chosen.category));
  };

export const setCategoryList = (): AppThunk => (dispatch) => {
  dispatch(getCategoryListStarted());
  dispatch(getCategoryListSuccess(activityCategories));
};
