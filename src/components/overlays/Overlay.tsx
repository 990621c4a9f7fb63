import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { appMetrics } from '@/platform/appMetrics';
import { useBackKeyOfOverlay } from '@/routes/backKey';

const stay = () => undefined;

/** Lies above every screen and takes all touches. The back button does not close it. */
export function Overlay({ label, children }: { label?: string; children: ReactNode }) {
  useBackKeyOfOverlay(stay);
  const layer = (
    <KeyboardAvoidingView behavior="padding" style={styles.backdrop}>
      {children}
    </KeyboardAvoidingView>
  );
  // iOS presents one modal at a time and never shows one that is asked for meanwhile: a dialog over the busy overlay.
  if (appMetrics.isIos) return <FullWindowOverlay>{layer}</FullWindowOverlay>;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent aria-label={label} onRequestClose={stay}>
      {layer}
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000aa' },
});
