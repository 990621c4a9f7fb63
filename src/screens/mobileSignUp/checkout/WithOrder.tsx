import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';

import { CommonPage } from '@/components/page/CommonPage';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { navigate } from '@/routes/navigate';
import { signUpLines } from '@/store/mobileSignUp/managePlan';
import { useAppSelector } from '@/store/store';

/** A page of the checkout needs the cart. One that is being left as the cart is emptied stays as it is. */
export function WithOrder({ children }: { children: ReactNode }) {
  const hasLines = useAppSelector((state) => signUpLines(state).length > 0);
  const [isShown, setShown] = useState(hasLines);
  if (useIsFocused() && isShown !== hasLines) setShown(hasLines);
  if (isShown) return children;
  return (
    <Container>
      <Header onPress={() => navigate('Home')} />
      <CommonPage pageType="isEmptyPage" />
    </Container>
  );
}
