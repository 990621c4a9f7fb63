import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AccountIcon } from '@/components/accounts/AccountIcon';
import { Text } from '@/components/base/Text';

interface Props {
  /** As `AccountIcon` takes it. */
  kind?: string;
  /** What the customer calls the account. Without it the number takes its place. */
  label?: string;
  number?: string;
  /** Stands at the end of the row: a link, a button. */
  children?: ReactNode;
}

/** Says which account is meant: its picture, its name and its number. */
export const AccountRow = ({ kind, label, number, children }: Props) => (
  <View style={styles.row}>
    <AccountIcon kind={kind} />
    <View style={{ flex: 1 }}>
      <Text isBold type={{ textSize: 'SubHeadline' }} numberOfLines={1}>
        {label || number}
      </Text>
      {Boolean(label) && <Text type={{ textSize: 'Description' }}>{number}</Text>}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
