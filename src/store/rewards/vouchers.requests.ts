import type { VoucherFilter } from '@/config/rewards/rewards';
import { type CapitalAnswer, hasCode, isOk, recordsOf } from '@/services/answers';
import { rewardsApi } from '@/services/api/rewardsApi';
import type { VouchersPage, VoucherUpdate } from '@/services/types/rewards';
import { stateNow } from '@/store/getStore';
import { beginLatest, guard } from '@/store/guards';
import { request, wasRejected } from '@/store/request';
import { askPromotions, countersOf, hasPromotions } from '@/store/rewards/catalogue.requests';
import { member } from '@/store/rewards/membership.requests';
import {
  getMyRewardsFailed,
  getMyRewardsStarted,
  getMyRewardsSuccess,
  updateRewardsItemFailed,
  updateRewardsItemStarted,
  updateRewardsItemSuccess,
  voucherFilterSet,
} from '@/store/rewards/vouchers';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import type { RewardsItem } from '@/utils/products/rewards';

/** All that writes the list of vouchers. */
const listing = guard();

const flagOf = ({ rewards }: RootState) => rewards.rewards.myRewards.myRewardsCategory.value;

/** Promotions are listed with the vouchers, and never count as used. */
const listsPromotions = (state: RootState) => flagOf(state) !== 'used';

const askVouchers = (page: number) =>
  rewardsApi.getTallixMyRewards({
    customerId: member().id,
    fulfilStatus: 'redeemed',
    page,
    exclude: 1,
    voucherFlag: flagOf(stateNow()),
  });

function pageListed(page: VouchersPage, promotions: RewardsItem[] = []) {
  const { currentPage, totalPage } = countersOf(page);
  return getMyRewardsSuccess({
    myRewardsItems: [...recordsOf(page.data), ...promotions],
    myRewardsCurrentPage: currentPage,
    myRewardsTotalPage: totalPage,
  });
}

const anyPage = {
  send: askVouchers,
  test: (answer: CapitalAnswer<VouchersPage>) => isOk(answer) && Array.isArray(answer.Response?.data),
  done: ({ Response }: CapitalAnswer<VouchersPage>) => pageListed(Response),
  isLatestOnly: listing,
};

const failure = { failed: 'R02', api1: 'getAllRewards', api2: 'getMyRewards' } as const;

const firstLoad = { failed: getMyRewardsFailed, event: failure, isLatestOnly: listing };

/** What stands for vouchers that were refused: scrolling asks for the pages behind them. */
const refusedPage: VouchersPage = { data: [], paginationDetails: { current_page: 1, last_page: 10 } };

const loadWithPromotions = request({
  ...firstLoad,
  async send() {
    const [promoted, held] = await Promise.all([askPromotions(), askVouchers(1)]);
    if (!promoted || !held) return undefined;
    return {
      promotions: hasCode(promoted, 200) ? recordsOf(promoted.Response?.response) : [],
      vouchers: hasCode(held, 200) ? held.Response : refusedPage,
    };
  },
  test: ({ vouchers }) => Array.isArray(vouchers?.data),
  done: ({ vouchers, promotions }) => pageListed(vouchers, promotions),
});

const loadAlone = request({ ...anyPage, ...firstLoad });

/** Loads the list anew: the vouchers, and the promotions behind them. */
export const getMyVouchers = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  dispatch(getMyRewardsStarted());
  return listsPromotions(getState()) ? dispatch(loadWithPromotions()) : dispatch(loadAlone(1));
};

const loadPromotions = request({
  ...firstLoad,
  send: () => askPromotions(),
  // The vouchers are asked for also when the promotions were refused.
  test: () => true,
  done(answer) {
    const myRewardsItems = hasPromotions(answer) ? recordsOf(answer.Response.response) : [];
    // Without any the list goes on loading: it would say "no vouchers" before they were asked for.
    return myRewardsItems.length > 0 ? getMyRewardsSuccess({ myRewardsItems }) : undefined;
  },
});

const loadAfterPromotions = request({ ...anyPage, ...firstLoad, event: { ...failure, done: 'R00' } });

/** Loads the list anew: the promotions, and the vouchers behind them. */
export const getMyRewards = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(getMyRewardsStarted());
  if (listsPromotions(getState()) && !(await dispatch(loadPromotions())).ok) return;
  await dispatch(loadAfterPromotions(1));
};

const loadNextPage = request(anyPage);

export const getMoreMyRewards = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { myRewardsCurrentPage: page, myRewardsTotalPage: last = 0 } = getState().rewards.rewards.myRewards;
  if (!page || page >= last) return;
  const outcome = await dispatch(loadNextPage(page + 1));
  if (wasRejected(outcome)) dialogBoxList('GENERIC_ERROR_DIALOG');
};

/** Drops the list, and what is still on its way for the old filter. A load has to follow. */
export const setFilterMyRewards =
  (filter: VoucherFilter): AppThunk =>
  (dispatch) => {
    beginLatest(listing);
    dispatch(voucherFilterSet(filter));
  };

const sendUpdate = request({
  start: updateRewardsItemStarted,
  send: (update: VoucherUpdate) => rewardsApi.updateRewardsItem(update),
  test: (answer) => hasCode(answer, 200) && answer.Response?.message === 'Success',
  done: () => updateRewardsItemSuccess(),
  failed: () => updateRewardsItemFailed(),
  isBusy: true,
  isSingle: true,
});

/** Marks a voucher as used or archived. Gives whether the platform did so. */
export const updateRewardsItem =
  (update: VoucherUpdate): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const outcome = await dispatch(sendUpdate(update));
    if (wasRejected(outcome)) dialogBoxList('UPDATE_REWARD_FAILED');
    else if (!outcome.ok && outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG');
    return outcome.ok;
  };

/** Asks first, and loads the list anew once the voucher is gone. */
export const deleteVoucher =
  ({ redemptionId }: RewardsItem, onDeleted?: () => void): AppThunk =>
  (dispatch) =>
    dialogBoxList('CONFIRMATION_DELETE_REWARD', async () => {
      if (!(await dispatch(updateRewardsItem({ voucherFlag: 'archive', redemptionId })))) return;
      void dispatch(getMyRewards());
      onDeleted?.();
    });
