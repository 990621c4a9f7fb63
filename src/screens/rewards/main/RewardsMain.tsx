import { useEffect } from 'react';

import { View } from '@/components/base/View';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { Maintenance } from '@/screens/core/Maintenance';
import { MembershipGate } from '@/screens/rewards/MembershipGate';
import { PreRegisterRewards } from '@/screens/rewards/main/PreRegisterRewards';
import { RewardsSoon } from '@/screens/rewards/main/RewardsSoon';
import { RewardsTabs } from '@/screens/rewards/main/RewardsTabs';
import { useHandOff } from '@/screens/rewards/main/useHandOff';
import { maintenanceFor } from '@/store/core/screenMaintenance';
import { checkMaintenanceScreen } from '@/store/core/screenMaintenance.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

function ByStatus() {
  const { tallixMembershipStatus: status, tallixMembershipUrl } = useAppSelector((state) => state.rewards.rewards);
  if (status === 'Non Active') return <PreRegisterRewards />;
  if (status === 'Not Eligible') return <RewardsSoon redirectUrl={tallixMembershipUrl} />;
  return status && <RewardsTabs />;
}

/** The root of the rewards: a member's two tabs, the way to join, or why there is neither. */
export function RewardsMain() {
  const dispatch = useAppDispatch();
  const maintenance = useAppSelector((state) => maintenanceFor(state, 'Rewards'));
  useHandOff();
  useEffect(() => void dispatch(checkMaintenanceScreen()), [dispatch]);

  return (
    <Container>
      <Header caption="Rewards" isSolid isBorderless />
      <View type="Container">
        {maintenance ? (
          <Maintenance data={maintenance} />
        ) : (
          <MembershipGate>
            <ByStatus />
          </MembershipGate>
        )}
      </View>
    </Container>
  );
}
