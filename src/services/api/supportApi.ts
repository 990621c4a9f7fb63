/*
 * Hands a `FormData` that the caller has already filled to `httpService.postFormData`.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import { httpService } from '@/services/httpService';

/** Feedback form with attachments. */
export const supportApi = {
  submitFormAndUploadFeedbackFiles: (form: FormData) => httpService.postFormData(endpoints.submitFeedbackForm, form),
};
