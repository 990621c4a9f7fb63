/*
 * Renders a mix of plain strings and links as one running text, so that links wrap with the words
 * around them. The links are nested in the outer Text, whose props come from the caller.
 */
import type { ComponentProps } from 'react';
import { Text as PlainText } from 'react-native';

import { Text } from '@/components/Text';
import { useTheme } from '@/components/useTheme';
import type { RichText as Pieces } from '@/store/dialogBody';

type Props = Omit<ComponentProps<typeof Text>, 'children'> & { children: Pieces };

/** A text in which some words are links. */
export function RichText({ children, ...rest }: Props) {
  const { strong } = useTheme();
  // A lone string becomes a list of one, so both forms take the same path below.
  const pieces = typeof children === 'string' ? [children] : children;
  return (
    <Text {...rest}>
      {pieces.map((piece) =>
        typeof piece === 'string' ? (
          piece
        ) : (
          <PlainText
            key={piece.text}
            role="link"
            onPress={piece.onPress}
            style={{ color: strong, fontFamily: 'Roboto-Bold' }}
          >
            {piece.text}
          </PlainText>
        ),
      )}
    </Text>
  );
}
