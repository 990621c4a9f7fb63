import { Platform } from 'react-native';
import { URL } from '@/config/backEnd/url';
import { settings } from '@/config/settings';
import { openAddress } from '@/platform/openAddress';
import { tvAppsApi } from '@/services/api/tvAppsApi';
import { logEvent } from '@/store/analytics/firebase.requests';
import { type Load, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { openSisterApp } from '@/store/ui/openSisterApp';
import { asText } from '@/utils/text';

const askForImage = request({
  send: (id: string) => tvAppsApi.getGlobalImage({ id }),
  test: ({ response }) => asText(response?.imageUrl) !== '',
});

/** The address of the picture with this id. */
export const getGlobalImage =
  (id: string): Load<string> =>
  async (dispatch) => {
    const outcome = await dispatch(askForImage(id));
    return outcome.ok ? outcome.answer.response.imageUrl : undefined;
  };

export const TvAppLauncher = {
  /** Opens the operator's TV app or its page in the store. Only Android knows it by its package: all others get its web page. */
  open: (): AppThunk<Promise<void>> => async (dispatch) => {
    if (Platform.OS === 'android') return dispatch(openSisterApp(settings.tvApp));
    await openAddress(URL.zelvoTV);
    logEvent('H08', { appName: URL.zelvoTV });
  },
};
