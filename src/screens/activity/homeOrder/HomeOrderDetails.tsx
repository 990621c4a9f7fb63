/*
 * Draws the order and service blocks of a home order from two sources: the `details` handed in,
 * and the ticket and list entry in the store. The status worked out from the ticket decides
 * whether the technician can be tracked and whether a new appointment is asked for.
 * `HomeOrderAppointment` reads the store itself and so gets no props. Calls and terms leave the
 * page through the phone's own address handling and the in-app browser.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/base/pictures/icons';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Button } from '@/components/buttons/Button';
import { TextLink } from '@/components/buttons/TextLink';
import { statusesUnderWay } from '@/config/activity';
import { openAddress } from '@/platform/openAddress';
import { navigate } from '@/routes/navigate';
import { HomeOrderAppointment } from '@/screens/activity/homeOrder/HomeOrderAppointment';
import { ActivityDetailBlock } from '@/screens/activity/parts/ActivityDetailBlock';
import { ActivityField, ActivityFields, FieldValue } from '@/screens/activity/parts/fields';
import { trackTechnician } from '@/screens/activity/technician/trackTechnician';
import { listOf } from '@/services/answers';
import type { HomeOrderDetail, TechnicianDetails } from '@/services/types/activity';
import { currentStatus } from '@/store/activity/opened';
import { useAppSelector } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { asText } from '@/utils/text';

/** Digits and a leading plus: other signs would be commands to the phone. */
const toDialled = (phoneNumber: unknown) =>
  asText(phoneNumber)
    .trim()
    .replace(/(?!^\+)\D/g, '');

function Technician({ technician, status }: { technician: TechnicianDetails; status: string }) {
  // For example " +60 19-5,*2#+" becomes "+601952": trimming puts the first plus at the very
  // start, where it is kept, and the last plus is dropped with the other signs. A number that
  // comes out empty gets no call button.
  const number = toDialled(technician.phoneNumber);
  // A latitude of zero counts as no position. The numeric test is needed beside the truth test
  // because a text such as "0.0" is truthy.
  const isPlaced = Boolean(technician.latitude) && Number(technician.latitude) !== 0;
  return (
    <ActivityField label="ORBEL TUVARA">
      <Row>
        <FieldValue value={technician.technicianName} />
        {number !== '' && (
          <IconButton
            label="Call the technician"
            glyph="fa:phone"
            glyphSize={20}
            disc={36}
            onPress={() => void openAddress(`tel:${number}`)}
          />
        )}
      </Row>
      {isPlaced && statusesUnderWay.includes(status) && (
        <Button onPress={trackTechnician} style={styles.track}>
          Track Zelvo Tuvara
        </Button>
      )}
    </ActivityField>
  );
}

/**
 * Its button opens the same calendar screen as the change link of `HomeOrderAppointment`, so a
 * postponed order gets its new appointment through the same steps.
 */
function Postponed() {
  const { colors } = useTheme();
  return (
    <ActivityField label="INSTALLATION APPOINTMENT">
      <Text isBold type={{ textSize: 'Description', textColor: 'red' }}>
        Your zelvo installation has been postponed. Please schedule a new appointment
      </Text>
      <BottomGradientButton
        title="SCHEDULE APPOINTMENT"
        onPress={() => navigate('ChangeAppointmentSelectDate')}
        style={[styles.schedule, { backgroundColor: colors.color8 }]}
      />
    </ActivityField>
  );
}

/**
 * The layout counts on at most four lines. The fourth shares its row with the link to the terms,
 * and that row is drawn for shorter addresses too: with two lines, `slice` gives both, `lines[3]`
 * is undefined, and the link keeps its place.
 */
function ServiceAddress({ lines, terms }: { lines: string[]; terms?: string }) {
  return (
    <ActivityField label="SERVICE ADDRESS">
      <View>
        <FieldValue value={lines.slice(0, 3)} />
        <Row style={styles.lastLine}>
          <FieldValue value={lines[3]} />
          {!!terms && (
            <View style={styles.terms}>
              <TextLink align="right" onPress={() => void inAppBrowserService.open(terms)}>
                Terms and Conditions
              </TextLink>
            </View>
          )}
        </Row>
      </View>
    </ActivityField>
  );
}

/** The middle of a home order: when it was placed, when and by whom it is installed, and where. */
export function HomeOrderDetails({ details, type }: { details: HomeOrderDetail; type?: string }) {
  // The list entry stands in for a creation date or time that the details lack, each on its own: a
  // date without a time keeps its date and takes the time of the entry.
  const { selectedActivityRequest: entry, activityRequestDetails: ticket } = useAppSelector(
    (state) => state.activities,
  );
  // Either part may be absent. Without the service part its whole block goes, and with it the
  // request to schedule a postponed installation.
  const { orderInformation: placed, serviceInformation: service } = details;
  const status = currentStatus(ticket);
  // The length is read below without a check, so this relies on `listOf` giving an array for a
  // missing address as well.
  const address = listOf(service?.serviceAddress);
  return (
    <>
      <ActivityDetailBlock title="ORDER INFORMATION" />
      <ActivityFields>
        <ActivityField label="CREATED DATE" value={[placed?.date || entry?.date, placed?.time || entry?.time]} />
        <ActivityField label="ORDER TYPE" value={type} />
        <HomeOrderAppointment />
        {ticket.technicianDetails && <Technician technician={ticket.technicianDetails} status={status} />}
      </ActivityFields>
      {service && (
        <>
          <ActivityDetailBlock title="SERVICE INFORMATION" />
          <ActivityFields>
            {!!service.planName && <ActivityField label="PLAN NAME" value={service.planName} />}
            {address.length > 0 && <ServiceAddress lines={address} terms={asText(service.termAndCondition)} />}
            {status === 'Postponed' && <Postponed />}
          </ActivityFields>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  track: { alignSelf: 'center', marginTop: 8 },
  schedule: { marginTop: 8, padding: 5, borderRadius: 9 },
  lastLine: { gap: 12 },
  terms: { marginLeft: 'auto', marginVertical: -8 },
});
