import { dealsTabs } from '@/config/rewards/rewards';
import { appMetrics } from '@/platform/appMetrics';
import { isOk, recordsOf, refusalOf } from '@/services/answers';
import { rewardsApi } from '@/services/api/rewardsApi';
import { stateNow } from '@/store/getStore';
import { request, wasRejected } from '@/store/request';
import {
  claimRewardFailed,
  claimRewardStarted,
  claimRewardSuccess,
  deleteRewardFailed,
  deleteRewardStarted,
  deleteRewardSuccess,
  getInAppRewardsFailed,
  getInAppRewardsStarted,
  getInAppRewardsSuccess,
  setMask,
} from '@/store/rewards/deals';
import { setCurrentTab } from '@/store/rewards/membership';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const idValue = () => stateNow().persist.profile.idValue;

export const getInAppRewards = request({
  start: getInAppRewardsStarted,
  send: () => rewardsApi.getInAppRewards(),
  test: isOk,
  done: ({ Response }) => getInAppRewardsSuccess(recordsOf(Response)),
  failed: () => getInAppRewardsFailed(),
});

const claimDeal = request({
  start: claimRewardStarted,
  send: ({ idVoucher }: { idVoucher: string; merchantName: string; voucherOffer: string }) =>
    rewardsApi.requestRedeemReward({ idValue: idValue(), idVoucher, OS: appMetrics.isIos ? 'IOS' : 'ANDROID' }),
  test: ({ Result }) => Result === '00:Voucher successfully redeemed',
  done: () => claimRewardSuccess(),
  failed: () => claimRewardFailed(),
  event: (deal, failure = {}) => ({
    ...deal,
    done: 'R07',
    failed: refusalOf(failure) ? 'R08' : 'R09',
    api1: 'requestRedeemReward',
  }),
  isBusy: true,
  isSingle: true,
});

export const redeemRewards =
  (idVoucher: string, merchantName: string, voucherOffer: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(claimDeal({ idVoucher, merchantName, voucherOffer }));
    if (outcome.ok) {
      dispatch(setCurrentTab(1, dealsTabs));
      dispatch(setMask(false));
      dialogBoxList('REWARD_SUCCESSFULLY_REDEEMED');
    } else if (outcome.failure) dialogBoxList(wasRejected(outcome) ? 'REWARD_CLAIM_FAILED' : 'REWARD_HAS_BEEN_CLAIMED');
  };

const deleteDeal = request({
  start: deleteRewardStarted,
  send: (codeVoucher: string) => rewardsApi.requestDeleteReward({ idValue: idValue(), codeVoucher }),
  test: ({ Result }) => Result === '00:Voucher successfully deleted',
  done: () => deleteRewardSuccess(),
  failed: () => deleteRewardFailed(),
  event: (_, failure = {}) => ({
    done: 'R10',
    failed: refusalOf(failure) ? 'R11' : 'R12',
    api1: 'requestDeleteReward',
  }),
});

export const deleteRewards =
  (codeVoucher: string, onDeleted: () => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(deleteDeal(codeVoucher));
    if (outcome.ok) {
      onDeleted();
      dialogBoxList('REWARD_DELETE_SUCCESS');
    } else if (outcome.failure) dialogBoxList(wasRejected(outcome) ? undefined : 'REWARD_DELETE_FAILED');
  };
