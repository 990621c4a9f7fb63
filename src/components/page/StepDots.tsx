import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';

interface Props {
  count: number;
  /** The first step is 0. */
  position: number;
}

const looks = {
  finished: ['stepStrokeFinishedColor', 'stepIndicatorFinishedColor', 'stepIndicatorLabelColor'],
  current: ['stepStrokeCurrentColor', 'stepIndicatorCurrentColor', 'currentStepLabelColor'],
  unfinished: ['stepStrokeUnFinishedColor', 'stepIndicatorUnFinishedColor', 'stepIndicatorLabelColor'],
} as const;

/** How far an order has come: a dot for each step, joined by a line. */
export function StepDots({ count, position }: Props) {
  const { colors } = useTheme();
  return (
    <View accessible role="img" aria-label={`Step ${position + 1} of ${count}`} style={styles.row}>
      {Array.from({ length: count }, (_, step) => step).map((step) => {
        const [stroke, fill, label] = looks[step < position ? 'finished' : step > position ? 'unfinished' : 'current'];
        const line = step <= position ? colors.separatorFinishedColor : colors.separatorUnFinishedColor;
        return (
          <Fragment key={step}>
            {step > 0 && <View style={[styles.line, { backgroundColor: line }]} />}
            <View style={[styles.dot, { borderColor: colors[stroke], backgroundColor: colors[fill] }]}>
              {step < position ? (
                <Glyph name="fa:check" size={10} color="white" />
              ) : (
                <Text isBold allowFontScaling={false} style={{ color: colors[label] }}>
                  {step + 1}
                </Text>
              )}
            </View>
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: '15%', paddingTop: 18, paddingBottom: 10 },
  line: { flex: 1, height: 2 },
  dot: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 10 },
});
