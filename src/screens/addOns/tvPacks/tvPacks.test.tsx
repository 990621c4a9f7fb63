import { screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { getAddonSubscribed } from '@/store/addOns/getAddon.requests';
import { button, consentToAll, press, pressButton } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openScreen } from '@/testing/openScreen';
import { reach } from '@/testing/shown';
import { pickFibre } from '@/testing/streaming';

const { requestCreateOrderTvPack: orders, getAddonServices: homes, getAddonProducts: boxes } = endpoints;

/** Makes the open account the last of the customer's homes. */
const reverse = ({ operator }: Network) => void operator.accounts.reverse();

test('a pack is ordered for the open account, which then has it, and the free box only once', async () => {
  const { gateway, store, open } = await pickFibre('aina', reverse);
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
  expect(await screen.findByRole('button', { name: 'Chat With Us' })).toBeTruthy();
  await reach('TvpackReviewOrder');
});

test('without the price of the own pack there is no list', async () => {
  const { gateway, open } = await pickFibre('aina');
  gateway.plan(`${endpoints.getCurrentTvPack}/TV-FAMILY`, { status: 500 });
  await open('TvpackList');
  await pressButton('TRY AGAIN');
  expect(await screen.findByText('RM 35.00/per month')).toBeTruthy();
});

test('the free box is ordered with the pack of its link, and its reference shows whatever else fails', async () => {
  const params = { tvpack: 'Ultimate Max Pack' };
  const { gateway } = await openScreen('TvPackFreeZpbReviewOrder', { signedInAs: 'aina', params });
  await consentToAll();
  gateway.plan(boxes, { status: 500 });
  await pressButton('SUBMIT');
  expect(await screen.findByText(/^TV\d+$/)).toBeTruthy();
  expect(gateway.requestsTo(orders)[0]?.body.deviceName).toBe('Divuvove Duv Eder');
  await pressButton('TRY AGAIN');
  expect(await screen.findByText('Delivery Details')).toBeTruthy();
});

test('a link that names no pack orders nothing', async () => {
  await openScreen('TvPackFreeZpbReviewOrder', { signedInAs: 'aina', params: { tvpack: 'Gold' } });
  await consentToAll();
  await waitFor(() => expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(3));
  expect(button('SUBMIT')).toBeDisabled();
});
