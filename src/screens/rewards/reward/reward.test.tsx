import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { Linking } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigate } from '@/routes/navigate';
import type { RouteParams } from '@/routes/params';
import { getItemByIdSuccess } from '@/store/rewards/catalogue';
import { queryMembership } from '@/store/rewards/membership.requests';
import { openReward } from '@/store/rewards/openReward';
import { press, pressButton } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { pressBackKey } from '@/testing/payment';
import { here } from '@/testing/shown';
import type { RewardsItem } from '@/utils/products/rewards';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

const openDetail = (params: RouteParams['RewardsDetailsScreen']) =>
  act(async () => navigate('RewardsDetailsScreen', params));

async function asMember(signedInAs = 'aina') {
  const userType = signedInAs === 'maju' ? 'business' : 'personal';
  const { store, gateway } = await openScreen('About', { signedInAs, userType });
  await store.dispatch(queryMembership());
  const item = (id: number) =>
    gateway.operator.rewards.catalogue.find(({ item }) => item.id === id)?.item as RewardsItem;
  return {
    store,
    gateway,
    open: (id: number) => act(async () => openReward(item(id))),
    orders: () => gateway.requestsTo(endpoints.getRedeemItem).map(({ body }) => body),
  };
}

describe('redeeming', () => {
  test('a download shows its new code, which the next item does not; the button lists the unused vouchers', async () => {
    const { open, orders, store } = await asMember();
    await open(15);
    expect(screen.getByText('********')).toBeTruthy();
    await press('REDEEM NOW');
    await screen.findByText('SUCCESS!');
    expect(orders()).toEqual([{ itemId: 15, customerId: 7001, quantity: 8, accountId: null }]);
    const code = screen.getByText(/^ZR-/).props.children;
    await open(29);
    expect(screen.queryByText(code)).toBeNull();

    await press('VIEW MY VOUCHERS');
    const held = () => store.getState().rewards.rewards;
    await waitFor(() => expect(held().myRewards.myRewardsItems?.map(({ code_value }) => code_value)).toContain(code));
    expect(held().myRewards.myRewardsItems?.filter(({ useDate }) => useDate)).toEqual([]);
    expect([here(), held().TabState.index]).toEqual(['RewardsScreen', 1]);
  });

  test.each([
    ['ravi', 12, 'You do not have enough points to redeem.'],
    ['maju', 42, /Looks like you have an outstanding payment/],
  ])('%s is refused the item %d, and nothing is sent', async (customer, id, told) => {
    const { open, orders } = await asMember(customer);
    await open(id);
    await press('REDEEM NOW');
    expect(await screen.findByText(told)).toBeTruthy();
    expect(orders()).toEqual([]);
  });

  test('a refused token confirms nothing, and the way back from the ended session leads past the reward', async () => {
    const { open, gateway } = await asMember();
    await open(42);
    gateway.plan(endpoints.getRedeemItem, { status: 401 });
    await press('REDEEM NOW');
    await screen.findByText('Your session has expired');
    await act(async () => goBack());
    await screen.findByText('Login Now');
    expect(screen.queryAllByText(/SUCCESS!|REDEEM NOW/)).toHaveLength(0);
  });

  test('a suspended member may still put points on the bill of their choice', async () => {
    const { open, orders, gateway } = await asMember('maju');
    await open(11);
    await press('Shop telephone');
    await press('CONFIRM');
    await press('REDEEM NOW');
    await screen.findByText('Your bill rebate has been redeemed.');
    expect(orders()).toEqual([{ itemId: 11, customerId: 7002, quantity: 0.5, accountId: 'B2000200021' }]);
    const account = gateway.operator.accounts.find(({ number }) => number === '2000200021');
    expect(account?.rebates).toMatchObject([{ cents: 50 }]);
  });

  test.each([
    ['the cross and the arrow', 42, 'Close', () => pressButton('Close')],
    ['the cross and the arrow', 11, 'Close', () => pressButton('Close')],
    ['the cross and the back key', 11, 'Close', pressBackKey],
    ['the way over the rewards', 11, 'Enjoying App? Rate now', pressBackKey],
  ])('%s never lead from a redemption of the item %d to a button that repeats it', async (_, id, answer, leave) => {
    jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    const { open, orders } = await asMember();
    await open(id);
    if (id === 11) await press('CONFIRM');
    await press('REDEEM NOW');
    await screen.findByText('SUCCESS!');
    fireEvent.press(screen.getAllByRole('button', { name: answer }).at(-1) as never);
    expect(screen.queryByText('REDEEM NOW')).toBeNull();
    if (answer !== 'Close') {
      await waitFor(() => expect(here()).toBe('RewardsScreen'));
      await leave();
    }
    await leave();
    await waitFor(() => expect(here()).toBe('About'));
    expect(orders()).toHaveLength(1);
  });
});

