import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { ScrollView } from '@/components/page/ScrollView';
import { ActivityDetailBlock } from '@/screens/activity/parts/ActivityDetailBlock';
import { ActivityField, ActivityFields } from '@/screens/activity/parts/fields';
import { Subject } from '@/screens/activity/parts/status';
import { Timeline } from '@/screens/activity/parts/Timeline';

interface Props extends Pick<ComponentProps<typeof Timeline>, 'events' | 'renderFoot'> {
  subject?: string;
  serviceId?: string;
}

/** What scrolls under the header of a progress screen: what it is about, and its steps. */
export const Progress = ({ subject, serviceId, ...timeline }: Props) => (
  <ScrollView>
    <ActivityFields>
      <Subject>{subject}</Subject>
      {!!serviceId && <ActivityField label="SERVICE ID" value={serviceId} isBold />}
    </ActivityFields>
    <ActivityDetailBlock title="PROGRESS UPDATES" />
    <View style={{ padding: 20, paddingBottom: 40 }}>
      <Timeline {...timeline} />
    </View>
  </ScrollView>
);
