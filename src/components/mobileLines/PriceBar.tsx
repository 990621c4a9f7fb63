import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/components/base/useTheme';
import { PlanButton } from '@/components/lists/planParts';

interface Props {
  /** The price. */
  children: ReactNode;
  button: string;
  onPress: () => void;
  isInactive?: boolean;
}

/** The foot of a page: what something costs, beside the button that takes it. */
export function PriceBar({ children, button, onPress, isInactive }: Props) {
  const { colors } = useTheme();
  return (
    <View style={[styles.bar, { borderTopColor: colors.horizontalLineColor }]}>
      <View style={styles.price}>{children}</View>
      <PlanButton type={isInactive ? 'Disabled' : 'Solid'} disabled={isInactive} onPress={onPress}>
        {button}
      </PlanButton>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 15,
    paddingHorizontal: 20,
    borderTopWidth: 1,
  },
  // However large the system draws the button's text.
  price: { flex: 1, minWidth: '40%', gap: 2 },
});
