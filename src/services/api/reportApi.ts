import { endpoints } from '@/config/backEnd/endpoints';
import { httpService } from '@/services/httpService';

/** Error report. */
export const reportApi = {
  postReport: (body: unknown) => httpService.postError(endpoints.sendErrorMessage, body),
};
