/*
 * Copies the running version into the persisted state. It dispatches only when the two differ, so
 * a start with an unchanged version writes nothing.
 */
import { appMetrics } from '@/platform/appMetrics';
import { currentAppVersionSet } from '@/store/core/appVersion';
import type { AppThunk } from '@/store/store';

/** Remembers the version that runs now. */
export const setCurrentAppVersion = (): AppThunk => (dispatch, getState) => {
  const { versionNoBuild } = appMetrics;
  if (getState().persist.appVersion.persistAppVersion !== versionNoBuild)
    dispatch(currentAppVersionSet(versionNoBuild));
};
