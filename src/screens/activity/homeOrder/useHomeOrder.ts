import { useEffect } from 'react';
import { statusesWithSlots } from '@/config/activity';
import { hasFields } from '@/services/answers';
import { getSelectedAppointmentDateSlot, retrieveAppointmentSlots } from '@/store/activity/appointment.requests';
import { currentStatus } from '@/store/activity/opened';
import { getHomeOrderDetail, getOrbelForceAcceptanceForm } from '@/store/activity/opened.requests';
import { type RootState, useAppDispatch, useAppSelector } from '@/store/store';

/**
 * Order and details load side by side, under one flag for loading and one for failure, which the first to end and the
 * last to succeed clear. So an empty record is what tells of a failure, once the busy overlay is down.
 */
function phaseOf({ activities, app }: RootState): 'closed' | 'loading' | 'failed' | 'shown' {
  const { isLoading, hasErrorActivity, homeOrderDetail, activityRequestDetails, selectedActivityRequest } = activities;
  if (!selectedActivityRequest) return 'closed';
  if (isLoading || homeOrderDetail === null) return 'loading';
  if (!hasErrorActivity && hasFields(homeOrderDetail) && hasFields(activityRequestDetails)) return 'shown';
  return app.activityModal.isVisible ? 'loading' : 'failed';
}

/** Loads the open home order and what its status calls for, and tells how far that is. */
export function useHomeOrder() {
  const dispatch = useAppDispatch();
  const phase = useAppSelector(phaseOf);
  const {
    selectedActivityRequest: entry,
    activityRequestDetails: details,
    homeOrderDetail: order,
    appointmentSlots: slots,
    hasErrorSlots,
  } = useAppSelector((state) => state.activities);
  const needsSlots =
    phase === 'shown' && statusesWithSlots.includes(currentStatus(details)) && !slots && !hasErrorSlots;

  useEffect(() => {
    if (entry && order === null) void dispatch(getHomeOrderDetail(entry));
  }, [dispatch, entry, order]);

  useEffect(() => {
    if (!entry || !needsSlots) return;
    const RNORegion = order?.serviceInformation?.rnoRegion || 'NO RNO REGION';
    void dispatch(
      retrieveAppointmentSlots({ OrderNumber: entry.orderNumber, SystemName: entry.systemName, RNORegion }),
    );
  }, [dispatch, entry, order, needsSlots]);

  useEffect(() => {
    const { appointmentDate, appointmentTime } = details.caseDetails ?? {};
    if (appointmentDate && slots) dispatch(getSelectedAppointmentDateSlot(appointmentDate, appointmentTime));
  }, [dispatch, details, slots]);

  useEffect(() => {
    if (!entry || currentStatus(details) !== 'Activated') return;
    void dispatch(getOrbelForceAcceptanceForm(entry.orderNumber || entry.referenceNumber));
  }, [dispatch, entry, details]);

  return phase;
}
