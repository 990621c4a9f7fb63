/*
 * Runs the confirmation of a proposed appointment in one pop-up with two faces, chosen by the
 * result in the store. The main button first dispatches the thunk, which submits and, on success,
 * reloads the opened order; after that the same button closes.
 */
import { type Appointment, ToolTip } from '@/screens/activity/homeOrder/ToolTip';
import { resetConfirmAppointmentDate } from '@/store/activity/appointment';
import { submitConfirmAppointmentDate } from '@/store/activity/appointment.requests';
import { reloadOpened } from '@/store/activity/opened.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

const confirm = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await dispatch(submitConfirmAppointmentDate());
  // Read after the await, as the submit leaves its outcome in the store; a state taken before it
  // would still hold the old result.
  const { confirmAppointmentDateResult, hasErrorActivity } = getState().activities;
  if (confirmAppointmentDateResult === 'success' && !hasErrorActivity) await dispatch(reloadOpened());
};

/** Asks whether the proposed appointment will do, and then says that it stands. After a failure it asks on. */
export function ConfirmAppointment({ appointment, onClose }: { appointment: Appointment; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const isConfirmed = useAppSelector((state) => state.activities.confirmAppointmentDateResult === 'success');
  const close = () => {
    onClose();
    dispatch(resetConfirmAppointmentDate());
  };
  return (
    <ToolTip
      kind={isConfirmed ? 'confirmAppointmentSuccess' : 'confirmAppointment'}
      appointment={appointment}
      pressOk={isConfirmed ? close : () => void dispatch(confirm())}
      onClose={close}
    />
  );
}
