import { act } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate } from '@/routes/navigate';
import type { PlainRoute } from '@/routes/params';
import { queryMembership } from '@/store/rewards/membership.requests';
import type { Network } from '@/testing/network';
import { openScreen } from '@/testing/openScreen';

export const bodiesTo = (gateway: Network, endpoint: keyof typeof endpoints) =>
  gateway.requestsTo(endpoints[endpoint]).map(({ body }) => body);

/** Opens a screen for Aina, whose membership is known as after a sign-in. */
export async function openAsMember(route: PlainRoute) {
  const fresh = await openScreen('About', { signedInAs: 'aina' });
  await fresh.store.dispatch(queryMembership());
  await act(async () => navigate(route));
  return fresh;
}
