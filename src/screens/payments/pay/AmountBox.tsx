import { type ComponentRef, useRef, useState } from 'react';
import { type TextInput as PlainInput, Pressable, StyleSheet, View } from 'react-native';

import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { FormField } from '@/components/forms/FormField';
import { TextInput } from '@/components/forms/TextInput';

interface Props {
  /** Stands above the box. */
  label?: string;
  /** What a screen reader calls the box. */
  name?: string;
  value: string;
  onChange: (text: string) => void;
  error?: string | false;
}

/** The field for an amount of money. */
export function AmountBox({ label, name = label, value, onChange, error }: Props) {
  const { accent, colors, inks } = useTheme();
  const input = useRef<ComponentRef<typeof PlainInput>>(null);
  const [isFocused, setIsFocused] = useState(false);
  const borderColor = error ? inks.red : isFocused ? accent : colors.color7;
  return (
    <Row>
      <FormField label={label} error={error}>
        {/* A press anywhere on it is meant for the amount, and not for a card around it. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => input.current?.focus()}
          style={[styles.box, { borderColor }]}
        >
          <View style={styles.currency}>
            <Text isBold type={{ textSize: 'Description', textColor: 'white' }}>
              RM
            </Text>
          </View>
          <TextInput
            ref={input}
            aria-label={name}
            placeholder="0.00"
            keyboardType="numeric"
            returnKeyType="done"
            value={value}
            onChangeText={onChange}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            style={styles.input}
          />
        </Pressable>
      </FormField>
    </Row>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', minHeight: 42, borderWidth: 1, borderRadius: 5, overflow: 'hidden' },
  currency: { justifyContent: 'center', paddingHorizontal: 14, backgroundColor: 'black' },
  input: { flex: 1, minWidth: 0, paddingHorizontal: 12, paddingVertical: 8, fontSize: 16 },
});
