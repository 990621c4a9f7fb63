import { View } from 'react-native';

import { Paragraph } from '@/components/dialogBodies/Paragraph';
import { RichText } from '@/components/inlineText';
import type { TableBody } from '@/store/dialogBody';

/** One or two paragraphs: the body of most dialogs. */
export function TextBody({ customBody, customBody2, secondLineStyle }: TableBody) {
  const isNote = secondLineStyle === 'grey';
  return (
    <View style={{ paddingHorizontal: 23 }}>
      <Paragraph style={{ marginBottom: 10 }}>
        <RichText>{customBody}</RichText>
      </Paragraph>
      {customBody2 && (
        <Paragraph
          selectable
          isBold={secondLineStyle === 'bold'}
          type={{ textColor: isNote ? 'grey' : undefined }}
          style={isNote ? { fontSize: 10, lineHeight: 16, marginBottom: 15 } : { marginBottom: 10 }}
        >
          {customBody2}
        </Paragraph>
      )}
    </View>
  );
}
