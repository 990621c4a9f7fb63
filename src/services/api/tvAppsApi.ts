import { httpService } from '@/services/httpService';
import { get, post } from '@/services/operation';

/** An account whose streaming apps wait for activation. */
export interface PendingActivationAccount {
  billingAccountNo: string;
  serviceId?: string;
}

interface PendingActivations {
  accountList: PendingActivationAccount[];
}

/** Streaming-app catalogues, activation, pending activations. */
export const tvAppsApi = {
  getTvAppsProductCatalogV2: get('getTvAppsProductCatalogV2'),
  getTvAppsProductCatalogSoftBundle: get('getTvAppsProductCatalogSoftBundle'),
  getTvAppsProductCatalogAlaCarte: post('getTvAppsProductCatalogAlaCarte'),
  getTvAppsProductCatalogSwap: get('getTvAppsProductCatalogSwap'),
  getTvAppsPendingActivation: post<PendingActivations, PendingActivations>('getTvAppsPendingActivation'),
  getNetflixCatalog: get('getNetflixCatalog'),
  requestNetflixAccountRecovery: post('requestNetflixAccountRecovery'),
  requestOttActivation: (body: unknown, address: string) =>
    httpService.post<{ redirectionUrl?: string }>(address, body),
};
