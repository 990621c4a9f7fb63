import type { ReactNode } from 'react';
import { View } from 'react-native';

import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Header } from '@/components/page/Header';
import { StepDots } from '@/components/page/StepDots';
import { useWayHome } from '@/components/page/useWayHome';
import { useBackKey } from '@/routes/backKey';

/** In the order of their positions. */
const captions = {
  profile: 'Customer Profile',
  collection: 'Collection Method',
  finalize: 'Finalize Order',
  payment: 'Payment',
  confirmation: 'Order Confirmation',
};

type StepName = keyof typeof captions;

const stepNames = Object.keys(captions) as StepName[];

/** The steps before the payment have a dot, and a way back. */
const FORM_STEPS = 3;

export interface CheckoutStep {
  body: ReactNode;
  /** What its button says; without it there is none. */
  button: string | undefined;
  isInactive?: boolean;
  onPress: () => unknown;
  isHomeHidden?: boolean;
  /** In place of the usual way Home and its question, for an order that may have been placed. */
  onHome?: () => void;
  /** What arrow and back key do where they lead to no earlier step. */
  onBack?: () => void;
}

interface Props {
  position: number;
  steps: Record<StepName, CheckoutStep>;
  onBack: (position: number) => void;
  /** Gives the order up. Before the confirmation, the customer has been asked by then. */
  onLeave: () => void;
}

/** The five steps of a mobile order's checkout, one at a time in an `OrderPage`. Only its own controls lead out of it. */
export function CheckoutWizard({ position, steps, onBack, onLeave }: Props) {
  const name = stepNames[position] ?? 'profile';
  const step = steps[name];
  const { body, button, isInactive, onPress, isHomeHidden } = step;
  const question = name === 'confirmation' || step.onHome ? undefined : 'OSTRA_HOME_CONFIRMATION';
  const goHome = useWayHome({ question, leave: onLeave });
  useBackKey(step.onBack, true, { doLinksWait: false });

  return (
    <>
      <Header
        isSolid
        caption={captions[name]}
        hideIcon={!step.onBack && (position === 0 || position >= FORM_STEPS)}
        onPress={step.onBack ?? (() => onBack(position - 1))}
        onHome={isHomeHidden ? undefined : (step.onHome ?? goHome)}
      />
      {position < FORM_STEPS && <StepDots count={FORM_STEPS} position={position} />}
      <View key={name} style={{ flex: 1 }}>
        {body}
      </View>
      {button && <BottomActionButton content={button} isInactive={isInactive} onPress={() => void onPress()} />}
    </>
  );
}
