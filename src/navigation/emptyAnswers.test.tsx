import { screen } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import type { PlainRoute } from '@/routes/params';
import { openScreen } from '@/testing/openScreen';

jest.mock('react-native-sortables', () => require('@/testing/sortables'));

test.each<[PlainRoute, keyof typeof endpoints, string]>([
  ['SetFavouriteAccount', 'getFavouriteAccount', 'No available account '],
  ['SetQuickLinks', 'quickLinksSettings', 'Error retrieving quicklinks.\nPlease try again later.'],
  ['Inbox', 'getAllNotificationFromOneSignal', "It's so lonely here..."],
  ['InternetUsage', 'getFavouriteAccount', 'No zelvo Home account found'],
  ['InternetUsage', 'getBroadbandUsage', 'Unexpected error occurred.'],
])('%s does not wait for what an answer of %s lacks', async (route, endpoint, text) => {
  for (const response of [null, {}]) {
    await openScreen(route, {
      signedInAs: 'aina',
      prepare: ({ plan }) =>
        plan(endpoints[endpoint], { body: { status: { code: 200, type: 'OK' }, response }, times: 9 }),
    });
    expect(await screen.findByText(text)).toBeTruthy();
    screen.unmount();
  }
});
