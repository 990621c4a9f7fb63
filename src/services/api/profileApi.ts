import type { Answer } from '@/services/answers';
import { get, post } from '@/services/operation';
import type { PartnerPageRequest, PlanNames, StreamingAccount, TvAppSubscription } from '@/services/types/streaming';
import type { CurrentNetflixPlan, StreamingAppEntitlement } from '@/utils/products/streamingApps';

/** What signs an identity in to the back end. */
export interface BackEndSession {
  access_token: string | null | undefined;
  expires_in: number;
  refresh_token: null;
  scope: 'CONSUMER' | 'SME';
  source: 'VIREVOR-ODA';
}

/** One of the shortcuts on Home, told by its title; whatever else the back end says of it goes back unchanged. */
export interface QuickLink {
  title: string;
}

interface Data<T> {
  Data: T;
}

/** Back-end sign-in, service-number validation, profile update, quick links, streaming entitlements, token conversion. */
export const profileApi = {
  requestValidateServiceNo: post<Data<{ VerifiedServiceFlag: unknown }>, { service_id: string }>(
    'requestValidateServiceNo',
  ),
  requestLoginSB: post<Data<{ ServiceStatus: string }>, BackEndSession>('requestLoginSB'),
  requestUpdateProfile: post<Data<{ IdType: string; IdValue: string; ServiceStatus: string }>, BackEndSession>(
    'requestUpdateProfile',
  ),
  convertIDAASTOJWT: get<Answer<{ token: string }>>('convertIDAASTOJWT'),
  getQuickLinks: get<Answer<QuickLink[]>>('quickLinksSettings'),
  getQuickLinksHome: get<Answer<{ quickLinks: QuickLink[] }>, { category: 'QUICKLINK' }>('getHomeInfo'),
  setQuickLinks: post<Answer, { links: QuickLink[] }>('quickLinksSettings'),
  getTvAppsSubscription: post<TvAppSubscription, StreamingAccount>('getTvAppsSubscription'),
  getTvAppsEntitlementList: post<{ ottEntitlement: StreamingAppEntitlement[] }, StreamingAccount & PlanNames>(
    'getTvAppsEntitlementList',
  ),
  /** "000": Netflix comes with the plan and waits to be activated. */
  getNetflixEntitlement: post<{ responseCode: string }, PartnerPageRequest>('getNetflixEntitlement'),
  /** "200": there is one, the first of the list. */
  getNetflixPlan: post<{ responseCode: string; netflixCurrentPlan: CurrentNetflixPlan[] | null }, StreamingAccount>(
    'getNetflixPlan',
  ),
  getNetflixToken: post<{ netflixRedirectionUrl: string; code?: number }, PartnerPageRequest>('getNetflixToken'),
};
