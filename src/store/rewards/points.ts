import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import { getMembershipSuccess, isMember } from '@/store/rewards/membership';
import { patch } from '@/utils/patch';
import { amountOf } from '@/utils/price';

interface Points {
  membershipPoints: number | null;
  memberStatus: 'Active' | 'Suspended' | 'Not Active' | null;
  /** By which the personal report is asked for. Only members have one. */
  memberId?: number;
}

export const getPointsSuccess = createAction<Points>('points/GET_POINTS');
export const getPointsFailed = createAction<Failure>('points/GET_MEMBERSHIP_REWARD_POINTS_FAILED');
export const setUserNotRewardMember = createAction<Points['memberStatus']>('points/SET_USER_NOT_REWARD_MEMBER');
export const resetRewardPointInHomeScreen = createAction('points/RESET_POINTS');
export const setTrueIconLoading = createAction('points/SET_TRUE_ICON_LOADING');

const ended = { isLoading: false, hasError: false as false | string };

const initialState: typeof ended & Points = { ...ended, membershipPoints: null, memberStatus: null };

/** What is remembered of a membership when the app is closed. */
export const points = createReducer(initialState, (on) =>
  on
    .addCase(getMembershipSuccess, (_state, { payload: { status, details } }) =>
      isMember(status)
        ? {
            ...ended,
            memberId: details?.id,
            memberStatus: status,
            membershipPoints: amountOf(details?.available_points) ?? null,
          }
        : { ...initialState, memberStatus: 'Not Active' },
    )
    .addCase(getPointsSuccess, (_state, { payload }) => ({ ...ended, ...payload }))
    .addCase(getPointsFailed, (state) =>
      patch(state, { isLoading: false, hasError: 'Could not fetch member reward id', memberStatus: 'Not Active' }),
    )
    .addCase(setUserNotRewardMember, (state, { payload }) => patch(state, { ...ended, memberStatus: payload }))
    .addCase(resetRewardPointInHomeScreen, () => initialState)
    .addCase(setTrueIconLoading, (state) => patch(state, { isLoading: true })),
);
