import { StyleSheet, View } from 'react-native';
import { ContentTitle, SeparatorLine } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { cardOutset, PageBody } from '@/components/page/PageBody';
import { goHome, navigate } from '@/routes/navigate';
import { AnnualBillStatement } from '@/screens/bills/AnnualBillStatement';
import { BillDetailNormalBill } from '@/screens/bills/BillDetailNormalBill';
import { useStatements } from '@/screens/bills/useStatements';
import { toCard } from '@/store/accounts/accountUtils';
import { billSummaryAccount } from '@/store/bills/tabro';
import { useAppSelector } from '@/store/store';

/** The bill insights: the latest bill and the annual statements of an account of the customer's choice. */
export function BillSummary() {
  const { colors } = useTheme();
  const entry = useAppSelector(billSummaryAccount);
  // The card of a mobile account has its customer's number for an id.
  const { statement, annual } = useStatements(entry && { ...toCard(entry), id: entry.AccountNumber });

  return (
    <Container>
      <Header onSelectAccount onPress={() => navigate('Support')} />
      <PageBody gap={20}>
        {statement?.billDetails && (
          <>
            <View style={{ gap: 6 }}>
              <ContentTitle text="Bill Insights" />
              <Text type={{ textSize: 'SubHeadline' }}>Bill Date: {statement.billDate}</Text>
              <Text type={{ textSize: 'Description2', textColor: 'grey' }}>
                Info: A complete billing cycle is 20 days after bill date.{'\n'}
                Payment made after billing cycle will only reflected in next bill
              </Text>
            </View>
            <View style={[styles.highlights, { borderColor: colors.cardBorderColor }]}>
              <View style={{ padding: 14 }}>
                <BillDetailNormalBill title="Bill Highlights" details={statement.billDetails} />
              </View>
              <SeparatorLine />
            </View>
          </>
        )}
        <AnnualBillStatement {...annual} />
      </PageBody>
      <BottomActionButton content="Back to Home" onPress={goHome} />
    </Container>
  );
}

const styles = StyleSheet.create({
  highlights: { ...cardOutset, borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
});
