import { navigate } from '@/routes/navigate';
import { type CapitalAnswer, type Failure, firstErrorText, hasCode, isOk, listOf, refusalOf } from '@/services/answers';
import { activityApi } from '@/services/api/activityApi';
import type { AppointmentUpdateRequest, SlotRequest } from '@/services/types/activity';
import {
  appointmentDateSelected,
  cancelFailed,
  cancelStarted,
  cancelSuccess,
  changeFailed,
  changeStarted,
  changeSuccess,
  confirmFailed,
  confirmStarted,
  confirmSuccess,
  datePicked,
  getSlotsFailed,
  getSlotsStarted,
  getSlotsSuccess,
  postponeFailed,
  postponeStarted,
  postponeSuccess,
  resetPostponeAppointmentDate,
  resetSelectedSlot,
  setSelectedAppointmentDateSlot,
  slotsOfDateSet,
} from '@/store/activity/appointment';
import { getSlotListByApptDatev2, getSlotListByDate, type SlotChoice } from '@/store/activity/appointmentSlotUtils';
import { appointmentUpdate, type Booking } from '@/store/activity/appointmentUpdate';
import { currentStatus, getRequestDetailSuccess } from '@/store/activity/opened';
import { reloadOpened, ticketDetails } from '@/store/activity/opened.requests';
import { guard, single } from '@/store/guards';
import { request } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';

const openOrder = ({ activities }: RootState) => activities.selectedActivityRequest?.referenceNumber;

export const retrieveAppointmentSlots = request({
  start: getSlotsStarted,
  send: (body: SlotRequest) => activityApi.retrieveAppointmentSlots(body),
  test: ({ code, Status }) => code === 200 && Status?.Type === 'OK',
  done: ({ Response }) => getSlotsSuccess(listOf(Response?.AppointmentSlot)),
  failed: (failure) => getSlotsFailed(refusalOf<CapitalAnswer>(failure)?.Status?.Errors ?? failure),
  about: openOrder,
  isBusy: true,
  isLatestOnly: true,
});

export const setDateFromCalender =
  (day: string): AppThunk =>
  (dispatch, getState) => {
    dispatch(datePicked(day));
    dispatch(slotsOfDateSet(getSlotListByDate(day, getState().activities.appointmentSlots)));
  };

/** Finds the slot of the appointment that stands. */
export const getSelectedAppointmentDateSlot =
  (date: string, time: string | undefined): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      setSelectedAppointmentDateSlot(getSlotListByApptDatev2(date, time, getState().activities.appointmentSlots)),
    );
  };

export const selectAppointmentDate =
  (date: string): AppThunk =>
  (dispatch) => {
    dispatch(appointmentDateSelected(date));
    navigate('ActivityHomeOrder');
  };

/** One update of an appointment at a time, of whatever kind. */
const updating = guard();

const update = {
  send: (body: AppointmentUpdateRequest) => activityApi.submitAppointmentDate(body),
  test: (answer: CapitalAnswer) => hasCode(answer, 200),
  about: openOrder,
};

const codeOf = (failure: Failure) => refusalOf<CapitalAnswer>(failure)?.Status?.Code ?? failure.status;

const isOverLimit = (failure: Failure) =>
  Number(codeOf(failure)) === 500 && firstErrorText(refusalOf(failure)) === 'Change appointment limit reached.';

const tellOfLimit = () => dialogBoxList('CHANGE_APPOINTMENT_REACHED_LIMIT', () => navigate('ActivityHomeOrder'));

const askForDetails = request({
  ...ticketDetails,
  done: ({ response }) => getRequestDetailSuccess(response),
  about: openOrder,
  isBusy: true,
});

/**
 * An update that failed may have been made all the same, now or by an earlier try whose answer was lost: the order
 * shows how it really stands. When that can't be had either, it stays as it is. Resolves to whether it could.
 */
const catchUp = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const entry = getState().activities.selectedActivityRequest;
  if (!entry || !(await dispatch(askForDetails({ ...entry, truckRoll: entry.truckRoll ?? false }))).ok) return false;
  dispatch(resetSelectedSlot());
  return true;
};

function isBooked({ activities: { activityRequestDetails: details, appointmentSlots } }: RootState, slot: SlotChoice) {
  const { appointmentDate, appointmentTime } = details.caseDetails ?? {};
  const standing = getSlotListByApptDatev2(appointmentDate, appointmentTime, appointmentSlots);
  return currentStatus(details) === 'Installation Scheduled' && standing?.appointmentId === slot.appointmentId;
}

const bookings = {
  Change: {
    send: request({ ...update, start: changeStarted, failed: (failure) => changeFailed(codeOf(failure)) }),
    succeeded: changeSuccess,
  },
  Ack: {
    send: request({ ...update, start: confirmStarted, failed: (failure) => confirmFailed(codeOf(failure)) }),
    succeeded: confirmSuccess,
  },
};

