import type { ComponentProps } from 'react';

import { Text } from '@/components/Text';
import { useTheme } from '@/components/useTheme';

export const ORANGE = '#FF6600';

/** A centred line or paragraph of a dialog. */
export function Line({ isGrey, type, style, ...rest }: ComponentProps<typeof Text> & { isGrey?: boolean }) {
  const { scheme, colors } = useTheme();
  const grey = scheme === 'light' ? '#777777' : colors.labelColor;
  return (
    <Text
      {...rest}
      type={{ textSize: 'Description2', ...type }}
      style={[{ lineHeight: 20, textAlign: 'center' }, isGrey && { color: grey }, style]}
    />
  );
}
