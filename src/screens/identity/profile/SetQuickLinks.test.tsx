/*
 * Drives the quick links screen against a test gateway, once with a working back end and once with
 * its request cut. Both tests press Back and wait for Home before they look at what was saved, so
 * the expectations hold for the moment after leaving, when the new order should have reached the
 * store and the gateway.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { navigationRef } from '@/routes/navigate';
import { openScreen } from '@/testing/openScreen';
import { drag } from '@/testing/sortables';

jest.mock('react-native-sortables', () => require('@/testing/sortables'));

async function leave() {
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
}

test('saves the first four links in their new order', async () => {
  const { gateway, store } = await openScreen('SetQuickLinks', { signedInAs: 'aina' });
  await screen.findByText('Internet Usage');
  // Index 5 moves to index 0, so the links before it each shift down by one and the old fourth
  // falls out of the first four.
  await act(async () => drag(5, 0));
  await leave();

  const first = ['Internet Usage', 'Pay Bills', 'Notifications', 'Fixora'].map((title) => ({ title }));
  expect(store.getState().persist.quickLinks.list_of_link).toEqual(first);
  expect(gateway.operator.personOf('aina')?.quickLinks.slice(0, 4)).toEqual(first);
});

test('saves nothing when nothing could be moved', async () => {
  const { gateway } = await openScreen('SetQuickLinks', {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.quickLinksSettings, { isCut: true }),
  });
  expect(await screen.findByText(/Error retrieving quicklinks/)).toBeTruthy();
  await leave();
  // The single GET is the load that was cut; any further method here would mean that leaving had
  // sent an order nobody saw.
  expect(gateway.requestsTo(endpoints.quickLinksSettings).map(({ method }) => method)).toEqual(['GET']);
});
