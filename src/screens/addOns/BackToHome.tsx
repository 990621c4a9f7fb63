import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { useBackKey } from '@/routes/backKey';
import { goHome } from '@/routes/navigate';

/** The only way on from an order that has been placed: its review would place it again. */
export function BackToHome() {
  useBackKey(goHome);
  return <ButtonGradient onPress={goHome}>BACK TO HOME</ButtonGradient>;
}
