import { View } from 'react-native';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { TransactionRow } from '@/components/bills/TransactionRow';
import { TextLink } from '@/components/buttons/TextLink';
import { navigate } from '@/routes/navigate';
import type { BillingRecord } from '@/services/types/accounts';
import { transactionRecords } from '@/store/bills/transactionRecords';

interface Props {
  billings: BillingRecord;
  /** The last load did: nobody knows what there is. */
  hasFailed: boolean;
  isNonOwnerAccount: boolean;
}

/** Stands in the place of the transactions, and of their chart. */
export const whyNoRecords = (hasFailed: boolean) =>
  hasFailed
    ? 'Your transactions can not be shown right now. Pull down to try again.'
    : "You don't have any transaction history for this account yet";

/** The latest bills, payments and purchases. */
export function AccountRecords({ billings, hasFailed, isNonOwnerAccount }: Props) {
  const latest = transactionRecords(billings).slice(0, 3);
  return (
    <View>
      <SectionHeading>Transaction History</SectionHeading>
      {latest.length === 0 && (
        <Text type={{ textSize: 'Description', textColor: 'grey' }} style={{ paddingVertical: 16 }}>
          {whyNoRecords(hasFailed)}
        </Text>
      )}
      {latest.map((record, index) => (
        <TransactionRow
          // biome-ignore lint/suspicious/noArrayIndexKey: purchases have no number.
          key={index}
          record={record}
          list="latest"
          isNonOwnerAccount={isNonOwnerAccount}
        />
      ))}
      <TextLink onPress={() => navigate('Transactions')}>View All Transactions</TextLink>
    </View>
  );
}
