import { View } from 'react-native';

import { Line } from '@/components/dialogBodies/Line';
import { RichText } from '@/components/inlineText';
import type { TableBody } from '@/store/dialogBody';

/** One or two paragraphs: the body of most dialogs. */
export function TextBody({ customBody, customBody2, secondLineStyle }: TableBody) {
  const isNote = secondLineStyle === 'grey';
  return (
    <View style={{ paddingHorizontal: 23 }}>
      <Line style={{ marginBottom: 10 }}>
        <RichText>{customBody}</RichText>
      </Line>
      {customBody2 && (
        <Line
          selectable
          isBold={secondLineStyle === 'bold'}
          isGrey={isNote}
          style={isNote ? { fontSize: 10, lineHeight: 16, marginBottom: 15 } : { marginBottom: 10 }}
        >
          {customBody2}
        </Line>
      )}
    </View>
  );
}
