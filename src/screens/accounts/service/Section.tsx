import type { ReactNode } from 'react';
import { View } from 'react-native';

import { RightArrow } from '@/components/base/pictures/icons';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { CardView } from '@/components/lists/CardView';
import { TouchableListItem } from '@/components/lists/TouchableListItem';

/** A card with its title. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <CardView style={{ gap: 16, padding: 16 }}>
    <SectionHeading>{title}</SectionHeading>
    {children}
  </CardView>
);

/** The rows of a card, each of which leads on. */
export const SectionRows = ({ rows }: { rows: { caption: string; onPress: () => void }[] }) => (
  <View>
    {rows.map(({ caption, onPress }, index) => (
      <TouchableListItem key={caption} isRow lineWidth={index === rows.length - 1 ? 0 : undefined} onPress={onPress}>
        <Text type={{ textSize: 'Description' }} style={{ flex: 1 }}>
          {caption}
        </Text>
        <RightArrow isEnable />
      </TouchableListItem>
    ))}
  </View>
);
