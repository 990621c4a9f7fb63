import { createAction } from '@reduxjs/toolkit';

export const checkTnpsStarted = createAction('ticket/CHECK_TNPS_ELIGIBILITY');
/** Whether the customer is invited to the satisfaction survey, and where it is. */
export const checkTnpsSuccess = createAction<{ result: boolean; surveyUrl: string | null }>(
  'ticket/CHECK_TNPS_ELIGIBILITY_SUCCESS',
);
export const checkTnpsFailed = createAction('ticket/CHECK_TNPS_ELIGIBILITY_FAILED');
