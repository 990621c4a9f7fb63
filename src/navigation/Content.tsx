import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { Activity, useDeferredValue, useEffect, useMemo, useRef } from 'react';
import { Platform } from 'react-native';

import { Spinkit } from '@/components/base/Spinkit';
import { useTheme } from '@/components/base/useTheme';
import { View } from '@/components/base/View';
import { useDeviceCheck } from '@/navigation/useDeviceCheck';
import { useLinks } from '@/navigation/useLinks';
import { useStack } from '@/navigation/useStack';
import { onBrowserBack, recordDepth } from '@/platform/browserHistory';
import { backTaker } from '@/routes/backKey';
import { goBack, navigationRef } from '@/routes/navigate';
import { MaintenanceGeneral } from '@/screens/core/Maintenance';
import { Splashscreen } from '@/screens/core/Splashscreen';
import { Tutorial } from '@/screens/core/Tutorial';
import { setCurrentAppVersion } from '@/store/core/appVersion.requests';
import { setActiveScreen, setScreenState, trackScreen } from '@/store/core/nav.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** How many times the customer can go back: out of each screen over the tabs, and from another tab to the first. */
function depth(): number {
  const { routes = [] } = navigationRef.getRootState() ?? {};
  return routes.length - 1 + ((routes[0]?.state?.index ?? 0) > 0 ? 1 : 0);
}

const currentRoute = () => navigationRef.getCurrentRoute()?.name ?? '';

/** What fills the screen: splash, tutorial or a maintenance page, and otherwise the app with all its routes. */
export function Content() {
  const dispatch = useAppDispatch();
  const { scheme, colors } = useTheme();
  const isRehydrated = useAppSelector((state) => state.app.isRehydrated);
  // Deferred, so that drawing Home and starting its loads are not one long step.
  const isSplashVisible = useDeferredValue(useAppSelector((state) => state.app.isAnimateSplashscreenVisible));
  const isTutorialShow = useAppSelector((state) => state.persist.tutorial.isTutorialShow);
  const maintenance = useAppSelector((state) => state.app.maintenance);
  const maintenanceOverall = useAppSelector((state) => state.screenMaintenance.maintenanceOverall);
  const maintenanceOverallInfo = useAppSelector((state) => state.screenMaintenance.maintenanceOverallInfo);
  const { isLaunching, openWaitingLink } = useLinks();
  const Stack = useStack();
  const previousRoute = useRef('');
  useDeviceCheck();

  // These two stay the same, or every screen that is open would be drawn anew with this component.
  const stack = useMemo(() => Stack && <Stack />, [Stack]);
  const theme = useMemo(() => {
    const { backgroundColor2: background, horizontalLineColor: border } = colors;
    return { ...DefaultTheme, dark: scheme === 'dark', colors: { ...DefaultTheme.colors, background, border } };
  }, [scheme, colors]);

  useEffect(() => onBrowserBack(goBack, backTaker).remove, []);

  useEffect(() => {
    if (isRehydrated) dispatch(setCurrentAppVersion());
  }, [dispatch, isRehydrated]);

  function start() {
    previousRoute.current = currentRoute();
    openWaitingLink();
  }

  function recordScreen() {
    const name = currentRoute();
    setScreenState(name);
    recordDepth(depth());
    if (name === previousRoute.current) return;
    previousRoute.current = name;
    setActiveScreen(name);
    trackScreen(name);
  }

  function pageInstead() {
    if (isLaunching) {
      return (
        <View type="Splash">
          <Spinkit size={40} color={colors.color3} />
        </View>
      );
    }
    if (isSplashVisible || !stack) return <Splashscreen />;
    if (isTutorialShow) return <Tutorial />;
    if (maintenanceOverall) return <MaintenanceGeneral maintenanceInfo={maintenanceOverallInfo} />;
    if (maintenance) return <MaintenanceGeneral />;
  }

  const page = pageInstead();
  // A browser makes Home ready behind the splash. What is hidden runs no effects: it asks for nothing, and no route opens.
  // Whether a phone's own stack bears being hidden is not known.
  const isPreparing = Platform.OS === 'web' && isSplashVisible && isRehydrated && !isTutorialShow;
  return (
    <>
      {page}
      {stack && (!page || isPreparing) && (
        <Activity mode={page ? 'hidden' : 'visible'}>
          <NavigationContainer
            ref={navigationRef}
            theme={theme}
            documentTitle={{ enabled: false }}
            onReady={start}
            onStateChange={recordScreen}
          >
            {stack}
          </NavigationContainer>
        </Activity>
      )}
    </>
  );
}
