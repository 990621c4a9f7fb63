import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs, { type Dayjs } from 'dayjs';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigate } from '@/routes/navigate';
import { consentToAll, press, pressButton } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { bodiesTo, openAsMember } from '@/testing/rewards';
import { formatDate } from '@/utils/dates';

const NONE = 'You don’t have any redeemed rewards yet.';

test('the own tier shows first, another on request; an entry tells when it was redeemed and when it ends', async () => {
  await openAsMember('MemberDetails1');
  expect(await screen.findByText('No queue in our shops')).toBeTruthy();
  await press('Gold');
  expect(screen.getByText('A free film every month')).toBeTruthy();
  expect(screen.queryAllByText('No queue in our shops')).toHaveLength(0);
  expect(screen.getByText('You are our valued Diamond customer')).toBeTruthy();

  const redeemed = dayjs().subtract(2, 'day');
  await screen.findByText(redeemed.format('DD MMM YYYY'));
  expect(screen.getByText(`Expiry Date: ${redeemed.add(6, 'month').format('DD MMM YYYY')}`)).toBeTruthy();
  expect(screen.getByText('A cup of any size in more than 300 cafés')).toBeTruthy();
});

test('a range stays in force until the calendar is confirmed without one', async () => {
  const { gateway } = await openAsMember('MemberDetails1');
  const from = dayjs().subtract(1, 'month').date(3);
  const to = from.date(15);
  const label = `${from.format('DD/MM/YYYY')} - ${to.format('DD/MM/YYYY')}`;
  async function choose(chip: string, ...days: Dayjs[]) {
    fireEvent.press(await screen.findByLabelText(chip));
    fireEvent.press(await screen.findByLabelText('Previous month'));
    for (const day of days) fireEvent.press(screen.getByLabelText(day.format('dddd, D MMMM YYYY')));
    await press('CONFIRM');
  }

  await choose('Select Date Range', from);
  await choose('Select Date Range', from, to);
  await act(async () => goBack());
  await act(async () => navigate('MemberDetails1'));
  await choose(label);
  const [first, last] = [formatDate(from), formatDate(to)];
  await waitFor(() =>
    expect(bodiesTo(gateway, 'getPointsTransactions').map(({ fromDate, toDate }) => [fromDate, toDate])).toEqual([
      ['', ''],
      [first, ''],
      [first, last],
      [first, last],
      ['', ''],
    ]),
  );
});

test('a long history is not drawn at once', async () => {
  const data = Array.from({ length: 200 }, (_, id) => ({ id, name: `Reward ${id}` }));
  await openScreen('MemberDetails1', {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getPointsTransactions, { body: { Response: { data } } }),
  });
  expect((await screen.findAllByText(/^Reward \d+$/)).length).toBeLessThan(50);
});

test('a history that failed is not an empty one', async () => {
  await openScreen('MemberDetails1', {
    signedInAs: 'ravi',
    prepare: ({ plan }) => plan(endpoints.getPointsTransactions, { status: 500 }),
  });
  await screen.findByText('TRY AGAIN');
  expect(screen.queryAllByText(NONE)).toHaveLength(0);
  await press('TRY AGAIN');
  await screen.findByText(NONE);
});

test.each([
  ['hafiz', 'SILVER MEMBER', ['query', 'pre_register']],
  [undefined, 'Login now to enjoy your rewards', []],
])('on the page of the programme, %s ticks the box, joins and finds "%s"', async (signedInAs, text, sent) => {
  const { gateway } = await openScreen('RewardDetails', {
    signedInAs,
    prepare: ({ operator }) => Object.assign(operator.personOf('hafiz') ?? {}, { serviceStatus: 'VERIFIED' }),
  });
  await press('JOIN US NOW');
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByText('JOIN US NOW'));
  fireEvent.press(screen.getByText('JOIN US NOW'));
  await screen.findByText(text);
  expect(bodiesTo(gateway, 'getMembershipReward').map(({ action_flag }) => action_flag)).toEqual(sent);

  await act(async () => goBack());
  expect(screen.queryAllByRole('checkbox')).toHaveLength(signedInAs ? 0 : 1);
});

test.each([
  [{ status: 500 }],
  [{ body: { Status: { Code: 500, Type: 'NOK' } } }],
  [{ body: { Status: { Code: 200 }, Response: { id: 7005, member_status: null, tier_info: [] } } }],
])('whoever tries to join and gets %j is told that it has failed, and may try again', async (answer) => {
  const { gateway } = await openScreen('RewardsScreen', {
    signedInAs: 'hafiz',
    saved: { profile: { isValidated: true } },
    prepare: ({ operator }) => Object.assign(operator.personOf('hafiz') ?? {}, { serviceStatus: 'VERIFIED' }),
  });
  await screen.findAllByText('JOIN ZELVO REWARDS');
  await consentToAll();
  gateway.plan(endpoints.getMembershipReward, answer);
  await pressButton('JOIN ZELVO REWARDS');
  await press('Okay');
  await screen.findAllByText('JOIN ZELVO REWARDS');
  await consentToAll();
  await pressButton('JOIN ZELVO REWARDS');
  await screen.findByText('SILVER MEMBER');
});

test('after a restart the programme does not ask a member to join, also not when the membership fails to load', async () => {
  let release = () => {};
  const { store } = await openScreen('RewardDetails', {
    signedInAs: 'aina',
    prepare({ hold }) {
      release = hold(endpoints.getMembershipReward, { status: 500 });
    },
  });
  const offers = () => screen.queryAllByText('JOIN US NOW').length;
  expect(offers()).toBe(0);
  release();
  await screen.findByText('TRY AGAIN');
  expect(offers()).toBe(0);
  await press('TRY AGAIN');
  await waitFor(() => expect(store.getState().rewards.rewards.tallixMembershipStatus).toBe('Active'));
  expect(offers()).toBe(0);
});
