import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';

import { defaultRegion } from '@/config/map';
import { askForLocation } from '@/platform/maps/location';
import { getPosition, watchPosition } from '@/platform/maps/position';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import type { Position } from '@/utils/positions';

const rationale = { title: 'Enable access location.', message: 'dodirad needs access to your location' };

const hasMoved = (from: Position, to: Position) => from.latitude !== to.latitude && from.longitude !== to.longitude;

/**
 * Where a signed-in customer is, once that is known. `leadTo` gets each place that a map should go to: first theirs or
 * the default one and then, if it follows, wherever they walk.
 */
export function useCustomerPosition(leadTo: (place: Position) => void, isFollowing: boolean): Position | undefined {
  const isSignedIn = useIsSignedIn();
  const isFocused = useIsFocused();
  const [customerAt, setCustomerAt] = useState<Position>();
  const lead = useEffectEvent(leadTo);
  // Under the search, a load for the map would take the keyboard away with its overlay.
  const isInFront = useEffectEvent(() => isFocused);

  useEffect(() => {
    if (Platform.OS === 'android') void askForLocation(rationale).catch(() => undefined);
    if (!isSignedIn) return;
    let isOpen = true;
    let watched: Position | undefined;

    void getPosition({ enableHighAccuracy: false, timeout: 3000, maximumAge: 10_000 }).then((fix) => {
      // The watch may have been faster, and knows better.
      if (!isOpen || watched) return;
      setCustomerAt(fix);
      lead(fix ?? defaultRegion);
    });

    function follow(fix: Position) {
      setCustomerAt(fix);
      if (watched && !(isInFront() && hasMoved(watched, fix))) return;
      watched = fix;
      lead(fix);
    }
    const stop = isFollowing ? watchPosition(follow) : undefined;

    return () => {
      isOpen = false;
      stop?.();
    };
  }, [isSignedIn, isFollowing]);

  return isSignedIn ? customerAt : undefined;
}
