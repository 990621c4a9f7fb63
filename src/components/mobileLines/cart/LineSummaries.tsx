import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { LabelValue } from '@/components/base/LabelValue';
import { IconButton } from '@/components/base/pictures/icons';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { PlanName } from '@/components/mobileLines/cart/LineCard';
import { hasNativeDriver } from '@/platform/views/nativeDriver';
import { PASSPORT_DEPOSIT } from '@/store/mobileLines/supplementary/runningTotal';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { showRinggit } from '@/utils/price';
import { type CartLine, isSwitchedIn } from '@/utils/products/mobileCart';

type Amount = CartLine['planDevicePrice'];

const Charge = ({ label, amount, children }: { label: string; amount: Amount; children?: ReactNode }) => (
  <View style={styles.charge}>
    <LabelValue label={label}>{showRinggit(amount)}</LabelValue>
    {children}
  </View>
);

/** What a line costs. */
interface LineCharges {
  upfront: Amount;
  /** The foreigner's deposit stands in the place of the monthly payment. */
  hasDeposit?: boolean;
  devicePrice?: Amount;
}

const Charges = ({ line, upfront, hasDeposit, devicePrice }: LineCharges & { line: CartLine }) => (
  <>
    <View style={styles.columns}>
      <Charge label="UPFRONT PAYMENT" amount={upfront} />
      {hasDeposit ? (
        <Charge label="FOREIGNER DEPOSIT" amount={PASSPORT_DEPOSIT} />
      ) : (
        <Charge label="MONTHLY PAYMENT" amount={line.planPrice}>
          <Text type={{ textSize: 'Reference', textColor: 'grey' }}>*Price shown is exclusive of Service Tax</Text>
        </Charge>
      )}
    </View>
    {Boolean(devicePrice) && (
      <View style={styles.columns}>
        <Charge label="DEVICE PRICE" amount={devicePrice} />
      </View>
    )}
  </>
);

const titleOf = ({ type }: CartLine) =>
  type === 'New Number' || type === 'Change of Plan' ? type : `Switch to zelvo - ${type}`;

interface Props {
  lines: CartLine[];
  chargesOf: (line: CartLine) => LineCharges;
  /** Runs once the customer has confirmed and the line has slid out. Without it no line can be deleted. */
  onDelete?: (line: CartLine) => void;
}

/** What the drawer of a cart holds. */
export function LineSummaries({ lines, chargesOf, onDelete }: Props) {
  const { colors, inks } = useTheme();
  const { width } = useWindowDimensions();
  const [leaving, setLeaving] = useState<CartLine>();
  const progress = useRef(new Animated.Value(0)).current;

  const remove = useEffectEvent((line: CartLine) => {
    onDelete?.(line);
    setLeaving(undefined);
  });
  useEffect(() => {
    if (!leaving) return;
    const sliding = Animated.timing(progress, { toValue: 1, duration: 500, useNativeDriver: hasNativeDriver });
    sliding.start(({ finished }) => finished && remove(leaving));
    return () => progress.setValue(0);
  }, [leaving, progress]);

  const slidingOut = {
    opacity: Animated.subtract(1, progress),
    transform: [{ translateX: Animated.multiply(progress, -width) }],
  };
  // A principal line takes its group along.
  const isLeaving = (line: CartLine) => (leaving?.type === 'Principal' ? isSwitchedIn(line) : line.id === leaving?.id);
  const ask = (line: CartLine) =>
    dialogBoxList(
      line.type === 'Principal' ? 'OSTRA_DELETE_PRINCIPAL_PLAN_CONFIRMATION' : 'OSTRA_DELETE_PLAN_CONFIRMATION',
      () => setLeaving(line),
    );

  return lines.map((line) => (
    <Animated.View
      key={line.id}
      style={[styles.entry, { borderTopColor: colors.horizontalLineColor }, isLeaving(line) && slidingOut]}
    >
      <Row>
        <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{titleOf(line)}</Text>
        {onDelete && (
          <IconButton
            label={`Delete ${line.number ?? titleOf(line)}`}
            glyph="fa:times"
            glyphSize={18}
            color={inks.red}
            disabled={leaving !== undefined}
            onPress={() => ask(line)}
          />
        )}
      </Row>
      <PlanName line={line} />
      <Charges line={line} {...chargesOf(line)} />
    </Animated.View>
  ));
}

const styles = StyleSheet.create({
  entry: { gap: 8, marginHorizontal: 20, paddingVertical: 14, borderTopWidth: 1 },
  columns: { flexDirection: 'row', gap: 12 },
  charge: { flex: 1, gap: 2 },
});
