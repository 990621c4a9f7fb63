import type { ComponentProps } from 'react';

import { Text } from '@/components/base/Text';

/** A centred line or paragraph of a dialog. */
export const Paragraph = ({ type, style, ...rest }: ComponentProps<typeof Text>) => (
  <Text
    {...rest}
    type={{ textSize: 'Description2', ...type }}
    style={[{ lineHeight: 20, textAlign: 'center' }, style]}
  />
);
