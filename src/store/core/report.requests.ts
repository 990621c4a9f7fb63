/*
 * Builds a report from the profile, the phone and the given details, posts it and dispatches how
 * that ended. The details go through clean before they leave.
 */
import { appMetrics } from '@/platform/appMetrics';
import { reportApi } from '@/services/api/reportApi';
import { sendErrorFailed, sendErrorStarted, sendErrorSuccess } from '@/store/core/report';
import type { AppThunk } from '@/store/store';
import { patterns, showDate } from '@/utils/dates';
import { clean } from '@/utils/secrets/clean';

/** Tells the operator's support of a failure worth tracing. Nobody waits for it, and its own failure is not shown. */
export const sendReport =
  (details: Record<string, unknown>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(sendErrorStarted());
    const report = {
      id: getState().persist.profile.id,
      app_version: appMetrics.version,
      device_model: appMetrics.deviceModel,
      device_os: appMetrics.platform,
      os_version: appMetrics.systemVersion,
      date_time: showDate(new Date(), patterns.dateTime),
      error_details: clean(details),
    };
    // The catch turns a failed post into undefined, so the thunk does not reject over it and the
    // next line can tell the two endings apart.
    const headers = await reportApi.postReport(report).catch(() => undefined);
    // A post that succeeds without this header still counts as a success, with undefined as its
    // id.
    dispatch(headers ? sendErrorSuccess(headers['x-gravitee-transaction-id']) : sendErrorFailed());
  };
