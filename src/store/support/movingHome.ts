import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Address } from '@/utils/addresses';
import { patch } from '@/utils/patch';

export type RelocationAddress = Address;

export type TimeSlot = 'Morning' | 'Afternoon';

/** A request to move a service, while it is being filled in. Dates read "DD/MM/YYYY". */
export interface MovingHome {
  preferredDate: string | null;
  alternativeDate: string | null;
  preferredTime: TimeSlot | null;
  alternativeTime: TimeSlot | null;
  newAddress: Partial<RelocationAddress>;
}

const initialState: MovingHome = {
  preferredDate: null,
  alternativeDate: null,
  preferredTime: null,
  alternativeTime: null,
  newAddress: {},
};

export const setRelocationAddress = createAction<RelocationAddress>('movingHome/SET_NEW_ADDRESS');
export const setPreferredDateFromCalendar = createAction<string>('movingHome/SET_PREFERRED_FROM_CALENDAR');
export const setAlternativeDateFromCalendar = createAction<string>('movingHome/SET_ALTERNATIVE_FROM_CALENDAR');
export const setPreferredTimeSlot = createAction<TimeSlot>('movingHome/SET_PREFERRED_TIME');
export const setAlternativeTimeSlot = createAction<TimeSlot>('movingHome/SET_ALTERNATIVE_TIME');
export const requestRelocationStarted = createAction('movingHome/REQUEST_RELOCATION');
export const resetMovingHome = createAction('movingHome/RESET_MOVING_HOME');

export const movingHome = createReducer(initialState, (on) =>
  on
    .addCase(setRelocationAddress, (state, { payload }) => patch(state, { newAddress: payload }))
    .addCase(setPreferredDateFromCalendar, (state, { payload }) => patch(state, { preferredDate: payload }))
    .addCase(setAlternativeDateFromCalendar, (state, { payload }) => patch(state, { alternativeDate: payload }))
    .addCase(setPreferredTimeSlot, (state, { payload }) => patch(state, { preferredTime: payload }))
    .addCase(setAlternativeTimeSlot, (state, { payload }) => patch(state, { alternativeTime: payload }))
    .addCase(resetMovingHome, () => initialState),
);
