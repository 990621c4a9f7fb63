import { createAction } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';

// The checkout of a mobile sign-up.

export const updateRecordStarted = createAction('ostraRegisterProfile/UPDATE_TRANSACTION_RECORD');
export const updateRecordSuccess = createAction<{ LastStep: string }>(
  'ostraRegisterProfile/UPDATE_TRANSACTION_RECORD_SUCCESS',
);
export const updateRecordFailed = createAction<Failure>('ostraRegisterProfile/UPDATE_TRANSACTION_RECORD_FAILED');
