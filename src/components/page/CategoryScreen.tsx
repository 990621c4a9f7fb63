import { StyleSheet, View } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { goBack } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';

interface Props<Row> {
  rows: readonly Row[];
  nameOf: (row: Row) => string;
  /** The place of the marked row. */
  chosen?: number;
  /** Stands before every name. */
  glyph?: GlyphName;
  /** A press on the dot of a row. */
  onChoose: (row: Row, index: number) => void;
  /** A press beside the dot. Without it only the dots react. */
  onRowPress?: (row: Row, index: number) => void;
  /** The screen closes after it. */
  onApply: () => void;
}

/** A whole screen on which one category of a list is chosen. */
export function CategoryScreen<Row>({ rows, nameOf, chosen, glyph, onChoose, onRowPress, onApply }: Props<Row>) {
  const { colors, rule } = useTheme();
  // A filter is no loss.
  useWayOut(undefined);
  const apply = () => {
    onApply();
    goBack();
  };
  return (
    <Container>
      <Header isSolid isBorderless caption="Category" isClose />
      <PageBody gap={8}>
        <ContentTitle text="Category" />
        <View role="radiogroup">
          {rows.map((row, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: rows are chosen by their places
            <View key={index} style={[styles.row, index < rows.length - 1 && rule]}>
              {/* For keyboards and screen readers the dot is the control. */}
              <Touchable
                role="none"
                accessible={false}
                tabIndex={-1}
                pressedOpacity={onRowPress ? undefined : 1}
                onPress={() => onRowPress?.(row, index)}
                style={[styles.row, styles.name]}
              >
                {glyph && <Glyph name={glyph} size={22} color={colors.imageIconColor} />}
                <Text type={{ textSize: 'SubHeadline' }} style={{ flexShrink: 1 }}>
                  {nameOf(row)}
                </Text>
              </Touchable>
              <RadioButton dot label={nameOf(row)} isSelected={index === chosen} onPress={() => onChoose(row, index)} />
            </View>
          ))}
        </View>
      </PageBody>
      <BottomActionButton content="APPLY" onPress={apply} />
    </Container>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  name: { flex: 1, minHeight: 56 },
});
