import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/base/Text';

export interface FieldName {
  /** Stands above the field. */
  label?: string;
  /** Marks the label by an asterisk. */
  isRequired?: boolean;
}

interface Props extends FieldName {
  /** What is wrong. */
  error?: string | false;
  children: ReactNode;
}

/** A framed field of a form under its name. Two of them share a row. */
export const FormField = ({ label, isRequired, error, children }: Props) => (
  <View style={{ flex: 1, gap: 6 }}>
    {label && (
      <Text aria-hidden isBold type={{ textSize: 'Reference', textColor: 'grey' }}>
        {label}
        {isRequired && <Text type={{ textSize: 'Reference', textColor: 'red' }}> *</Text>}
      </Text>
    )}
    {children}
    {error && <FieldError>{error}</FieldError>}
  </View>
);

/** A line of a form, for one field or two. */
export const FieldRow = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', gap: 14 }}>{children}</View>
);

export const FieldError = ({ children }: { children: string }) => (
  <Text role="alert" type={{ textColor: 'red' }}>
    {children}
  </Text>
);
