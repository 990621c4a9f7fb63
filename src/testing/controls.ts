import { fireEvent, screen } from '@testing-library/react-native';

// How a customer works a screen. Each step waits until its control is there.

type Words = string | RegExp;

export const button = (name: Words) => screen.getByRole('button', { name });

export const press = async (text: Words) => fireEvent.press(await screen.findByText(text));

export const pressButton = async (name: Words) => fireEvent.press(await screen.findByRole('button', { name }));

export const pressLabel = async (label: Words) => fireEvent.press(await screen.findByLabelText(label));

export const type = async (label: Words, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

/** Opens a field's list, and picks from it. */
export async function choose(field: string, option: string): Promise<void> {
  fireEvent.press(await screen.findByRole('combobox', { name: field }));
  fireEvent.press(await screen.findByRole('radio', { name: option }));
}

export async function consentToAll(): Promise<void> {
  for (const box of await screen.findAllByRole('checkbox')) fireEvent.press(box);
}
