import { store } from '@/store/store';

/** The key of the dialog that shows, if one does. */
export function shownDialog(): string | undefined {
  const { isVisible, body } = store.getState().app.dialog;
  return isVisible && typeof body === 'object' ? body.type : undefined;
}
