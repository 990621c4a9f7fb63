/*
 * Keeps whether the tutorial is still to be shown. Setting the flag turns it off, and resetting
 * the flag brings it back.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

export const setTutorialFlag = createAction('persist/SET_TUTORIAL_FLAG');
export const resetTutorialFlag = createAction('persist/RESET_TUTORIAL_FLAG');

export const tutorial = createReducer({ isTutorialShow: true }, (on) =>
  on
    .addCase(setTutorialFlag, () => ({ isTutorialShow: false }))
    .addCase(resetTutorialFlag, () => ({ isTutorialShow: true })),
);
