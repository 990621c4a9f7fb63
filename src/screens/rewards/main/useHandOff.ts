import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { navigate, useParams } from '@/routes/navigate';
import { isLoaded } from '@/store/rewards/catalogue';
import { openReward } from '@/store/rewards/openReward';
import { useAppSelector } from '@/store/store';

/** The `itemId` of the bill rebate that the story recommends. */
const STORY_REBATE = 1805;

/** Opens the highlighted item that the rewards screen was opened for, as soon as it is known. Once for each opening. */
export function useHandOff(): void {
  const params = useParams('RewardsScreen');
  const isFocused = useIsFocused();
  const { tallixHighlightedRewardsItems: items, tallixMembershipDetails } = useAppSelector(
    (state) => state.rewards.rewards,
  );
  const done = useRef<typeof params>(undefined);

  useEffect(() => {
    if (!params || params === done.current || !isFocused || !tallixMembershipDetails || !isLoaded(items)) return;
    const { rewardsItem, fromStory } = params;
    const promoted = rewardsItem?.code && items.find(({ id }) => String(id) === String(rewardsItem.code));
    const rebate = fromStory ? items.find(({ itemId }) => itemId === STORY_REBATE) : undefined;
    if (promoted || rebate) done.current = params;
    if (promoted) openReward(promoted);
    else if (rebate) navigate('SelectAccountScreen', { rewardsItem: rebate });
  }, [params, isFocused, tallixMembershipDetails, items]);
}
