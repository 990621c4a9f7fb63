import { createAction } from '@reduxjs/toolkit';

/** The saved copy is being read. */
export const persistStarted = createAction('persist/PERSIST');

/** The saved copy, if there was a readable one, is part of the state from now on. */
export const rehydrated = createAction<Record<string, unknown> | undefined>('persist/REHYDRATE');
