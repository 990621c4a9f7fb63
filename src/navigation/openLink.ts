import { getStateFromPath } from '@react-navigation/native';

import { isTrusted } from '@/config/backEnd/origins';
import { isRoute } from '@/routes/navigate';
import { isInnerRoute, type PlainRoute } from '@/routes/params';
import type { LinkingTable } from '@/store/core/deeplink';
import { openScreenFromOutside } from '@/store/messages/openFromOutside';

const PREFIX = 'dodirad://';

/** Other addresses that reach the app, such as the one that ends a sign-in, are none of its links. */
export const isOwnLink = (link: string) => link.startsWith(PREFIX);

/** The link for a log: without the values of its query, which may be private. */
export const describeLink = (link: string) => link.replace(/=[^&#]*/g, '=');

/** The path of each screen. The first screen of a path keeps it: two on one path can't be told apart. */
function pathsByScreen({ config }: LinkingTable): Record<string, string> {
  const listed = Object.entries(config.screens).flatMap(([name, target]) =>
    typeof target === 'string' ? [[name, target] as const] : Object.entries(target.screens),
  );
  const screenByPath = new Map<string, string>();
  for (const [name, path] of listed) {
    const bare = path.split('/').filter(Boolean).join('/');
    if (!screenByPath.has(bare)) screenByPath.set(bare, name);
  }
  return Object.fromEntries([...screenByPath].map(([path, name]) => [name, path]));
}

function routeOf(path: string, table: LinkingTable) {
  try {
    return getStateFromPath(path, { screens: pathsByScreen(table) })?.routes[0];
  } catch {
    // A path of the table that makes no sense.
    return undefined;
  }
}

/** Browsers skip white space inside an address and take "\\" for "/", so neither can hide one here. */
const isAddress = (value: string) => /^([a-z][a-z\d+.-]*:|[/\\]{2})/i.test(value.replace(/[^!-~]/g, ''));

/** Anybody can write a link: it hands a screen no address of a stranger, no route that isn't there, and no action. */
function mayPass([name, value]: [string, unknown]): boolean {
  if (typeof value !== 'string' || /^on[A-Z]/.test(name)) return false;
  if (name === 'nextScreen') return isRoute(value) && !isInnerRoute(value);
  return !isAddress(value) || isTrusted(value);
}

/** Opens the screen of a link; one that names none ends on the page for that. Without a path it only opens the app. */
export function openLink(link: string, table: LinkingTable): void {
  const path = link.slice(PREFIX.length);
  if (!path) return;
  const route = routeOf(path, table);
  if (!route || !isRoute(route.name)) {
    openScreenFromOutside('DeepLinkPark');
    return;
  }
  const params = Object.fromEntries(Object.entries(route.params ?? {}).filter(mayPass));
  // The free box has one link for two offers: alone, and with a TV pack.
  const name = route.name === 'FreeZpb' && params.tvpack ? 'TvPackFreeZpbReviewOrder' : route.name;
  // The back end's table says which parameters a link has: only the screen itself can know their types.
  openScreenFromOutside(name as PlainRoute, params);
}
