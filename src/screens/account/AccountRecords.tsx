import { View } from 'react-native';

import { TransactionRow } from '@/components/payment/TransactionRow';
import { ContentTitle } from '@/components/separators';
import { Text } from '@/components/Text';
import { TextLink } from '@/components/TextLink';
import { navigate } from '@/navigation/routes';
import type { BillingRecord } from '@/services/accountTypes';
import { transactionRecords } from '@/store/payment/transactionRecords';

interface Props {
  billings: BillingRecord;
  /** The last load did: nobody knows what there is. */
  hasFailed: boolean;
  isNonOwnerAccount: boolean;
}

/** The latest bills, payments and purchases. */
export function AccountRecords({ billings, hasFailed, isNonOwnerAccount }: Props) {
  const latest = transactionRecords(billings).slice(0, 3);
  return (
    <View>
      <ContentTitle text="Transaction History" />
      {latest.length === 0 && (
        <Text type={{ textSize: 'Description', textColor: 'grey' }} style={{ paddingVertical: 16 }}>
          {hasFailed
            ? 'Your transactions can not be shown right now. Pull down to try again.'
            : "You don't have any transaction history for this account yet"}
        </Text>
      )}
      {latest.map((record, index) => (
        <TransactionRow
          // biome-ignore lint/suspicious/noArrayIndexKey: purchases have no number.
          key={index}
          record={record}
          tag={record.tag === 'payment' ? 'payment' : 'billing'}
          isNonOwnerAccount={isNonOwnerAccount}
        />
      ))}
      <TextLink onPress={() => navigate('Transactions')}>View All Transactions</TextLink>
    </View>
  );
}
