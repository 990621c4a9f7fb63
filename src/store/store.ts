import { combineReducers, configureStore, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { accountDetails } from '@/store/accounts/accountDetails';
import { details } from '@/store/accounts/details';
import { nonOwnerAccount } from '@/store/accounts/nonOwnerAccount';
import { lovAddon } from '@/store/addon/lovAddon';
import { firebase } from '@/store/analytics/firebase';
import { apilog } from '@/store/apilog';
import { app } from '@/store/app';
import { deeplink } from '@/store/deeplink';
import { registerStore } from '@/store/getStore';
import { nav } from '@/store/nav';
import { network } from '@/store/network';
import { rehydrated } from '@/store/persist/actions';
import { appVersion } from '@/store/persist/appVersion';
import { cacheState } from '@/store/persist/cacheState';
import { deviceInfo } from '@/store/persist/deviceInfo';
import { forceAction } from '@/store/persist/forceAction';
import { profile } from '@/store/persist/profile';
import { quickLinks } from '@/store/persist/quickLinks';
import { restored, startPersisting } from '@/store/persist/restore';
import { theme } from '@/store/persist/theme';
import { trace } from '@/store/persist/trace';
import { tutorial } from '@/store/persist/tutorial';
import { report } from '@/store/report';
import { screenMaintenance } from '@/store/screenMaintenance';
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
  quickLinks,
});

const slices = combineReducers({
  app,
  // A second copy that nothing reads.
  appV2: app,
  persist,
  accounts: combineReducers({ details, accountDetails, nonOwnerAccount }),
  network,
  report,
  version,
  nav,
  analytics: combineReducers({ firebase }),
  addon: combineReducers({ lovAddon }),
  apilog,
  screenMaintenance,
  deeplink,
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
