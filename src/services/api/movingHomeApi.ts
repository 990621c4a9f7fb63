import { post } from '@/services/operation';
import type { FrelWebformRequest, WebFormAnswer } from '@/services/types/webForms';

/** Relocation request. */
export const movingHomeApi = {
  requestRelocation: post<WebFormAnswer, FrelWebformRequest>('requestRelocation'),
};
