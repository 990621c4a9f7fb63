import { useEffect, useState } from 'react';

import { View } from '@/components/base/View';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { WithCommonAndError } from '@/components/page/WithCommonAndError';
import { Maintenance } from '@/screens/core/Maintenance';
import { PreRegisterRewards } from '@/screens/rewards/main/PreRegisterRewards';
import { RewardsSoon } from '@/screens/rewards/main/RewardsSoon';
import { RewardsTabs } from '@/screens/rewards/main/RewardsTabs';
import { useHandOff } from '@/screens/rewards/main/useHandOff';
import { Waiting } from '@/screens/rewards/notices';
import { maintenanceFor } from '@/store/core/screenMaintenance';
import { checkMaintenanceScreen } from '@/store/core/screenMaintenance.requests';
import { isMember } from '@/store/rewards/membership';
import { queryMembership } from '@/store/rewards/membership.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Asks for the membership of a validated customer while it is unknown. Tells whether an answer is awaited. */
function useMembershipQuery(): boolean {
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

function Gate({ isWaiting }: { isWaiting: boolean }) {
  const dispatch = useAppDispatch();
  const { token, isCustomer } = useAppSelector((state) => state.persist.profile);
  const {
    tallixMembershipStatus: status,
    tallixMembershipUrl,
    isTallixError,
  } = useAppSelector((state) => state.rewards.rewards);
  const hasFailed = Boolean(token) && isTallixError;

  // A member's tabs stay while the membership is asked for again.
  if (isWaiting && !isMember(status)) return <Waiting height={200} />;
  return (
    <WithCommonAndError
      screenType="Rewards"
      error={hasFailed}
      lists={isCustomer ? ['services'] : []}
      fetchApi={() => void ((isCustomer || hasFailed) && dispatch(queryMembership()))}
    >
      {status === 'Non Active' ? (
        <PreRegisterRewards />
      ) : status === 'Not Eligible' ? (
        <RewardsSoon redirectUrl={tallixMembershipUrl} />
      ) : (
        status && <RewardsTabs />
      )}
    </WithCommonAndError>
  );
}

/** The root of the rewards: a member's two tabs, the way to join, or why there is neither. */
export function RewardsMain() {
  const dispatch = useAppDispatch();
  const maintenance = useAppSelector((state) => maintenanceFor(state, 'Rewards'));
  const isWaiting = useMembershipQuery();
  useHandOff();
  useEffect(() => void dispatch(checkMaintenanceScreen()), [dispatch]);

  return (
    <Container>
      <Header caption="Rewards" isSolid isBorderless />
      <View type="Container">{maintenance ? <Maintenance data={maintenance} /> : <Gate isWaiting={isWaiting} />}</View>
    </Container>
  );
}
