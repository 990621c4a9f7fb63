import { hasList, isNotRefused, listOf } from '@/services/answers';
import { profileApi, type QuickLink } from '@/services/api/profileApi';
import {
  getQuickLinksFailed,
  getQuickLinksHomeFailed,
  getQuickLinksHomeStarted,
  getQuickLinksHomeSuccess,
  getQuickLinksStarted,
  getQuickLinksSuccess,
  setQuickLinksFailed,
  setQuickLinksStarted,
  setQuickLinksSuccess,
} from '@/store/home/quickLinks';
import { request } from '@/store/request';
import { asText } from '@/utils/text';

const checked = (links: QuickLink[]) => listOf(links).map((link) => ({ ...link, title: asText(link.title) }));

/** All links that the customer can choose from, the chosen ones first. */
export const getQuickLinks = request({
  start: getQuickLinksStarted,
  send: () => profileApi.getQuickLinks(),
  test: hasList,
  done: ({ response }) => getQuickLinksSuccess(checked(response)),
  failed: getQuickLinksFailed,
});

/** The links that Home shows. */
export const getQuickLinksHome = request({
  start: getQuickLinksHomeStarted,
  send: () => profileApi.getQuickLinksHome({ category: 'QUICKLINK' }),
  test: ({ response }) => Array.isArray(response?.quickLinks),
  done: ({ response }) => getQuickLinksHomeSuccess(checked(response.quickLinks)),
  failed: getQuickLinksHomeFailed,
});

export const setQuickLinks = request({
  start: setQuickLinksStarted,
  send: (links: QuickLink[]) => profileApi.setQuickLinks({ links }),
  test: (answer) => answer.code === 200 && isNotRefused(answer),
  done: (_answer, links) => setQuickLinksSuccess(links),
  failed: setQuickLinksFailed,
  dialog: 'GENERIC_ERROR_DIALOG',
});
