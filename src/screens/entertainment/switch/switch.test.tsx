import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack } from '@/routes/navigate';
import { button, consentToAll, pressButton } from '@/testing/controls';
import { reach } from '@/testing/shown';
import { pickFibre, typeLoginId } from '@/testing/streaming';
import type { StreamingAppEntitlement } from '@/utils/products/streamingApps';

const { getTvAppsProductCatalogSwap: catalogue, getTvAppsVerify: checks, requestTvAppsSwap: orders } = endpoints;

const arenix: StreamingAppEntitlement = {
  ottMerchantId: 35,
  ottName: 'Arenix',
  ottPlanId: 'P1',
  ottProductId: 'P1-ARENIX',
  ottLoginType: 'email',
  ottUserId: 'sport@example.com',
  ottTxnId: 42,
  ottActivateStatus: 'Watch',
  swapMode: 'Switch',
  swapOttExpiryDate: '03/15/2024 10:30:00 AM',
  swapOttStartDate: '04/01/2024 12:00:00 AM',
};

const offer = (ottMerchantId: number, ottName: string) => ({
  ottMerchantId,
  ottName,
  ottPlanId: `PLAN${ottMerchantId}`,
  ottProductId: `PRODUCT${ottMerchantId}`,
  ottOmgId: `OMG${ottMerchantId}`,
  ottLoginType: 'mobile',
});

test('an app is traded for another, with the login id that was accepted last', async () => {
  const { gateway, open } = await pickFibre('aina');
  gateway.plan(catalogue, { status: 500 });
  gateway.plan(catalogue, {
    body: [offer(39, 'Melodo'), offer(21, 'Disney One'), offer(35, 'Arenix'), offer(22, 'Disney Two')],
  });
  await open('TvappSwitchList', { ottPlanId: 'P11', selectedAppToSwitch: arenix });
  await pressButton('TRY AGAIN');
  const candidates = await screen.findAllByRole('radio');
  expect(candidates).toHaveLength(3);
  for (const [place, name] of [/Disney Two/, /Disney One/, /Melodo/].entries()) {
    expect(candidates[place]).toHaveTextContent(name);
  }
  expect(button('NEXT')).toBeDisabled();

  fireEvent.press(screen.getByText('Disney One'));
  fireEvent.press(screen.getByText('Melodo'));
  gateway.plan(checks, { status: 409 });
  await pressButton('NEXT');
  await consentToAll();
  expect(screen.getByText('Login ID :  0123456789')).toBeTruthy();
  expect(button('SUBMIT')).toBeDisabled();
  await typeLoginId('Melodo', 'Mobile Number', '0171112222');
  fireEvent.press(screen.getByText('VERIFY'));
  await waitFor(() => expect(button('SUBMIT')).toBeEnabled());

  // A message opens another catalogue over the summary.
  await open('TvappAlacarteList');
  await screen.findByText('Komedo');
  await act(async () => goBack());

  gateway.plan(orders, { body: { status: { type: 'NOK' } } });
  gateway.plan(orders, { body: { response: { orderRefNo: 'SWP77' } } });
  await pressButton('SUBMIT');
  await pressButton('Okay');
  await pressButton('SUBMIT');
  for (const text of [
    'SWP77',
    /^Email status activation/,
    'Login ID: sport@example.com',
    'End Date: 15 March 2024',
    'Login ID: 0171112222',
    'Start Date: 01 April 2024',
  ]) {
    expect(await screen.findByText(text)).toBeTruthy();
  }
  expect(gateway.requestsTo(orders).at(-1)?.body).toEqual({
    custName: 'Aina binti Rahman',
    custEmail: 'aina@example.com',
    tvPackName: 'Family Pack',
    iptvId: 'aina.rahman@iptv',
    ottPlanId: 'PLAN22',
    accountType: 'Broadband',
    accountId: 'aina.rahman@zelvo',
    ottTxnId: 42,
    ottMerchantId: 39,
    ottProductId: 'PRODUCT39',
    ottOmgId: 'OMG39',
    ottLoginType: 'mobile',
    ottUserId: '0171112222',
  });
  await pressButton('Back');
  await reach('Home');
});
