import { settings } from '@/config/settings';
import { openAddress } from '@/platform/openAddress';
import type { Position } from '@/utils/positions';
import { asText, fill } from '@/utils/text';

export interface NavigationApp {
  name: string;
  /** A web address with the places {latitude}, {longitude} and {title}. It opens the app, or its site without it. */
  address: string;
}

export interface Destination extends Position {
  title?: string;
}

export const navigationApps: readonly NavigationApp[] = settings.navigationApps;

export const showTheWay = (app: NavigationApp, destination: Destination): Promise<boolean> =>
  openAddress(fill(app.address, { ...destination }, (value) => encodeURIComponent(asText(value))));
