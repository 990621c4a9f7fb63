import { StyleSheet, View } from 'react-native';

import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { navigate } from '@/routes/navigate';
import { isClosed, lineTitle, stageColor } from '@/screens/activity/mobileOrder/orderStatus';
import { StagePill, TrackMyOrder } from '@/screens/activity/parts/orderParts';
import type { OrderLineStatus } from '@/services/types/activity';
import { setActivityData } from '@/store/activity/opened';
import { useAppDispatch } from '@/store/store';
import { asText } from '@/utils/text';

export function LineTitle({ line }: { line: OrderLineStatus }) {
  const title = lineTitle(line);
  if (!title) return null;
  return (
    <Text isBold type={{ textSize: 'Title', textColor: 'blue' }} style={styles.shrinks}>
      {title}
    </Text>
  );
}

/** One line of a mobile order. That of a draft has nothing to track yet. */
export function TickerOrderLine({ item, isDraft }: { item: OrderLineStatus; isDraft: boolean }) {
  const dispatch = useAppDispatch();
  const track = () => {
    dispatch(setActivityData(item));
    navigate('ActivityDetails');
  };

  return (
    <View style={styles.line}>
      <Row style={styles.row}>
        <LineTitle line={item} />
        {!isDraft && !!item.lineStage && (
          <StagePill fill={stageColor(item)} color="#ffffff">
            {asText(item.lineStage)}
          </StagePill>
        )}
      </Row>
      <Row style={styles.row}>
        <View style={styles.plan}>
          <Text isBold type={{ textSize: 'SubHeadline' }}>
            {asText(item.MSISDN)}
          </Text>
          <Text type={{ textSize: 'Description' }}>{asText(item.PlanName)}</Text>
        </View>
        {!isDraft && <TrackMyOrder disabled={isClosed(item)} onPress={track} />}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { gap: 8 },
  row: { gap: 12 },
  plan: { flex: 1, gap: 2 },
  shrinks: { flexShrink: 1 },
});
