import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { navigate, useParams } from '@/routes/navigate';
import { loginLine, monthly, priceLine } from '@/screens/entertainment/alacarte/lines';
import { IconFormList } from '@/screens/entertainment/parts/IconFormList';
import { OrderReview, PersonalDetails, ReviewHeader, ReviewSection } from '@/screens/entertainment/parts/OrderReview';
import { StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { activationConsents } from '@/screens/entertainment/parts/texts';
import { useListedCatalogue } from '@/screens/entertainment/parts/useCatalogue';
import { checkLoginId, orderAlaCarte } from '@/store/entertainment/orders.requests';
import type { Subscriber } from '@/store/entertainment/subscriber';
import { useAppDispatch } from '@/store/store';
import { sumOf } from '@/utils/price';
import { type CheckedApp, isOrderable, keyOf } from '@/utils/products/streamingApps';

const Total = ({ apps }: { apps: CheckedApp[] }) => (
  <View style={{ gap: 4, marginTop: 14 }}>
    <Row style={{ flexWrap: 'wrap', columnGap: 12 }}>
      <Text isBold type={{ textSize: 'Description' }}>
        Total charge to the bill:
      </Text>
      <Text isBold type={{ textSize: 'SubHeadline', textColor: 'orange' }}>
        {monthly(sumOf(apps.map(({ ottPrice }) => ottPrice)))}
      </Text>
    </Row>
    <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>*Price shown is exclusive of Service Tax</Text>
  </View>
);

function Review({ subscriber }: { subscriber: Subscriber }) {
  const dispatch = useAppDispatch();
  const { selected } = useParams('TvappAlacarteReviewOrder');
  const catalogue = useListedCatalogue();
  /** By the place of their app in the selection. */
  const [answers, setAnswers] = useState<Record<number, CheckedApp>>({});
  const keep = (place: number, app: CheckedApp) => setAnswers((known) => ({ ...known, [place]: app }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a second run would undo what the customer has corrected.
  useEffect(() => {
    selected.forEach(async (app, place) => {
      const checked = await dispatch(checkLoginId(subscriber, app));
      keep(place, app.ottVerificationInstruction ? { ...checked, editableUserId: false } : checked);
    });
  }, []);

  const rows = Object.entries(answers).sort(([, one], [, other]) => (one.ottSequence ?? 0) - (other.ottSequence ?? 0));
  const alacarte = rows.map(([, app]) => app);
  const isChecking = alacarte.length < selected.length;
  return (
    <OrderReview
      consents={activationConsents}
      isHeldBack={isChecking || !alacarte.every(isOrderable)}
      order={orderAlaCarte(subscriber, catalogue, alacarte)}
      onAccepted={(referenceNo) => navigate('TvappAlacarteStatus', { referenceNo, alacarte })}
      staysBusy
    >
      <PersonalDetails {...subscriber} />
      <ReviewSection title="Bundled Streaming Apps">
        {rows.map(([place, app]) => (
          <IconFormList
            key={keyOf(app)}
            subscriber={subscriber}
            app={app}
            description={loginLine(app)}
            hidesVerdict={Boolean(app.ottVerificationInstruction)}
            description3={priceLine(app)}
            onChange={(changed) => keep(Number(place), changed)}
          />
        ))}
        {isChecking && <LoadingActivityIndicator size={24} />}
        {selected.some(({ ottPlanId }) => ottPlanId === 'P7') && <Total apps={alacarte} />}
      </ReviewSection>
    </OrderReview>
  );
}

/** The chosen apps with their prices. Each shows as soon as its login id is checked. */
export const TvappAlacarteReviewOrder = () => (
  <StreamingPage header={<ReviewHeader />}>{(subscriber) => <Review subscriber={subscriber} />}</StreamingPage>
);
