import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ScrollView } from '@/components/page/ScrollView';

interface Props {
  /** Between its parts. */
  gap?: number;
  /** A page that says one thing: it stands in the middle. */
  isCentred?: boolean;
  children: ReactNode;
}

/** A card in a `PageBody` reaches a little beyond its texts. */
export const cardOutset = { marginHorizontal: -5 };

/** What scrolls under the header of a screen, with the margins that all of them share. */
export const PageBody = ({ gap = 16, isCentred, children }: Props) => (
  <ScrollView contentContainerStyle={[styles.page, { gap }, isCentred && styles.centred]}>{children}</ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: 20, paddingBottom: 40 },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
