import { CartBar } from '@/components/mobileLines/cart/CartPage';
import { useAppSelector } from '@/store/store';

interface Props {
  buttonText?: string;
  disabled?: boolean;
  onPress?: () => void;
}

/** What the verified lines cost upfront, and the way on. */
export function VerdoAddSuppFooter({ buttonText = 'AGREE & SUBMIT', ...button }: Props) {
  const total = useAppSelector((state) => state.accounts.addSupplementaryLines.totalUpfrontPayment);
  return <CartBar total={total} buttonText={buttonText} {...button} />;
}
