import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { IconButton } from '@/components/base/pictures/icons';
import { SheetTitle } from '@/components/base/Section';
import { View } from '@/components/base/View';

interface Props {
  title: string;
  /** Without it there is no cross. */
  onClose?: () => void;
  /** Stays in sight under what scrolls. */
  button: ReactNode;
  children: ReactNode;
}

/** What a screen asks or tells over itself, in the likeness of the app's dialog. It stands in an `Overlay`. */
export const PopupCard = ({ title, onClose, button, children }: Props) => (
  <View type="Layout" style={styles.card}>
    <SheetTitle style={styles.title}>{title}</SheetTitle>
    <ScrollView alwaysBounceVertical={false} style={{ flexGrow: 0 }} contentContainerStyle={styles.body}>
      {children}
    </ScrollView>
    <View style={styles.button}>{button}</View>
    {onClose && (
      <View style={styles.close}>
        <IconButton label="Close" glyph="fa:times" glyphSize={25} color="#C0C0C0" onPress={onClose} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { width: '85%', maxWidth: 420, maxHeight: '80%', gap: 14, paddingTop: 20, paddingBottom: 15, borderRadius: 10 },
  title: { marginHorizontal: 40, textAlign: 'center' },
  body: { gap: 12, paddingHorizontal: 20 },
  button: { paddingHorizontal: 15 },
  close: { position: 'absolute', top: 10, right: 10 },
});