test('each choice of a bill shows its own answer and nothing of an earlier one', async () => {
  const { open, gateway } = await asMember();
  const reopen = async (id: number, answer: object) => {
    const release = gateway.hold(endpoints.getTallixCustomerBills, answer);
    await act(async () => goBack());
    await open(id);
    expect(confirm()).toBeDisabled();
    release();
  };
  const confirm = () => screen.getByRole('button', { name: 'CONFIRM' });
  await open(11);
  await screen.findByText('Total Amount Due: RM -12.50');

  await reopen(21, { status: 400 });
  await screen.findByText('It seems that you do not have an active account.');
  await reopen(21, { status: 500 });
  await screen.findByText('Uh oh! Something went wrong');
  expect(confirm()).toBeDisabled();
  await reopen(21, {});
  await screen.findByText('My House');
  expect(screen.getAllByRole('radio').map(({ props }) => props.accessibilityState.checked)).toEqual([true, false]);
  expect(screen.queryByText(/do not have an active account/)).toBeNull();
});

describe('opened by id', () => {
  test('shows no item of an earlier visit, and goes back when its own is not to be had', async () => {
    const { store, gateway } = await asMember();
    store.dispatch(getItemByIdSuccess({ id: 13, name: 'Earlier' }));
    const release = gateway.hold(endpoints.getMembershipReward);
    await openDetail({ paramFromWeb: '42' });
    expect(screen.queryByText('REDEEM NOW')).toBeNull();
    release();
    await screen.findByText('Friday Coffee');

    await openDetail({ paramFromWeb: 999 });
    await screen.findByText('Unable to proceed');
    expect(here()).toBe('About');
  });

  test('a rebate asks for its bill, and the way back passes through', async () => {
    await asMember();
    await openDetail({ paramFromWeb: 11, rewardsItem: 'made up' as never });
    await screen.findByText('My House');
    await act(async () => goBack());
    await waitFor(() => expect(here()).toBe('About'));
    expect(screen.queryByText('Unable to proceed')).toBeNull();
  });

  test('a guest is led to the rewards screen, and nothing is asked', async () => {
    const { gateway } = await openScreen('RewardsDetailsScreen', { params: { paramFromWeb: 42 } });
    await waitFor(() => expect(here()).toBe('RewardsScreen'));
    expect(gateway.requests.filter(({ path }) => path.includes('tallix'))).toEqual([]);
  });
});

describe('a held voucher', () => {
  const voucher = {
    id: 1,
    redemption_flow: 'default',
    barcode: 'No barcode',
    qrcode: 'No QR code',
    code_value: 'AB-1',
  };
  const forms = [
    'Barcode',
    'QR code',
    'OPEN LINK',
    'Copy Link',
    'Copy Code',
    'COPY CODE',
    'SHOP NOW',
    'Delete Voucher',
  ];

  test('has the forms of its code', async () => {
    await asMember();
    const cases: [Partial<RewardsItem>, string][] = [
      [{ barcode: undefined, qrcode: undefined }, 'Barcode, QR code, Copy Code, Delete Voucher'],
      [{ barcode: 'EAN', code_value: '4006381333931', category: 1 }, 'Barcode, Copy Code'],
      [{ barcode: 'EAN' }, 'Copy Code, Delete Voucher'],
      [{ barcode: 'Code 128', qrcode: 'QR', code_value: 'https://a.example' }, 'OPEN LINK, Copy Link, Delete Voucher'],
      [{ redemption_flow: 'download', qrcode: 'QR', download_url: 'u' }, 'COPY CODE, SHOP NOW, Delete Voucher'],
    ];
    for (const [fields, shown] of cases) {
      await openDetail({ rewardsItem: { ...voucher, ...fields }, viewOnly: true });
      const found = [...forms, 'REDEEM NOW'].filter(
        (name) => screen.queryByText(name) ?? screen.queryByLabelText(name),
      );
      expect(found.join(', ')).toBe(shown);
    }
  });

  test('is copied, leads to its shop, and is deleted', async () => {
    const { gateway } = await asMember();
    const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    const download_url = 'https://shop.example/a b?from=Zelvo%20Rewards';
    await openDetail({ rewardsItem: { ...voucher, redemptionId: 313, download_url }, viewOnly: true });
    await press('Copy Code');
    await press('SHOP NOW');
    expect(setStringAsync).toHaveBeenCalledWith('AB-1');
    expect(opened).toHaveBeenCalledWith('https://shop.example/a%20b?from=Zelvo%20Rewards');

    await press('Delete Voucher');
    await press('Yes, Confirm');
    await waitFor(() => expect(here()).toBe('About'));
    const archived = gateway.operator.rewards.members[0]?.vouchers.filter(({ isArchived }) => isArchived);
    expect(archived?.map(({ id }) => id)).toEqual([313]);
  });
});
