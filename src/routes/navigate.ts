import { CommonActions, createNavigationContainerRef, type ParamListBase, useRoute } from '@react-navigation/native';

import { isInnerRoute, type PlainRoute, type RouteName, type RouteParams, tabNames } from '@/routes/params';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

type Arguments<Params> = undefined extends Params ? [params?: Params] : [params: Params];

/** The route of the stack that shows a screen. */
function stackRoute(name: RouteName, params: unknown) {
  if ((tabNames as string[]).includes(name)) return { name: 'Tab', params: { screen: name } };
  // The library takes no text for parameters: in a browser, the screen after the next would fail.
  return { name, params: typeof params === 'string' ? { plainText: params } : (params as object | undefined) };
}

/**
 * Opens a route from anywhere: goes back to it when it is open already, enters a tab by its name, and does nothing
 * while the container is not there or for a name that no route has.
 */
export function navigate<Name extends RouteName>(name: Name, ...[params]: Arguments<RouteParams[Name]>): void {
  if (!navigationRef.isReady()) return;
  const route = stackRoute(name, params);
  navigationRef.dispatch(CommonActions.navigate(route.name, route.params, { pop: true }));
}

export const goHome = () => navigate('Home');

/** What an open screen was opened with. */
export const paramsOf = (name: string) =>
  navigationRef.isReady()
    ? navigationRef.getRootState()?.routes.findLast((route) => route.name === name)?.params
    : undefined;

/** Goes on where a sign-in was asked for. A screen that has waited for it keeps what it was opened with. */
export function continueAt(name: RouteName, params?: object): void {
  if (!navigationRef.isReady()) return;
  const route = stackRoute(name, params);
  navigationRef.dispatch(CommonActions.navigate(route.name, route.params, { pop: true, merge: true }));
}

/**
 * Closes every screen and shows the tabs afresh: Home, the tab that is named, or Home with that screen on top, anew
 * even if it was open. `navigate` puts further ones on it.
 */
export function resetStack(): void;
export function resetStack<Name extends RouteName>(name: Name, ...params: Arguments<RouteParams[Name]>): void;
export function resetStack(name: RouteName = 'Home', params?: unknown): void {
  if (!navigationRef.isReady()) return;
  const top = stackRoute(name, params);
  const routes = top.name === 'Tab' ? [top] : [{ name: 'Tab' }, top];
  navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
}

/**
 * Shows that a session has ended, over a fresh copy of the tab in front. Any screen that stayed would show whoever
 * holds the phone what it was opened with, or what was typed into it.
 */
export function askToSignInAgain(reason: RouteParams['Relogin']): void {
  if (!navigationRef.isReady()) return;
  const tabs = navigationRef.getRootState()?.routes[0]?.state;
  const tab = tabs?.routes[tabs.index ?? 0]?.name ?? 'Home';
  const routes = [stackRoute(tab as RouteName, undefined), stackRoute('Relogin', reason)];
  navigationRef.dispatch(CommonActions.reset({ index: 1, routes }));
}

/** The container knows the routes. Whoever asks the table of screens brings all of them into the start of the app. */
export const isRoute = (name: string) =>
  navigationRef.isReady() && [...tabNames, ...(navigationRef.getRootState()?.routeNames ?? [])].includes(name);

/** The routes of the stack, from the tabs up. */
export const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];

/** Goes on to a screen that the back end or a page names. Only that screen can know whether it has use for the texts. */
export function goOnByName(name: string, texts?: Record<string, string>): void {
  if (isRoute(name) && !isInnerRoute(name)) navigate(name as PlainRoute, texts as never);
}

/** Closes every screen that lies over the bottom tabs. */
export function closeScreens(): void {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate('Tab', undefined, { pop: true }));
}

export function goBack(): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Opens a route in place of the screen in front, which has done its work: back must not lead there again. */
export function replaceScreen(name: PlainRoute): void {
  goBack();
  navigate(name);
}

/** The parameters that the screen was opened with. */
export function useParams<Name extends RouteName>(_name: Name): RouteParams[Name] {
  const params = useRoute().params as { plainText?: string } | undefined;
  return (params?.plainText ?? params) as RouteParams[Name];
}