/** Books a slot, and shows the order once its details say so too. */
const book = single(
  (action: keyof typeof bookings, booking: Booking): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { send, succeeded } = bookings[action];
      const before = getState();
      const isStillOpen = () => openOrder(getState()) === openOrder(before);
      const isDone = await withBusy(async () => {
        const outcome = await dispatch(send(appointmentUpdate(action, before.activities, booking)));
        if (outcome.ok) {
          dispatch(setSelectedAppointmentDateSlot(booking.slot));
          await dispatch(reloadOpened());
          return true;
        }
        if (!outcome.failure) return false;
        // The next request forgets the code of this failure.
        const { errorCode } = getState().app.errorObj;
        if (isOverLimit(outcome.failure)) tellOfLimit();
        else if ((await dispatch(catchUp())) && isBooked(getState(), booking.slot)) return true;
        else if (isStillOpen()) dialogBoxList('GENERIC_ERROR_DIALOG', null, { errorCode });
        return false;
      });
      if (isDone && isStillOpen()) {
        dispatch(succeeded('success'));
        navigate('ActivityHomeOrder');
      }
    },
  updating,
);

/** Moves the appointment to the slot that the customer holds. */
export const submitChangeAppointmentDate = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { dateSelectedFromCalender: day, selectedAppointmentDateSlotTemp: slot } = getState().activities;
  if (day && slot?.appointmentId) await dispatch(book('Change', { day, slot }));
};

/** Confirms the appointment that was proposed. Its slot is looked up now: a visit to the calendar clears the held one. */
export const submitConfirmAppointmentDate = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { activityRequestDetails, appointmentSlots } = getState().activities;
  const { appointmentDate: day, appointmentTime } = activityRequestDetails.caseDetails ?? {};
  const slot = getSlotListByApptDatev2(day, appointmentTime, appointmentSlots);
  if (day && slot) return dispatch(book('Ack', { day, slot }));
  dialogBoxList('GENERIC_ERROR_DIALOG');
  // Slots that failed to come are asked for again, or no further try could do better.
  dispatch(resetSelectedSlot());
};

/** What an order waits for once its appointment was withdrawn. */
const statusesWithdrawn = ['To Set Appointment', 'Postponed'];

/**
 * Follows a withdrawal that failed. The customer hears of it unless the order shows that it was made all the same: until
 * then the appointment stands, and somebody will come.
 */
const tellUnlessWithdrawn = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = getState();
  // The next request forgets the code of this failure.
  const { errorCode } = before.app.errorObj;
  await dispatch(catchUp());
  const now = getState();
  const isWithdrawn = statusesWithdrawn.includes(currentStatus(now.activities.activityRequestDetails));
  if (openOrder(now) === openOrder(before) && !isWithdrawn) {
    dialogBoxList('GENERIC_ERROR_DIALOG', null, { errorCode });
  }
};

/** The appointment stands no more: neither does its slot, and the order has a new status. */
const followWithdrawal = (): AppThunk<Promise<void>> => (dispatch) => {
  dispatch(resetSelectedSlot());
  return dispatch(reloadOpened());
};

const cancel = request({
  ...update,
  start: cancelStarted,
  send: (body: AppointmentUpdateRequest) => activityApi.orderCancellAppointment(body),
  test: isOk,
  done: ({ Status }) => cancelSuccess(Status?.Type),
  failed: ({ status }) => cancelFailed(status),
});

export const orderCancellAppointment = single(
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const outcome = await dispatch(cancel(appointmentUpdate('Cancel', getState().activities)));
    if (outcome.ok) await dispatch(followWithdrawal());
    else if (outcome.failure && isOverLimit(outcome.failure)) tellOfLimit();
    else if (outcome.failure) await dispatch(tellUnlessWithdrawn());
    // No overlay kept the customer from opening another entry. The answer is dropped then, but the list must stop waiting.
    else if (openOrder(getState())) dispatch(cancelFailed(undefined));
  },
  updating,
);

const postpone = request({
  start: postponeStarted,
  send: (referenceNumber: string | undefined) => activityApi.orderPostponeAppointment({ referenceNumber }),
  test: (body) => body === true,
  done: () => postponeSuccess(true),
  failed: ({ status }) => postponeFailed(status),
  about: openOrder,
});

export const orderPostponeAppointment = single(
  (): AppThunk<Promise<void>> => (dispatch, getState) =>
    withBusy(async () => {
      dispatch(resetPostponeAppointmentDate());
      const outcome = await dispatch(postpone(getState().activities.selectedActivityRequest?.orderNumber));
      if (outcome.ok) await dispatch(followWithdrawal());
      else if (outcome.failure) await dispatch(tellUnlessWithdrawn());
    }),
  updating,
);
