import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, Platform } from 'react-native';

import { Geocode } from '@/platform/maps/geocode';
import { isLocationAllowed } from '@/platform/maps/location';
import { getAddressByCoordinates } from '@/store/broadbandSignUp/places/smartMap.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

type Stage = 'checking' | 'retrieving' | 'refused' | 'checkFailed' | 'located' | 'notLocated';

/** Why the phone can't be asked, if it can't. */
const obstacle = (): Promise<Stage | undefined> =>
  isLocationAllowed().then(
    (isAllowed) => (isAllowed ? undefined : 'refused'),
    () => 'checkFailed',
  );

/**
 * Selects the address where the phone is: at first, and again when the connection or the app comes back, since the
 * customer may have been to the settings. Not under a later screen, whose order has the address that was confirmed.
 */
export function useLocating() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isConnected = useAppSelector((state) => state.network.isConnected);
  // iOS and a browser ask the customer when they are asked for the position. Android is only looked at.
  const isAndroid = Platform.OS === 'android';
  const [stage, setStage] = useState<Stage>(isAndroid ? 'checking' : 'retrieving');
  const runs = useRef({ latest: 0 }).current;

  async function locate() {
    const run = ++runs.latest;
    const isLatest = () => run === runs.latest;
    const show = (next: Stage) => void (isLatest() && setStage(next));

    if (isAndroid) {
      show('checking');
      const found = await obstacle();
      if (found) return show(found);
      if (!isLatest()) return;
    }
    show('retrieving');
    const position = await Geocode.getCurrentLocation();
    if (!isLatest()) return;
    if (position) return show((await dispatch(getAddressByCoordinates(position))).ok ? 'located' : 'notLocated');
    if (isAndroid) return show('notLocated');
    show('checking');
    show((await obstacle()) ?? 'notLocated');
  }

  const locateNow = useEffectEvent(locate);

  useEffect(() => {
    if (isConnected && (runs.latest === 0 || navigation.isFocused())) void locateNow();
  }, [isConnected, navigation, runs]);

  useEffect(() => {
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active' && navigation.isFocused()) void locateNow();
    });
    return () => {
      returns.remove();
      runs.latest += 1;
      Geocode.stopObserving();
    };
  }, [navigation, runs]);

  return { stage: isConnected ? stage : ('offline' as const), locate };
}
