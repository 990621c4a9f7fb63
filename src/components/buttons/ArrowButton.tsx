import { ArrowRight } from '@/components/base/pictures/icons';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { dense } from '@/platform/appMetrics';

interface Props {
  /** What it opens: the arrow says nothing to a screen reader. */
  label: string;
  onPress: () => void;
}

/** Opens what it stands beside. */
export const ArrowButton = ({ label, onPress }: Props) => (
  <ButtonGradient type="CircleSmall" aria-label={label} hitSlop={10} onPress={onPress}>
    <ArrowRight size={dense(24, 26)} />
  </ButtonGradient>
);
