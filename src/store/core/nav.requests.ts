/*
 * Passes the name of a screen on to analytics and the store. It dispatches through getStore, so
 * callers need no dispatch of their own. setActiveScreen does both, setScreenState only writes the
 * state, and trackScreen only tells analytics.
 */
import { GASCREENS } from '@/config/analytics/galogs';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { gaLogScreenInfo } from '@/store/analytics/firebase.requests';
import { activeScreenSet, screenStateSet } from '@/store/core/nav';
import { getStore } from '@/store/getStore';

/** Records the screen in front, for analytics and for whoever asks. */
export function setActiveScreen(name: string): void {
  const { dispatch } = getStore();
  dispatch(gaLogScreenInfo(GASCREENS({ data: name })));
  dispatch(activeScreenSet(name));
}

export const setScreenState = (name: string) => getStore().dispatch(screenStateSet(name));

export const trackScreen = (name: string) => getStore().dispatch(moeAnalyticsLog({ screenName: name }));
