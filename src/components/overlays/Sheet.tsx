import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatableView } from '@/components/base/AnimatableView';
import { Close } from '@/components/base/pictures/icons';
import { SheetTitle } from '@/components/base/Section';
import { useTheme } from '@/components/base/useTheme';
import { Modal } from '@/components/overlays/Modal';

interface Props {
  title?: string;
  /** Without it the sheet has no head, and its content brings the only way to close it. */
  onClose?: () => void;
  children: ReactNode;
}

/** Slides up over the screen, within reach of a thumb and above the keyboard. A press beside it or the back button closes it. */
export function Sheet({ title, onClose, children }: Props) {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal label={title} animation="fade" onBack={onClose}>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.backdrop}>
        <Pressable
          aria-hidden
          tabIndex={-1}
          // A browser gives the focus to the first thing in the sheet that keeps it.
          onFocus={({ currentTarget }) => currentTarget.blur()}
          onPress={onClose}
          style={StyleSheet.absoluteFill}
        />
        <AnimatableView
          animation="slideUp"
          duration={250}
          style={[styles.sheet, { backgroundColor: colors.backgroundColor2, paddingBottom: bottom + 8 }]}
        >
          {onClose && (
            <View style={styles.head}>
              <SheetTitle numberOfLines={2} style={styles.title}>
                {title}
              </SheetTitle>
              <Close onPress={onClose} />
            </View>
          )}
          {children}
        </AnimatableView>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#000000aa' },
  sheet: { maxHeight: '75%', borderTopLeftRadius: 25, borderTopRightRadius: 25 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 20, paddingBottom: 12 },
  title: { flex: 1 },
});
