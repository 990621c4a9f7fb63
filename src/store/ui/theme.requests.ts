import { logEvent } from '@/store/analytics/firebase.requests';
import { getStore } from '@/store/getStore';
import { appThemeSet } from '@/store/ui/theme';

/** Changes between the light and the dark scheme. */
export function setAppTheme(): void {
  const { dispatch, getState } = getStore();
  const isLight = getState().persist.theme.scheme === 'light';
  logEvent('MP27', { activate: isLight ? 'ACTIVATE' : 'DEACTIVATE' });
  dispatch(appThemeSet(isLight ? 'dark' : 'light'));
}
