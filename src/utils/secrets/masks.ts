import { followed, type ServiceAddress } from '@/utils/addresses';

type Text = string | null | undefined;

/** Hides the characters from one place to before another; nothing when there are none between. */
const hide = (text: string, from: number, to: number, mask = '•') =>
  to > from ? text.slice(0, from) + mask.repeat(to - from) + text.slice(to) : text;

const hideAll = (text: Text) => hide(text ?? '', 0, text?.length ?? 0);

const textMasks = {
  phoneNumber: (text: string) => (text[1] === '1' ? hide(text, 5, text.length - 1) : text),
  email: (text: string) => hide(text, 2, text.lastIndexOf('@') - 2, '*'),
  unit: hideAll,
  nric: (text: string) => hide(text, 2, text.lastIndexOf('-')),
  not_nric: (text: string) => hide(text, 5, text.length),
};

/** An address on several lines: whoever reads it learns the street, but not the door. */
function maskedAddress(address: ServiceAddress): string {
  const { UnitLot, FloorNo, BuildingName, StreetType, StreetName, Section, Postcode, City, State } = address;
  const door = followed(hideAll(UnitLot), ' ') + followed(hideAll(FloorNo), ' ') + hideAll(BuildingName);
  const street = followed(StreetType, ' ', 'NIL') + followed(StreetName, ' ', 'NIL');
  const isOnItsOwnLine = followed(StreetType, '', 'NIL') && StreetName;
  const lines = [door, street + (isOnItsOwnLine ? '\n' : '') + (Section ?? ''), [Postcode, City].join(' '), State];
  // A part that an address lacks leaves no line empty.
  return lines.join('\n').trim().replace(/\n+/g, '\n');
}

/** Personal data as a customer sees them again: enough to know them by, too little for somebody who looks on. */
export function sensitiveData(value: Text, kind: keyof typeof textMasks): string;
export function sensitiveData(value: ServiceAddress, kind: 'address'): string;
export function sensitiveData(value: Text | ServiceAddress, kind: keyof typeof textMasks | 'address'): string {
  return kind === 'address' ? maskedAddress(value as ServiceAddress) : textMasks[kind]((value as Text) ?? '');
}

/** The ends of a text, told apart by a separator, around a mask. */
export function customMask(kind: 'start_end' | 'end' | 'start', text: string, separator: string): string {
  const pieces = text.split(separator);
  const start = kind === 'end' ? '' : `${pieces[0]} `;
  const end = kind === 'start' ? '' : ` ${pieces.at(-1)}`;
  return `${start}******${end}`;
}

/** An identity-card number with its dashes, of which the last group shows. */
export const toMask = (_kind: unknown, text: string) => `****** ** ${text.slice(10, 14)}`;
