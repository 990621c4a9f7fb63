import { waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/routes/navigate';
import { store } from '@/store/store';

/** The name of the screen in front. */
export const here = () => navigationRef.getCurrentRoute()?.name;

export const reach = (route: string) => waitFor(() => expect(here()).toBe(route));

export const dialog = () => store.getState().app.dialog;

/** The key of the dialog that shows, if one does. */
export function shownDialog(): string | undefined {
  const { isVisible, body } = dialog();
  return isVisible && typeof body === 'object' ? body.type : undefined;
}
