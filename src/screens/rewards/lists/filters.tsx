import { useState } from 'react';

import { CategoryScreen } from '@/components/page/CategoryScreen';
import { voucherFilters } from '@/config/rewards/rewards';
import type { CatalogueCategory } from '@/services/types/rewards';
import { logEvent } from '@/store/analytics/firebase.requests';
import { setRewardsCategory } from '@/store/rewards/catalogue.requests';
import { getMyVouchers, setFilterMyRewards } from '@/store/rewards/vouchers.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

const GLYPH = 'ionic:pricetag-outline';

/** The categories of the catalogue. A choice counts once it is applied. */
export function RewardsFilter() {
  const dispatch = useAppDispatch();
  const { catalogue, selectedCategory } = useAppSelector((state) => state.rewards.rewards);
  const [chosen, setChosen] = useState(selectedCategory);
  const choose = ({ id, name }: CatalogueCategory, index: number) => setChosen({ ...chosen, index, id, name });
  return (
    <CategoryScreen
      rows={catalogue}
      nameOf={({ name }) => asText(name)}
      glyph={GLYPH}
      chosen={chosen.index}
      onChoose={choose}
      onRowPress={(category, index) => {
        choose(category, index);
        logEvent('R16', { rewardsItem: category.name });
      }}
      onApply={() => void dispatch(setRewardsCategory(chosen))}
    />
  );
}

/** Which vouchers are listed. A choice counts at once; applying it loads them. */
export function MyRewardsFilter() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.rewards.rewards.myRewards.myRewardsCategory);
  return (
    <CategoryScreen
      rows={voucherFilters}
      nameOf={({ label }) => label}
      glyph={GLYPH}
      chosen={voucherFilters.findIndex(({ id }) => id === chosen.id)}
      onChoose={(filter) => dispatch(setFilterMyRewards(filter))}
      onApply={() => void dispatch(getMyVouchers())}
    />
  );
}
