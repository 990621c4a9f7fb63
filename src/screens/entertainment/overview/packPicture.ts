import type { TvPackItem } from '@/services/types/addOns';
import { readPackName, skinnyPacks } from '@/utils/products/tvPackNames';
import { asText } from '@/utils/text';

// Where several rules fit the name of a pack, the last one holds.

const listedPacks = [...skinnyPacks, 'Tesmir', 'Kalumo', 'Olzen'];

/** The packs whose pictures the back end keeps apart, by ids. */
const globalImages = [
  [/^Vodizava Rozo$|New Ultimate/, 'ultimate'],
  [/Ultimate Plus/, 'ultimate-plus'],
  [/Ultimate Max/, 'ultimate-max'],
  [/Staff Pack/, 'staff'],
  [/Staff Max/, 'staff-max'],
  [/Staff Plus/, 'staff-plus'],
] as const;

export const globalImageOf = (packName: string | undefined) =>
  globalImages.findLast(([name]) => name.test(readPackName(packName)))?.[1];

export function listedPictureOf(packName: string | undefined, tvPackList: TvPackItem[]): string | undefined {
  const word = listedPacks.findLast((known) => readPackName(packName).includes(known));
  return word && tvPackList.find(({ deviceName }) => asText(deviceName).includes(word))?.deviceImage;
}
