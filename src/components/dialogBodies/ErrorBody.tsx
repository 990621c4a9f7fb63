import { Line } from '@/components/dialogBodies/Line';
import { RichText } from '@/components/inlineText';
import type { TableBody } from '@/store/dialogBody';

/** A failure and the line by which support finds it. */
export const ErrorBody = ({ customBody, customBody2 }: TableBody) => (
  <>
    <Line>
      <RichText>{customBody}</RichText>
    </Line>
    <Line type={{ textColor: 'grey' }}>{customBody2}</Line>
  </>
);
