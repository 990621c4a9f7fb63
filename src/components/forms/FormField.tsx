import type { ReactNode } from 'react';
import { type TextProps, View } from 'react-native';
import { commonStyles } from '@/components/base/commonStyles';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';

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
      <FieldLabel>
        {label}
        {isRequired && <Text type={{ textSize: 'Reference', textColor: 'red' }}> *</Text>}
      </FieldLabel>
    )}
    {children}
    {error && <FieldError>{error}</FieldError>}
  </View>
);

/** A line of a form, for one field or two. */
export const FieldRow = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', gap: 14 }}>{children}</View>
);

/** Names a field of any kind. Screen readers hear the name from the field itself. */
export function FieldLabel({ style, ...text }: TextProps) {
  const { inks } = useTheme();
  return <Text aria-hidden {...text} style={[commonStyles.textInputLabel, { color: inks.grey }, style]} />;
}

/** What is wrong with a field, under it. */
export const FieldError = (text: TextProps) => <Text role="alert" {...text} type={{ textColor: 'red' }} />;
