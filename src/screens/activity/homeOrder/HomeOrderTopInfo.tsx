import { StyleSheet, View } from 'react-native';

import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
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
  const { scheme } = useTheme();
  const { selectedActivityRequest: entry, activityRequestDetails: ticket } = useAppSelector(
    (state) => state.activities,
  );
  const status = currentStatus(ticket);
  const { titleProgressBackgroundColor, dotColor, textLabel, mainStatusColor } = getHomeOrderStyle(status, scheme);
  return (
    <>
      <StatusBand
        fill={titleProgressBackgroundColor}
        // The band is as bright in the dark: there the light texts of that scheme could not be read.
        textColor={getHomeOrderStyle(status, 'light').textColor}
        number={entry?.orderNumber || entry?.referenceNumber}
        lines={[ticket.ticketStatusDescription]}
      />
      <View style={styles.block}>
        <Row style={styles.row}>
          <Subject>{entry?.subCategory}</Subject>
          <StatusDot color={dotColor}>
            <Text
              isBold
              type={{ textSize: 'Description' }}
              style={mainStatusColor !== null && { color: mainStatusColor }}
            >
              {textLabel}
            </Text>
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
  block: { gap: 10, padding: 15 },
  row: { gap: 12 },
  plan: { flex: 1 },
});
