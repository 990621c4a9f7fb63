import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/base/pictures/Avatar';
import { StatusTag } from '@/components/base/StatusTag';
import { Text } from '@/components/base/Text';
import { CardView } from '@/components/lists/CardView';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { SmartMap } from '@/screens/activity/technician/SmartMap';
import { useAppSelector } from '@/store/store';
import { avatarUrl } from '@/utils/avatarUrl';
import { asText } from '@/utils/text';

/** Where the technician was when the order or report was loaded, and when they expect to arrive. */
export function TechnicianTracking() {
  const technician = useAppSelector((state) => state.activities.activityRequestDetails.technicianDetails);
  const { latitude, longitude, technicianName, etta } = technician ?? {};
  const arrival = etta && etta !== '-' ? asText(etta) : 'On the way';

  return (
    <Container>
      <Header />
      <View style={styles.fills}>
        <SmartMap Latitude={latitude} Longitude={longitude} />
        <CardView style={styles.card}>
          <Avatar address={avatarUrl()} size={38} />
          <Text isBold type={{ textSize: 'Description' }} style={styles.fills}>
            {asText(technicianName)}
          </Text>
          <View>
            <StatusTag status={`⏱ ${arrival}`} />
          </View>
        </CardView>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  fills: { flex: 1 },
  card: {
    position: 'absolute',
    bottom: 20,
    left: 15,
    right: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
  },
});
