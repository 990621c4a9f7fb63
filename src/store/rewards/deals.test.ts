import { endpoints } from '@/config/backEnd/endpoints';
import { told } from '@/platform/vendors/outsideServices';
import { deleteRewards, redeemRewards } from '@/store/rewards/deals.requests';
import { freshStore } from '@/testing/openScreen';

const says = (Result: string) => ({ body: { Result } });

test.each([
  ['claim', says('00:Voucher successfully redeemed'), 'REWARD_SUCCESSFULLY_REDEEMED', 'Claim reward of [10% off]'],
  ['claim', says('01:Claimed'), 'REWARD_HAS_BEEN_CLAIMED', 'claimed already before from [Roti Kita]'],
  ['claim', { status: 500 }, 'REWARD_CLAIM_FAILED', 'Failed to claim reward from [requestRedeemReward]'],
  ['deletion', says('00:Voucher successfully deleted'), 'REWARD_DELETE_SUCCESS', 'voucher has been deleted'],
  ['deletion', says('01:Unknown'), 'REWARD_DELETE_FAILED', 'unable to delete voucher'],
])('the %s of a deal that is answered %j opens %s', async (kind, answer, key, event) => {
  const { store, gateway } = freshStore({ signedInAs: 'aina' });
  const onDeleted = jest.fn();
  told.length = 0;
  gateway.plan(kind === 'claim' ? endpoints.requestRedeemReward : endpoints.requestDeleteReward, answer);
  await store.dispatch(kind === 'claim' ? redeemRewards('7', 'Roti Kita', '10% off') : deleteRewards('AB', onDeleted));
  expect(store.getState().app.dialog.body).toMatchObject({ type: key });
  expect(JSON.stringify(told)).toContain(event);
  expect(onDeleted).toHaveBeenCalledTimes(key === 'REWARD_DELETE_SUCCESS' ? 1 : 0);
});
