import { act, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigationRef } from '@/routes/navigate';
import { press, pressLabel } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { bodiesTo, openAsMember } from '@/testing/rewards';

const here = () => navigationRef.getCurrentRoute();

describe('browsing', () => {
  test('without a membership it is asked for first, on a retry too', async () => {
    const { gateway } = await openScreen('BrowseRewards', {
      signedInAs: 'aina',
      params: { typeName: 'Donations' },
      prepare: ({ plan }) => plan(endpoints.getMembershipReward, { status: 500 }),
    });
    await press('TRY AGAIN');
    await screen.findByText('Flood Relief');
    expect(bodiesTo(gateway, 'getTallixRewardsItems')).toMatchObject([{ categoryId: '4', customerId: 7001 }]);
  });

  test('a category counts once it is applied; privileges open whatever their stock', async () => {
    await openAsMember('BrowseRewards');
    await screen.findByText('Welcome Gift');
    await pressLabel('Category: All');
    await press('Donations');
    await pressLabel('Close');

    await pressLabel('Category: All');
    await press('Privileges');
    await press('APPLY');
    await press('Members’ Film Night');
    expect(here()?.params).toMatchObject({ rewardsItem: { id: 103 }, viewOnly: false });
  });

  test('the list is there again after the choice of a bill', async () => {
    await openScreen('BrowseRewards', { signedInAs: 'aina', params: { typeName: 'Bill Rebates' } });
    await press('Fibre Bill Rebate');
    await screen.findByText('Account No.: 1000100001');
    await act(async () => goBack());
    await screen.findByText('Fibre Bill Rebate');
    expect(screen.getAllByText('Redeem Now')).toHaveLength(2);
  });
});

describe('vouchers', () => {
  test('only an unused voucher asks before it opens, and opens only when the platform agrees', async () => {
    const { gateway } = await openAsMember('MyRewards');
    await press('Fashion RM 20');
    expect(here()?.params).toMatchObject({ rewardsItem: { redemptionId: 311 }, viewOnly: true });
    await act(async () => goBack());

    gateway.plan(endpoints.updateRewardsItem, { status: 500 });
    await press('Groceries RM 10');
    await press('Yes, Confirm');
    await press('Try Again');
    expect(here()?.name).toBe('MyRewards');

    await press('Bakery RM 5');
    await press('Yes, Confirm');
    await waitFor(() => expect(here()?.params).toMatchObject({ rewardsItem: { redemptionId: 310 }, viewOnly: true }));
    expect(bodiesTo(gateway, 'updateRewardsItem')).toEqual([
      { voucherFlag: 'use', redemptionId: 313 },
      { voucherFlag: 'use', redemptionId: 310 },
    ]);
  });

  test('a deleted voucher leaves the list; promotions stay', async () => {
    const { gateway } = await openAsMember('MyRewards');
    await pressLabel('Delete Voucher Film on Demand');
    await press('Yes, Confirm');
    await waitFor(() => expect(bodiesTo(gateway, 'getTallixMyRewards')).toHaveLength(2));
    await screen.findByText('Friday Coffee');
    expect(bodiesTo(gateway, 'updateRewardsItem')).toEqual([{ voucherFlag: 'archive', redemptionId: 314 }]);
    expect(screen.queryAllByText('Film on Demand')).toHaveLength(0);
    expect(screen.getByText('Free Delivery')).toBeTruthy();
    expect(screen.queryAllByLabelText('Delete Voucher Free Delivery')).toHaveLength(0);
  });

  test('a filter counts at once, and is loaded when it is applied', async () => {
    const { gateway } = await openAsMember('MyRewards');
    await pressLabel('Category: All');
    await pressLabel('Used Voucher');
    await pressLabel('Close');
    await screen.findByText('Vouchers not available');

    await pressLabel('Category: Used Voucher');
    await press('APPLY');
    expect(await screen.findAllByText('Used')).toHaveLength(5);
    expect(bodiesTo(gateway, 'getTallixMyRewards').map(({ voucherFlag }) => voucherFlag)).toEqual(['all', 'used']);
  });

  test.each([[{ status: 500 }], [{ isCut: true }]])(
    'vouchers that fail to load with %j are not said to be missing',
    async (answer) => {
      const { gateway } = await openAsMember('MyRewards');
      await screen.findByText('Friday Coffee');
      // After a use or a deletion the promotions come first.
      await pressLabel('Delete Voucher Film on Demand');
      for (const next of [answer, answer]) gateway.plan(endpoints.getTallixMyRewards, next);
      await press('Yes, Confirm');
      await press('TRY AGAIN');
      await waitFor(() => expect(bodiesTo(gateway, 'getTallixMyRewards')).toHaveLength(3));
      expect(screen.queryByText('Vouchers not available')).toBeNull();
      await press('TRY AGAIN');
      await screen.findByText('Friday Coffee');
    },
  );

  test('the older page, after a restart: asks for the membership, retries what failed, and uses no voucher', async () => {
    const { gateway } = await openScreen('MyRewardCards', {
      signedInAs: 'aina',
      prepare({ plan }) {
        plan(endpoints.getMembershipReward, { status: 500 });
        plan(endpoints.getPromotionRewardsItems, { status: 500 });
      },
    });
    await press('TRY AGAIN');
    await waitFor(() => expect(bodiesTo(gateway, 'getPromotionRewardsItems')).toHaveLength(1));
    await press('TRY AGAIN');
    await press('Friday Coffee');
    expect(here()?.params).toMatchObject({ rewardsItem: { redemptionId: 42 }, viewOnly: true });
    expect(bodiesTo(gateway, 'updateRewardsItem')).toEqual([]);
  });

  test('the older page says that there is nothing only once the vouchers have been answered', async () => {
    let release = () => {};
    const { gateway } = await openScreen('MyRewardCards', {
      signedInAs: 'ravi',
      prepare({ hold, operator }) {
        operator.rewards.catalogue.length = 0;
        release = hold(endpoints.getTallixMyRewards);
      },
    });
    await waitFor(() => expect(bodiesTo(gateway, 'getTallixMyRewards')).toHaveLength(1));
    expect(screen.queryAllByText('Need more? No worries.')).toHaveLength(0);
    release();
    await screen.findByText('Need more? No worries.');
  });
});
