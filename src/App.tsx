import { hide as hideNativeSplash } from 'expo-splash-screen';
import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { ActivityModal } from '@/components/ActivityModal';
import { Dialog } from '@/components/Dialog';
import { NetworkProvider } from '@/components/NetworkProvider';
import { Statusbar } from '@/components/Statusbar';
import { Content } from '@/navigation/Content';
import { ScreenBoundary } from '@/navigation/ScreenBoundary';
import { appMetrics } from '@/platform/appMetrics';
import '@/start';
import { checkMaintenance, setAppState } from '@/store/app.dispatchers';
import { checkMobileServices } from '@/store/persist/deviceInfo.requests';
import { checkMaintenanceScreen } from '@/store/screenMaintenance.requests';
import { store } from '@/store/store';
import { getVersionCheck } from '@/store/version.requests';

/** Back in front, the app asks what has changed meanwhile. */
function followAppState(state: AppStateStatus): void {
  setAppState(state);
  if (state !== 'active') return;
  checkMaintenance();
  void store.dispatch(checkMaintenanceScreen());
  // Home asks whether a maintenance is over, but the page for it has taken Home's place.
  if (store.getState().app.maintenance) void store.dispatch(getVersionCheck());
  hideNativeSplash();
}

export function App() {
  useEffect(() => {
    if (!appMetrics.isIos) void checkMobileServices();
    const listening = AppState.addEventListener('change', followAppState);
    return () => listening.remove();
  }, []);

  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <Provider store={store}>
          <NetworkProvider>
            <Statusbar />
            <ScreenBoundary>
              <Content />
            </ScreenBoundary>
            <Dialog />
            <ActivityModal />
          </NetworkProvider>
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
