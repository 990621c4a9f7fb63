import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/base/pictures/Glyph';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { Touchable } from '@/components/buttons/Touchable';
import { Field } from '@/components/forms/Field';
import { Sheet } from '@/components/overlays/Sheet';
import { appMetrics } from '@/platform/appMetrics';

export interface Choice<Value> {
  label: string;
  value: Value;
}

interface Props<Value> {
  data: readonly Choice<Value>[];
  /** The first choice of the list, shown while nothing is chosen. Without it the first of the data is. */
  placeholder?: Choice<Value>;
  selectedValue?: Value;
  /** The index is that in the data; the placeholder has -1. */
  onValueChange: (value: Value, index: number) => void;
  disabled?: boolean;
  /** What is chosen here, for the head of the list and for screen readers. */
  'aria-label'?: string;
}

/** Draws a field around what stands in it. */
export type DrawField = (value: ReactNode, isChosen: boolean) => ReactNode;

interface SelectProps {
  name?: string;
  /** The head of the sheet, where it is not the name. */
  title?: string;
  /** What stands in the field. */
  text?: string;
  isChosen: boolean;
  disabled?: boolean;
  field: DrawField;
  /** Draws what the sheet holds. */
  children: (close: () => void) => ReactNode;
}

/** A field that opens a sheet to choose in. */
export function Select({ name, title = name, text, isChosen, disabled, field, children }: SelectProps) {
  const { iconColor, inks, colors } = useTheme();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Touchable
        // iOS knows no such role, and would not say that it can be pressed.
        role={appMetrics.isIos ? 'button' : 'combobox'}
        aria-label={name}
        // Browsers read what stands in it.
        accessibilityValue={{ text }}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={() => setOpen(true)}
      >
        {field(
          <View style={styles.value}>
            <Text
              numberOfLines={1}
              style={[
                styles.text,
                !isChosen && { fontFamily: 'Lato-Regular' },
                { color: isChosen && !disabled ? colors.color5 : inks.grey },
              ]}
            >
              {text}
            </Text>
            <Glyph name="feather:chevron-down" size={18} color={disabled ? inks.grey : iconColor} />
          </View>,
          isChosen,
        )}
      </Touchable>
      {isOpen && (
        <Sheet title={title} onClose={close}>
          {children(close)}
        </Sheet>
      )}
    </>
  );
}

/** A choice counts as soon as it is pressed. */
function Picker<Value>({
  data,
  placeholder,
  selectedValue,
  onValueChange,
  disabled,
  'aria-label': name = placeholder?.label,
  field,
}: Props<Value> & Pick<SelectProps, 'field'>) {
  const choices = placeholder ? [placeholder, ...data] : data;
  const chosen = choices.find(({ value }) => value === selectedValue) ?? choices[0];
  return (
    <Select
      name={name}
      text={chosen?.label}
      isChosen={chosen !== undefined && chosen !== placeholder}
      disabled={disabled}
      field={field}
    >
      {(close) => (
        <Choices
          name={name}
          choices={choices}
          chosen={chosen}
          onChoose={(choice) => {
            close();
            onValueChange(choice.value, data.indexOf(choice));
          }}
        />
      )}
    </Select>
  );
}

interface ChoicesProps<Value> {
  name?: string;
  choices: readonly Choice<Value>[];
  chosen?: Choice<Value>;
  onChoose: (choice: Choice<Value>) => void;
}

/** The list opens where the present choice stands. */
export function Choices<Value>({ name, choices, chosen, onChoose }: ChoicesProps<Value>) {
  const { ink, colors } = useTheme();
  const list = useRef<ScrollView>(null);
  return (
    <ScrollView ref={list} role="radiogroup" aria-label={name}>
      {choices.map((choice) => {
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
            style={[styles.choice, { borderTopColor: colors.horizontalLineColor2 }]}
          >
            <Text numberOfLines={5} style={[styles.text, { color: isChosen ? ink : colors.color5 }]}>
              {choice.label}
            </Text>
            {isChosen && <Glyph name="feather:check" size={18} color={ink} />}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/** Ends a sheet whose choice counts only with "Done". */
export const CancelOrDone = ({ onCancel, onDone }: { onCancel: () => void; onDone: () => void }) => (
  <Row style={{ paddingHorizontal: 12, paddingTop: 8 }}>
    <TextLink onPress={onCancel}>Cancel</TextLink>
    <TextLink onPress={onDone}>Done</TextLink>
  </Row>
);

const RULE = '#C4C4C4';

/** Draws the field of a `Select` on a rule. */
export const onRule =
  (label?: string): DrawField =>
  (value, isChosen) => (
    <Field label={label} hasValue={isChosen} ruleColor={RULE}>
      <View style={styles.underLabel}>{value}</View>
    </Field>
  );

/** A choice from a list, on a rule. Its label stands above it like that of a text box. */
export const PickerComponent = <Value,>({
  labelText,
  'aria-label': name = labelText,
  ...rest
}: Props<Value> & { labelText?: string }) => <Picker {...rest} aria-label={name} field={onRule(labelText)} />;

/** Draws the field of a `Select` in a frame. */
export const inFrame: DrawField = (value) => <View style={styles.frame}>{value}</View>;

/** A choice in a frame. */
export function PickerRectangle<Value>({ isWrong, ...props }: Props<Value> & { isWrong?: boolean }) {
  const { colors, inks } = useTheme();
  const ground = props.disabled && { backgroundColor: colors.color8 };
  const border = isWrong && { borderColor: inks.red };
  return <Picker {...props} field={(value) => <View style={[styles.frame, ground, border]}>{value}</View>} />;
}

const styles = StyleSheet.create({
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, fontFamily: 'Lato-Bold', fontSize: 14 },
  underLabel: { flex: 1, alignSelf: 'stretch', paddingTop: 14 },
  frame: { height: 40, paddingHorizontal: 12, borderWidth: 1, borderColor: RULE, borderRadius: 5 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 50,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
  },
});
