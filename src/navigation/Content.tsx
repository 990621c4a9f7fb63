import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { Spinkit } from '@/components/base/Spinkit';
import { useTheme } from '@/components/base/useTheme';
import { View } from '@/components/base/View';
import { Stack } from '@/navigation/Stack';
import { useDeviceCheck } from '@/navigation/useDeviceCheck';
import { useLinks } from '@/navigation/useLinks';
import { onBrowserBack, recordDepth } from '@/platform/browserHistory';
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
  const isSplashVisible = useAppSelector((state) => state.app.isAnimateSplashscreenVisible);
  const isTutorialShow = useAppSelector((state) => state.persist.tutorial.isTutorialShow);
  const maintenance = useAppSelector((state) => state.app.maintenance);
  const maintenanceOverall = useAppSelector((state) => state.screenMaintenance.maintenanceOverall);
  const maintenanceOverallInfo = useAppSelector((state) => state.screenMaintenance.maintenanceOverallInfo);
  const { isLaunching, hasTable, openWaitingLink } = useLinks();
  const previousRoute = useRef('');
  useDeviceCheck();

  useEffect(() => onBrowserBack(goBack).remove, []);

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

  if (isLaunching && !hasTable) {
    return (
      <View type="Splash">
        <Spinkit size={40} color={colors.color3} />
      </View>
    );
  }
  if (isSplashVisible) return <Splashscreen />;
  if (isTutorialShow && !isLaunching) return <Tutorial />;
  if (maintenanceOverall) return <MaintenanceGeneral maintenanceInfo={maintenanceOverallInfo} />;
  if (maintenance) return <MaintenanceGeneral />;

  const { backgroundColor2: background, horizontalLineColor: border } = colors;
  const theme = { ...DefaultTheme, dark: scheme === 'dark', colors: { ...DefaultTheme.colors, background, border } };
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={start}
      onStateChange={recordScreen}
    >
      <Stack />
    </NavigationContainer>
  );
}
