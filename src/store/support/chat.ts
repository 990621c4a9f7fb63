import { createAction, createReducer } from '@reduxjs/toolkit';

import { patch } from '@/utils/patch';

const initialState = { isRender: false, account_no: '', nickname: '', mobile_no: '', liveChatRoute: '' };

export const start = createAction<{ liveChatRoute: string }>('chat/START');

/** That a live chat was asked for, and by which journey. */
export const chat = createReducer(initialState, (on) =>
  on.addCase(start, (state, { payload: { liveChatRoute } }) => patch(state, { isRender: true, liveChatRoute })),
);
