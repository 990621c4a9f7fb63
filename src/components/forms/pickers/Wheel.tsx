import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { snapsRows } from '@/platform/views/browserStyles';

const ROW = 44;
/** How many rows show on each side of the chosen one. */
const AROUND = 2;

interface Props {
  name: string;
  /** Both ends are on the wheel. */
  from: number;
  to: number;
  value: number;
  onChange: (value: number) => void;
  /** The text of a row, where that is not its number. */
  show?: (value: number) => string;
}

/** Rows to spin or to press: the one in the middle is chosen. Several of them share a row. */
export const Wheel = (props: Props) => <Rows key={`${props.from} ${props.to}`} {...props} />;

// With other ends it begins anew: a list that grows or shrinks while it is scrolled reports places that nobody chose.
function Rows({ name, from, to, value, onChange, show = String }: Props) {
  const { accent } = useTheme();
  const list = useRef<ScrollView>(null);
  const [contentOffset] = useState({ x: 0, y: (value - from) * ROW });
  const rows = Array.from({ length: to - from + 1 }, (_, place) => from + place);

  const turnTo = (row: number) => list.current?.scrollTo({ y: (row - from) * ROW, animated: false });
  const choose = (row = value) => row !== value && onChange(row);

  return (
    <View style={styles.wheel}>
      <View style={[styles.middle, { backgroundColor: `${accent}1f` }]} />
      <ScrollView
        ref={list}
        role="radiogroup"
        aria-label={name}
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        contentOffset={contentOffset}
        // A browser knows no offset to begin with.
        onContentSizeChange={() => turnTo(value)}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => choose(rows[Math.round(nativeEvent.contentOffset.y / ROW)])}
        style={snapsRows.list}
        contentContainerStyle={{ paddingVertical: ROW * AROUND }}
      >
        {rows.map((row) => (
          <Touchable
            key={row}
            role="radio"
            aria-checked={row === value}
            onPress={() => {
              turnTo(row);
              choose(row);
            }}
            style={[styles.row, snapsRows.row]}
          >
            <Text
              isBold={row === value}
              numberOfLines={1}
              type={{ textSize: 'SubHeadline', textColor: row === value ? 'userTypeColor' : 'grey' }}
            >
              {show(row)}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1, height: ROW * (2 * AROUND + 1) },
  middle: { position: 'absolute', top: ROW * AROUND, left: 0, right: 0, height: ROW, borderRadius: 8 },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
});
