/*
 * Lets one value be chosen from a list that opens in a sheet. The two exported pickers differ only
 * in the frame and colours they hand to Select, which finds the present choice, keeps the sheet
 * open or shut and reports what is pressed. The chosen value belongs to the parent: Select stores
 * none, so a press shows in the field only after the parent passes the new selectedValue.
 */
import { useRef, useState } from 'react';
import { ScrollView, type TextStyle, type ViewStyle } from 'react-native';

import { Glyph } from '@/components/Glyph';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';
import { appMetrics } from '@/platform/appMetrics';

export interface Choice<Value> {
  /**
   * Also the key of its row, so labels within one list have to differ.
   */
  label: string;
  value: Value;
  /**
   * Goes before the picker's text colour; in the open list the chosen row takes the accent
   * instead.
   */
  color?: string;
}

interface Props<Value> {
  data: readonly Choice<Value>[];
  /** The first choice of the list, shown while nothing is chosen. Without it the first of the data is. */
  placeholder?: Choice<Value>;
  /**
   * Compared by ===, so an object has to be the very one that the data holds.
   */
  selectedValue?: Value;
  /** The index is that in the data; the placeholder has -1. */
  onValueChange: (value: Value, index: number) => void;
  disabled?: boolean;
  /** What is chosen here, for the head of the list and for screen readers. */
  'aria-label'?: string;
}

interface Look {
  box: ViewStyle;
  textColor: string;
  iconColor: string;
}

/**
 * The shared body of both pickers; name falls back to the label of the placeholder, and serves as
 * the title of the sheet too.
 */
function Select<Value>({
  data,
  placeholder,
  selectedValue,
  onValueChange,
  disabled,
  'aria-label': name = placeholder?.label,
  box,
  textColor,
  iconColor,
}: Props<Value> & Look) {
  const [isOpen, setOpen] = useState(false);
  // The placeholder can be chosen like the rest, and moves the data down by one: with data [A, B],
  // B is third here but is still reported with index 1.
  const choices = placeholder ? [placeholder, ...data] : data;
  // A value that no choice has falls back to the first one; with no placeholder and no data,
  // nothing is chosen and the field has no text.
  const chosen = choices.find(({ value }) => value === selectedValue) ?? choices[0];

  return (
    <>
      <Touchable
        role="combobox"
        aria-label={name}
        aria-valuetext={chosen?.label}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={() => setOpen(true)}
        style={[{ flexDirection: 'row', alignItems: 'center', gap: 8 }, box]}
      >
        <Text numberOfLines={1} style={[valueText, { color: chosen?.color ?? textColor }]}>
          {chosen?.label}
        </Text>
        <Glyph name="feather:chevron-down" size={18} color={iconColor} />
      </Touchable>
      {isOpen && (
        <Sheet title={name} onClose={() => setOpen(false)}>
          <Choices
            choices={choices}
            chosen={chosen}
            onChoose={(choice) => {
              setOpen(false);
              // Looks for the object itself, so the placeholder, which isn't in the data, gives
              // -1. Pressing the present choice again is reported as well.
              onValueChange(choice.value, data.indexOf(choice));
            }}
          />
        </Sheet>
      )}
    </>
  );
}

interface ChoicesProps<Value> {
  choices: readonly Choice<Value>[];
  chosen?: Choice<Value>;
  onChoose: (choice: Choice<Value>) => void;
}

/** The list opens where the present choice stands. */
function Choices<Value>({ choices, chosen, onChoose }: ChoicesProps<Value>) {
  const { accent, colors } = useTheme();
  // Lets the chosen row scroll the list once its own place is known from layout. A row 50 high at
  // 300 scrolls to 300 - 2 * 50 = 200, which leaves two rows in view above it.
  const list = useRef<ScrollView>(null);
  return (
    <ScrollView ref={list} role="radiogroup">
      {choices.map((choice) => {
        // Compares objects, not values, so that if two choices share a value only the one that
        // Select found is ticked.
        const isChosen = choice === chosen;
        return (
          <Touchable
            key={choice.label}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(choice)}
            onLayout={({ nativeEvent: { layout } }) =>
              isChosen && list.current?.scrollTo({ y: layout.y - 2 * layout.height, animated: false })
            }
            style={[row, { borderTopColor: colors.horizontalLineColor2 }]}
          >
            <Text numberOfLines={5} style={[valueText, { color: isChosen ? accent : (choice.color ?? colors.color5) }]}>
              {choice.label}
            </Text>
            {isChosen && <Glyph name="feather:check" size={18} color={accent} />}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Shared by the field and the rows of the list; flex makes the text take the free width, which
 * pushes the glyph to the right end.
 */
const valueText: TextStyle = { flex: 1, fontFamily: 'Lato-Bold', fontSize: 14 };
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  minHeight: 50,
  paddingHorizontal: 20,
  paddingVertical: 12,
  borderTopWidth: 1,
};

interface UnderlinedProps<Value> extends Props<Value> {
  textColor?: string;
  borderBottomColor?: string;
  iconColor?: string;
}

/** A choice from a list, on a rule. */
export function PickerComponent<Value>({
  textColor,
  borderBottomColor = '#c4c4c4',
  iconColor,
  ...rest
}: UnderlinedProps<Value>) {
  // The accent colours the arrow unless the caller names another colour.
  const { accent, colors } = useTheme();
  return (
    <Select
      {...rest}
      box={{ height: appMetrics.isIos ? 30 : 40, borderBottomWidth: 1, borderBottomColor }}
      textColor={textColor ?? colors.color5}
      iconColor={iconColor ?? accent}
    />
  );
}

/** The same in a frame. */
export function PickerRectangle<Value>(props: Props<Value>) {
  // Being disabled fills the frame and takes the accent off the arrow; Select itself only stops
  // the press.
  const { accent, colors } = useTheme();
  return (
    <Select
      {...props}
      box={{
        height: 40,
        paddingHorizontal: 12,
        borderWidth: 1,
        borderColor: '#c4c4c4',
        borderRadius: 5,
        backgroundColor: props.disabled ? colors.color8 : 'transparent',
      }}
      textColor={colors.color2}
      iconColor={props.disabled ? colors.color2 : accent}
    />
  );
}
