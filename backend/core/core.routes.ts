/*
 * Answers four operations: a fixed table of deep links, the maintenance state of the guarded
 * features, a version answer, and the intake of error reports. Of these, the maintenance answer
 * alone depends on the operator's state, which it reads anew at each request. The exported list of
 * guarded names also feeds the buttons of the control page, so a name closed there is one that is
 * reported here.
 */
import { randomUUID } from 'node:crypto';

import { guardedFeatures } from '@/config/guardedFeatures';
import type { VersionAnswer } from '@/services/api/appVersionApi';
import type { DeepLinkEntry } from '@/services/api/deeplinkApi';
import type { MaintenanceEntry } from '@/services/api/maintenanceApi';
import type { Routes } from '../types';
import { capitalOk, ok, plain, refuse } from './answers';

/**
 * Each name gives one entry in the maintenance answer. The control page sends the same strings
 * back to close or open a part, so the spelling has to stay the same on both sides.
 */
export const guarded = [...guardedFeatures, 'SpecialOffer/ZPBRM0'];

/**
 * The link is derived from the screen, so 'Home' becomes 'home'. The parent named here has to
 * match the screen of the first entry in the links.
 */
const tab = (screen: string): DeepLinkEntry => ({
  screen,
  link: screen.toLowerCase(),
  enable: true,
  parentName: 'Tab',
});

const links: DeepLinkEntry[] = [
  { screen: 'Tab', link: '', enable: true, hasChild: true },
  ...['Home', 'Account', 'Support', 'Profile'].map(tab),
  { screen: 'About', link: 'about', enable: true },
  { screen: 'Inbox', link: 'inbox', enable: true },
  { screen: 'BillSummary', link: 'bill-insights', enable: true },
  { screen: 'PayScreen', link: 'pay', enable: true },
  { screen: 'ManageAutopay', link: 'autopay', enable: true },
  { screen: 'SpecialOffer', link: 'offer', enable: true },
  { screen: 'FreeZpb', link: 'free-box', enable: true },
  { screen: 'FunAtZelvoDetail', link: 'fun-detail', enable: true },
  { screen: 'ScratchAndWin', link: 'scratch', enable: true },
  { screen: 'RewardDetails', link: 'rewards-programme', enable: true },
  { screen: 'MyRewardCards', link: 'my-rewards', enable: true },
  { screen: 'ClaimRebate', link: 'rebate', enable: true },
  { screen: 'Redemption24Hours', link: 'rebate-check', enable: true },
  { screen: 'SpinTheWheel', link: 'spin', enable: true },
  { screen: 'Activity', link: 'activity', enable: true },
  { screen: 'ActivityFilter', link: 'activity-filter', enable: true },
  { screen: 'ReferralForm', link: 'referral', enable: true },
  { screen: 'zelvoMobileMain', link: 'mobile', enable: true },
  { screen: 'PlanList', link: 'mobile-plans', enable: true },
  { screen: 'PlanDetails', link: 'mobile-plan', enable: true },
  { screen: 'zelvoHomeMain', link: 'home-plans', enable: true },
  { screen: 'zelvoHomeCustomerProfile', link: 'home-details', enable: true },
  { screen: 'HomeServicesAccountSummary', link: 'home-accounts', enable: true },
  { screen: 'ZRVUX', link: 'plans', enable: true },
  { screen: 'Survey', link: 'survey', enable: true },
  { screen: 'Map', link: 'outlets', enable: true },
  { screen: 'PdfView', link: 'document', enable: true },
  { screen: 'GetStarted', link: 'start', enable: true },
  { screen: 'DeepLinkPark', link: 'old-campaign', enable: true },
];

/**
 * Looks through the whole body as JSON, so a key nested at any depth is found, in upper or lower
 * case. The closing quote belongs to the pattern: a key Access_Token matches, a key tokenCount
 * does not. The words of a bearer header match anywhere in a text. A missing body becomes an empty
 * text, since stringify would give undefined for it.
 */
const holdsToken = (value: unknown) => /"(access_|refresh_)?token"\s*:|bearer /i.test(JSON.stringify(value ?? ''));

/** What the app asks before anybody has signed in. */
export const coreRoutes: Routes = {
  getDeepLink: () => ok(links),
  // Every guarded name is listed, open or closed; status is true while the part is closed.
  checkScreenMaintenance: ({ operator }) =>
    ok(
      guarded.map(
        (navigation): MaintenanceEntry => ({ navigation, status: operator.underMaintenance.has(navigation) }),
      ),
    ),
  requestVersionUpdate: () =>
    capitalOk({ Force_Update_Status: 'N', App_Version_Config: '4.50.0' } satisfies VersionAnswer),
  // The check comes first, so a report with a token is answered with 400 and gets no id. Nothing
  // of an accepted report is kept here; the sender just receives a fresh random id.
  sendErrorMessage: ({ body }) =>
    holdsToken(body) ? refuse(400, 'A report must not hold a token') : plain({ id: randomUUID() }),
};
