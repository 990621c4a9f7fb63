import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Link } from '@/components/base/inlineText';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { openWebPage } from '@/platform/openAddress';
import type { MobilePlanRecord } from '@/services/types/mobileLines';
import { BROADBAND_CUSTOMERS_PLAN, isDiscounted, yearlySaving } from '@/utils/products/planFacts';

interface Props {
  plan: MobilePlanRecord;
}

/** A fee that is not asked now, and what is saved by that. */
export function StruckFee({ fee, note }: { fee: string; note: string }) {
  const { inks } = useTheme();
  return (
    <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
      <Text type={{ textSize: 'SmallDescription' }} style={{ color: inks.red, textDecorationLine: 'line-through' }}>
        {fee}
      </Text>
      {note}
    </Text>
  );
}

export const Saving = ({ plan }: Props) =>
  isDiscounted(plan) && (
    <StruckFee fee={`RM ${plan.OriginalFee}`} note={` (saving  RM ${yearlySaving(plan)} yearly)`} />
  );

export const PlanDocuments = ({ plan: { Faq = '', Tnc = '' } }: Props) => (
  <Text type={{ textSize: 'Description' }} style={{ lineHeight: 32 }}>
    <Link onPress={() => void openWebPage(Faq)}> FAQ </Link> and <Link onPress={() => void openWebPage(Tnc)}> T&C</Link>
  </Text>
);

/** What a plan costs, over what else there is to say of that. */
export const PriceBlock = ({ fee, children }: { fee: ReactNode; children: ReactNode }) => (
  <View style={{ gap: 6 }}>
    <SectionHeading>Price</SectionHeading>
    <View style={{ flexDirection: 'row', alignItems: 'baseline', gap: 4 }}>
      <Text type={{ textSize: 'SubHeadline' }}>RM</Text>
      <Text isBold style={{ fontSize: 36 }}>
        {fee}
      </Text>
      <Text type={{ textSize: 'Description', textColor: 'grey' }}>/ month</Text>
    </View>
    {children}
  </View>
);

export const Pricing = ({ plan, children }: Props & { children: ReactNode }) => (
  <PriceBlock fee={plan.MonthlyFee}>
    {plan.ProductCode !== BROADBAND_CUSTOMERS_PLAN && <Saving plan={plan} />}
    {children}
  </PriceBlock>
);
