import { View } from 'react-native';
import { ContentTitle, SeparatorLine } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { AnnualBillStatement } from '@/screens/bills/AnnualBillStatement';
import { BillDetailNormalBill } from '@/screens/bills/BillDetailNormalBill';
import { ProratedCharges } from '@/screens/bills/ProratedCharges';
import { useStatements } from '@/screens/bills/useStatements';
import { isPdfAddress, openPdf } from '@/store/bills/openPdf';
import type { TabroStatement } from '@/store/bills/tabroCache';
import { useAppSelector } from '@/store/store';

/** Reaches over the margins of the page. */
const Separator = () => (
  <View style={{ marginHorizontal: -20 }}>
    <SeparatorLine />
  </View>
);

const AccountDetail = ({ billingAccountNo, billDate }: TabroStatement) => (
  <View style={{ gap: 6 }}>
    <ContentTitle text={`Account No: ${billingAccountNo ?? ''}`} />
    <Text type={{ textSize: 'SubHeadline' }}>Bill Date: {billDate}</Text>
    <Text type={{ textSize: 'Description2', textColor: 'grey' }}>
      Please settle your bill within billing cycle(20 days after bill date).Payment made after billing cycle will only
      reflected in the next bill.
    </Text>
  </View>
);

/** What the latest bill of the open account is made of. */
export function BillingHistoryDetails() {
  const account = useAppSelector((state) => state.accounts.details.current_account);
  const address = useAppSelector((state) => state.accounts.accountDetails.list_of_billings.BillingHistory?.[0]?.URL);
  const { statement, annual } = useStatements(account);
  const { billDetails, billType, billDate } = statement ?? {};

  return (
    <Container>
      <Header isSolid isBorderless />
      <PageBody gap={20}>
        {statement && billDetails && (
          <>
            <AccountDetail {...statement} />
            <Separator />
            <BillDetailNormalBill title="Bill Details" details={billDetails} />
          </>
        )}
        {billDetails && (billType === 'NS' || billType === 'UP') && (
          <>
            <Separator />
            <ProratedCharges details={billDetails} hasPrevious={billType === 'UP'} />
          </>
        )}
        {billDate && isPdfAddress(address) ? (
          <TextLink onPress={() => void openPdf(address, billDate)}>VIEW PDF BILL</TextLink>
        ) : null}
        {statement && <Separator />}
        <AnnualBillStatement {...annual} />
      </PageBody>
    </Container>
  );
}
