import type { ReactNode } from 'react';

import { CommonPage } from '@/components/page/CommonPage';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { reloadOpened } from '@/store/activity/opened.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The screen of a report or a request. While its details load the busy overlay is up, and there is only the header. */
export function TicketPage({ caption, children }: { caption?: string; children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { isLoading, hasErrorActivity } = useAppSelector((state) => state.activities);
  return (
    <Container>
      <Header isSolid isBorderless caption={caption} />
      {!isLoading &&
        (hasErrorActivity ? <CommonPage onPressCallApiAgain={() => void dispatch(reloadOpened())} /> : children)}
    </Container>
  );
}
