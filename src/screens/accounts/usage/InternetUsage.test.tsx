import { act, fireEvent, screen } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigationRef } from '@/routes/navigate';
import { openScreen } from '@/testing/openScreen';

test('shows the first broadband service, and another one that is chosen, even if its usage can not be had', async () => {
  const { gateway } = await openScreen('InternetUsage', { signedInAs: 'aina' });
  expect(await screen.findByText('478GB')).toBeTruthy();
  fireEvent.press(screen.getByText('aina.rahman@zelvo'));
  fireEvent.press(await screen.findByText('username: aina.penang@zelvo'));
  expect(await screen.findByText('Unexpected error occurred.')).toBeTruthy();
  expect(screen.getByText('aina.penang@zelvo')).toBeTruthy();
  const asked = gateway.requestsTo(endpoints.getBroadbandUsage).map(({ query }) => query.serviceId);
  expect(asked).toEqual(['aina.rahman@zelvo', 'aina.penang@zelvo']);
});

test('the service changes when its usage has come, and who has left the list by then is not sent further back', async () => {
  const { gateway } = await openScreen('InternetUsage', { signedInAs: 'aina' });
  await screen.findByText('478GB');
  const response = { title: 'In Penang', timelineUsage: [], latestUsageBreakdown: [] };
  const release = gateway.hold(endpoints.getBroadbandUsage, { body: { response } });
  fireEvent.press(screen.getByText('aina.rahman@zelvo'));
  fireEvent.press(await screen.findByText('username: aina.penang@zelvo'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('AccountList');
  act(goBack);
  expect(screen.getByText('aina.rahman@zelvo')).toBeTruthy();
  release();
  expect(await screen.findByText('aina.penang@zelvo')).toBeTruthy();
  expect(screen.getByText('In Penang')).toBeTruthy();
  expect(navigationRef.getCurrentRoute()?.name).toBe('InternetUsage');
});

test('a lost connection can be tried again', async () => {
  const { gateway } = await openScreen('InternetUsage', {
    signedInAs: 'aina',
    prepare: ({ disconnect }) => disconnect(),
  });
  const retry = await screen.findByText('TRY AGAIN');
  gateway.connect();
  fireEvent.press(retry);
  expect(await screen.findByText('478GB')).toBeTruthy();
});

const entry = (systemName: string, nonOwner = false) => ({
  billingAccountNo: systemName,
  systemName,
  nonOwner,
  serviceId: 'x',
});

test.each([
  [
    'only linked or other accounts',
    { body: { status: { code: 200, type: 'OK' }, response: [entry('DORVAN'), entry('KELVA', true)] } },
  ],
  ['none at all', { status: 204 }],
])('who has %s is told so', async (_, answer) => {
  await openScreen('InternetUsage', {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getFavouriteAccount, answer),
  });
  expect(await screen.findByText('No zelvo Home account found')).toBeTruthy();
});

test('shows what a usage has, also without months and with half of a highlight', async () => {
  const response = { title: 'So far', timelineUsage: [], latestUsageBreakdown: [{ category: 'usage', title: 'Half' }] };
  await openScreen('InternetUsage', {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getBroadbandUsage, { body: { status: { code: 200, type: 'OK' }, response } }),
  });
  expect(await screen.findByText('So far')).toBeTruthy();
});
