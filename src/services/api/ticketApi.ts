import type { Answer } from '@/services/answers';
import { get, post } from '@/services/operation';

/** Whether a customer is invited to the survey, "Y" for yes. The address wants the encrypted customer id at its end. */
export interface SurveyInvitation {
  Eligibility?: string;
  surveyUrl?: string;
}

export interface TnpsReason {
  description: string;
  imageUrl?: string;
}

export interface TnpsQuestion {
  question: string;
  reasons?: TnpsReason[];
}

export interface SurveySubmission {
  SurveyDetailsInsertRequest: { Rating: number } & Record<
    | 'Context'
    | 'Journey'
    | 'Activity'
    | 'Question'
    | 'Reason'
    | 'Comments'
    | 'AccountNo'
    | 'Name'
    | 'Mobile'
    | 'Email'
    | 'DatetimeCreated'
    | 'ServiceID'
    | 'ReferenceID',
    string
  >;
}

/** Satisfaction survey. */
export const ticketApi = {
  checkEligibility: get<Answer<SurveyInvitation>>('checkEligibility'),
  getQuestionnaire: get<Answer<(Partial<TnpsQuestion> | null)[]>>('getQuestionnaire'),
  submitTnps: post<Answer, SurveySubmission>('submitTnps'),
};
