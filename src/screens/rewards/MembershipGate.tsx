import { type ReactNode, useEffect, useState } from 'react';

import { WithCommonAndError } from '@/components/page/states/WithCommonAndError';
import { Waiting } from '@/screens/rewards/notices';
import { isMember } from '@/store/rewards/membership';
import { queryMembership } from '@/store/rewards/membership.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Asks for the membership of a validated customer while it is unknown. Tells whether an answer is awaited. */
export function useMembershipQuery(): boolean {
  const dispatch = useAppDispatch();
  const { token, userType, isLoading, isCustomer, isValidated } = useAppSelector((state) => state.persist.profile);
  const { tallixMembershipDetails, isTallixLoading } = useAppSelector((state) => state.rewards.rewards);
  const isDue = Boolean(token && isCustomer && isValidated && !tallixMembershipDetails);
  const [hasAsked, setHasAsked] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: after a new sign-in the answer may be another.
  useEffect(() => {
    if (!isDue) return;
    void dispatch(queryMembership());
    setHasAsked(true);
  }, [isDue, token, userType, isLoading]);

  return isTallixLoading || (isDue && !hasAsked);
}

/** Asks for the membership, which is unknown after a restart. Shows its children once it is known, or else why not. */
export function MembershipGate({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { token, isCustomer } = useAppSelector((state) => state.persist.profile);
  const { tallixMembershipStatus: status, isTallixError } = useAppSelector((state) => state.rewards.rewards);
  const isWaiting = useMembershipQuery();
  const hasFailed = Boolean(token) && isTallixError;

  // What a member sees stays while the membership is asked for again.
  if (isWaiting && !isMember(status)) return <Waiting height={200} />;
  return (
    <WithCommonAndError
      screenType="Rewards"
      error={hasFailed}
      lists={isCustomer ? ['services'] : []}
      fetchApi={() => void ((isCustomer || hasFailed) && dispatch(queryMembership()))}
    >
      {children}
    </WithCommonAndError>
  );
}
