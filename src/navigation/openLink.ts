import { findFocusedRoute, getStateFromPath } from '@react-navigation/native';

import { isTrusted } from '@/config/origins';
import { navigate, type RouteName } from '@/navigation/routes';
import type { LinkingTable } from '@/store/deeplink';

const PREFIX = 'dodirad://';

export const isOwnLink = (link: string) => link.startsWith(PREFIX);

/** The link for a log: without the values of its query, which may be private. */
export const describeLink = (link: string) => link.replace(/=[^&#]*/g, '=');

/** The first screen of a path keeps it: two screens on one path can't be told apart. */
function withoutRepeats({ config }: LinkingTable): LinkingTable['config'] {
  const seen = new Set<string>();
  const isNew = (path: string) => !seen.has(path) && seen.add(path);
  const screens = Object.entries(config.screens).flatMap(([name, target]): [string, typeof target][] => {
    if (typeof target === 'string') return isNew(target) ? [[name, target]] : [];
    const children = Object.entries(target.screens).filter(([, path]) => isNew(path));
    return [[name, { screens: Object.fromEntries(children) }]];
  });
  return { screens: Object.fromEntries(screens) };
}

/** What a link may hand to a screen: documents of the known hosts only, and only names of routes to go on to. */
function checked(params: Record<string, unknown> | undefined, isRoute: (name: string) => boolean) {
  const { uri, nextScreen, ...rest } = params ?? {};
  return {
    ...rest,
    ...(typeof uri === 'string' && isTrusted(uri) && { uri }),
    ...(typeof nextScreen === 'string' && isRoute(nextScreen) && { nextScreen }),
  };
}

/** Opens the screen of a link; one that names none ends on the page for that. */
export function openLink(link: string, table: LinkingTable, isRoute: (name: string) => boolean): void {
  const state = getStateFromPath(link.slice(PREFIX.length), withoutRepeats(table) as never);
  const route = state && findFocusedRoute(state);
  if (route && isRoute(route.name)) {
    const params = checked(route.params as Record<string, unknown> | undefined, isRoute);
    navigate(route.name as RouteName, params as never);
  } else {
    navigate('DeepLinkPark');
  }
}
