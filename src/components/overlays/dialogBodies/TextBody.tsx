import { View } from 'react-native';
import { RichText } from '@/components/base/inlineText';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import type { TableBody } from '@/store/ui/dialogBody';

/** One or two paragraphs: the body of most dialogs. */
export function TextBody({ customBody, customBody2, secondLineStyle }: TableBody) {
  const isNote = secondLineStyle === 'grey';
  return (
    <View style={{ paddingHorizontal: 23 }}>
      <Paragraph style={{ marginBottom: 10 }}>
        <RichText>{customBody}</RichText>
      </Paragraph>
      {Boolean(customBody2) && (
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
