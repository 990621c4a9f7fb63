import { APP } from '@/config/app';
import { settings } from '@/config/settings';
import { appMetrics } from '@/platform/appMetrics';
import { openStore } from '@/platform/openStore';
import { navigate } from '@/routes/navigate';
import { appVersionApi } from '@/services/api/appVersionApi';
import { logEvent } from '@/store/analytics/firebase.requests';
import {
  getVersionFailed,
  getVersionStarted,
  getVersionSuccess,
  maintenanceEnded,
  maintenanceStarted,
} from '@/store/core/version';
import { stateNow } from '@/store/getStore';
import { loginSB } from '@/store/identity/profile.backEnd';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { checkMaintenance } from '@/store/ui/app.dispatchers';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { readDate } from '@/utils/dates';

/** Keeps asking for the new version until the app is replaced. */
export function forceUpdateDialog(versionData: string): void {
  const goToStore = () => {
    void openStore(settings.stores, stateNow().persist.deviceInfo.isHMS);
    logEvent('O03', { store: appMetrics.platform });
    forceUpdateDialog(versionData);
  };
  dialogBoxList('NEW_APP_VERSION_AVAILABLE', goToStore, { versionData, buttonText: 'GO TO STORE' });
}

const requestVersion = request({
  start: getVersionStarted,
  send: () =>
    appVersionApi.requestVersionUpdate({
      version: appMetrics.versionNoBuild,
      ostype: appMetrics.platform.toUpperCase(),
    }),
  test: ({ Response }) => Boolean(Response),
  done: ({ Response }) => getVersionSuccess(Response),
  failed: () => getVersionFailed(),
  isPublic: true,
});

/** Asks whether this version may go on, and uses the occasion to finish what a sign-in left open. Gives whether the app is in maintenance. */
export const getVersionCheck = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const outcome = await dispatch(requestVersion());
  const { status, data } = (!outcome.ok && outcome.failure) || {};
  if (status === 410 && APP.allowMaintenance) {
    const { Status } = (data ?? {}) as { Status?: { EndDate?: string } };
    dispatch(maintenanceStarted(readDate(Status?.EndDate, 'DD-MM-YYYY hh:mm A')?.unix() ?? null));
    return true;
  }

  if (outcome.ok) {
    const { Force_Update_Status, App_Version_Config } = outcome.answer.Response;
    if (Force_Update_Status === 'Y') {
      forceUpdateDialog(App_Version_Config ?? '');
    } else {
      const { isCustomer, isValidated, isLoginSB, token, idValue } = getState().persist.profile;
      // Asked at every start: what is being read meanwhile goes first.
      if (isCustomer && !isValidated && !getState().app.dialog.isVisible) {
        dialogBoxList('CONT_PROFILE_VALIDATE', () => {
          navigate('ProfileValidation');
          logEvent('MP18');
        });
      }
      if (!isLoginSB && token && idValue) void dispatch(loginSB());
    }
  }
  dispatch(maintenanceEnded());
  // A window that is open by the clock stays open.
  checkMaintenance();
  logEvent(outcome.ok ? 'O04' : 'O05', { api1: 'requestVersionUpdate' });
  return false;
};
