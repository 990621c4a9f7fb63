/*
 * Fetches streaming-app offers, activates them and asks for activations still open. The four
 * `getTvAppsProductCatalog` operations share one answer type and differ in what they are asked
 * with, such as plan names, an account or the current plan's id. Most entries name a fixed
 * operation, but `requestOttActivation` posts to an address given by its caller and
 * `getGlobalImage` builds its own from an id.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import type { Answer } from '@/services/answers';
import { httpService } from '@/services/httpService';
import { get, post } from '@/services/operation';
import type {
  OttActivation,
  PartnerPageRequest,
  PendingActivationAccount,
  PlanNames,
  SoftBundleQuery,
  StreamingAccount,
} from '@/services/types/streaming';
import type { NetflixPlan, StreamingAppOffer } from '@/utils/products/streamingApps';

/**
 * Serves `getTvAppsPendingActivation` as both body and answer: a list of accounts goes out and one
 * of the same shape comes back.
 */
interface PendingActivations {
  accountList: PendingActivationAccount[];
}

type Catalogue = StreamingAppOffer[];

/** Streaming-app catalogues, activation, pending activations. */
export const tvAppsApi = {
  getTvAppsProductCatalogV2: get<Catalogue, PlanNames>('getTvAppsProductCatalogV2'),
  getTvAppsProductCatalogSoftBundle: get<Catalogue, SoftBundleQuery>('getTvAppsProductCatalogSoftBundle'),
  getTvAppsProductCatalogAlaCarte: post<Catalogue, PlanNames & StreamingAccount>('getTvAppsProductCatalogAlaCarte'),
  getTvAppsProductCatalogSwap: get<Catalogue, { currentOttPlanId: string }>('getTvAppsProductCatalogSwap'),
  getTvAppsPendingActivation: post<PendingActivations, PendingActivations>('getTvAppsPendingActivation'),
  getNetflixCatalog: get<NetflixPlan[], { internetPlanName: string; ottPlanName: string }>('getNetflixCatalog'),
  requestNetflixAccountRecovery: post<{ netflixAccRecoveryUrl?: string }, PartnerPageRequest>(
    'requestNetflixAccountRecovery',
  ),
  // The address comes with the call and not from `endpoints`, so the caller has to supply the
  // right one.
  requestOttActivation: (body: OttActivation, address: string) =>
    httpService.post<{ redirectionUrl?: string }>(address, body),
  // The id is escaped so that it stays one path segment: `a/b` goes out as `a%2Fb`.
  getGlobalImage: ({ id }: { id: string }) =>
    httpService.get<Answer<{ imageUrl: string }>>(`${endpoints.getGlobalImage}/${encodeURIComponent(id)}`),
};
