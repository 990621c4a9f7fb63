import { endpoints } from '@/config/backEnd/endpoints';
import { voucherFilters } from '@/config/rewards/rewards';
import { isLoaded } from '@/store/rewards/catalogue';
import {
  getHighlightedRewardsItems,
  getMoreRewardsItemsByType,
  resetRewardItemById,
  setRewardsCategory,
  setRewardsFilterCategory,
} from '@/store/rewards/catalogue.requests';
import { queryMembership } from '@/store/rewards/membership.requests';
import {
  getMoreMyRewards,
  getMyRewards,
  getMyVouchers,
  setFilterMyRewards,
  updateRewardsItem,
} from '@/store/rewards/vouchers.requests';
import { freshStore } from '@/testing/openScreen';

const refused = { body: { Status: { Code: 500, Type: 'NOK' } } };

async function asAina() {
  const { store, gateway } = freshStore({ signedInAs: 'aina' });
  await store.dispatch(queryMembership());
  const held = () => store.getState().rewards.rewards;
  return {
    gateway,
    dispatch: store.dispatch,
    held,
    items: () => held().tallixRewards.tallixRewardsItems,
    vouchers: () => held().myRewards.myRewardsItems ?? [],
    dialog: () => store.getState().app.dialog.body,
  };
}

describe('browsing', () => {
  test.each([
    [undefined, 10, 25],
    ['Favourite Picks', 10, 13],
    ['Donations', 4, 4],
    ['Privileges', 3, 3],
  ])('%s has %d items at first, and %d at its end', async (name, first, all) => {
    const { dispatch, items } = await asAina();
    await dispatch(setRewardsFilterCategory(name));
    expect(items()).toHaveLength(first);
    await Promise.all([dispatch(getMoreRewardsItemsByType()), dispatch(getMoreRewardsItemsByType())]);
    for (const _ of [3, 4]) await dispatch(getMoreRewardsItemsByType());
    expect([items()?.length, new Set(items()?.map(({ id }) => id)).size]).toEqual([all, all]);
  });

  test('only the category chosen last counts, also against a next page of the one before', async () => {
    const { dispatch, gateway, items } = await asAina();
    await dispatch(setRewardsFilterCategory());
    gateway.answerLast(endpoints.getTallixRewardsItems, { times: 2 });
    const choose = (name: string, id: number) => dispatch(setRewardsCategory({ index: 2, name, id, sortType: 'asc' }));
    await Promise.all([dispatch(getMoreRewardsItemsByType()), choose('Donations', 4), choose('Privileges', 1)]);
    expect(items()?.map(({ id }) => id)).toEqual([101, 102, 103]);

    const loading = choose('Donations', 4);
    dispatch(resetRewardItemById());
    await loading;
    expect(items()).toBeUndefined();
  });

  test.each([
    ['Nowhere', undefined],
    ['All', endpoints.getTallixCatalogue],
    ['All', endpoints.getTallixRewardsItems],
  ])('%s with a refusal of %s ends as a failure', async (name, path) => {
    const { dispatch, gateway, held, items } = await asAina();
    if (path) gateway.plan(path, refused);
    await dispatch(setRewardsFilterCategory(name));
    expect([held().hasError, held().isTallixRewardsItemsLoading, items()]).toEqual([true, false, []]);
  });

  test('a carousel without its list stays not loaded', async () => {
    const { dispatch, gateway, held } = await asAina();
    gateway.plan(endpoints.getTallixRewardsItems, { body: { Status: { Code: 200, Type: 'OK' }, Response: {} } });
    await dispatch(getHighlightedRewardsItems());
    expect([isLoaded(held().tallixHighlightedRewardsItems), held().isTallixHighlightedRewardsItemsLoading]).toEqual([
      false,
      false,
    ]);
  });
});

describe('vouchers', () => {
  test.each([
    [getMyRewards, getMyVouchers, 42],
    [getMyVouchers, getMyRewards, 101],
  ])('of two loads at once only the later is listed (%#)', async (earlier, later, firstId) => {
    const { dispatch, vouchers } = await asAina();
    await Promise.all([dispatch(earlier()), dispatch(later())]);
    expect([vouchers().length, vouchers()[0]?.id]).toEqual([13, firstId]);
  });

  test('the filter holds for further pages, and used vouchers come without promotions', async () => {
    const { dispatch, gateway, vouchers } = await asAina();
    for (const voucher of gateway.operator.rewards.members[0]?.vouchers.slice(3) ?? [])
      voucher.usedAt = voucher.redeemedAt;
    dispatch(setFilterMyRewards(voucherFilters[2]));
    await dispatch(getMyVouchers());
    await dispatch(getMoreMyRewards());
    expect(vouchers().map(({ useDate }) => Boolean(useDate))).toEqual(Array(11).fill(true));
  });

  test('refused vouchers leave the promotions; a lost next page is told', async () => {
    const { dispatch, gateway, held, vouchers, dialog } = await asAina();
    gateway.plan(endpoints.getTallixMyRewards, refused);
    await dispatch(getMyVouchers());
    expect([vouchers().length, held().myRewards.myRewardsTotalPage, held().hasError]).toEqual([3, 10, false]);
    gateway.disconnect();
    await dispatch(getMoreMyRewards());
    expect(dialog()).toMatchObject({ type: 'GENERIC_ERROR_DIALOG' });
  });

  test.each([
    [refused, 'GENERIC_ERROR_DIALOG'],
    [{ body: { Status: { Code: 200 }, Response: { message: 'Failed' } } }, 'GENERIC_ERROR_DIALOG'],
    [{ status: 500 }, 'UPDATE_REWARD_FAILED'],
  ])('an update answered with %j is not done, and the member is told so', async (answer, type) => {
    const { dispatch, gateway, dialog } = await asAina();
    gateway.plan(endpoints.updateRewardsItem, answer);
    expect(await dispatch(updateRewardsItem({ voucherFlag: 'use', redemptionId: 42 }))).toBe(false);
    expect(dialog()).toMatchObject({ type });
  });
});
