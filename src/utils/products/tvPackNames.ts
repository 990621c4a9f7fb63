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

/** Whether a pack is ordered or shown under this name. */
export const isPackNamed = (pack: { deviceName: string; displayName: string }, name: string | undefined) =>
  Boolean(name) && [pack.deviceName, pack.displayName].map(readPackName).includes(readPackName(name));

export const skinnyPacks = ['Sports', 'Movies', 'Kids', 'Family'];

/** Such a pack is on the list only when that is asked for with the skinny ones. */
export const isSkinnyPack = (packName: string | undefined) =>
  skinnyPacks.some((word) => readPackName(packName).includes(word));

export const plusPacks = ['Kalumo', 'Tesmir', 'Olzen'];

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
