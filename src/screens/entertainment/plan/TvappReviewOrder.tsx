import { useState } from 'react';

import { navigate } from '@/routes/navigate';
import { IconFormList } from '@/screens/entertainment/parts/IconFormList';
import { OrderReview, PersonalDetails, ReviewHeader, ReviewSection } from '@/screens/entertainment/parts/OrderReview';
import { NothingToShow, StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { activationConsents } from '@/screens/entertainment/parts/texts';
import { loginLine } from '@/screens/entertainment/plan/loginLine';
import { setUpdatedTvAppList } from '@/store/entertainment/catalogue.requests';
import { orderPlanApps } from '@/store/entertainment/orders.requests';
import type { Subscriber } from '@/store/entertainment/subscriber';
import { orderRefNoSet } from '@/store/entertainment/tvApps';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { type CheckedApp, isChecked, isNetflix, isOrderable, keyOf } from '@/utils/products/streamingApps';

function Review({ subscriber }: { subscriber: Subscriber }) {
  const dispatch = useAppDispatch();
  // The list of the state is emptied when a message opens another service over this page.
  const [apps, setApps] = useState(useAppSelector((state) => state.tvApps.tvAppList));
  if (apps.length === 0 || !apps.every(isChecked)) return <NothingToShow />;

  const hasNetflix = apps.some(isNetflix);
  // Checks end in any order: each goes into the list as it is by then.
  const replaceApp = (place: number, app: CheckedApp) =>
    setApps((latest) => latest.map((other, at) => (at === place ? app : other)));
  return (
    <OrderReview
      consents={activationConsents}
      label={hasNetflix ? 'NEXT' : 'SUBMIT'}
      isHeldBack={!apps.every(isOrderable)}
      order={orderPlanApps(subscriber, apps)}
      onAccepted={(referenceNo) => {
        // The last page tells both.
        dispatch(setUpdatedTvAppList(apps));
        dispatch(orderRefNoSet(referenceNo));
        if (hasNetflix) navigate('TvappNetflixToken');
        else navigate('TvappStatus', { referenceNo });
      }}
    >
      <PersonalDetails {...subscriber} />
      <ReviewSection title="Bundled Streaming Apps">
        {apps.map((app, place) => (
          <IconFormList
            key={keyOf(app)}
            subscriber={subscriber}
            app={app}
            description={loginLine(app, app.ottUserId)}
            onChange={(changed) => replaceApp(place, changed)}
          />
        ))}
      </ReviewSection>
    </OrderReview>
  );
}

/** The apps of a plan with their checked login ids, to be corrected and ordered. */
export const TvappReviewOrder = () => (
  <StreamingPage header={<ReviewHeader />}>{(subscriber) => <Review subscriber={subscriber} />}</StreamingPage>
);
