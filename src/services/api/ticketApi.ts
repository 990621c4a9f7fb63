import { get, post } from '@/services/operation';

/** Satisfaction survey. */
export const ticketApi = {
  checkEligibility: get('checkEligibility'),
  getQuestionnaire: get('getQuestionnaire'),
  submitTnps: post('submitTnps'),
};
