import type { ReactNode } from 'react';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { NothingOpened } from '@/screens/activity/parts/NothingOpened';
import { hasFields } from '@/services/answers';
import { reloadOpened } from '@/store/activity/opened.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The screen of a report or a request. While its details load the busy overlay is up, and there is only the header. */
export function TicketPage({ caption, children }: { caption?: string; children: ReactNode }) {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector((state) => state.activities.selectedActivityRequest !== null);
  const hasDetails = useAppSelector((state) => hasFields(state.activities.activityRequestDetails));
  // `isLoading` alone will not do: each report that arrives in the list behind this screen ends that.
  const isWaiting = useAppSelector(({ activities, app }) => activities.isLoading || app.activityModal.isVisible);
  const withoutDetails = !isWaiting && <CommonPage onPressCallApiAgain={() => void dispatch(reloadOpened())} />;
  return (
    <Container>
      <Header isSolid isBorderless caption={caption} />
      {!isOpen ? <NothingOpened /> : hasDetails ? children : withoutDetails}
    </Container>
  );
}
