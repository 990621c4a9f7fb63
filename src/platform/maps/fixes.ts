import { LocationManager } from '@maplibre/maplibre-react-native';
import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync, watchPositionAsync } from 'expo-location';
import { Platform } from 'react-native';

import { askForLocation, isLocationAllowed } from '@/platform/maps/location';
import type { Position } from '@/utils/positions';

// Google's own question would come again each time that the app returns to the front, which it does after that question.
const quiet = { mayShowUserSettingsDialog: false };

export async function nextFix(isPrecise: boolean, maxAgeMs: number): Promise<Position | undefined> {
  const isAndroid = Platform.OS === 'android';
  if (!(await (isAndroid ? isLocationAllowed() : askForLocation()))) return undefined;
  try {
    const accuracy = isPrecise ? Accuracy.High : Accuracy.Balanced;
    const recent = await getLastKnownPositionAsync({ maxAge: maxAgeMs });
    return (recent ?? (await getCurrentPositionAsync({ ...quiet, accuracy }))).coords;
  } catch {
    // The package asks Google's services, which a Huawei phone lacks. The map library asks Android itself, for its last fix.
    return isAndroid ? (await LocationManager.getCurrentPosition())?.coords : undefined;
  }
}

export async function watchFixes(onFix: (position: Position) => void): Promise<{ remove(): void } | undefined> {
  // Android leaves the app for a moment even for a question that is answered: who locates at each return would never end.
  if (!(await isLocationAllowed()) && !(await askForLocation())) return undefined;
  return watchPositionAsync({ ...quiet, accuracy: Accuracy.Balanced }, ({ coords }) => onFix(coords));
}
