import { isNotRefused, recordsOf } from '@/services/answers';
import { campaignApi } from '@/services/api/campaignApi';
import type { TvPackQuery } from '@/services/types/addOns';
import { getTvPacksFailed, getTvPacksStarted, getTvPacksSuccess } from '@/store/addOns/tvPacks';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';

const loadTvPacks = request({
  start: getTvPacksStarted,
  send: (query: TvPackQuery) => campaignApi.getTvPackList(query),
  test: isNotRefused,
  done: ({ response }) => getTvPacksSuccess(recordsOf(response)),
  failed: () => getTvPacksFailed(),
  isLatestOnly: true,
});

/** Loads the packs on offer to somebody with this pack, or "All". Who has a skinny pack is offered the others too. */
export const getTvPackList =
  (currentTvPack: string, type?: 'Skinny Pack'): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { tvSkinnyPackEligibility, tvSkinnyPackPromoEligibility } = getState().tvPacks;
    const isSkinny = type === 'Skinny Pack';
    return dispatch(
      loadTvPacks({
        currentTvPack,
        tvSkinnyPackEligibility: isSkinny || tvSkinnyPackEligibility,
        tvSkinnyPackPromoEligibility: isSkinny || tvSkinnyPackPromoEligibility,
      }),
    );
  };
