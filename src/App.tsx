import { loadAsync } from 'expo-font';
import { hide as hideNativeSplash } from 'expo-splash-screen';
import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { ActivityModal } from '@/components/overlays/ActivityModal';
import { Dialog } from '@/components/overlays/Dialog';
import { Layers } from '@/components/overlays/Layers';
import { Statusbar } from '@/components/page/Statusbar';
import { NetworkProvider } from '@/components/page/states/NetworkProvider';
import { fonts } from '@/config/look/fonts';
import { Content } from '@/navigation/Content';
import { ScreenBoundary } from '@/navigation/ScreenBoundary';
import { appMetrics } from '@/platform/appMetrics';
import { GestureRoot } from '@/platform/views/GestureRoot';
import '@/start';
import { checkMobileServices } from '@/store/core/deviceInfo.requests';
import { checkMaintenanceScreen } from '@/store/core/screenMaintenance.requests';
import { getVersionCheck } from '@/store/core/version.requests';
import { store } from '@/store/store';
import { checkMaintenance, hideAnimatedSplashScreen, setAppState } from '@/store/ui/app.dispatchers';

/** Counted from the start of the app: the customer has been looking at the mark since then. */
const SPLASH_MS = 4000;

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
    const timer = setTimeout(hideAnimatedSplashScreen, SPLASH_MS);
    return () => clearTimeout(timer);
  }, []);

  // Nothing waits for the typefaces, the first picture least of all: the splash lasts longer, and without one the
  // system's own does.
  useEffect(() => {
    const frame = requestAnimationFrame(() => setTimeout(() => loadAsync(fonts).catch(() => undefined)));
    return () => cancelAnimationFrame(frame);
  }, []);

  useEffect(() => {
    if (!appMetrics.isIos) void checkMobileServices();
    const listening = AppState.addEventListener('change', followAppState);
    return () => listening.remove();
  }, []);

  return (
    <GestureRoot style={{ flex: 1 }}>
      <SafeAreaProvider>
        <Provider store={store}>
          <NetworkProvider>
            <Statusbar />
            <ScreenBoundary>
              <Content />
              <Layers />
            </ScreenBoundary>
            <Dialog />
            <ActivityModal />
          </NetworkProvider>
        </Provider>
      </SafeAreaProvider>
    </GestureRoot>
  );
}
