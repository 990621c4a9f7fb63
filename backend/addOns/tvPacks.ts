import type { TvPackItem } from '@/services/types/addOns';
import { ok, refuse } from '../core/answers';
import { isPicture, type PictureName, pictureOf } from '../core/pictures/pictures';
import type { AtSite } from '../core/sitePages';
import type { Routes } from '../types';

const pack = (name: string, ringgit: number, picture: PictureName, description: string, isSkinny = false) => ({
  name,
  ringgit,
  picture,
  description,
  isSkinny,
});

const packs = [
  pack('Kids Pack', 25, 'pack-kids', 'Cartoons and learning on 12 channels', true),
  pack('Family Pack', 30, 'pack-family', 'Something for everybody on 20 channels', true),
  pack('Movies Pack', 30, 'pack-movies', 'Films around the clock on 9 channels', true),
  pack('Sports Pack', 35, 'pack-sports', 'Live sport on 11 channels', true),
  pack('Kalumo Plus Pack', 45, 'pack-plus', 'Drama and news on 45 channels'),
  pack('Vuv Ezureduz Edav', 60, 'pack-ultimate', 'All 70 channels'),
  pack('Vuzeduva Vazu Razo', 90, 'pack-ultimate-plus', 'All 70 channels and four streaming apps'),
  pack('Divuvove Duv Eder', 110, 'pack-ultimate-max', 'All 70 channels and every streaming app'),
];

const toItem = ({ name, ringgit, picture, description }: (typeof packs)[number], atSite: AtSite): TvPackItem => ({
  deviceName: name,
  displayName: name,
  monthlyCommitment: ringgit,
  devicePrice: ringgit * 12,
  partnerId: 'ZELVO-TV',
  contractTerm: '12 months',
  deviceImage: atSite(pictureOf(picture)),
  deviceDescription: description,
  deviceSummary: 'With a contract of 12 months',
});

/** The TV packs on offer, and the pictures of the large ones by their ids. */
export const tvPackRoutes: Routes = {
  getTvPackList({ query, operator }) {
    const offered = packs.filter(({ isSkinny }) => !isSkinny || query.tvSkinnyPackEligibility === 'true');
    return ok(offered.map((offer) => toItem(offer, operator.atSite)));
  },
  getGlobalImage({ rest, operator }) {
    const picture = `pack-${rest}`;
    return isPicture(picture) ? ok({ imageUrl: operator.atSite(pictureOf(picture)) }) : refuse(404, 'No such image');
  },
};
