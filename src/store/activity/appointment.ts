import { type ActionReducerMapBuilder, createAction } from '@reduxjs/toolkit';

import type { AppointmentSlot } from '@/services/types/activity';
import type { ActivitiesState } from '@/store/activity/activities';
import type { SlotChoice } from '@/store/activity/appointmentSlotUtils';
import { patch } from '@/utils/patch';

// The share of the slice `activities` that tells of the installation of the open home order.

type Status = number | string | undefined;

export const getSlotsStarted = createAction('activity/GET_APPOINTMENT_SLOT');
export const getSlotsSuccess = createAction<AppointmentSlot[]>('activity/GET_APPOINTMENT_SLOT_SUCCESS');
export const getSlotsFailed = createAction<unknown>('activity/GET_APPOINTMENT_SLOT_FAILED');
export const datePicked = createAction<string>('activity/SET_DATE_FROM_CALENDER');
export const slotsOfDateSet = createAction<SlotChoice[]>('activity/SET_SLOT_BY_DATE');
export const setSelectedAppointmentDateSlot = createAction<SlotChoice | null>(
  'activity/SELECTED_APPOINTMENT_DATE_SLOT',
);
export const setSelectedAppointmentDateSlotTemp = createAction<SlotChoice>(
  'activity/SELECTED_APPOINTMENT_DATE_SLOT_TEMP',
);
export const resetSelectedSlot = createAction('activity/RESET_SELECTED_APPOINTMENT_DATE_SLOT');
export const resetSelectedSlotTemp = createAction('activity/RESET_SELECTED_APPOINTMENT_DATE_SLOT_TEMP');
export const appointmentDateSelected = createAction<string>('activity/SELECT_APPOINTMENT_DATE');
export const resetSelectedAppointmentDate = createAction('activity/RESET_SELECTED_APPOINTMENT_DATE');

export const changeStarted = createAction('activity/SUBMIT_CHANGE_APPOINTMENT_DATE');
export const changeSuccess = createAction<'success'>('activity/SUBMIT_CHANGE_APPOINTMENT_DATE_SUCCESS');
export const changeFailed = createAction<Status>('activity/SUBMIT_CHANGE_APPOINTMENT_DATE_FAILED');
export const resetAppointmentDate = createAction('activity/RESET_APPOINTMENT_DATE');

export const confirmStarted = createAction('activity/CONFIRM_APPOINTMENT_DATE');
export const confirmSuccess = createAction<'success'>('activity/CONFIRM_APPOINTMENT_DATE_SUCCESS');
export const confirmFailed = createAction<Status>('activity/CONFIRM_APPOINTMENT_DATE_FAILED');
export const resetConfirmAppointmentDate = createAction('activity/RESET_CONFIRM_APPOINTMENT_DATE');

export const cancelStarted = createAction('activity/CANCELL_APPOINTMENT_DATE');
export const cancelSuccess = createAction<string | undefined>('activity/CANCELL_APPOINTMENT_DATE_SUCCESS');
export const cancelFailed = createAction<Status>('activity/CANCELL_APPOINTMENT_DATE_FAILED');
export const resetCancellAppointmentDate = createAction('activity/RESET_CANCELL_APPOINTMENT_DATE');

export const postponeStarted = createAction('activity/POSTPONE_APPOINTMENT_DATE');
export const postponeSuccess = createAction<true>('activity/POSTPONE_APPOINTMENT_DATE_SUCCESS');
export const postponeFailed = createAction<Status>('activity/POSTPONE_APPOINTMENT_DATE_FAILED');
export const resetPostponeAppointmentDate = createAction('activity/RESET_POSTPONE_APPOINTMENT_DATE');

