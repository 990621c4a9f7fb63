import { StyleSheet, View } from 'react-native';

import { BillingTag } from '@/components/accounts/tags';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { isSecure } from '@/config/origins';
import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { openPdf } from '@/store/bills/openPdf';
import type { TransactionRecord } from '@/store/bills/transactionRecords';
import { patterns, readDay } from '@/utils/dates';
import { amountOf, toPriceFormat } from '@/utils/price';

interface Props {
  record: TransactionRecord;
  /** What kind of record it is called. */
  tag: string;
  isNonOwnerAccount: boolean;
}

const showDay = ({ date }: TransactionRecord) => readDay(date)?.format(patterns.date) ?? '';

function openDocument(record: TransactionRecord, address: string) {
  logEvent('A09', { date: record.date.slice(0, 10) });
  void openPdf(address, showDay(record));
}

/** Where a record leads: a payment to its receipt, a bill to its document, which only the owner may see. */
function linkOf({ record, isNonOwnerAccount }: Props): { caption: string; onPress?: () => void } | undefined {
  if (record.tag === 'payment') {
    return { caption: 'View Receipt', onPress: () => navigate('Receipt', { paymentStatus: record }) };
  }
  if (isNonOwnerAccount) return undefined;
  const { URL: address = '' } = record;
  if (isSecure(address)) return { caption: 'View PDF', onPress: () => openDocument(record, address) };
  return record.tag === 'billing' ? { caption: 'PDF In Progress' } : undefined;
}

/** A bill, payment or purchase in a list of them. */
export function TransactionRow(props: Props) {
  const { rule } = useTheme();
  const { record, tag } = props;
  const link = linkOf(props);
  const content = (
    <View style={[styles.row, rule]}>
      <View style={{ flex: 1, gap: 4 }}>
        <BillingTag>{tag.toUpperCase()}</BillingTag>
        <Text type={{ textSize: 'Description' }}>{showDay(record)}</Text>
        {record.tag === 'payment' && record.ReceiptNumber && (
          <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
            Receipt Number : {record.ReceiptNumber}
          </Text>
        )}
      </View>
      <View style={{ alignItems: 'flex-end', gap: 6 }}>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          RM {toPriceFormat(amountOf(record.amt))}
        </Text>
        {link && (
          <Text
            isBold={Boolean(link.onPress)}
            type={{ textSize: 'Description2', textColor: link.onPress ? 'userTypeColor' : 'grey' }}
          >
            {link.caption}
          </Text>
        )}
      </View>
    </View>
  );
  if (!link?.onPress) return content;
  return (
    <Touchable role="link" onPress={link.onPress}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
});
