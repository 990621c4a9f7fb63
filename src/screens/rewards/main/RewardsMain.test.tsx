import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigate, navigationRef } from '@/routes/navigate';
import { setCurrentTab } from '@/store/rewards/membership';
import { press } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { bodiesTo, openAsMember } from '@/testing/rewards';

const here = () => navigationRef.getCurrentRoute();
const pull = () => act(async () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());

test.each([
  [undefined, 'personal', 'Login now to enjoy your rewards', []],
  ['nora', 'personal', 'UPDATE MY ID', []],
  ['marco', 'personal', 'Need more? No worries.', []],
  ['hafiz', 'personal', 'VALIDATE MY SERVICE', []],
  ['aina', 'personal', 'DIAMOND MEMBER', ['CONSUMER']],
  ['maju', 'business', 'GOLD MEMBER', ['SME']],
  ['maju', 'personal', 'Coming soon', ['CONSUMER']],
] as const)('%s (%s) finds "%s"', async (signedInAs, userType, text, scopes) => {
  const { gateway } = await openScreen('RewardsScreen', { signedInAs, userType });
  expect(await screen.findByText(text)).toBeTruthy();
  expect(bodiesTo(gateway, 'getMembershipReward').map(({ login_scope }) => login_scope)).toEqual(scopes);
});

test('a failed query can be tried again, and maintenance closes the tabs', async () => {
  const { gateway } = await openScreen('RewardsScreen', {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getMembershipReward, { status: 500 }),
  });
  await press('TRY AGAIN');
  await screen.findByText('ZR8891013');

  await act(async () => goBack());
  gateway.plan(endpoints.checkScreenMaintenance, { body: { response: [{ navigation: 'Rewards', status: true }] } });
  await act(async () => navigate('RewardsScreen'));
  await screen.findByText(/undergoing\s+maintenance/);
  expect(screen.queryAllByText('My Vouchers')).toHaveLength(0);
});

test('a card opens by its flow; one that is sold out only among the promotions', async () => {
  await openAsMember('RewardsScreen');
  await screen.findByText('Members’ Film Night');
  await press('Finals Ticket');
  expect(screen.getAllByText('Fully Redeemed')).toHaveLength(1);
  expect(here()?.name).toBe('RewardsScreen');

  for (const [card, name, params] of [
    ['Bill Rebate', 'SelectAccountScreen', { rewardsItem: { id: 11 } }],
    ['Meals for Schools', 'RewardsDetailsScreen', { rewardsItem: { id: 12 }, viewOnly: false }],
    ['Members’ Film Night', 'RewardsDetailsScreen', { rewardsItem: { id: 103 }, viewOnly: true }],
  ] as const) {
    await press(card);
    expect(here()).toMatchObject({ name, params });
    await act(async () => goBack());
  }
});

test.each([
  ['TRY AGAIN', () => press('TRY AGAIN')],
  [
    'the next visit',
    async () => {
      await act(async () => goBack());
      await act(async () => navigate('RewardsScreen'));
    },
  ],
])('%s asks for the list that failed, and for that alone', async (_, again) => {
  const { gateway } = await openScreen('RewardsScreen', {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getPromotionRewardsItems, { status: 500 }),
  });
  await screen.findByText('TRY AGAIN');
  expect(screen.getByText('Friday Coffee')).toBeTruthy();
  await again();
  await screen.findByText('Free Delivery');
  expect(bodiesTo(gateway, 'getTallixRewardsItems')).toHaveLength(1);
});

test.each([
  [{ rewardsItem: { code: '42' } }, 'RewardsDetailsScreen', 42],
  [{ fromStory: true }, 'SelectAccountScreen', 11],
])('%j opens its item once, however often the lists are loaded', async (params, name, id) => {
  const { gateway } = await openScreen('RewardsScreen', { signedInAs: 'aina', params });
  const opened = () => waitFor(() => expect(here()).toMatchObject({ name, params: { rewardsItem: { id } } }));
  await opened();
  await act(async () => goBack());
  await screen.findByText('Free Delivery');
  await pull();
  await waitFor(() => expect(bodiesTo(gateway, 'getPromotionRewardsItems')).toHaveLength(2));
  expect(here()?.name).toBe('RewardsScreen');

  await act(async () => navigate('RewardsScreen', { ...params }));
  await opened();
});

test('the stored tab shows again when it is set, also to the index that it had', async () => {
  const { store, gateway } = await openAsMember('RewardsScreen');
  await screen.findByText('Free Delivery');
  expect(bodiesTo(gateway, 'getTallixMyRewards')).toEqual([]);
  fireEvent.press(screen.getByLabelText('My Vouchers'));
  await screen.findByLabelText('Category: All');

  await act(async () => store.dispatch(setCurrentTab(0)));
  expect(screen.getByLabelText('My Tier & Benefit')).toBeSelected();
});
