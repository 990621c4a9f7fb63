import { View } from 'react-native';
import { LabelValue } from '@/components/base/LabelValue';
import { SectionHeading } from '@/components/base/Section';
import type { BillingRecord } from '@/services/types/accounts';

const inRinggit = (amount: string) => `RM ${amount.includes('.') ? amount : `${amount}.00`}`;

/** How much the operator lends, and how much of it is used. */
export function CreditDetails({ CreditUtilization: credit }: BillingRecord) {
  const { CreditLimit: limit, CreditUtilization: used } = credit ?? {};
  const hasLimit = limit && limit !== '0';
  if (!hasLimit && !used) return null;
  return (
    <View style={{ gap: 10 }}>
      {hasLimit && (
        <>
          <SectionHeading>Credit Details</SectionHeading>
          <LabelValue isRow label="Credit limit">
            {inRinggit(limit)}
          </LabelValue>
        </>
      )}
      {used && (
        <LabelValue isRow label="Credit utilisation">
          {inRinggit(used)}
        </LabelValue>
      )}
    </View>
  );
}
