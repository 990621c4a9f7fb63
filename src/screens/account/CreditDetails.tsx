import { StyleSheet, View } from 'react-native';

import { ContentTitle } from '@/components/separators';
import { Text } from '@/components/Text';
import type { BillingRecord } from '@/services/accountTypes';

const withCents = (amount: string) => (amount.includes('.') ? amount : `${amount}.00`);

const Line = ({ label, amount }: { label: string; amount: string }) => (
  <View style={styles.line}>
    <Text type={{ textSize: 'Description' }}>{label}</Text>
    <Text isBold type={{ textSize: 'Description' }}>
      RM {withCents(amount)}
    </Text>
  </View>
);

/** How much the operator lends, and how much of it is used. */
export function CreditDetails({ CreditUtilization: credit = {} }: BillingRecord) {
  const { CreditLimit: limit, CreditUtilization: used } = credit;
  const hasLimit = limit && limit !== '0';
  if (!hasLimit && !used) return null;
  return (
    <View style={{ gap: 10 }}>
      {hasLimit && (
        <>
          <ContentTitle text="Credit Details" />
          <Line label="Credit limit" amount={limit} />
        </>
      )}
      {used && <Line label="Credit utilisation" amount={used} />}
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', justifyContent: 'space-between' } });
