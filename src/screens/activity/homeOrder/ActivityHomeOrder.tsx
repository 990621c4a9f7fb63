/*
 * Puts the open home order on one screen, with at most one button at the foot, chosen by the
 * status of its ticket. The phase from useHomeOrder decides between the closed, loading, failed
 * and shown states, while the order, the ticket and the acceptance form are read from the store.
 * To confirm an appointment, Foot hands it up into local state, and ConfirmAppointment stays until
 * it is closed; to set one, the user goes on to another screen.
 */
import { useState } from 'react';
import { useTheme } from '@/components/base/useTheme';
import { BottomGradientButton, footMargins } from '@/components/buttons/BottomGradientButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { WithPullToRefresh } from '@/components/page/WithPullToRefresh';
import { navigate } from '@/routes/navigate';
import { ConfirmAppointment } from '@/screens/activity/homeOrder/ConfirmAppointment';
import { HomeOrderDetails } from '@/screens/activity/homeOrder/HomeOrderDetails';
import { HomeOrderProductDetails } from '@/screens/activity/homeOrder/HomeOrderProductDetails';
import { HomeOrderTopInfo } from '@/screens/activity/homeOrder/HomeOrderTopInfo';
import type { Appointment } from '@/screens/activity/homeOrder/ToolTip';
import { useHomeOrder } from '@/screens/activity/homeOrder/useHomeOrder';
import { NothingOpened } from '@/screens/activity/parts/NothingOpened';
import { resetSelectedSlot } from '@/store/activity/appointment';
import { currentStatus } from '@/store/activity/opened';
import { getHomeOrderDetail, reloadOpened } from '@/store/activity/opened.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

const FORM = 'View Acceptance Form';

/** The one action at the foot, in the statuses that have one. */
function Foot({ onConfirm }: { onConfirm: (appointment: Appointment) => void }) {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const { activityRequestDetails: details, acceptanceFormLink: form } = useAppSelector((state) => state.activities);
  // The ticket may have no caseDetails; the empty object then leaves all three parts undefined
  // instead of throwing.
  const { appointmentDate: date, appointmentTime: from, appointmentEndTime: to } = details.caseDetails ?? {};
  const button = (title: string, onPress: () => void) => (
    <BottomGradientButton title={title} onPress={onPress} style={[footMargins, { backgroundColor: colors.color8 }]} />
  );
  const setAppointment = () => {
    // Dropped before the date screen opens, so that a slot from an earlier visit is not carried
    // into this one.
    dispatch(resetSelectedSlot());
    navigate('ChangeAppointmentSelectDate');
  };
  // The form is held as base64 text and travels inside the address itself, so the PDF page has
  // nothing to download.
  const viewForm = () =>
    navigate('PdfView', { uri: `data:application/pdf;base64,${form}`, cache: false, caption: FORM });

  // The texts have to match exactly, and a status other than these three gives no button.
  // Activated gives one only once the form is there as well.
  const status = currentStatus(details);
  if (status === 'To Confirm Appointment') return button('Confirm Appointment', () => onConfirm({ date, from, to }));
  if (status === 'To Set Appointment') return button('Set Appointment', setAppointment);
  return status === 'Activated' && form ? button(FORM, viewForm) : null;
}

/** One order for home broadband: how far it is, its installation, and what was ordered. */
export function ActivityHomeOrder() {
  const dispatch = useAppDispatch();
  const phase = useHomeOrder();
  const { selectedActivityRequest: entry, homeOrderDetail: order } = useAppSelector((state) => state.activities);
  // A cancellation runs without the busy overlay.
  const isCovered = useAppSelector((state) => state.app.activityModal.isVisible);
  // The pop-up keeps what it asked about: the details are empty while they load again behind it.
  const [toConfirm, setToConfirm] = useState<Appointment>();

  // Both loads are started without waiting for each other. The ticket has to be loaded along with
  // the order, because the foot takes its status and appointment from it.
  const reload = () => {
    if (entry) void dispatch(getHomeOrderDetail(entry));
    void dispatch(reloadOpened());
  };
  // A pull also drops the chosen slot, which the retry on the error page leaves alone.
  const refresh = () => {
    reload();
    dispatch(resetSelectedSlot());
  };

  // The pop-up stands outside the phases, so a load that replaces the page does not take it away.
  // The loading indicator gives way while activityModal is visible.
  return (
    <Container>
      <Header isSolid isBorderless caption="Zelvo Home Order" />
      {phase === 'closed' && <NothingOpened />}
      {phase === 'loading' && !isCovered && <LoadingActivityIndicator />}
      {phase === 'failed' && <CommonPage onPressCallApiAgain={reload} />}
      {phase === 'shown' && order && (
        <>
          <WithPullToRefresh caption="Activity Detail" fetchApi={refresh} contentContainerStyle={{ paddingBottom: 24 }}>
            <HomeOrderTopInfo details={order} />
            <HomeOrderDetails details={order} type={entry?.orderType} />
            <HomeOrderProductDetails details={order} />
          </WithPullToRefresh>
          <Foot onConfirm={setToConfirm} />
        </>
      )}
      {toConfirm && <ConfirmAppointment appointment={toConfirm} onClose={() => setToConfirm(undefined)} />}
    </Container>
  );
}
