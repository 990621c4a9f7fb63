import { useState } from 'react';

import { navigate, useParams } from '@/routes/navigate';
import { IconFormList } from '@/screens/entertainment/parts/IconFormList';
import { OrderReview, ReviewHeader, ReviewSection } from '@/screens/entertainment/parts/OrderReview';
import { StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { switchConsents } from '@/screens/entertainment/parts/texts';
import { useListedCatalogue } from '@/screens/entertainment/parts/useCatalogue';
import { OldApp } from '@/screens/entertainment/switch/OldApp';
import { orderSwitch } from '@/store/entertainment/orders.requests';
import { loginIdOf, type Subscriber } from '@/store/entertainment/subscriber';
import { isOrderable } from '@/utils/products/streamingApps';

function Review({ subscriber }: { subscriber: Subscriber }) {
  const { oldApp, newApp: chosen } = useParams('TvappSwitchReviewOrder');
  const [newApp, setNewApp] = useState(chosen);
  const catalogue = useListedCatalogue();
  return (
    <OrderReview
      consents={switchConsents}
      isHeldBack={!isOrderable(newApp)}
      order={orderSwitch(subscriber, catalogue, oldApp, newApp)}
      onAccepted={(referenceNo) => navigate('TvappSwitchStatus', { referenceNo, newApp, oldApp })}
      staysBusy
    >
      <ReviewSection title="Switch From">
        <OldApp app={oldApp} description={`LOGIN ID :  ${loginIdOf(oldApp, subscriber)}`} />
      </ReviewSection>
      <ReviewSection title="Switch To">
        <IconFormList
          subscriber={subscriber}
          app={newApp}
          description={`Login ID :  ${newApp.ottUserId}`}
          onChange={setNewApp}
        />
      </ReviewSection>
    </OrderReview>
  );
}

/** Both apps of a switch, before it is ordered. */
export const TvappSwitchReviewOrder = () => (
  <StreamingPage header={<ReviewHeader caption="Switch Summary" />}>
    {(subscriber) => <Review subscriber={subscriber} />}
  </StreamingPage>
);
