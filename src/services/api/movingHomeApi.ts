import { post } from '@/services/operation';

/** Relocation request. */
export const movingHomeApi = {
  requestRelocation: post('requestRelocation'),
};
