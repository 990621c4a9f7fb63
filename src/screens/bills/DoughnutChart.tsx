import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useTheme } from '@/components/base/useTheme';

const SIZE = 250;
const CENTRE = SIZE / 2;
const HOLE = 0.8;
const THICKNESS = CENTRE * (1 - HOLE);
const RADIUS = CENTRE - THICKNESS / 2;
const ROUND = 2 * Math.PI * RADIUS;

const ring = { cx: CENTRE, cy: CENTRE, r: RADIUS, strokeWidth: THICKNESS, fill: 'none' };

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

interface Props {
  graphicData: number[];
  graphicColor: string[];
  /** Stands in the hole. */
  children: ReactNode;
}

/** A ring of slices, clockwise from the top. A rebate has none; without any the ring is grey. */
export function DoughnutChart({ graphicData, graphicColor, children }: Props) {
  const { colors } = useTheme();
  const shares = graphicData.map((share) => Math.max(0, Number(share) || 0));
  const lengths = shares.map((share) => (ROUND * share) / (sum(shares) || 1));
  return (
    <View style={styles.chart}>
      <View aria-hidden style={styles.ring}>
        <Svg width={SIZE} height={SIZE}>
          <Circle {...ring} stroke={colors.backgroundColor3} />
          {lengths.map(
            (length, index) =>
              length > 0 && (
                <Circle
                  // biome-ignore lint/suspicious/noArrayIndexKey: a slice is known only by its place.
                  key={index}
                  {...ring}
                  stroke={graphicColor[index]}
                  strokeDasharray={[length, ROUND]}
                  strokeDashoffset={-sum(lengths.slice(0, index))}
                />
              ),
          )}
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { width: SIZE, height: SIZE, alignSelf: 'center', alignItems: 'center', justifyContent: 'center', gap: 6 },
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
