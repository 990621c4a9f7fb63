import type { Answer } from '@/services/answers';
import { get, post } from '@/services/operation';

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

/** The streaming plans of a fibre service. */
export interface TvAppSubscription {
  accountId: string;
  accountType: string;
  planSubscribed: {
    ottPlanId: string;
    ottPlanType: string;
    ottSubscribed: { ottMerchantId: number; ottName: string; ottStatus: string }[];
  }[];
}

/** Names a fibre service to a streaming app, with the page for a sign-up that fails. */
interface StreamingRequest {
  accountType: 'Broadband';
  accountId: string;
  ottMerchantId: number;
  tokenErrorUrl: string;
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
  getTvAppsSubscription: post<TvAppSubscription, { accountType: string; accountId: string }>('getTvAppsSubscription'),
  getTvAppsEntitlementList: post('getTvAppsEntitlementList'),
  /** "000": Netflix comes with the plan and waits to be activated. */
  getNetflixEntitlement: post<{ responseCode: string }, StreamingRequest>('getNetflixEntitlement'),
  getNetflixPlan: post('getNetflixPlan'),
  getNetflixToken: post<{ netflixRedirectionUrl: string; code?: number }, StreamingRequest>('getNetflixToken'),
};
