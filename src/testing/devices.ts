import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { openAccount } from '@/testing/openAccount';

/** Aina's lines that may buy a device, in the order of their cards. The second pays nothing upfront. */
export const [PRINCIPAL, WAIVED] = [0, 1];

/** Opens the catalogue of devices from a line's card. */
export async function openCatalogue(line = PRINCIPAL) {
  const { gateway } = await openAccount('AccountSummary', '4000400001');
  await waitFor(() => expect(screen.getAllByText('Buy Device')).toHaveLength(2));
  fireEvent.press(screen.getAllByText('Buy Device')[line] as never);
  await screen.findByText('Orbel Phone X2');
  return gateway;
}

/** Presses some options on the card of a model, and gives that card. */
export function chooseOn(model: string, ...options: string[]) {
  const card = within(screen.getByLabelText(model));
  for (const name of options) fireEvent.press(card.getByRole('radio', { name }));
  return card;
}

/** Agrees to the terms in the pop-up, and goes on. */
export function confirmDevice(): void {
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByText('YES, PROCEED'));
}
