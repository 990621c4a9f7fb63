import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextInput } from '@/components/forms/TextInput';

interface Props {
  /** The part of the code that the app knows. */
  prefix: string;
  value: string;
  onChange: (value: string) => void;
}

/** Takes the rest of a one-time code. */
export function CodeField({ prefix, value, onChange }: Props) {
  const { accent, iconColor } = useTheme();
  return (
    <View style={[styles.entry, { borderBottomColor: accent }]}>
      <Glyph name="fa:lock" size={22} color={iconColor} />
      <Text isBold type={{ textSize: 'BigHeadline' }}>
        {prefix}
      </Text>
      <TextInput
        autoFocus
        aria-label="Code"
        placeholder="eg: 0000"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        value={value}
        onChangeText={onChange}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginVertical: 12,
    paddingBottom: 6,
    borderBottomWidth: 2,
  },
  input: { flex: 1, minWidth: 0, height: 44, padding: 0, fontSize: 23, letterSpacing: 4 },
});
