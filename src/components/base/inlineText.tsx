import { Text, type TextProps } from 'react-native';

import { useTheme } from '@/components/base/useTheme';
import type { RichText as Pieces } from '@/store/ui/dialogBody';

/** Words of a text that stand out. */
export const Bold = ({ style, ...rest }: TextProps) => (
  <Text {...rest} style={[{ fontFamily: 'Roboto-Bold' }, style]} />
);

/** Words of a text that can be pressed. */
export function Link({ isUnderlined, style, ...rest }: TextProps & { isUnderlined?: boolean }) {
  const { ink } = useTheme();
  return (
    <Bold role="link" {...rest} style={[{ color: ink }, isUnderlined && { textDecorationLine: 'underline' }, style]} />
  );
}

/** What a table or a request has to say, with its links; stands inside a text. */
export function RichText({ children = '' }: { children?: Pieces }) {
  if (typeof children === 'string') return children;
  return children.map((piece) =>
    typeof piece === 'string' ? (
      piece
    ) : (
      <Link key={piece.text} onPress={piece.onPress}>
        {piece.text}
      </Link>
    ),
  );
}
