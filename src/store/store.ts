import { combineReducers, configureStore, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { accountDetails } from '@/store/accounts/accountDetails';
import { addon } from '@/store/accounts/addon';
import { changePlan } from '@/store/accounts/changePlan';
import { details } from '@/store/accounts/details';
import { favourite } from '@/store/accounts/favourite';
import { nonOwnerAccount } from '@/store/accounts/nonOwnerAccount';
import { checkAddon } from '@/store/addon/checkAddon';
import { getAddon } from '@/store/addon/getAddon';
import { lovAddon } from '@/store/addon/lovAddon';
import { firebase } from '@/store/analytics/firebase';
import { apilog } from '@/store/apilog';
import { app } from '@/store/app';
import { campaign } from '@/store/campaign/campaign';
import { deeplink } from '@/store/deeplink';
import { registerStore } from '@/store/getStore';
import { promotions } from '@/store/happenings/promotions';
import { internetUsage } from '@/store/internetUsage';
import { nav } from '@/store/nav';
import { network } from '@/store/network';
import { notificationOneSignal } from '@/store/notification/notificationOneSignal';
import { offer } from '@/store/offer';
import { rehydrated } from '@/store/persist/actions';
import { appVersion } from '@/store/persist/appVersion';
import { cacheState } from '@/store/persist/cacheState';
import { deviceInfo } from '@/store/persist/deviceInfo';
import { forceAction } from '@/store/persist/forceAction';
import { greetings } from '@/store/persist/greetings';
import { notification } from '@/store/persist/notification';
import { notificationMoe } from '@/store/persist/notificationMoe';
import { personalizedrewards } from '@/store/persist/personalizedrewards';
import { profile } from '@/store/persist/profile';
import { quickLinks } from '@/store/persist/quickLinks';
import { restored, startPersisting } from '@/store/persist/restore';
import { theme } from '@/store/persist/theme';
import { trace } from '@/store/persist/trace';
import { tutorial } from '@/store/persist/tutorial';
import { report } from '@/store/report';
import { screenMaintenance } from '@/store/screenMaintenance';
import { tvApps } from '@/store/tvApps';
import { tvPacks } from '@/store/tvPacks';
import { verdo } from '@/store/verdo/verdo';
import { version } from '@/store/version';

/** The only state that survives a restart. */
const persist = combineReducers({
  profile,
  tutorial,
  cacheState,
  appVersion,
  theme,
  deviceInfo,
  trace,
  forceAction,
  greetings,
  quickLinks,
  notification,
  notificationMoe,
  personalizedrewards,
});

const slices = combineReducers({
  app,
  // A second copy that nothing reads.
  appV2: app,
  persist,
  accounts: combineReducers({ details, accountDetails, nonOwnerAccount, favourite, addon, changePlan }),
  network,
  report,
  version,
  nav,
  analytics: combineReducers({ firebase }),
  notification: combineReducers({ notificationOneSignal }),
  addon: combineReducers({ lovAddon, checkAddon, getAddon }),
  apilog,
  screenMaintenance,
  deeplink,
  verdo: combineReducers({ verdo }),
  tvPacks,
  tvApps,
  internetUsage,
  happenings: combineReducers({ promotions }),
  campaign: combineReducers({ campaign }),
  offer,
});

export type RootState = ReturnType<typeof slices>;

export const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState => {
  const next = slices(state, action);
  return rehydrated.match(action) ? { ...next, persist: restored(next.persist, action.payload) } : next;
};

export const makeStore = () =>
  configureStore({
    reducer: rootReducer,
    // The state holds the actions of dialogs, and long lists that are not worth walking at every dispatch.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });

export type AppStore = ReturnType<typeof makeStore>;
export type AppDispatch = AppStore['dispatch'];
export type AppThunk<Result = void> = ThunkAction<Result, RootState, unknown, UnknownAction>;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

export const store = makeStore();
registerStore(store);
void startPersisting(store);
