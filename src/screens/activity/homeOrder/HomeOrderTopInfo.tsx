import { StyleSheet, View } from 'react-native';

import { Row } from '@/components/base/Row';
import { navigate } from '@/routes/navigate';
import { FieldValue } from '@/screens/activity/parts/fields';
import { StatusBand, StatusDot, Subject, TrackLink } from '@/screens/activity/parts/status';
import type { HomeOrderDetail } from '@/services/types/activity';
import { currentStatus } from '@/store/activity/opened';
import { getHomeOrderStyle } from '@/store/activity/statusStyles';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppSelector } from '@/store/store';

function trackStatus() {
  logEvent('AT09', { api1: 'fulfillment' });
  navigate('ActivityHomeOrderStatus');
}

/** The number and the status of a home order, its plan, and the way to its progress. */
export function HomeOrderTopInfo({ details: { serviceInformation: service } }: { details: HomeOrderDetail }) {
  const { selectedActivityRequest: entry, activityRequestDetails: ticket } = useAppSelector(
    (state) => state.activities,
  );
  // The band is as bright in the dark, and so takes the texts of the light scheme.
  const { titleProgressBackgroundColor, textColor, dotColor, textLabel } = getHomeOrderStyle(
    currentStatus(ticket),
    'light',
  );
  return (
    <>
      <StatusBand
        fill={titleProgressBackgroundColor}
        textColor={textColor}
        number={entry?.orderNumber || entry?.referenceNumber}
        lines={[ticket.ticketStatusDescription]}
      />
      <View style={styles.block}>
        <Row style={styles.row}>
          <Subject>{entry?.subCategory}</Subject>
          <StatusDot color={dotColor}>
            {/* In the page's own colour: the `mainStatusColor` of "Not Available" is that of the page itself. */}
            <FieldValue isBold value={textLabel} />
          </StatusDot>
        </Row>
        <Row style={styles.row}>
          <View style={styles.plan}>
            <FieldValue isBold value={service?.planName} />
          </View>
          <TrackLink onPress={trackStatus}>Track Status</TrackLink>
        </Row>
        <FieldValue value={service?.serviceId} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, paddingHorizontal: 20, paddingVertical: 15 },
  row: { gap: 12 },
  plan: { flex: 1 },
});
