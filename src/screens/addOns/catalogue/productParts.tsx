import { View } from 'react-native';
import { Picture } from '@/components/base/pictures/Picture';
import { Section, type SectionProps } from '@/components/base/Section';
import { ContentTitle, Intro, SeparatorLine, SubTitleSeparator } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { DocumentRows } from '@/components/lists/DocumentRows';
import { SupportWrapper } from '@/components/offers/SupportWrapper';
import type { DocumentRow } from '@/config/addOns/addonCategories';
import { listOf } from '@/services/answers';
import { asText } from '@/utils/text';

// What the page of a device on offer and that of a subscribed one have in common.

export const DEVICE_GLYPH = 'ionic:hardware-chip-outline';

interface TitleProps {
  image?: string;
  title: string;
  /** A subscribed device has none. */
  price?: string;
  description: string;
}

export const ProductTitle = ({ image, title, price, description }: TitleProps) => (
  <View>
    <Picture address={image} glyph={DEVICE_GLYPH} glyphSize={64} style={{ aspectRatio: 4 / 3 }} />
    <View style={{ gap: 6, padding: 20 }}>
      <ContentTitle text={asText(title)} />
      {price && (
        <Text isBold type={{ textSize: 'SubHeadline', textColor: 'userTypeColor' }}>
          {price}
        </Text>
      )}
      <Intro>{asText(description)}</Intro>
    </View>
  </View>
);

/** The first of a page has nothing to be parted from. */
export const ProductSection = ({ isFirst, ...section }: SectionProps & { isFirst?: boolean }) => (
  <>
    {!isFirst && <SeparatorLine />}
    <Section {...section} style={{ padding: 20 }} />
  </>
);

export const ProductDescription = ({ title, deviceDetail }: { title: string; deviceDetail?: string[] }) => (
  <ProductSection title="Product Details">
    <Text type={{ textSize: 'Description' }}>{asText(title)}</Text>
    {listOf(deviceDetail).map((text, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat, and the list never changes.
      <Text key={index} type={{ textSize: 'Description', textColor: 'grey' }}>{`•  ${asText(text)}`}</Text>
    ))}
  </ProductSection>
);

interface SupportProps<Field extends string> {
  rows: DocumentRow<Field>[];
  addresses: Partial<Record<Field, string>>;
}

/** A document without an address gets no row. */
export function Support<Field extends string>({ rows, addresses }: SupportProps<Field>) {
  const lines = rows.flatMap(({ field, isLink, ...row }) => {
    const address = addresses[field];
    return address ? [{ ...row, ...(isLink ? { link: address } : { path: address }) }] : [];
  });
  return (
    <>
      <SeparatorLine />
      <SubTitleSeparator header="Support" />
      <SupportWrapper>
        <DocumentRows rows={lines} />
      </SupportWrapper>
    </>
  );
}
