import { useEffect, useState } from 'react';

import { SwipeTabs } from '@/components/page/SwipeTabs';
import { useParams } from '@/routes/navigate';
import { MyRewards } from '@/screens/rewards/lists/MyRewards';
import { OverviewRewards } from '@/screens/rewards/main/OverviewRewards';
import { useAppSelector } from '@/store/store';

/** The overview and the vouchers. Others say through the store which one shows first; a swipe does not tell them. */
export function RewardsTabs() {
  const cat = useParams('RewardsScreen')?.cat;
  const stored = useAppSelector((state) => state.rewards.rewards.TabState);
  const [index, setIndex] = useState(stored.index);
  // The pager would take every swipe from the carousels.
  const [isCarouselHeld, setIsCarouselHeld] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `cat` asks for the stored tab again.
  useEffect(() => setIndex(stored.index), [stored, cat]);

  return (
    <SwipeTabs
      navigationState={{ index, routes: stored.routes }}
      onIndexChange={setIndex}
      swipeEnabled={!isCarouselHeld}
      renderScene={({ route: { key } }) =>
        key === 'allRewards' ? (
          <OverviewRewards onCarouselHeld={setIsCarouselHeld} />
        ) : (
          key === 'myRewards' && <MyRewards />
        )
      }
    />
  );
}
