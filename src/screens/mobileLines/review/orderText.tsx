import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Rule } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { ExpandNCollapse } from '@/components/lists/ExpandNCollapse';

// What the blocks of an order's review and confirmation are written in.

interface Props {
  children: ReactNode;
}

/** A part of the page, under a line. */
export const Block = ({ children }: Props) => (
  <>
    <Rule />
    <View style={{ gap: 12 }}>{children}</View>
  </>
);

/** A part that opens under its title. The room for the thumb around that title lies in the page's gaps. */
export const FoldedBlock = ({ title, children }: Props & { title: string }) => (
  <>
    <Rule />
    <View style={{ marginVertical: -12 }}>
      <ExpandNCollapse title={title} textSize="SubHeadline">
        <View style={{ gap: 12, paddingBottom: 12 }}>{children}</View>
      </ExpandNCollapse>
    </View>
  </>
);

export const Words = ({ children, isBold }: Props & { isBold?: boolean }) => (
  <Text isBold={isBold} type={{ textSize: 'Description' }} style={{ flexShrink: 1, lineHeight: 20 }}>
    {children}
  </Text>
);

export const TaxNote = () => (
  <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>*Price shown is exclusive of Service Tax</Text>
);
