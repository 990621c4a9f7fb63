import type { ReactNode } from 'react';
import { Container } from '@/components/page/Container';
import { CommonPage } from '@/components/page/states/CommonPage';
import { type Subscriber, subscriberOf } from '@/store/entertainment/subscriber';
import { useAppSelector } from '@/store/store';

export const NothingToShow = () => <CommonPage pageType="isEmptyPage" type="Layout" />;

interface Props {
  header: ReactNode;
  children: (subscriber: Subscriber) => ReactNode;
}

/** A page about the streaming apps of the open service. Without one its body is not drawn, and so sends nothing. */
export function StreamingPage({ header, children }: Props) {
  const subscriber = useAppSelector(subscriberOf);
  return (
    <Container>
      {header}
      {subscriber ? children(subscriber) : <NothingToShow />}
    </Container>
  );
}
