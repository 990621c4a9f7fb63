import type { ReactNode } from 'react';
import { View as PlainView, ScrollView, StyleSheet } from 'react-native';

import { AnimatableView } from '@/components/base/AnimatableView';
import { IconButton } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { View } from '@/components/base/View';
import { Overlay } from '@/components/overlays/Overlay';
import { appMetrics } from '@/platform/appMetrics';

interface Props {
  title: string;
  /** A picture above the title. */
  mark?: ReactNode;
  /** With it there is a cross. */
  onClose?: () => void;
  /** They stay in sight while the rest scrolls. */
  buttons: ReactNode;
  fadesIn?: boolean;
  children: ReactNode;
}

/** The card in the middle of the screen: that of the app's dialog, and of each question that a screen asks itself. */
export function PopUpCard({ title, mark, onClose, buttons, fadesIn, children }: Props) {
  const place = [styles.place, appMetrics.isTablet && styles.tablet];
  const card = (
    <View type="Layout" style={styles.card}>
      {mark && <PlainView style={styles.mark}>{mark}</PlainView>}
      {title !== '' && (
        <Text role="heading" isBold style={[styles.title, !mark && onClose && styles.besideCross]}>
          {title}
        </Text>
      )}
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        style={styles.body}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      <PlainView style={styles.buttons}>{buttons}</PlainView>
      {onClose && (
        <PlainView style={styles.cross}>
          <IconButton label="Close" glyph="fa:times" glyphSize={25} color="#C0C0C0" onPress={onClose} />
        </PlainView>
      )}
    </View>
  );
  if (!fadesIn) return <PlainView style={place}>{card}</PlainView>;
  return (
    <AnimatableView animation="fadeIn" duration={300} style={place}>
      {card}
    </AnimatableView>
  );
}

/** Such a card above every screen. Only its own controls close it. */
export const PopUp = (card: Props) => (
  <Overlay label={card.title}>
    <PopUpCard {...card} />
  </Overlay>
);

const styles = StyleSheet.create({
  place: { width: '80%', maxHeight: '80%', marginTop: 50 },
  tablet: { width: '60%' },
  card: { flexShrink: 1, borderRadius: 10, paddingTop: 20, paddingBottom: 16 },
  mark: { alignItems: 'center', marginBottom: 12 },
  title: { marginHorizontal: 20, marginBottom: 15, fontSize: 16, textAlign: 'center' },
  besideCross: { marginHorizontal: 40 },
  body: { flexGrow: 0 },
  content: { gap: 10, paddingHorizontal: 21, paddingBottom: 12 },
  buttons: { marginHorizontal: 16 },
  cross: { position: 'absolute', top: 10, right: 10 },
});
