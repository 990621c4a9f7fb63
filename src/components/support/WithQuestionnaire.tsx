import { type ReactNode, useLayoutEffect } from 'react';

import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import type { TnpsQuestion } from '@/services/api/ticketApi';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getTNPSQuestionnaire } from '@/store/support/ticket.requests';

interface Props {
  /** The survey is one part of a longer page. */
  isInset?: boolean;
  children: (questionnaire: TnpsQuestion[]) => ReactNode;
}

/** Loads the questions of the survey anew, and shows its form once they are there. */
export function WithQuestionnaire({ isInset, children }: Props) {
  const dispatch = useAppDispatch();
  const { isLoading, hasError, tnpsQuestionnaire } = useAppSelector((state) => state.ticket.ticket);
  const customer = useAppSelector((state) => state.persist.profile.id);

  // Before the first picture, or a blank form would flash.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-in or a sign-out empties the questions
  useLayoutEffect(() => void dispatch(getTNPSQuestionnaire()), [dispatch, customer]);

  if (isLoading) return <LoadingActivityIndicator size={30} />;
  if (hasError)
    return <CommonPage isInset={isInset} onPressCallApiAgain={() => void dispatch(getTNPSQuestionnaire())} />;
  return children(tnpsQuestionnaire);
}
