import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AccountIcon } from '@/components/accounts/AccountIcon';
import { Text, useTextScale } from '@/components/base/Text';

interface Props {
  /** As `AccountIcon` takes it. */
  kind?: string;
  /** What the customer calls the account. Without it the number takes its place. */
  label?: string;
  number?: string;
  /** Stands at the end of the row: a link, a button. */
  children?: ReactNode;
}

/** How much ten bold digits take up. */
const NUMBER_WIDTH = 95;

/** Says which account is meant: its picture, its name and its number. */
export function AccountRow({ kind, label, number, children }: Props) {
  const minWidth = NUMBER_WIDTH * useTextScale();
  return (
    <View style={styles.row}>
      <AccountIcon kind={kind} />
      <View style={{ flex: 1, minWidth }}>
        <Text isBold type={{ textSize: 'SubHeadline' }} numberOfLines={1}>
          {label || number}
        </Text>
        {Boolean(label) && <Text type={{ textSize: 'Description' }}>{number}</Text>}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // What has no room beside a whole number stands below it.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 10 },
});
