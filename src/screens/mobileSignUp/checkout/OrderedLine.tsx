import { StyleSheet, View } from 'react-native';

import { LabelValue, Value } from '@/components/base/LabelValue';
import { Row } from '@/components/base/Row';
import { Rule } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { CardView } from '@/components/lists/CardView';
import { AmountRow } from '@/components/mobileLines/checkout/review';
import { signUpAmounts } from '@/store/mobileSignUp/amounts';
import { isDevicePlan } from '@/store/mobileSignUp/ostra';
import { useAppSelector } from '@/store/store';
import { plainRinggit, showRinggit } from '@/utils/price';
import type { CartLine } from '@/utils/products/mobileCart';

const headings: Partial<Record<CartLine['type'], string>> = {
  'New Number': 'New Number',
  Principal: 'Switch to zelvo (Principal)',
  Supplementary: 'Switch to zelvo (Supplementary)',
};

export const DeviceFacts = ({ line }: { line: CartLine }) => (
  <View>
    <Text type={{ textSize: 'Description', textColor: 'grey' }}>Color: {line.planDeviceColor}</Text>
    <Text type={{ textSize: 'Description', textColor: 'grey' }}>Capacity: {line.planDeviceCapacity}</Text>
  </View>
);

/** One line of the order's summary: its number, its plan, and what is paid for it at once. */
export function OrderedLine({ line }: { line: CartLine }) {
  const hasDevice = useAppSelector(isDevicePlan);
  const { isUpfrontSpared, depositPerLine } = useAppSelector(signUpAmounts);
  const hasPassport = useAppSelector(({ ostra }) => ostra.registerProfile.registerProfile.idType === 'Passport');
  const currentPlan = useAppSelector(({ ostra }) => ostra.managePlan.selectedCurrentPlan?.[0]?.ProdName);
  const isChange = line.type === 'Change of Plan';
  const hasDevicePrice = hasDevice && Boolean(line.planDevicePrice);
  const number = <Value>{line.number}</Value>;

  return (
    <CardView style={styles.card}>
      {!isChange && (
        <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
          {headings[line.type]}
        </Text>
      )}
      <Row style={styles.head}>
        {isChange ? (
          <LabelValue label="CURRENT PLAN">
            <Text type={{ textSize: 'Description' }}>{currentPlan}</Text>
            {number}
          </LabelValue>
        ) : (
          number
        )}
        <View style={styles.monthly}>
          <Text type={{ textSize: 'Description2', textColor: 'grey' }}>MONTHLY TOTAL</Text>
          <Value>{plainRinggit(line.planPrice)}</Value>
        </View>
      </Row>
      <LabelValue label={isChange ? 'CHANGE TO' : 'PLAN NAME'}>{line.planName}</LabelValue>
      <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>*Price shown is exclusive of Service Tax</Text>
      {isChange && number}
      {hasDevice && <DeviceFacts line={line} />}
      <Rule />
      <AmountRow
        label={hasDevicePrice ? 'DEVICE UPFRONT PAYMENT' : 'UPFRONT PAYMENT'}
        amount={showRinggit(isUpfrontSpared ? 0 : line.planUpfrontPayment)}
      />
      {hasDevicePrice && <AmountRow label="DEVICE PRICE" amount={showRinggit(line.planDevicePrice)} />}
      {hasPassport && <AmountRow label="FOREIGNER DEPOSIT" amount={plainRinggit(depositPerLine)} />}
    </CardView>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 15 },
  head: { flexWrap: 'wrap', alignItems: 'flex-start', gap: 16 },
  monthly: { alignItems: 'flex-end', gap: 2 },
});
