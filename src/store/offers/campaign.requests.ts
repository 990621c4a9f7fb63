import { hasList, isNotRefused, listOf } from '@/services/answers';
import { campaignApi } from '@/services/api/campaignApi';
import { specialContentHeadings } from '@/services/types/offers';
import {
  getFunContentFailed,
  getFunContentStarted,
  getFunContentSuccess,
  getSpecialContentFailed,
  getSpecialContentStarted,
  getSpecialContentSuccess,
  resetCampaign,
} from '@/store/offers/campaign';
import { resetMicrositeContent } from '@/store/offers/microsite';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';

export const getFunZelvoContent = request({
  start: getFunContentStarted,
  send: () => campaignApi.getFunZelvoContent(),
  test: isNotRefused,
  done: ({ response }) => getFunContentSuccess(response ?? null),
  failed: () => getFunContentFailed(),
  isPublic: true,
});

/** Loads the videos of the season. The first brings the headings of the whole list. */
export const getSpecialContent = request({
  start: getSpecialContentStarted,
  send: () => campaignApi.getSpecialContent(),
  test: (answer) => hasList(answer) && answer.response.length > 0,
  done({ response }) {
    const items = listOf(response);
    const header = Object.fromEntries(specialContentHeadings.map((name) => [name, items[0]?.[name]]));
    return getSpecialContentSuccess({ items, header });
  },
  failed: () => getSpecialContentFailed(),
  isPublic: true,
  isLatestOnly: true,
});

/** Gives the script that the pages of the game run. It is kept nowhere. */
export const getScratchAndWinScript = request({
  send: () => campaignApi.getScratchAndWinScript(),
  test: (script) => typeof script === 'string',
  isPublic: true,
});

export const resetCampaignState = (): AppThunk => (dispatch) => {
  dispatch(resetCampaign());
  dispatch(resetMicrositeContent());
};
