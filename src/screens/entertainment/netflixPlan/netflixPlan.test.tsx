import { fireEvent, screen } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { button, consentToAll, pressButton } from '@/testing/controls';
import { reach } from '@/testing/shown';
import { pickFibre } from '@/testing/streaming';

const { getNetflixPlan: current, getNetflixCatalog: catalogue, requestNetflixChangePlanOrder: orders } = endpoints;

const choose = async (plan: string) => fireEvent.press(await screen.findByRole('radio', { name: new RegExp(plan) }));

test('another plan is chosen and ordered; a refusal with the status of a yes is not confirmed', async () => {
  const { gateway, store, open } = await pickFibre('aina');
  await open('TvappNetflixChangePlan');
  expect(await screen.findByRole('radio', { checked: true })).toHaveTextContent(
    /^Standard\(current\).*RM17\.00\/month$/,
  );
  expect(screen.getByText('Included in your Free Plan')).toBeTruthy();
  expect(gateway.requestsTo(catalogue)[0]?.query).toEqual({
    internetPlanName: 'zelvo%20Home%20300Mbps',
    ottPlanName: '',
  });
  expect(button('NEXT')).toBeDisabled();
  await choose('Premium');
  await pressButton('NEXT');

  for (const text of ['Ultra HD Enabled', 'Additional RM35.00/month', /fee \(currently RM 17\.00\/month\) to/]) {
    expect(await screen.findByText(text)).toBeTruthy();
  }
  expect(button('SUBMIT')).toBeDisabled();
  await consentToAll();
  gateway.plan(orders, { status: 200, body: { status: { type: 'NOK' } } });
  await pressButton('SUBMIT');
  await pressButton('Okay');
  await pressButton('SUBMIT');
  expect(await screen.findByText('NFX1001')).toBeTruthy();
  expect(gateway.requestsTo(orders)[1]?.body).toEqual({
    accountType: 'Broadband',
    accountId: 'aina.rahman@zelvo',
    oldOrbelBundleId: 'NFX-S',
    newOrbelBundleId: 'NFX-P',
  });

  await pressButton('BACK TO ENTERTAINMENT');
  await reach('MainEntertainment');
  expect(store.getState().tvApps.order.refNo).toBeNull();
});

test('a change whose answer is lost is told as ordered', async () => {
  const { gateway, open } = await pickFibre('aina');
  await open('TvappNetflixChangePlan');
  await choose('Premium');
  await pressButton('NEXT');
  await consentToAll();
  gateway.plan(orders, { isAnswerLost: true });
  for (const _try of ['lost', 'refused']) {
    await pressButton('SUBMIT');
    await screen.findByText(/a recent order has been placed/);
    await pressButton('OKAY');
  }
});

test('a failed load can be tried again; a plan that the catalogue lacks has no mark and no price', async () => {
  const { gateway, open } = await pickFibre('aina');
  gateway.plan(current, { status: 200, body: { responseCode: '200', netflixCurrentPlan: [] } });
  await open('TvappNetflixChangePlan');
  await screen.findByText('TRY AGAIN');
  expect(gateway.requestsTo(catalogue)).toEqual([]);

  const plans = [
    { name: 'Basic', price: 0, orbelBundleId: 'NFX-B' },
    { name: 'Mobile', price: 5, orbelBundleId: 'NFX-M' },
  ];
  gateway.plan(catalogue, { status: 200, body: plans });
  await pressButton('TRY AGAIN');
  expect(await screen.findByText('No data')).toBeTruthy();
  expect(screen.queryByText('(current)')).toBeNull();
  expect(button('NEXT')).toBeDisabled();
  await choose('Basic');
  await pressButton('NEXT');
  expect(await screen.findByText(/membership fee to your payment method/)).toBeTruthy();
});
