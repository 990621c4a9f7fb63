import { Paragraph } from '@/components/dialogBodies/Paragraph';
import { RichText } from '@/components/inlineText';
import type { TableBody } from '@/store/dialogBody';

/** A failure and the line by which support finds it. */
export const ErrorBody = ({ customBody, customBody2 }: TableBody) => (
  <>
    <Paragraph>
      <RichText>{customBody}</RichText>
    </Paragraph>
    <Paragraph type={{ textColor: 'grey' }}>{customBody2}</Paragraph>
  </>
);
