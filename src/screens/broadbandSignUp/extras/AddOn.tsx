import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { ContentTitle } from '@/components/base/separators';
import { TextLink } from '@/components/buttons/TextLink';
import { Container } from '@/components/page/Container';
import { PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { useBackKey } from '@/routes/backKey';
import { navigate } from '@/routes/navigate';
import { ExtraCards } from '@/screens/broadbandSignUp/extras/ExtraCards';
import { HeaderOstraHome } from '@/screens/broadbandSignUp/HeaderOstraHome';
import { SpaceForSummary, SwipeUpOrderSummary } from '@/screens/broadbandSignUp/SwipeUpOrderSummary';
import { loadExtras } from '@/store/broadbandSignUp/extras';
import { ostraHomeCreateOrder } from '@/store/broadbandSignUp/order.requests';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The step of the sign-up in which a call plan, a device and a TV pack can be added. */
export function AddOn() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { isLoading, hasError, addOnNotAvailable, iddProducts } = useAppSelector(homeSignUpOf);
  const isSubmitting = useAppSelector((state) => state.ostraHome.order.isLoading);
  const [hasAsked, setHasAsked] = useState(false);
  useBackKey(undefined, isSubmitting);

  useEffect(() => {
    void dispatch(loadExtras());
    setHasAsked(true);
  }, [dispatch]);

  async function next() {
    const result = await dispatch(ostraHomeCreateOrder('J4'));
    if (result !== 'error' && navigation.isFocused()) navigate('zelvoHomeReviewOrder');
  }

  function extras() {
    if (!hasAsked || (isLoading && !hasError)) return <LoadingActivityIndicator />;
    if (iddProducts && !hasError) return <ExtraCards />;
    if (addOnNotAvailable) return <CommonPage isInset pageType="isAddOnNotAvailable" />;
    return <CommonPage isInset onPressCallApiAgain={() => void dispatch(loadExtras())} />;
  }

  return (
    <Container>
      <HeaderOstraHome currentPosition={2} />
      {isSubmitting ? (
        <LoadingActivityIndicator />
      ) : (
        <PageBody>
          <ContentTitle
            text="Customise your perfect plan"
            description="Bundle up with you add-ons to enjoy the fullest experience"
          />
          {extras()}
          <TextLink onPress={() => navigate('zelvoHomeCustomerProfile')}>Back to Personal Details</TextLink>
          <SpaceForSummary />
        </PageBody>
      )}
      <SwipeUpOrderSummary onPress={() => void next()} />
    </Container>
  );
}
