import { RichText } from '@/components/base/inlineText';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import type { TableBody } from '@/store/ui/dialogBody';

/** A failure and the line by which support finds it. */
export const ErrorBody = ({ customBody, customBody2 }: TableBody) => (
  <>
    <Paragraph>
      <RichText>{customBody}</RichText>
    </Paragraph>
    <Paragraph type={{ textColor: 'grey' }}>{customBody2}</Paragraph>
  </>
);
