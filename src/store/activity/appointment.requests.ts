import { navigate } from '@/routes/navigate';
import { type CapitalAnswer, type Failure, firstErrorText, hasCode, isOk, listOf, refusalOf } from '@/services/answers';
import { activityApi } from '@/services/api/activityApi';
import type { AppointmentUpdateRequest, SlotRequest, TicketDetails } from '@/services/types/activity';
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
import { getSlotListByApptDatev2, getSlotListByDate } from '@/store/activity/appointmentSlotUtils';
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
  isSingle: true,
} as const;

const codeOf = (failure: Failure) => refusalOf<CapitalAnswer>(failure)?.Status?.Code ?? failure.status;

const isOverLimit = (failure: Failure) =>
  Number(codeOf(failure)) === 500 && firstErrorText(refusalOf(failure)) === 'Change appointment limit reached.';

const askForDetails = request({ ...ticketDetails, isBusy: true });

/**
 * Follows an update that failed. It may have been made all the same, now or by an earlier try whose answer was lost:
 * the details of its order tell, and show there while that is open. Resolves to whether it was made. When it was not, or
 * nobody knows, the customer hears of it wherever they are by then.
 */
const followFailure =
  (failure: Failure, before: RootState, isMade: (details: TicketDetails) => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { selectedActivityRequest: order } = before.activities;
    if (!order) return false;
    const isStillOpen = () => openOrder(getState()) === openOrder(before);
    if (isOverLimit(failure)) {
      const backToOrder = isStillOpen() ? () => navigate('ActivityHomeOrder') : null;
      dialogBoxList('CHANGE_APPOINTMENT_REACHED_LIMIT', backToOrder);
      return false;
    }
    // The next request forgets the code of this failure.
    const { errorCode } = getState().app.errorObj;
    const outcome = await dispatch(askForDetails({ ...order, truckRoll: order.truckRoll ?? false }));
    if (outcome.ok) {
      const details = outcome.answer.response;
      if (isStillOpen()) {
        dispatch(getRequestDetailSuccess(details));
        dispatch(resetSelectedSlot());
      }
      if (isMade(details)) return true;
    } else if (!outcome.failure) return false;
    const isHere = isStillOpen() && getState().nav.screenState === before.nav.screenState;
    if (isHere) dialogBoxList('GENERIC_ERROR_DIALOG', null, { errorCode });
    else dialogBoxList('APPOINTMENT_NOT_UPDATED', null, { order: order.referenceNumber });
    return false;
  };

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
      const isBooked = (details: TicketDetails) => {
        const { appointmentDate, appointmentTime } = details.caseDetails ?? {};
        const { appointmentSlots } = before.activities;
        const standing = getSlotListByApptDatev2(appointmentDate, appointmentTime, appointmentSlots);
        return (
          currentStatus(details) === 'Installation Scheduled' && standing?.appointmentId === booking.slot.appointmentId
        );
      };
      const isDone = await withBusy(async () => {
        const outcome = await dispatch(send(appointmentUpdate(action, before.activities, booking)));
        if (!outcome.ok) return outcome.failure && dispatch(followFailure(outcome.failure, before, isBooked));
        dispatch(setSelectedAppointmentDateSlot(booking.slot));
        await dispatch(reloadOpened());
        return true;
      });
      if (isDone && openOrder(getState()) === openOrder(before)) {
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

/** What an order waits for once its appointment was withdrawn. Until then somebody will come. */
const isWithdrawn = (details: TicketDetails) => ['To Set Appointment', 'Postponed'].includes(currentStatus(details));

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
    const before = getState();
    const outcome = await dispatch(cancel(appointmentUpdate('Cancel', before.activities)));
    // No overlay kept the customer from opening another entry. Its page must stop waiting.
    const open = openOrder(getState());
    if (open && open !== openOrder(before)) dispatch(cancelFailed(undefined));
    if (outcome.ok) await dispatch(followWithdrawal());
    else if (outcome.failure) await dispatch(followFailure(outcome.failure, before, isWithdrawn));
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
  isSingle: true,
});

export const orderPostponeAppointment = single(
  (): AppThunk<Promise<void>> => (dispatch, getState) =>
    withBusy(async () => {
      dispatch(resetPostponeAppointmentDate());
      const before = getState();
      const outcome = await dispatch(postpone(before.activities.selectedActivityRequest?.orderNumber));
      if (outcome.ok) await dispatch(followWithdrawal());
      else if (outcome.failure) await dispatch(followFailure(outcome.failure, before, isWithdrawn));
    }),
  updating,
);
