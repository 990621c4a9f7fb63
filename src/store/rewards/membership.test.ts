import { endpoints } from '@/config/backEnd/endpoints';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { getRedemptionHistory, joinRewards, queryMembership } from '@/store/rewards/membership.requests';
import { getMembershipAndReport } from '@/store/rewards/personalizedrewards.requests';
import { freshStore } from '@/testing/openScreen';
import { formatDate } from '@/utils/dates';

const gold = { name: 'Gold' };
const record = { id: 5, tier: 'Gold', tier_info: [gold], redirect_url: 'page' };
const tier = { tier: 'Gold', tierData: gold };
const failed = [null, null, null, undefined];

test.each<[number, object, unknown[]]>([
  [200, { member_status: 'Suspended' }, ['Suspended', 'page', tier, 5]],
  [200, { member_status: 'Active', tier: 'Iron' }, ['Active', 'page', { tier: 'Iron' }, 5]],
  [200, { member_status: 'Not Eligible', tier_info: null }, ['Not Eligible', 'page', null, undefined]],
  [200, { member_status: null }, ['Non Active', null, tier, undefined]],
  [202, {}, ['Not Eligible', null, null, undefined]],
  [200, { member_status: 'Terminated' }, failed],
  [200, { member_status: 'Active', tier_info: null }, failed],
  [500, { member_status: 'Active' }, failed],
])('code %d with %j gives status, page, tier and saved id %j', async (Code, fields, expected) => {
  const { store, gateway } = freshStore({ signedInAs: 'aina' });
  gateway.plan(endpoints.getMembershipReward, { body: { Status: { Code }, Response: { ...record, ...fields } } });
  await store.dispatch(queryMembership());
  const { rewards, persist } = store.getState();
  const { tallixMembershipStatus, tallixMembershipUrl, currentTier, isTallixError } = rewards.rewards;
  expect([tallixMembershipStatus, tallixMembershipUrl, currentTier, persist.points.memberId]).toEqual(expected);
  expect(isTallixError).toBe(expected === failed);
});

test('the report goes by the id of the membership, and both go at sign-out', async () => {
  const { store, gateway } = freshStore({ signedInAs: 'aina' });
  await store.dispatch(getMembershipAndReport());
  expect(gateway.requestsTo(endpoints.getReportEligibility).map(({ query }) => query)).toEqual([
    { customerId: '7001' },
  ]);
  expect(store.getState().persist.personalizedrewards.bannerIds).toEqual([3, 1, 2, 4]);

  await store.dispatch(logoutDispatch());
  await store.dispatch(joinRewards());
  const { rewards, persist } = store.getState();
  expect([rewards.rewards.currentTier, persist.points.memberId]).toEqual([null, undefined]);
  expect(gateway.requestsTo(endpoints.getMembershipReward)).toHaveLength(1);
});

test('whoever is no member any more is asked for no report, and loses its banner', async () => {
  const saved = { points: { memberId: 7002 }, personalizedrewards: { bannerUrl: 'old' } };
  const { store, gateway } = freshStore({ signedInAs: 'maju', saved });
  await store.dispatch(getMembershipAndReport());
  expect(gateway.requestsTo(endpoints.getReportEligibility)).toEqual([]);
  expect(store.getState().persist.personalizedrewards.bannerUrl).toBe('');
});

test('the history is that of the range chosen last, and needs a member', async () => {
  const { store, gateway } = freshStore({ signedInAs: 'aina' });
  const held = () => store.getState().rewards.rewards;
  await store.dispatch(getRedemptionHistory());
  expect([held().hasError, gateway.requestsTo(endpoints.getPointsTransactions)]).toEqual([true, []]);

  await store.dispatch(queryMembership());
  gateway.answerLast(endpoints.getPointsTransactions);
  const lastWeek = formatDate(Date.now() - 7 * 86_400_000);
  await Promise.all([store.dispatch(getRedemptionHistory()), store.dispatch(getRedemptionHistory(lastWeek))]);
  expect(held().redemptionHistory).toMatchObject({
    fromDate: lastWeek,
    toDate: '',
    history: [{ name: 'Friday Coffee' }],
  });
});
