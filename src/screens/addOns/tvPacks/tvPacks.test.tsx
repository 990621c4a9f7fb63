import { act, screen, waitFor } from '@testing-library/react-native';
import { environment } from '@/config/backEnd/api';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate } from '@/routes/navigate';
import type { TvPackItem } from '@/services/types/addOns';
import { getAddonSubscribed } from '@/store/addOns/getAddon.requests';
import { setSelectedPlanTvPacks } from '@/store/addOns/tvPacks';
import { getTvPackList } from '@/store/addOns/tvPacks.requests';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { button, consentToAll, press, pressButton } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openScreen } from '@/testing/openScreen';
import { pressBackKey } from '@/testing/payment';
import { here, reach, shownDialog } from '@/testing/shown';
import { pickFibre } from '@/testing/streaming';

const { requestCreateOrderTvPack: orders, getAddonServices: homes, getAddonProducts: boxes } = endpoints;

/** Makes the open account the last of the customer's homes, and completes orders at once. */
function prepare({ operator }: Network) {
  operator.accounts.reverse();
  operator.settings.addOnOrderMs = 0;
}

test('a pack is ordered for the open account, which then has it, and the free box only once', async () => {
  const { gateway, store, open } = await pickFibre('aina', prepare);
  await open('TvpackList');
  expect(await screen.findByText('Swap')).toBeTruthy();
  expect(screen.queryByText('Kids Pack')).toBeNull();
  await press('New Ultimate Pack');
  expect(await screen.findByText('RM 0')).toBeTruthy();
  expect(button('SUBMIT')).toBeDisabled();
  expect(screen.getAllByRole('checkbox')).toHaveLength(4);
  await consentToAll();
  await pressButton('SUBMIT');
  expect(await screen.findByText(/^TV\d+$/)).toBeTruthy();
  expect(screen.getByText('RM 59.90')).toBeTruthy();
  const { acctObj } = store.getState().accounts.accountDetails.currentService;
  expect(gateway.requestsTo(orders)[0]?.body).toMatchObject({
    billingAccountNo: acctObj.EncryptedAccountNumber,
    deviceName: 'Vuv Ezureduz Edav',
    devicePrice: '1437',
    purchasePrice: '1437',
    monthlyCommitment: 59.9,
  });

  await pressButton('BACK TO HOME');
  await store.dispatch(getAddonSubscribed(acctObj));
  await open('TvpackList');
  await press('Ultimate Max Pack');
  expect(await screen.findAllByRole('checkbox')).toHaveLength(2);
  await consentToAll();
  await pressButton('SUBMIT');
  await reach('TvpackStatus');
  await store.dispatch(getAddonSubscribed(acctObj));
  expect(store.getState().addon.getAddon.subscribedAddon.filter(({ category }) => category === 'ZPBRM0')).toHaveLength(
    1,
  );
});

test('nothing is ordered for another home, an answer without a number is no order, and a taken login leads to the chat', async () => {
  const { gateway, open } = await pickFibre('maju');
  await open('TvpackList');
  gateway.plan(homes, { body: { response: [{ billingAccountNumber: '1', deliveryAddress: {} }] } });
  await press('Ultimate Max Pack');
  await pressButton('TRY AGAIN');
  await consentToAll();

  gateway.plan(orders, { body: { status: { type: 'OK' }, response: {} } });
  await pressButton('SUBMIT');
  await pressButton('Okay');
  await pressButton('SUBMIT');
  const browse = jest.spyOn(inAppBrowserService, 'open').mockResolvedValue();
  await pressButton('Chat With Us');
  expect(browse).toHaveBeenCalledWith(expect.stringContaining(environment.chatbotURL));
  expect(here()).toBe('TvpackReviewOrder');
});

