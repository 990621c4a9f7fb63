/*
 * Fetches the deep links and turns the flat list into the nested table that the deeplink reducer
 * stores. Only an array gets as far as linkingTable.
 */
import { type DeepLinkEntry, deeplinkApi } from '@/services/api/deeplinkApi';
import { getDeepLinkFailed, getDeepLinkStarted, getDeepLinkSuccess, type LinkingTable } from '@/store/core/deeplink';
import { request } from '@/store/request';

const pathsOf = (entries: DeepLinkEntry[]) => Object.fromEntries(entries.map(({ screen, link }) => [screen, link]));

/** The enabled links by screen; those of nested screens stand under their parent. */
export function linkingTable(entries: DeepLinkEntry[]): LinkingTable {
  // Filtering first keeps disabled children out from under their parents too.
  const enabled = entries.filter(({ enable }) => enable);
  const screens: LinkingTable['config']['screens'] = {};
  for (const { screen, link, hasChild, parentName } of enabled) {
    // Shop with hasChild and Cart with link 'cart' and parentName 'Shop' give { Shop: { screens: {
    // Cart: 'cart' } } }. The parent's own link is not used.
    if (hasChild) screens[screen] = { screens: pathsOf(enabled.filter((entry) => entry.parentName === screen)) };
    else if (!parentName) screens[screen] = link;
  }
  return { prefixes: ['dodirad://'], config: { screens } };
}

export const getDeepLink = request({
  start: getDeepLinkStarted,
  send: () => deeplinkApi.getDeepLink(),
  test: ({ response }) => Array.isArray(response),
  done: ({ response }) => getDeepLinkSuccess(linkingTable(response)),
  failed: () => getDeepLinkFailed(),
  isPublic: true,
});
