import { act } from '@testing-library/react-native';

import { openActivity } from '@/screens/activity/openActivity';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { shownActivities } from '@/store/activity/activities';
import { getActivities } from '@/store/activity/activities.requests';
import { store } from '@/store/store';
import { openScreen } from '@/testing/openScreen';

/** Signs Aina in with her activities of a category. `open` does what a press on the card of that reference does. */
export async function withActivities(category: 'ORDER' | 'ORBELFORCE' = 'ORDER') {
  const { gateway } = await openScreen('Profile', { signedInAs: 'aina' });
  await store.dispatch(getAccountMainV3v3());
  await store.dispatch(getActivities(category));

  async function open(reference: string): Promise<void> {
    const entry = shownActivities(store.getState()).find(({ referenceNumber }) => referenceNumber === reference);
    if (!entry) throw new Error(`Aina has no activity "${reference}": see backend/activity`);
    await act(() => store.dispatch(openActivity(entry, 'card')));
  }
  return { gateway, open };
}
