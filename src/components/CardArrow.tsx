import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CardView } from '@/components/CardView';
import { ArrowRight } from '@/components/icons';
import { Text } from '@/components/Text';
import { dense } from '@/platform/appMetrics';

interface Props {
  children: ReactNode;
  /** With something to do the card shows an arrow. */
  onPress?: () => void;
  /** Stands in a cell of its own at the left. */
  caption?: string;
  borderColor?: string;
  colorTheme?: string;
  /** The space above the arrow. */
  alertArrowTop?: number;
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A card that leads somewhere. */
export const CardArrow = ({
  children,
  onPress,
  caption,
  borderColor = 'transparent',
  colorTheme,
  alertArrowTop,
  isStill,
  style,
}: Props) => (
  <CardView
    aria-label={caption}
    isStill={isStill}
    onPress={onPress}
    style={[{ flexDirection: 'row', marginHorizontal: 8, marginVertical: 4, borderColor }, style]}
  >
    {caption && (
      <View style={styles.caption}>
        <Text isBold={!onPress} type={{ textColor: 'black' }} style={{ fontSize: dense(12, 14) }}>
          {caption}
        </Text>
      </View>
    )}
    <View style={{ flex: 1 }}>{children}</View>
    {onPress && (
      <ArrowRight
        color={colorTheme}
        style={[
          { marginRight: 10 },
          alertArrowTop === undefined ? { alignSelf: 'center' } : { marginTop: alertArrowTop },
        ]}
      />
    )}
  </CardView>
);

const styles = StyleSheet.create({
  caption: {
    minHeight: 50,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderTopLeftRadius: 9,
    borderBottomLeftRadius: 9,
    backgroundColor: 'lightgrey',
  },
});
