import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/base/Text';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ReferenceCard, RequestSubmitted } from '@/components/page/RequestSubmitted';
import { useBackKey } from '@/routes/backKey';
import { navigate } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';
import { IconList } from '@/screens/entertainment/parts/AppRow';
import { NothingToShow } from '@/screens/entertainment/parts/StreamingPage';
import { RECEIVED, WILL_NOTIFY } from '@/screens/entertainment/parts/texts';
import { backToHome } from '@/screens/entertainment/parts/waysOut';
import { resetTvApp } from '@/store/entertainment/tvApps';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { isChecked, isNetflix, keyOf } from '@/utils/products/streamingApps';

const texts = [RECEIVED, WILL_NOTIFY].map((text) => (
  <Text key={text} type={{ textSize: 'SubHeadline', textColor: 'grey' }}>
    {text}
  </Text>
));

/** Ends the activation of a plan's apps. Who activated Netflix without an order goes on to the service's details. */
export function TvappStatus() {
  const dispatch = useAppDispatch();
  const { order, tvAppList } = useAppSelector((state) => state.tvApps);
  // The way home empties the state while this page is still there.
  const [hadOrder] = useState(order.refNo !== null);

  useEffect(() => {
    if (!hadOrder) navigate('AccountDetails');
  }, [hadOrder]);

  const hasOrder = order.refNo !== null;
  useBackKey(backToHome, hasOrder);
  // An activation without an order would end on this one's number.
  useWayOut({ leave: () => dispatch(resetTvApp()) });

  return (
    <Container>
      <Header caption="Request Submitted" hideIcon={hasOrder} />
      {hasOrder ? (
        <>
          <RequestSubmitted texts={texts}>
            <ReferenceCard refId={order.refNo} />
            <View>
              {tvAppList.filter(isChecked).map((app) => (
                <IconList
                  key={keyOf(app)}
                  imagePath={app.ottIconPath}
                  title={app.ottName}
                  description={isNetflix(app) ? 'Activation at Netflix App' : `Login ID: ${app.ottUserId}`}
                />
              ))}
            </View>
          </RequestSubmitted>
          <BottomGradientButton title="BACK TO HOME" onPress={backToHome} />
        </>
      ) : (
        <NothingToShow />
      )}
    </Container>
  );
}
