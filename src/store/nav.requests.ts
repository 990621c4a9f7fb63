import { GASCREENS } from '@/config/galogs';
import { engagement } from '@/platform/engagement';
import { gaLogScreenInfo, trackingAllowed } from '@/store/analytics/firebase.requests';
import { getStore } from '@/store/getStore';
import { activeScreenSet, screenStateSet } from '@/store/nav';

/** Records the screen in front, for analytics and for whoever asks. */
export function setActiveScreen(name: string): void {
  const { dispatch } = getStore();
  dispatch(gaLogScreenInfo(GASCREENS({ data: name })));
  dispatch(activeScreenSet(name));
}

export const setScreenState = (name: string) => getStore().dispatch(screenStateSet(name));

export function trackScreen(name: string): void {
  if (!trackingAllowed(getStore().getState())) return;
  engagement.trackEvent('Viewed App Screen', { screen_name: name, screenName: name });
}
