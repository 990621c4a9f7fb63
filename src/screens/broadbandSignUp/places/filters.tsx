/*
 * Supplies the controls above a list of premises: a heading whose link opens the filters, a field
 * for the unit, and a labelled picker. None of them keeps state. Values come in as props and
 * changes go out through the handlers, so whoever draws these controls decides what the list then
 * shows.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { FieldRow, FormField } from '@/components/forms/FormField';
import { FramedInput } from '@/components/forms/FramedInput';
import { PickerRectangle } from '@/components/forms/pickers/PickerComponent';

// What both lists of premises are narrowed with.

interface HeadingProps {
  title: string;
  note?: string;
  /**
   * Sets the word and the expanded state of the link. Showing or hiding the fields is left to the
   * caller.
   */
  isShowFilter: boolean;
  /** Without it there is nothing to filter by. */
  onPressFilter?: () => void;
}

export const FilterHeading = ({ title, note, isShowFilter, onPressFilter }: HeadingProps) => (
  <Row style={{ gap: 8 }}>
    <View style={{ flex: 1, gap: 2 }}>
      <SectionHeading>{title}</SectionHeading>
      {note && <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{note}</Text>}
    </View>
    {onPressFilter && (
      <TextLink align="right" aria-expanded={isShowFilter} onPress={onPressFilter}>
        {isShowFilter ? 'Hide' : 'Filter'}
      </TextLink>
    )}
  </Row>
);

export const UnitFilter = (input: { value: string; onChangeText: (unit: string) => void }) => (
  <FieldRow>
    <FormField label="UNIT NO.">
      <FramedInput {...input} aria-label="UNIT NO." placeholder="Enter Unit" autoCorrect={false} />
    </FormField>
  </FieldRow>
);

type PickerProps<Value> = ComponentProps<typeof PickerRectangle<Value>> & { label: string };

/**
 * The comma in <Value,> keeps the parser from reading it as a JSX tag. aria-label follows the
 * spread, so the visible label wins.
 */
export const PickerFilter = <Value,>({ label, ...picker }: PickerProps<Value>) => (
  <FieldRow>
    <FormField label={label}>
      <PickerRectangle {...picker} aria-label={label} />
    </FormField>
  </FieldRow>
);
