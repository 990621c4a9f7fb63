/*
 * Fetches the maintenance list and derives from it whether the whole app is closed. The request
 * stores the list, and its 'All' entry then sets or lifts the overall maintenance.
 */
import { maintenanceApi } from '@/services/api/maintenanceApi';
import {
  checkScreenStarted,
  checkScreenSuccess,
  isClosed,
  overallReset,
  overallSet,
} from '@/store/core/screenMaintenance';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';

const fetchEntries = request({
  start: checkScreenStarted,
  send: () => maintenanceApi.checkScreenMaintenance(),
  test: ({ response }) => Array.isArray(response),
  done: ({ response }) => checkScreenSuccess(response),
  isPublic: true,
});

/** Asks which features are under maintenance. After a failure the last list stands. */
export const checkMaintenanceScreen = (): AppThunk<Promise<void>> => async (dispatch) => {
  const outcome = await dispatch(fetchEntries());
  // This is false after a failure and undefined without an 'All' entry. Either way the overall
  // state stays as it was.
  const all = outcome.ok && outcome.answer.response.find(({ navigation }) => navigation === 'All');
  if (all) dispatch(isClosed(all) ? overallSet(all) : overallReset());
};
