import { useLayoutEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { LabelValue } from '@/components/base/LabelValue';
import { IllustrationBand } from '@/components/base/pictures/Illustration';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { ASSETS } from '@/config/look/assets';
import type { PayForAnyoneHistoryEntry } from '@/services/types/payments';
import { resetNonOwnerState } from '@/store/payments/paymentNonOwner';
import { getNonOwnerAccountPaymentHistory } from '@/store/payments/paymentNonOwner.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

const Lead = () => (
  <>
    <IllustrationBand name={ASSETS.payForAnyone} />
    <Text role="heading" isBold type={{ textSize: 'SubHeadline' }} style={styles.lead}>
      This is a record of successful bill payments you made for other accounts
    </Text>
  </>
);

const Divider = () => <View style={[useTheme().rule, { marginHorizontal: 20 }]} />;

const renderPayment = ({ item }: { item: PayForAnyoneHistoryEntry }) => (
  <View style={styles.payment}>
    <Row style={{ gap: 12 }}>
      <Text isBold type={{ textSize: 'SubHeadline' }} style={{ flexShrink: 1 }}>
        {item.transactionDate}
      </Text>
      <Text isBold type={{ textSize: 'SubHeadline' }} style={styles.amount}>
        RM {item.amount}
      </Text>
    </Row>
    <LabelValue isRow label="Reference No.">
      {String(item.referenceNo ?? '')}
    </LabelValue>
    <LabelValue isRow label="Account No.">
      {String(item.accountNo ?? '')}
    </LabelValue>
  </View>
);

function Payments() {
  const dispatch = useAppDispatch();
  const { isLoading, error, nonOwnerHistory } = useAppSelector((state) => state.payment.paymentNonOwner);

  // Before the first picture, which would say that there are none.
  useLayoutEffect(() => {
    void dispatch(getNonOwnerAccountPaymentHistory());
    return () => void dispatch(resetNonOwnerState());
  }, [dispatch]);

  if (isLoading) return <LoadingActivityIndicator />;
  if (error) {
    return <CommonPage type="Layout" onPressCallApiAgain={() => void dispatch(getNonOwnerAccountPaymentHistory())} />;
  }
  if (nonOwnerHistory.length === 0) return <CommonPage type="Layout" pageType="isNoPFAHistory" />;
  return (
    <FlatList
      data={nonOwnerHistory}
      keyExtractor={({ uniqueTrxId }) => uniqueTrxId}
      renderItem={renderPayment}
      ListHeaderComponent={Lead}
      ItemSeparatorComponent={Divider}
    />
  );
}

/** What the signed-in customer has paid for other people's accounts. */
export const PayNonOwnerHistory = () => (
  <Container>
    <Header isSolid caption="Payment History" />
    <Payments />
  </Container>
);

const styles = StyleSheet.create({
  lead: { margin: 20, marginBottom: 4, lineHeight: 22 },
  payment: { gap: 6, paddingHorizontal: 20, paddingVertical: 16 },
  amount: { maxWidth: '50%', textAlign: 'right' },
});
