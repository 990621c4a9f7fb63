import { ButtonGradient } from '@/components/buttons/ButtonGradient';

interface Props {
  onPress: () => void;
  isInactive?: boolean;
  children: string;
}

/** Stands under what scrolls, on both tabs of the Pay screen. */
export const PayButton = ({ onPress, isInactive, children }: Props) => (
  <ButtonGradient
    type={isInactive ? 'Disabled' : 'Solid'}
    disabled={isInactive}
    onPress={onPress}
    style={{ marginHorizontal: 15, marginVertical: 10 }}
  >
    {children}
  </ButtonGradient>
);
