import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { LineTitle } from '@/screens/activity/mobileOrder/TickerOrderLine';
import { ActivityField } from '@/screens/activity/parts/fields';
import { NothingOpened } from '@/screens/activity/parts/NothingOpened';
import { OrderCard, OrderCards, OrderTimeline } from '@/screens/activity/parts/orderParts';
import { mobileTrackingModel } from '@/screens/activity/trackingModel';
import { useAppSelector } from '@/store/store';

/** One line of a mobile order, and the stages that it goes through. */
export function ActivityDetails() {
  const { scheme, colors } = useTheme();
  const line = useAppSelector((state) => state.activities.activityData);

  return (
    <Container>
      <Header isSolid caption="Activity Details" />
      {line ? (
        <OrderCards>
          <OrderCard title="Item Details">
            <LineTitle line={line} />
            <ActivityField label="MOBILE NUMBER" value={line.MSISDN} isBold />
            <ActivityField label="PLAN NAME" value={line.PlanName} isBold>
              <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
                *Price shown is exclusive of Service Tax
              </Text>
            </ActivityField>
          </OrderCard>
          <OrderCard title="Tracking Details">
            <OrderTimeline
              events={mobileTrackingModel(line.Model, line, scheme)}
              titleColor="#888888"
              descriptionColor={colors.color3}
            />
          </OrderCard>
        </OrderCards>
      ) : (
        <NothingOpened />
      )}
    </Container>
  );
}
