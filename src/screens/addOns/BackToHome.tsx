import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { useBackKey } from '@/routes/backKey';
import { goHome } from '@/routes/navigate';

/** The only way on from an order that has been placed: its review would place it again. */
export function BackToHome() {
  useBackKey(goHome);
  return <BottomGradientButton title="BACK TO HOME" onPress={goHome} />;
}
