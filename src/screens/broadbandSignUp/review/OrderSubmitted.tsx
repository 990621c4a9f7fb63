import { View } from 'react-native';

import { ContentTitle, SeparatorLine } from '@/components/base/separators';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ReferenceCard } from '@/components/page/RequestSubmitted';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { useWayHome } from '@/components/page/useWayHome';
import { goHome } from '@/routes/navigate';
import { OrderSummaryMin } from '@/screens/broadbandSignUp/OrderSummaryMin';
import { InstallationDetail, PersonalDetail } from '@/screens/broadbandSignUp/review/details';
import { OrderSubmittedSurvey } from '@/screens/broadbandSignUp/review/OrderSubmittedSurvey';
import { endSurvey } from '@/store/broadbandSignUp/rating.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { withBusy } from '@/store/ui/withBusy';

/** Confirms an order for home broadband, and asks how the ordering went. */
export function OrderSubmitted() {
  const dispatch = useAppDispatch();
  const { orderId, submitted } = useAppSelector((state) => state.ostraHome.order);

  const onHome = useWayHome({});

  async function leave() {
    await withBusy(() => dispatch(endSurvey()));
    goHome();
  }

  return (
    <Container>
      <Header hideIcon onHome={onHome} />
      {submitted ? (
        <>
          <ScrollView contentContainerStyle={{ paddingBottom: 16 }}>
            <View style={{ gap: 16, padding: 20 }}>
              <ContentTitle
                text="Order Submitted"
                description="Thank you for choosing Zelvo. We have received your order and it is being processed. An email confirmation will be sent to you shortly."
              />
              <ReferenceCard glyph="fa:home" label="REFERENCE NO." refId={orderId} />
            </View>
            <SeparatorLine />
            <OrderSubmittedSurvey />
            <SeparatorLine />
            <InstallationDetail editInstallation={false} />
            <SeparatorLine />
            <OrderSummaryMin hasTotal />
            <SeparatorLine />
            <PersonalDetail />
          </ScrollView>
          <BottomGradientButton title="Back to Home" onPress={() => void leave()} />
        </>
      ) : (
        <CommonPage pageType="isEmptyPage" />
      )}
    </Container>
  );
}
