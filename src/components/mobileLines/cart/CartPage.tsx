import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Row } from '@/components/base/Row';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { PillButton } from '@/components/buttons/PillButton';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { BottomDrawer, useDrawerHeight } from '@/components/overlays/BottomDrawer';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { dense } from '@/platform/appMetrics';
import { useBackKey } from '@/routes/backKey';
import type { RootState } from '@/store/store';

interface BarProps {
  /** In ringgit, as it is to be read. */
  total: string | number;
  buttonText: string;
  disabled?: boolean;
  onPress?: () => void;
}

/** What a cart costs at once, and the way on. */
export function CartBar({ total, ...button }: BarProps) {
  const { iconColor } = useTheme();
  return (
    <Row style={styles.bar}>
      <Glyph name="feather:shopping-bag" size={dense(25, 30)} color={iconColor} />
      <Text isBold type={{ textSize: 'Header' }} testID="cart-total" style={styles.total}>
        RM {total}
      </Text>
      <View style={{ flexShrink: 1 }}>
        <PillButton {...button} />
      </View>
    </Row>
  );
}

interface Props {
  isRunning: (state: RootState) => boolean;
  caption: string;
  onBack: () => void;
  onHome: () => void;
  /** The head of the drawer. */
  bar: ReactNode;
  /** Its body. */
  summary: ReactNode;
  /** The cards of the lines. */
  children: ReactNode;
}

/** The lines of a mobile order, under a drawer with what they cost. */
export function CartPage({ isRunning, caption, onBack, onHome, bar, summary, children }: Props) {
  const shutHeight = useDrawerHeight();
  const paddingBottom = shutHeight + 40;
  useBackKey(onBack);
  return (
    <OrderPage isRunning={isRunning}>
      <Header isSolid caption={caption} onHome={onHome} />
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom }]}>
        <Row style={styles.title}>
          <ContentTitle text="Your Cart" />
        </Row>
        {children}
      </ScrollView>
      <BottomDrawer label="Order summary" head={bar} stops={[shutHeight]}>
        {summary}
      </BottomDrawer>
    </OrderPage>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8, paddingLeft: 20, paddingRight: 15, paddingBottom: 8 },
  total: { flexGrow: 1 },
  list: { gap: 15, padding: 15 },
  title: { padding: 5, paddingBottom: 0 },
});
