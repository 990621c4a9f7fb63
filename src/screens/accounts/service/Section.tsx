import type { ReactNode } from 'react';
import { Text } from '@/components/base/Text';
import { CardView } from '@/components/lists/CardView';

/** A card with its title. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <CardView style={{ gap: 16, padding: 16 }}>
    <Text role="heading" isBold type={{ textSize: 'Header' }}>
      {title}
    </Text>
    {children}
  </CardView>
);
