import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { useBackKey } from '@/routes/backKey';
import { goHome } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';

/** The only way on from an order that has been placed: its review would place it again. */
export function BackToHome() {
  useBackKey(goHome);
  useWayOut({});
  return <BottomGradientButton title="BACK TO HOME" onPress={goHome} />;
}
