import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Spinkit } from '@/components/base/Spinkit';
import { Text, useTextScale } from '@/components/base/Text';
import { useReflow } from '@/components/base/useReflow';
import { TextLink } from '@/components/buttons/TextLink';
import { Touchable } from '@/components/buttons/Touchable';
import { CustomTextBox } from '@/components/forms/CustomTextBox';
import { RadioButton } from '@/components/forms/RadioButton';
import { CommonPage } from '@/components/page/states/CommonPage';
import { digitsOf } from '@/utils/formatters';

/** The kinds of numbers that customers can choose from. */
export const NUMBER_CATEGORIES = 'Titanium, Platinum, Golden, Diamond';

export interface FreeNumber {
  number: string;
  skuCode: string | null;
}

interface ResultProps {
  isLoading: boolean;
  hasError: boolean;
  /** How many numbers match, on all pages. Nothing before the first answer. */
  total?: number;
  /** An entry without a number only holds its cell. */
  numbers: { number: string | null; skuCode: string | null }[];
  selected?: string;
  onSelect: (choice: FreeNumber) => void;
}

function Result({ isLoading, hasError, total, numbers, selected, onSelect }: ResultProps) {
  const cell = [styles.cell, { minWidth: NUMBER_WIDTH * useTextScale() }];
  if (isLoading) {
    return (
      <View style={styles.waiting}>
        <Spinkit size={30} />
        <Text isBold type={{ textSize: 'Heading' }}>
          Retrieving Available Number...
        </Text>
      </View>
    );
  }
  if (hasError) return <CommonPage isInset pageType="ostraAvailableNumberError" />;
  if (total !== undefined && total < 1) return <CommonPage isInset pageType="ostraNoNumberFound" />;
  return (
    <View role="radiogroup" aria-label="Available numbers" style={styles.grid}>
      {numbers.map(({ number, skuCode }, place) =>
        number ? (
          <Touchable
            key={number}
            role="radio"
            aria-label={number}
            aria-checked={number === selected}
            onPress={() => {
              Keyboard.dismiss();
              onSelect({ number, skuCode });
            }}
            style={cell}
          >
            <RadioButton size={18} isSelected={number === selected} />
            <Text isBold type={{ textSize: 'Description' }}>
              {number}
            </Text>
          </Touchable>
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: an empty cell has nothing but its place
          <View key={place} style={cell} />
        ),
      )}
    </View>
  );
}

interface Props extends ResultProps {
  /** Both get the digits in the search box. */
  onSearch: (digits: string) => void;
  onRefresh: (digits: string) => void;
  /** Stands above the closing note. */
  children?: ReactNode;
}

/** The search for a new mobile number. */
export function NumberGrid({ onSearch, onRefresh, children, ...result }: Props) {
  const [digits, setDigits] = useState('');
  const reflow = useReflow();
  return (
    <View style={styles.picker}>
      <CustomTextBox
        labelText="FAVOURITE NUMBER"
        placeholder="Search for your favourite number (4 digits)"
        keyboardType="number-pad"
        maxLength={4}
        mandatoryTextBox={false}
        textBoxValue={digits}
        onChangeText={(text) => setDigits(digitsOf(text).slice(0, 4))}
        refresh={() => {
          Keyboard.dismiss();
          onSearch(digits);
        }}
      />
      <Result {...result} />
      <TextLink onPress={() => onRefresh(digits)}>Refresh</TextLink>
      {children}
      <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }} style={styles.note}>
        {reflow(
          "We'll only reserve your number for 1 hour. Kindly proceed\nto complete your order or it might be taken",
        )}
      </Text>
    </View>
  );
}

const CELL_HEIGHT = 42;
/** With its mark, in texts of the usual size. */
const NUMBER_WIDTH = 120;

const styles = StyleSheet.create({
  picker: { gap: 4 },
  // As high as a full page, so that "Refresh" stays under the finger.
  waiting: { height: 5 * CELL_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', minHeight: CELL_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 8 },
  note: { marginTop: 4, textAlign: 'center' },
});