test.each([
  ['a pack', 'TvpackReviewOrder'],
  ['the free box', 'TvPackFreeZpbReviewOrder'],
] as const)(
  'an order for %s whose answer is lost is told as standing, then and after another try',
  async (_, route) => {
    const { gateway, store } = await pickFibre('aina');
    await store.dispatch(getTvPackList('All'));
    const [pack] = store.getState().tvPacks.tvPackList.slice(-1);
    if (pack) store.dispatch(setSelectedPlanTvPacks(pack));
    await act(async () => navigate(route as 'TvPackFreeZpbReviewOrder', { tvpack: 'Ultimate Max Pack' }));
    await consentToAll();

    gateway.plan(orders, { status: 500 });
    await pressButton('SUBMIT');
    await screen.findByText(/^\[Error 500/);
    await pressButton('Okay');
    gateway.plan(orders, { isAnswerLost: true });
    for (const _try of ['lost', 'refused']) {
      await pressButton('SUBMIT');
      await screen.findByText(/a recent order has been placed/);
      await pressButton('OKAY');
    }
    expect(here()).toBe(route);
  },
);

test('without the price of the own pack there is no list', async () => {
  const { gateway, open } = await pickFibre('aina');
  gateway.plan(`${endpoints.getCurrentTvPack}/TV-FAMILY`, { status: 500 });
  await open('TvpackList');
  await pressButton('TRY AGAIN');
  expect(await screen.findByText('RM 35.00/per month')).toBeTruthy();
});

test('the free box is ordered with the pack of its link, whose price shows before and after, whatever else fails', async () => {
  const params = { tvpack: 'Ultimate Max Pack' };
  const { gateway, store } = await openScreen('TvPackFreeZpbReviewOrder', { signedInAs: 'aina', params });
  expect(await screen.findByText('RM 110.00')).toBeTruthy();
  expect(screen.getByText('Ultimate Max Pack')).toBeTruthy();
  await consentToAll();
  gateway.plan(boxes, { status: 500 });
  await pressButton('SUBMIT');
  expect(await screen.findByText(/^TV\d+$/)).toBeTruthy();
  expect(gateway.requestsTo(orders)[0]?.body).toMatchObject({
    deviceName: 'Divuvove Duv Eder',
    monthlyCommitment: 110,
  });

  // Another pack that is looked at above this page was not ordered.
  await act(async () => void store.dispatch(setSelectedPlanTvPacks({ displayName: 'Kids Pack' } as TvPackItem)));
  for (const text of ['Ultimate Max Pack', 'RM 110.00', 'Delivery Details'])
    expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('RM 0')).toBeNull();
  await pressButton('TRY AGAIN');
  expect(await screen.findByText('RM 0')).toBeTruthy();
});

test('while the order is out, the review can not be left for Home or for the list', async () => {
  const { gateway, open } = await pickFibre('aina');
  await open('TvpackList');
  await press('Ultimate Max Pack');
  await consentToAll();
  const release = gateway.hold(orders);
  await pressButton('SUBMIT');
  for (const way of ['Home', 'Back']) await pressButton(way);
  await pressBackKey();
  expect([shownDialog(), here()]).toEqual([undefined, 'TvpackReviewOrder']);
  release();
  await reach('TvpackStatus');
});

test('a link that names no pack orders nothing, and each one that does has to be agreed to anew', async () => {
  await openScreen('TvPackFreeZpbReviewOrder', { signedInAs: 'aina', params: { tvpack: 'Gold' } });
  await consentToAll();
  await waitFor(() => expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(3));
  expect(button('SUBMIT')).toBeDisabled();

  const followLink = () => act(async () => navigate('TvPackFreeZpbReviewOrder', { tvpack: 'Ultimate Max Pack' }));
  await followLink();
  expect(await screen.findByText('RM 110.00')).toBeTruthy();
  expect(button('SUBMIT')).toBeDisabled();
  await consentToAll();
  await pressButton('SUBMIT');
  await reach('TvPackFreeZpbStatus');
  await followLink();
  expect(button('SUBMIT')).toBeDisabled();
});
