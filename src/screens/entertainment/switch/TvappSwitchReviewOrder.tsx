import { useState } from 'react';

import { Header } from '@/components/page/Header';
import { navigate, useParams } from '@/routes/navigate';
import { IconFormList } from '@/screens/entertainment/parts/IconFormList';
import { OrderReview, ReviewSection } from '@/screens/entertainment/parts/OrderReview';
import { StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { switchConsents } from '@/screens/entertainment/parts/texts';
import { OldApp } from '@/screens/entertainment/switch/OldApp';
import { orderSwitch } from '@/store/entertainment/orders.requests';
import { loginIdOf, type Subscriber } from '@/store/entertainment/subscriber';
import { isOrderable } from '@/utils/products/streamingApps';

function Review({ subscriber }: { subscriber: Subscriber }) {
  const { oldApp, newApp: chosen } = useParams('TvappSwitchReviewOrder');
  const [newApp, setNewApp] = useState(chosen);
  return (
    <OrderReview
      consents={switchConsents}
      isHeldBack={!isOrderable(newApp)}
      order={orderSwitch(subscriber, oldApp, newApp)}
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
  <StreamingPage header={<Header caption="Switch Summary" />}>
    {(subscriber) => <Review subscriber={subscriber} />}
  </StreamingPage>
);
