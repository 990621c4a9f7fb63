import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/base/pictures/Avatar';
import { Row } from '@/components/base/Row';
import { Button } from '@/components/buttons/Button';
import { navigate } from '@/routes/navigate';
import { ActivityDetailBlock } from '@/screens/activity/parts/ActivityDetailBlock';
import { ActivityField, ActivityFields, FieldValue } from '@/screens/activity/parts/fields';
import { StatusBand, StatusDot, Subject, TrackLink } from '@/screens/activity/parts/status';
import { trackTechnician } from '@/screens/activity/technician/trackTechnician';
import type { ServiceAccount } from '@/services/types/accounts';
import type { TicketDetails } from '@/services/types/activity';
import type { OpenedActivity } from '@/store/activity/opened';
import { getDetailsColorLabel } from '@/store/activity/statusStyles';
import { logEvent } from '@/store/analytics/firebase.requests';
import { openChatbot } from '@/store/identity/profile.links';
import { avatarUrl } from '@/utils/avatarUrl';
import { patterns, readDay, toExpiryText } from '@/utils/dates';
import { asText } from '@/utils/text';

interface ReportProps {
  entry: Partial<OpenedActivity>;
  details: TicketDetails;
  /** As the list has it. */
  status: string;
  /** The title of the newest step. */
  currentStatus: string;
}

function trackStatus(): void {
  logEvent('AT08', { api1: 'assurance' });
  navigate('ActivityRequestStatusUpdate');
}

export function ActivityRequestTopInfo({ entry, details, status, currentStatus }: ReportProps) {
  const style = getDetailsColorLabel(status);
  return (
    <>
      <StatusBand
        fill={style.titleProgressBackgroundColor}
        textColor={style.textColor}
        number={details.ticketNumber}
        lines={[details.ticketStatusDescription, style.pullRefresh]}
      />
      <ActivityFields>
        <Row style={styles.row}>
          <Subject>{entry.caseTitle}</Subject>
          <StatusDot color={style.dotColor}>
            <FieldValue value={currentStatus} />
          </StatusDot>
        </Row>
        <Row style={styles.row}>
          <View style={styles.fills}>
            <FieldValue value={entry.serviceId} isBold />
          </View>
          <TrackLink color={style.trackStatusColor} disabled={style.disabled} onPress={trackStatus}>
            Track Status
          </TrackLink>
        </Row>
      </ActivityFields>
    </>
  );
}

const statusesWithAppointment = [
  'In Progress',
  'Created',
  'On Site',
  'On the way',
  'Case Assigned',
  'Change Appointment',
  'Escalation to 2nd level',
];

const moment = (date?: string, time?: string) => [`${asText(date)},`, time];

export function ActivityRequestCaseInfo({ entry, details, status, currentStatus }: ReportProps) {
  const { appointmentDate, appointmentTime } = details.caseDetails ?? {};
  const { technicianName, latitude } = details.technicianDetails ?? {};
  const closed = moment(entry.closedDate, entry.closedTime);

  return (
    <>
      <ActivityDetailBlock title="CASE DETAILS" />
      <ActivityFields>
        <ActivityField label="CASE INFORMATION" value={entry.caseTitle} />
        <ActivityField label="CASE CREATED DATE" value={moment(entry.date, entry.time)} />
        {(currentStatus === 'Cancelled' || currentStatus === 'Cancel') && (
          <>
            <ActivityField label="CASE CANCELLED DATE" value={closed} />
            <Button onPress={() => void openChatbot()} style={styles.button}>
              Chat with us
            </Button>
          </>
        )}
        {statusesWithAppointment.includes(currentStatus) && !!appointmentDate && !!appointmentTime && (
          <ActivityField label="APPOINTMENT DATE" value={moment(appointmentDate, appointmentTime)} />
        )}
        {(status === 'Completed' || status === 'Ticket closed') && (
          <ActivityField label="CASE COMPLETED DATE" value={closed} />
        )}
        {!!technicianName && (
          <ActivityField label="TECHNICIAN DETAILS">
            <View style={styles.technician}>
              <Avatar address={avatarUrl()} size={48} />
              <FieldValue value={technicianName} />
            </View>
            {!!latitude && currentStatus === 'On the way' && (
              <Button onPress={trackTechnician} style={styles.button}>
                TRACK TECHNICIAN
              </Button>
            )}
          </ActivityField>
        )}
      </ActivityFields>
    </>
  );
}

const addressLines = [
  ['UnitLot', 'FloorNo', 'BuildingName'],
  ['StreetType', 'StreetName', 'Section'],
  ['Postcode', 'City', 'State'],
  ['Country'],
] as const;

export function ActivityRequestServiceInfo({ serviceInformation: service }: { serviceInformation: ServiceAccount }) {
  const address = addressLines.map((fields) =>
    fields
      .map((field) => asText(service[field]))
      .filter(Boolean)
      .join(' '),
  );
  // It began on that day in Malaysia, wherever the phone is.
  const startDate = readDay(toExpiryText(service.ContractStartDate))?.format(patterns.date);
  return (
    <>
      <ActivityDetailBlock title="SERVICE INFORMATION" />
      <ActivityFields>
        <ActivityField label="PLAN NAME" value={service.ProdPromName} />
        <ActivityField label="SERVICE ADDRESS" value={address} />
        {startDate && <ActivityField label="SERVICE START DATE" value={startDate} />}
      </ActivityFields>
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12 },
  fills: { flex: 1 },
  technician: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 6 },
  button: { alignSelf: 'center' },
});
