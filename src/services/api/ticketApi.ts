import type { Answer } from '@/services/answers';
import { get, post } from '@/services/operation';

/** Whether a customer is invited to the survey, "Y" for yes. The address wants the encrypted customer id at its end. */
export interface SurveyInvitation {
  Eligibility?: string;
  surveyUrl?: string;
}

/** Satisfaction survey. */
export const ticketApi = {
  checkEligibility: get<Answer<SurveyInvitation>>('checkEligibility'),
  getQuestionnaire: get('getQuestionnaire'),
  submitTnps: post('submitTnps'),
};
