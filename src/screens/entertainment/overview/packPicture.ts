import type { TvPackItem } from '@/services/types/addOns';
import { asText } from '@/utils/text';
import { readPackName } from '@/utils/tvPackNames';

// Where several rules fit the name of a pack, the last one holds.

const skinnyPacks = ['Sports', 'Movies', 'Kids', 'Family'];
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

/** Such a pack is on the list only when that is asked for with the skinny ones. */
export const isSkinnyPack = (packName: string | undefined) =>
  skinnyPacks.some((word) => readPackName(packName).includes(word));

export const globalImageOf = (packName: string | undefined) =>
  globalImages.findLast(([name]) => name.test(readPackName(packName)))?.[1];

export function listedPictureOf(packName: string | undefined, tvPackList: TvPackItem[]): string | undefined {
  const word = listedPacks.findLast((known) => readPackName(packName).includes(known));
  return word && tvPackList.find(({ deviceName }) => asText(deviceName).includes(word))?.deviceImage;
}
