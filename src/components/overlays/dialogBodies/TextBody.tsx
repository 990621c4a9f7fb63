import { RichText } from '@/components/base/inlineText';
import { joined } from '@/components/base/useReflow';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import type { TableBody } from '@/store/ui/dialogBody';

/** One or two paragraphs: the body of most dialogs. */
export function TextBody({ customBody, customBody2, secondLineStyle }: TableBody) {
  const isNote = secondLineStyle === 'grey';
  return (
    <>
      <Paragraph>
        <RichText>{typeof customBody === 'string' ? joined(customBody) : customBody}</RichText>
      </Paragraph>
      {Boolean(customBody2) && (
        <Paragraph
          selectable
          isBold={secondLineStyle === 'bold'}
          type={{ textColor: isNote ? 'grey' : undefined }}
          style={isNote && { fontSize: 10, lineHeight: 16 }}
        >
          {customBody2}
        </Paragraph>
      )}
    </>
  );
}
