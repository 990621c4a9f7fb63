import { type ReactNode, useState } from 'react';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { useAppSelector } from '@/store/store';

interface Props {
  header?: ReactNode;
  children: (selection: ServiceSelection) => ReactNode;
}

/** A page about the service that the customer had picked when it opened. Without one it is the empty page. */
export function ServicePage({ header = <Header />, children }: Props) {
  const [selection] = useState(useAppSelector(({ accounts }) => accounts.accountDetails.currentService));
  return (
    <Container>
      {header}
      {selection.serviceObj ? children(selection) : <CommonPage pageType="isEmptyPage" type="Layout" />}
    </Container>
  );
}
