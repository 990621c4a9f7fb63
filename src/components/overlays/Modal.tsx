import type { ReactNode } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is the one that all others take
import { Modal as PlainModal } from 'react-native';

import { Layers, useLayer } from '@/components/overlays/Layers';
import { WhileInFront } from '@/components/overlays/WhileInFront';
import { InContainer } from '@/components/page/Container';
import { useBackKeyOfOverlay } from '@/routes/backKey';

interface Props {
  label?: string;
  animation?: 'fade' | 'slide';
  /** Without it the back button does nothing. */
  onBack?: () => void;
  children: ReactNode;
}

const stay = () => undefined;

function OpenModal({ label, animation, onBack = stay, children }: Props) {
  const id = useLayer();
  useBackKeyOfOverlay(onBack);
  return (
    <PlainModal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label}
      animationType={animation}
      onRequestClose={onBack}
    >
      <InContainer value={false}>
        {children}
        <Layers over={id} />
      </InContainer>
    </PlainModal>
  );
}

/** A see-through window over the whole screen, from edge to edge. Dialog and busy overlay can open over it. */
export const Modal = (props: Props) => (
  <WhileInFront>
    <OpenModal {...props} />
  </WhileInFront>
);