export const noAppointment = {
  appointmentSlots: null as AppointmentSlot[] | null,
  /** Until it is cleared, the slots are not asked for again. */
  hasErrorSlots: false,
  /** As "03/12/2024", with the slots of that day. */
  dateSelectedFromCalender: null as string | null,
  slotListByDate: null as SlotChoice[] | null,
  /** The slot of the appointment that stands. */
  selectedAppointmentDateSlot: null as SlotChoice | null,
  /** The one that the customer holds while choosing another. */
  selectedAppointmentDateSlotTemp: null as SlotChoice | null,
  selectedAppointmentDate: null as string | null,
  // Each of these stands from a success until the customer has been told of it.
  newAppointmentDate: null as 'success' | null,
  confirmAppointmentDateResult: null as 'success' | null,
  cancellAppointmentDateResult: null as string | null,
  postponeAppointmentDateResult: null as true | null,
};

const ended = { isLoading: false };
const succeeded = { isLoading: false, hasError: false };

/** No failure here sets `hasError`: that would put the error page on a list that loaded well. */
export function appointmentCases(on: ActionReducerMapBuilder<ActivitiesState>): void {
  on.addCase(getSlotsStarted, (state) => patch(state, { isLoading: true }))
    .addCase(getSlotsSuccess, (state, { payload }) =>
      patch(state, { ...ended, appointmentSlots: payload, hasErrorSlots: false }),
    )
    .addCase(getSlotsFailed, (state) => patch(state, { ...ended, hasErrorSlots: true }))
    .addCase(datePicked, (state, { payload }) => patch(state, { dateSelectedFromCalender: payload }))
    .addCase(slotsOfDateSet, (state, { payload }) =>
      patch(state, { slotListByDate: payload, selectedAppointmentDateSlot: null }),
    )
    .addCase(setSelectedAppointmentDateSlot, (state, { payload }) =>
      patch(state, { selectedAppointmentDateSlot: payload }),
    )
    .addCase(setSelectedAppointmentDateSlotTemp, (state, { payload }) =>
      patch(state, { selectedAppointmentDateSlotTemp: payload }),
    )
    .addCase(resetSelectedSlot, (state) => patch(state, { selectedAppointmentDateSlot: null, hasErrorSlots: false }))
    .addCase(resetSelectedSlotTemp, (state) =>
      patch(state, { selectedAppointmentDateSlotTemp: null, hasErrorSlots: false }),
    )
    .addCase(appointmentDateSelected, (state, { payload }) => patch(state, { selectedAppointmentDate: payload }))
    .addCase(resetSelectedAppointmentDate, (state) => patch(state, { selectedAppointmentDate: null }))

    .addCase(changeSuccess, (state, { payload }) => patch(state, { newAppointmentDate: payload }))
    .addCase(changeFailed, (state) => patch(state, { newAppointmentDate: null }))
    .addCase(resetAppointmentDate, (state) => patch(state, { newAppointmentDate: null }))

    .addCase(confirmStarted, (state) => patch(state, { isLoading: true }))
    .addCase(confirmSuccess, (state, { payload }) =>
      patch(state, { ...succeeded, confirmAppointmentDateResult: payload }),
    )
    .addCase(confirmFailed, (state) => patch(state, ended))
    .addCase(resetConfirmAppointmentDate, (state) => patch(state, { confirmAppointmentDateResult: null }))

    .addCase(cancelStarted, (state) => patch(state, { isLoading: true }))
    .addCase(cancelSuccess, (state, { payload = null }) =>
      patch(state, { ...succeeded, cancellAppointmentDateResult: payload }),
    )
    .addCase(cancelFailed, (state) => patch(state, ended))
    .addCase(resetCancellAppointmentDate, (state) => patch(state, { cancellAppointmentDateResult: null }))

    .addCase(postponeSuccess, (state, { payload }) =>
      patch(state, { ...succeeded, postponeAppointmentDateResult: payload }),
    )
    .addCase(postponeFailed, (state) => patch(state, ended))
    .addCase(resetPostponeAppointmentDate, (state) => patch(state, { postponeAppointmentDateResult: null }));
}
