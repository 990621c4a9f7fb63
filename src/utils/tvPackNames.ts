import { asText } from '@/utils/text';

/** Three TV packs go by two names each. */
const usualNames = {
  'Vuv Ezureduz Edav': 'New Ultimate',
  'Vuzeduva Vazu Razo': 'Ultimate Plus',
  'Divuvove Duv Eder': 'Ultimate Max',
};

/** The name of a TV pack as every rule about packs reads it. Titles and orders carry it as it was received. */
export const readPackName = (received: string | undefined) =>
  Object.entries(usualNames).reduce((name, [other, usual]) => name.replace(other, usual), asText(received));

const plusPacks = ['Kalumo', 'Tesmir', 'Olzen'];

/** Each service of the back end knows the packs by short names of its own. */
export type PackNameUse = 'bundle' | 'softBundle' | 'alaCarte' | 'myEntertainment' | 'netflix';

export function shortPackName(received: string | undefined, use: PackNameUse): string {
  const name = readPackName(received);
  const plusPack = plusPacks.findLast((short) => name.includes(`${short} Plus Pack`));
  if (use !== 'bundle' && use !== 'netflix' && name.includes('New Ultimate')) return 'Ultimate';
  if (plusPack) return plusPack;
  if (use === 'netflix' && !name.includes('(Promo)')) return '';
  const knowsPlural = use === 'alaCarte' || use === 'myEntertainment';
  return name.replace(' (Promo)', '').replace(knowsPlural && name.includes('Packs') ? ' Packs' : ' Pack', '');
}
