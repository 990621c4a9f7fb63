import { endpoints } from '@/config/backEnd/endpoints';
import { availablePoints } from '@/store/rewards/membership';
import { queryMembership } from '@/store/rewards/membership.requests';
import { getBillRebate, redeemIfAble, redeemRewardsItem } from '@/store/rewards/redemption.requests';
import { rootReducer } from '@/store/store';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';
import { freshStore } from '@/testing/openScreen';

async function asAina() {
  const fresh = freshStore({ signedInAs: 'aina' });
  await fresh.store.dispatch(queryMembership());
  return fresh;
}

const answering = (Code: number, error: string) => ({ body: { Status: { Code, Errors: [error] } } });

test.each([
  [answering(202, 'You reached the redemption limit'), null, 'REWARDS_REDEMPTION_LIMIT'],
  [answering(202, 'Sold out'), null, 'GENERIC_ERROR_DIALOG'],
  [answering(500, 'Broken'), undefined, 'GENERIC_ERROR_DIALOG'],
  [{ isCut: true }, null, 'GENERIC_ERROR_DIALOG'],
  [{ status: 410 }, '2024-03-05', 'REWARDS_DEALS_NOT_AVAILABLE'],
  [{ status: 500 }, undefined, 'REWARDS_DEALS_NOT_AVAILABLE'],
])('%j for an item deleted at %s opens %s', async (answer, deleted_at, key) => {
  const { store, gateway } = await asAina();
  gateway.plan(endpoints.getRedeemItem, answer);
  await store.dispatch(redeemRewardsItem({ id: 42, deleted_at }));
  const { dialog, activityModal } = store.getState().app;
  expect([dialog.isVisible, activityModal.isVisible]).toEqual([true, false]);
  expect(dialog.body).toMatchObject({ type: key });
});

test.each([[null], [[]], ['Success'], [undefined]])(
  'code 200 with the record %j is a redemption all the same',
  async (Response) => {
    const { store, gateway } = await asAina();
    gateway.plan(endpoints.getRedeemItem, { times: 2, body: { Status: { Code: 200 }, Response } });
    await store.dispatch(redeemRewardsItem({ id: 42, redemption_flow: 'account' }));
    const { app, rewards } = store.getState();
    expect([app.dialog.body, rewards.rewards.redeemItems]).toEqual(['Your bill rebate has been redeemed.', {}]);
    expect(await store.dispatch(getBillRebate('B1'))).toBe(true);
  },
);

describe('with a connection that breaks', () => {
  const coffee = { id: 42, redemption_flow: 'default', point_value: 300, deleted_at: null };
  const READY = expect.stringContaining('Your voucher is now ready');
  const FAILED = expect.objectContaining({ type: 'GENERIC_ERROR_DIALOG' });

  test.each([
    ['before the order arrives', false, 0, [FAILED, READY], 2],
    ['before the order arrives, and for longer', false, 2, [FAILED, FAILED, READY], 2],
    ['before its answer', true, 0, [READY], 1],
    ['before its answer, and for longer', true, 2, [FAILED, FAILED, READY], 1],
  ])('%s, pressing until it succeeds costs the points once', async (_case, hasArrived, times, dialogs, orders) => {
    const { store, gateway } = await asAina();
    const [aina] = gateway.operator.rewards.members;
    if (aina && hasArrived) aina.points -= 300;
    gateway.plan(endpoints.getRedeemItem, { isCut: true });
    if (times) gateway.plan(endpoints.getMembershipReward, { isCut: true, times });

    for (const dialog of dialogs) {
      await store.dispatch(redeemIfAble(coffee));
      expect(store.getState().app.dialog).toMatchObject({ isVisible: true, body: dialog });
      closeDialogDispatch();
    }
    expect(gateway.requestsTo(endpoints.getRedeemItem)).toHaveLength(orders);
    expect([aina?.points, availablePoints(store.getState())]).toEqual([12_045, 12_045]);

    await store.dispatch(redeemIfAble(coffee));
    expect(store.getState().persist.points.membershipPoints).toBe(11_745);
  });

  test('a balance that has fallen for another reason confirms nothing', async () => {
    const { store, gateway } = await asAina();
    Object.assign(gateway.operator.rewards.members[0] ?? {}, { points: 12_000 });
    gateway.plan(endpoints.getRedeemItem, { status: 504 });
    await store.dispatch(redeemIfAble(coffee));
    expect(store.getState().app.dialog.body).toEqual(FAILED);
  });
});

test('a double press redeems once, and the code is in no log', async () => {
  const { store } = await asAina();
  const redeem = () => store.dispatch(redeemRewardsItem({ id: 12, name: 'Meals', redemption_flow: 'multiple' }, 3.5));
  await Promise.all([redeem(), redeem()]);
  const state = store.getState();
  expect([availablePoints(state), state.app.dialog.body]).toEqual([12_345 - 350, 'Donated to Meals']);
  expect(state.rewards.rewards.redeemItems.code).toMatch(/^ZR-/);
  expect(JSON.stringify(state.apilog)).not.toContain('ZR-');
});

test.each([
  ['zelvo Plus Box', 2044, true],
  ['Mesh Wi-Fi Deco M4', null, false],
])('points for %s are redeemed as the item %s', async (deviceName, itemId, isDone) => {
  const { store, gateway } = await asAina();
  const now = store.getState();
  const setAddon = { ...now.addon.setAddon, order: { ...now.addon.setAddon.order, deviceName }, toRedeem: 1550 };
  store.replaceReducer(() => ({ ...now, addon: { ...now.addon, setAddon } }));
  store.replaceReducer(rootReducer);

  expect(await store.dispatch(getBillRebate('B1000100001'))).toBe(isDone);
  const [sent] = gateway.requestsTo(endpoints.getRedeemItem);
  expect(sent?.body).toEqual({ itemId, customerId: 7001, quantity: 15.5, accountId: 'B1000100001' });
  expect([availablePoints(store.getState()), store.getState().app.dialog.isVisible]).toEqual([
    isDone ? 10_795 : 12_345,
    false,
  ]);
});
