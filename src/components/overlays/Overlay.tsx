import { type ReactNode, useLayoutEffect } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet } from 'react-native';

import { useLayer } from '@/components/overlays/Layers';
import { Modal } from '@/components/overlays/Modal';
import { WhileInFront } from '@/components/overlays/WhileInFront';
import { appMetrics } from '@/platform/appMetrics';

interface Props {
  label?: string;
  children: ReactNode;
}

function Layer({ label, children }: Props) {
  // Unlike a modal it leaves the keyboard open, over its own button. And a number pad has no key that closes it.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  useLayer(children, label);
  return null;
}

/**
 * Lies above every screen and takes all touches. The back button does not close it. On iOS its children are drawn
 * outside their screen: they have the store, but no route.
 */
export function Overlay({ label, children }: Props) {
  const content = (
    <KeyboardAvoidingView behavior="padding" style={styles.backdrop}>
      {children}
    </KeyboardAvoidingView>
  );
  if (!appMetrics.isIos) return <Modal label={label}>{content}</Modal>;
  return (
    <WhileInFront>
      <Layer label={label}>{content}</Layer>
    </WhileInFront>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000aa' },
});
