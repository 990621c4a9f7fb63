import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openRoutes } from '@/routes/navigate';
import { store } from '@/store/store';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';
import { shownDialog } from '@/testing/shown';

// How a customer works the carts of mobile lines.

export const route = () => openRoutes().at(-1);

const idle = () => waitFor(() => expect(store.getState().app.activityModal.isVisible).toBe(false));

/** Presses the last control of that name, and waits for what it asks the back end under the overlay. */
export async function press(name: string | RegExp, role = 'button'): Promise<void> {
  const [control] = (await screen.findAllByRole(role, { name })).slice(-1);
  await act(async () => control && fireEvent.press(control));
  await idle();
}

export async function type(field: string, text: string): Promise<void> {
  const [box] = (await screen.findAllByLabelText(field)).slice(-1);
  await act(async () => box && fireEvent.changeText(box, text));
}

export async function choose(field: string, option: string | RegExp): Promise<void> {
  await press(field, 'combobox');
  await press(option, 'radio');
}

/** Closes the dialog that has to show, without its button. */
export async function dismiss(dialog: string): Promise<void> {
  await waitFor(() => expect(shownDialog()).toBe(dialog));
  await act(async () => closeDialogDispatch());
}

export const cartShows = (total: string) =>
  waitFor(() => expect(screen.getByTestId('cart-total')).toHaveTextContent(total));
