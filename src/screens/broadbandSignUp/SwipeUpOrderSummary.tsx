import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { BottomDrawer } from '@/components/overlays/BottomDrawer';
import { inRinggit, OrderSummaryMin } from '@/screens/broadbandSignUp/OrderSummaryMin';
import { monthlyTotalOf } from '@/store/broadbandSignUp/orderSummary';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { useAppSelector } from '@/store/store';

const stops = [180, 360] as const;

/** Ends what scrolls under the panel, so that all of it can be reached. */
export const SpaceForSummary = () => <View style={{ height: stops[0] - 30 }} />;

/** The last child of a step's `Container`: the monthly total and the way on, over the summary that can be pulled up. */
export function SwipeUpOrderSummary({ onPress }: { onPress: () => void }) {
  const { accent, colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const total = useAppSelector((state) => monthlyTotalOf(homeSignUpOf(state).draftInfo ?? {}));
  const face = (
    // The panel reaches under the system's bar: what is folded in begins below that.
    <Row style={[styles.face, { marginBottom: bottom }]}>
      <View accessible style={styles.total}>
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>Monthly Total</Text>
        <Text isBold type={{ textSize: 'Header' }}>
          {inRinggit(total)}
        </Text>
        <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>Enjoy 30 Days worry-free FREE TRIAL</Text>
      </View>
      <BottomGradientButton title="NEXT" onPress={onPress} style={styles.next} />
    </Row>
  );
  return (
    <BottomDrawer label="Order summary" head={face} stops={stops} markColor={accent}>
      <View style={{ backgroundColor: colors.backgroundColor2 }}>
        <OrderSummaryMin />
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  face: { gap: 8, minHeight: 156, paddingLeft: 20, paddingBottom: 14 },
  next: { paddingRight: 15 },
  total: { flex: 1, gap: 3 },
});
