/*
 * Passes the sender's error report on to `httpService.postError` as it stands. The keys `id` and
 * `date_time` are required, though their values may be undefined.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import { httpService } from '@/services/httpService';

interface ErrorReport {
  id: string | null | undefined;
  app_version: string;
  device_model: string;
  device_os: string;
  os_version: string;
  date_time: string | undefined;
  /** Whatever the sender knows, without secrets. */
  error_details: unknown;
}

/** Error report. */
export const reportApi = {
  postReport: (body: ErrorReport) => httpService.postError(endpoints.sendErrorMessage, body),
};
