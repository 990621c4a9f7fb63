import { StyleSheet, View } from 'react-native';

import { BillingTag } from '@/components/accounts/tags';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { navigate } from '@/routes/navigate';
import type { Purchase } from '@/services/types/accounts';
import { logEvent } from '@/store/analytics/firebase.requests';
import { isPdfAddress, openPdf } from '@/store/bills/openPdf';
import type { TransactionRecord } from '@/store/bills/transactionRecords';
import { showDialogDispatch } from '@/store/ui/app.dispatchers';
import { patterns, readDay } from '@/utils/dates';
import { showRinggit } from '@/utils/price';

interface Props {
  record: TransactionRecord;
  /** Where it stands: among the latest of the summary, in the whole history, or among those of its kind. */
  list: 'latest' | 'all' | 'kind';
  isNonOwnerAccount: boolean;
}

const showDay = ({ date }: TransactionRecord) => readDay(date)?.format(patterns.date) ?? '';

function openDocument(record: TransactionRecord, address: string) {
  logEvent('A09', { date: record.date.slice(0, 10) });
  void openPdf(address, showDay(record));
}

const showPurchase = (purchase: Purchase) =>
  showDialogDispatch({
    type: 'success',
    title: 'Purchased!',
    body: {
      type: 'purchase',
      purchaseDate: purchase.PurchaseDate,
      purchaseItem: purchase.ProductName,
      purchaseContact: purchase.MSISDN ?? '',
      purchasePrice: purchase.OriginalChargeAmount ?? purchase.TotalAmount,
      purchaseDiscount: purchase.DiscountAmount ?? '0.00',
      purchaseTotal: purchase.TotalAmount,
    },
  });

/** What a tap on the row does, and what the row says of that. Documents are for the owner alone. */
function tapOf({ record, list, isNonOwnerAccount }: Props): { onPress?: () => void; caption?: string } {
  const { tag, URL: address } = record;
  if (list === 'kind' && tag === 'payment') return {};
  if (list === 'kind' && tag === 'purchase') return address === null ? {} : { onPress: () => showPurchase(record) };
  if (isNonOwnerAccount) return {};
  const isBill = tag === 'billing';
  if (!isPdfAddress(address)) return isBill ? { caption: 'PDF In Progress' } : {};
  const caption = isBill || list === 'latest' ? 'View PDF' : undefined;
  return { caption, onPress: () => openDocument(record, address) };
}

const Caption = ({ isLink, children }: { isLink: boolean; children: string }) => (
  <Text isBold={isLink} type={{ textSize: 'Description2', textColor: isLink ? 'userTypeColor' : 'grey' }}>
    {children}
  </Text>
);

/** A bill, payment or purchase in a list of them. */
export function TransactionRow(props: Props) {
  const { rule } = useTheme();
  const { record, list } = props;
  const { onPress, caption } = tapOf(props);
  const kind = list === 'latest' && record.tag === 'purchase' ? 'billing' : record.tag;
  const content = (
    <View style={[styles.row, rule]}>
      <View style={{ flex: 1, gap: 4 }}>
        <BillingTag>{kind.toUpperCase()}</BillingTag>
        <Text type={{ textSize: 'Description' }}>{showDay(record)}</Text>
        {Boolean(record.ReceiptNumber) && (
          <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
            Receipt Number : {record.ReceiptNumber}
          </Text>
        )}
      </View>
      <View style={{ alignItems: 'flex-end', gap: 6 }}>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {showRinggit(record.amt)}
        </Text>
        {caption && <Caption isLink={Boolean(onPress)}>{caption}</Caption>}
        {record.tag === 'payment' && (
          <Touchable role="link" onPress={() => navigate('Receipt', { paymentStatus: record })} style={styles.link}>
            <Caption isLink>View Receipt</Caption>
          </Touchable>
        )}
      </View>
    </View>
  );
  if (!onPress) return content;
  return (
    // A screen reader would not find the link to the receipt inside of another.
    <Touchable role="link" accessible={record.tag !== 'payment'} onPress={onPress}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  // Large enough for a thumb, without moving what stands around it.
  link: { marginTop: -6, marginBottom: -20, paddingTop: 6, paddingBottom: 20, paddingLeft: 12 },
});
