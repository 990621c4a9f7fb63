import type { TvPackItem } from '@/services/types/addOns';
import { amountOf } from '@/utils/price';
import { isPackNamed, isSkinnyPack, plusPacks, readPackName } from '@/utils/products/tvPackNames';

const has = (name: string | undefined, word: string) => readPackName(name).includes(word);

/** The lists to ask for, by the pack that the customer has. Some packs, those of the staff for one, have no list. */
export function listsFor(own: string | undefined): [name: string, type?: 'Skinny Pack'][] {
  if (own === undefined) return [['All']];
  const lists: ReturnType<typeof listsFor> = plusPacks
    .filter((word) => has(own, word))
    .map((word) => [`${word} Plus Pack`]);
  if (isSkinnyPack(own)) lists.push(['All', 'Skinny Pack']);
  if (has(own, 'Ultimate')) lists.push([own]);
  return lists;
}

/** From these packs the only way is up. */
const successors = {
  'New Ultimate': ['Ultimate Plus', 'Ultimate Max'],
  'Ultimate Plus': ['Ultimate Max'],
};

export interface PackOffer {
  pack: TvPackItem;
  label?: 'Upgrade' | 'Swap' | 'Subscribe';
}

/** Nobody can agree to a price that is not known. */
const isPriced = ({ monthlyCommitment }: TvPackItem) => amountOf(monthlyCommitment) !== undefined;

/** What a customer may move to from their own pack, the Ultimate packs first. */
export function offersOf(packs: TvPackItem[], own: string | undefined, ownPrice: string | number | null): PackOffer[] {
  const allowed = Object.entries(successors).find(([name]) => has(own, name))?.[1];
  const paid = amountOf(ownPrice);
  const offers = packs.filter(isPriced).flatMap((pack): PackOffer[] => {
    if (isPackNamed(pack, own) || allowed?.every((name) => !has(pack.deviceName, name))) return [];
    if (paid === undefined) return [{ pack, label: own === undefined ? 'Subscribe' : undefined }];
    const price = amountOf(pack.monthlyCommitment) ?? 0;
    return price < paid ? [] : [{ pack, label: price > paid ? 'Upgrade' : 'Swap' }];
  });
  const isUltimate = ({ pack }: PackOffer) => has(pack.deviceName, 'Ultimate');
  return [...offers.filter(isUltimate), ...offers.filter((offer) => !isUltimate(offer))];
}

/** The pack that a link means: the one of that name, else the first of its family. */
export function packOfLink(packs: TvPackItem[], name: string | undefined): TvPackItem | undefined {
  const family = ['Ultimate', 'Tesmir', 'Kalumo', 'Olzen'].findLast((word) => has(name, word));
  const offered = packs.filter(isPriced);
  return (
    offered.find((pack) => isPackNamed(pack, name)) ?? offered.find((pack) => family && has(pack.deviceName, family))
  );
}
