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

interface Link {
  caption: string;
  onPress?: () => void;
}

/** Only the owner may see the document of a record. */
function documentOf({ record, isNonOwnerAccount }: Props): Link | undefined {
  if (isNonOwnerAccount) return undefined;
  const { URL: address = '' } = record;
  if (isSecure(address)) return { caption: 'View PDF', onPress: () => openDocument(record, address) };
  return record.tag === 'billing' ? { caption: 'PDF In Progress' } : undefined;
}

const receiptOf = ({ record }: Props): Link | undefined =>
  record.tag === 'payment'
    ? { caption: 'View Receipt', onPress: () => navigate('Receipt', { paymentStatus: record }) }
    : undefined;

const LinkCaption = ({ caption, onPress }: Link) => (
  <Text isBold={Boolean(onPress)} type={{ textSize: 'Description2', textColor: onPress ? 'userTypeColor' : 'grey' }}>
    {caption}
  </Text>
);

/** A bill, payment or purchase in a list of them. */
export function TransactionRow(props: Props) {
  const { rule } = useTheme();
  const { record, tag } = props;
  // The whole row leads where its first link does.
  const [link, second] = [documentOf(props), receiptOf(props)].filter((each) => each !== undefined);
  const content = (
    <View style={styles.row}>
      <View style={{ flex: 1, gap: 4 }}>
        <BillingTag>{tag.toUpperCase()}</BillingTag>
        <Text type={{ textSize: 'Description' }}>{showDay(record)}</Text>
        {Boolean(record.ReceiptNumber) && (
          <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
            Receipt Number : {record.ReceiptNumber}
          </Text>
        )}
      </View>
      <View style={{ alignItems: 'flex-end', gap: 6 }}>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          RM {toPriceFormat(amountOf(record.amt))}
        </Text>
        {link && <LinkCaption {...link} />}
      </View>
    </View>
  );
  return (
    <View style={rule}>
      {link?.onPress ? (
        <Touchable role="link" onPress={link.onPress}>
          {content}
        </Touchable>
      ) : (
        content
      )}
      {second && (
        <Touchable role="link" onPress={second.onPress} style={styles.second}>
          <LinkCaption {...second} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  second: { alignSelf: 'flex-end', marginTop: -14, paddingVertical: 12, paddingLeft: 24 },
});
