import { appMetrics } from '@/platform/appMetrics';
import { openAddress } from '@/platform/openAddress';
import { openStore, type StoreIds } from '@/platform/openStore';
import { logEvent } from '@/store/analytics/firebase.requests';
import type { AppThunk } from '@/store/store';

interface SisterApp extends StoreIds {
  name: string;
  scheme: string;
}

/** Opens another app of the operator, or its page in the store when this phone lacks it. Null: no card's title is logged. */
export const openSisterApp =
  (app: SisterApp, title: string | null = app.name): AppThunk<Promise<void>> =>
  async (_, getState) => {
    const isOpen = await openAddress(app.scheme);
    if (!isOpen) await openStore(app, getState().persist.deviceInfo.isHMS);
    if (!appMetrics.isIos) return;
    if (title !== null) logEvent('H31', { info: title });
    logEvent('H08', { appName: app.name });
  };
