import type { ReactNode } from 'react';

import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useReflow } from '@/components/base/useReflow';
import { useTheme } from '@/components/base/useTheme';
import { View } from '@/components/base/View';
import { Touchable } from '@/components/buttons/Touchable';

// What parts the sections of a page, and names them.

interface TitleProps {
  name: string;
  /** Sets the title off as a band of its own. */
  color?: { bgColor?: string; fontColor: string };
}

export const TitleSection = ({ name, color }: TitleProps) => (
  <View
    type="Layout"
    style={[
      { paddingHorizontal: 20, paddingVertical: 15 },
      color?.bgColor !== undefined && { backgroundColor: color.bgColor },
    ]}
  >
    <Text role="heading" isBold type={{ textSize: 'Header' }} style={color && { color: color.fontColor }}>
      {name}
    </Text>
  </View>
);

/** What a page says before its sections. */
export function Intro({ isCentred, children }: { isCentred?: boolean; children: ReactNode }) {
  const reflow = useReflow();
  return (
    <Text
      type={{ textSize: 'Description', textColor: 'grey' }}
      style={[{ lineHeight: 20 }, isCentred && { textAlign: 'center' }]}
    >
      {typeof children === 'string' ? reflow(children) : children}
    </Text>
  );
}

interface ContentTitleProps {
  text: string;
  description?: ReactNode;
  /** Under a picture. */
  isCentred?: boolean;
}

/** Begins a page: what it is, and what there is to know of it. */
export const ContentTitle = ({ text, description, isCentred }: ContentTitleProps) => (
  <View style={{ gap: 4 }}>
    <Text
      role="heading"
      isBold
      type={{ textSize: 'Headline', textColor: 'darkGrey' }}
      style={isCentred && { textAlign: 'center' }}
    >
      {text}
    </Text>
    {description && <Intro isCentred={isCentred}>{description}</Intro>}
  </View>
);

/** A `SectionHeading` with margins of its own. In a `PageBody`, which has them already, it `isFlush`. */
export const SubTitleSeparator = ({ header, isFlush }: { header: string; isFlush?: boolean }) => (
  <SectionHeading style={!isFlush && { marginTop: 20, marginHorizontal: 20 }}>{header}</SectionHeading>
);

interface NormalSeparatorProps {
  header: string;
  subHeader?: string;
  /** With it, customers can change what the section shows. */
  onEdit?: () => void;
}

export const NormalSeparator = ({ header, subHeader, onEdit }: NormalSeparatorProps) => (
  <View style={{ gap: 4, marginTop: 20, marginBottom: 10, marginHorizontal: 15 }}>
    <Row>
      <SectionHeading style={{ flexShrink: 1 }}>{header}</SectionHeading>
      {onEdit && (
        <Touchable aria-label={`Edit ${header}`} hitSlop={14} onPress={onEdit}>
          <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
            Edit
          </Text>
        </Touchable>
      )}
    </Row>
    {subHeader && <Text type={{ textSize: 'Description', textColor: 'grey' }}>{subHeader}</Text>}
  </View>
);

export function SeparatorLine() {
  const { colors } = useTheme();
  return <View style={{ height: 5, backgroundColor: colors.backgroundColor3 }} />;
}
