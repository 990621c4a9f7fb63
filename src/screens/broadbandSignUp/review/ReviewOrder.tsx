import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rule } from '@/components/base/Section';
import { ContentTitle, SeparatorLine } from '@/components/base/separators';
import { BottomLoadingButton } from '@/components/buttons/BottomGradientButton';
import { TextLink } from '@/components/buttons/TextLink';
import { Container } from '@/components/page/Container';
import { ScrollView } from '@/components/page/ScrollView';
import { useBackKey } from '@/routes/backKey';
import { navigate } from '@/routes/navigate';
import { HeaderOstraHome } from '@/screens/broadbandSignUp/HeaderOstraHome';
import { MonthlyTotal, OrderSummaryMin } from '@/screens/broadbandSignUp/OrderSummaryMin';
import { InstallationDetail, PersonalDetail } from '@/screens/broadbandSignUp/review/details';
import { CONSENT_COUNT, TermsNCondition } from '@/screens/broadbandSignUp/review/TermsNCondition';
import { logEvent } from '@/store/analytics/firebase.requests';
import { ensureDraftInfo } from '@/store/broadbandSignUp/choices';
import { ostraHomeCreateOrder } from '@/store/broadbandSignUp/order.requests';
import { getInstallationSlots } from '@/store/broadbandSignUp/ostraHome.actions';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The whole order once more, and the terms under which it is submitted. */
export function ReviewOrder() {
  const dispatch = useAppDispatch();
  const { submitted, isLoading } = useAppSelector((state) => state.ostraHome.order);
  const isFocused = useIsFocused();
  const [given, setGiven] = useState<number[]>([]);
  useBackKey(undefined, isLoading);

  useEffect(() => {
    dispatch(getInstallationSlots());
    dispatch(ensureDraftInfo());
  }, [dispatch]);

  // Also on the way back: an order that was submitted is not reviewed again.
  useEffect(() => {
    if (isFocused && submitted) navigate('zelvoHomeOrderSubmitted');
  }, [isFocused, submitted]);

  async function submit() {
    logEvent('QX28');
    // Wherever a link has led meanwhile, the customer hears that the order was taken.
    if ((await dispatch(ostraHomeCreateOrder('J5'))) !== 'error') navigate('zelvoHomeOrderSubmitted');
  }

  return (
    <Container>
      <HeaderOstraHome currentPosition={4} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.title}>
          <ContentTitle
            text="Review Order"
            description={
              "You are just a few steps away from completing your order\nLet's do a quick review before we proceed to installation"
            }
          />
        </View>
        <OrderSummaryMin />
        <OrderSummaryMore />
        <TermsNCondition given={given} onChange={setGiven} />
        <TextLink disabled={isLoading} onPress={() => navigate('zelvoHomeAddOn')}>
          Back to Customize Plan
        </TextLink>
      </ScrollView>
      <BottomLoadingButton
        label="Submit"
        loading={isLoading}
        disabled={isLoading || submitted || given.length < CONSENT_COUNT}
        onPress={() => void submit()}
      />
    </Container>
  );
}

const OrderSummaryMore = () => (
  <>
    <View style={styles.total}>
      <Rule />
      <MonthlyTotal />
    </View>
    <SeparatorLine />
    <PersonalDetail />
    <SeparatorLine />
    <InstallationDetail />
    <SeparatorLine />
  </>
);

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  title: { padding: 20, paddingBottom: 8 },
  total: { gap: 14, paddingHorizontal: 20, paddingBottom: 16 },
});
