import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

const textKeys = [
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'letterSpacing',
  'lineHeight',
  'textAlign',
];

export type ButtonStyle = StyleProp<ViewStyle & TextStyle>;

/** A button's box: it grows with a label that the system draws larger, over more lines. */
export function growing(...parts: (ViewStyle | false | undefined)[]): ViewStyle {
  const { height, ...box }: ViewStyle = Object.assign({}, ...parts);
  return { minHeight: height, ...box };
}

/** What of a button's style shapes its box, and what its label. */
export function splitStyle(style: ButtonStyle): { box: ViewStyle; label: TextStyle } {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const isText = ([key]: [string, unknown]) => textKeys.includes(key);
  return {
    box: Object.fromEntries(entries.filter((entry) => !isText(entry))),
    label: Object.fromEntries(entries.filter(isText)),
  };
}
