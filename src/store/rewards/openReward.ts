import { navigate } from '@/routes/navigate';
import type { RewardsItem } from '@/utils/products/rewards';

/** Opens an item of the catalogue. A bill rebate begins with the choice of its bill. */
export function openReward(rewardsItem: RewardsItem, viewOnly = false): void {
  if (rewardsItem.redemption_flow === 'account') navigate('SelectAccountScreen', { rewardsItem });
  else navigate('RewardsDetailsScreen', { rewardsItem, viewOnly });
}

/** Opens an entry of the member's own list: there is nothing to redeem. */
export const openVoucher = (rewardsItem: RewardsItem): void =>
  navigate('RewardsDetailsScreen', { rewardsItem, viewOnly: true });
