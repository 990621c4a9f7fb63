import { Text, type TextColor } from '@/components/base/Text';

interface Props {
  color?: TextColor;
  isItalic?: boolean;
  children: string;
}

/** The small print of an order. */
export const Note = ({ color = 'grey', isItalic, children }: Props) => (
  <Text
    isItalic={isItalic}
    type={{ textSize: 'SmallDescription', textColor: color }}
    style={{ flexShrink: 1, lineHeight: 17 }}
  >
    {children}
  </Text>
);
