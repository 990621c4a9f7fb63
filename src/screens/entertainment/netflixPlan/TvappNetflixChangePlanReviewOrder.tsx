import { View } from 'react-native';

import { URL } from '@/config/backEnd/url';
import { navigate, useParams } from '@/routes/navigate';
import { columnOf, labels } from '@/screens/entertainment/netflixPlan/columns';
import { NetflixInfoBoxComponent } from '@/screens/entertainment/netflixPlan/NetflixInfoBoxComponent';
import { OrderReview, PersonalDetails, ReviewHeader, ReviewSection } from '@/screens/entertainment/parts/OrderReview';
import { StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { offerConsent } from '@/screens/entertainment/parts/texts';
import { orderNetflixPlan } from '@/store/entertainment/netflix.requests';
import type { Subscriber } from '@/store/entertainment/subscriber';
import { orderRefNoSet } from '@/store/entertainment/tvApps';
import { useAppDispatch } from '@/store/store';
import { amountOf, showRinggit } from '@/utils/price';

/** It names the price of the plan that ends, where the catalogue has one. */
function membership(price: number | undefined): string {
  const fee = amountOf(price);
  const currently = fee === undefined ? '' : ` (currently ${showRinggit(fee)}/month)`;
  return `You agree to our Terms of Use, Privacy Statement and that you are over 18. Netlix will automatically continue your membership and charge the membership fee${currently} to your payment method until you cancel. You may cancel at any time to avoid future charges.`;
}

function Review({ subscriber }: { subscriber: Subscriber }) {
  const dispatch = useAppDispatch();
  const { selected, currentPlan, currentPlanPrice } = useParams('TvappNetflixChangePlanReviewOrder');
  return (
    <OrderReview
      consents={[[membership(currentPlanPrice)], offerConsent]}
      order={orderNetflixPlan(subscriber.accountId, currentPlan, selected)}
      onAccepted={(referenceNo) => {
        dispatch(orderRefNoSet(referenceNo));
        navigate('TvappNetflixChangePlanStatus');
      }}
    >
      <PersonalDetails {...subscriber} />
      <ReviewSection title="Bundled Streaming Apps">
        <View style={{ flexDirection: 'row', marginTop: 12 }}>
          <NetflixInfoBoxComponent type="label-xs" imageUrl={URL.drupal.netflixLogo} {...labels} />
          <NetflixInfoBoxComponent type="selected-xs" {...columnOf(selected, 'review')} />
        </View>
      </ReviewSection>
    </OrderReview>
  );
}

/** The chosen plan of Netflix, before it is ordered. */
export const TvappNetflixChangePlanReviewOrder = () => (
  <StreamingPage header={<ReviewHeader />}>{(subscriber) => <Review subscriber={subscriber} />}</StreamingPage>
);
