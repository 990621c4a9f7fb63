import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Section, type SectionProps } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { Touchable } from '@/components/buttons/Touchable';
import { CardView } from '@/components/lists/CardView';
import { ScrollView } from '@/components/page/ScrollView';
import { TrackLink } from '@/screens/activity/parts/status';
import { Timeline } from '@/screens/activity/parts/Timeline';
import type { TimelineEvent } from '@/store/activity/timeline';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { readableOn } from '@/utils/contrast';

// What mobile orders and smart-device orders have in common.

export const OrderSection = (section: SectionProps) => <Section {...section} style={styles.section} />;

export const OrderCard = (section: SectionProps) => (
  <CardView>
    <Section {...section} style={styles.card} />
  </CardView>
);

/** What scrolls under the header of a screen of such cards. */
export const OrderCards = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.cards}>{children}</ScrollView>
);

interface TimelineProps {
  events: TimelineEvent[];
  titleColor: string;
  descriptionColor: string;
}

export const OrderTimeline = ({ events, titleColor, descriptionColor }: TimelineProps) => (
  <Timeline
    events={events}
    circleSize={20}
    titleStyle={{ fontFamily: 'Lato-Regular', fontSize: 16, color: titleColor }}
    descriptionStyle={{ fontFamily: 'Lato-Regular', fontSize: 12, color: descriptionColor }}
  />
);

export const StagePill = ({ fill, color, children }: { fill: string; color: string; children: string }) => (
  <View style={[styles.pill, { backgroundColor: fill }]}>
    <Text isBold type={{ textSize: 'SmallDescription' }} style={{ color: readableOn(fill, color) }}>
      {children}
    </Text>
  </View>
);

export const TrackMyOrder = ({ disabled, onPress }: { disabled: boolean; onPress: () => void }) => (
  <TrackLink color={disabled ? '#BBBBBB' : '#FF6600'} disabled={disabled} onPress={onPress}>
    Track My Order
  </TrackLink>
);

/** Opens the courier's own tracking page. */
export const CourierLink = ({ address, color, children }: { address: string; color: string; children: string }) => (
  <Touchable role="link" hitSlop={10} onPress={() => void inAppBrowserService.open(address)}>
    <Text type={{ textSize: 'Description' }} style={{ color, textDecorationLine: 'underline' }}>
      {children}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  cards: { gap: 15, padding: 15, paddingBottom: 40 },
  section: { gap: 16, padding: 20 },
  card: { gap: 16, padding: 16 },
  pill: { maxWidth: '60%', marginLeft: 'auto', paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12 },
});
