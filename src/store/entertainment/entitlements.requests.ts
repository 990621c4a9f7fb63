import { openAnswer } from '@/platform/openAddress';
import { recordsOf } from '@/services/answers';
import { profileApi } from '@/services/api/profileApi';
import { tvAppsApi } from '@/services/api/tvAppsApi';
import type { OttActivation } from '@/services/types/streaming';
import { openServiceId } from '@/store/accounts/accountDetails';
import {
  getEntitlementsFailed,
  getEntitlementsStarted,
  getEntitlementsSuccess,
  ottActivationFailed,
  ottActivationStarted,
  ottActivationSuccess,
} from '@/store/entertainment/tvApps';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { isWaiting, type StreamingAppEntitlement } from '@/utils/products/streamingApps';
import { asText } from '@/utils/text';

const waitingFirst = (apps: StreamingAppEntitlement[]) => [
  ...apps.filter(isWaiting),
  ...apps.filter((app) => !isWaiting(app)),
];

/** Loads the apps that a service has, or may activate. The name of its plan goes out as it is. */
export const getTvAppsEntitlementList = request({
  start: getEntitlementsStarted,
  send: (body: Parameters<typeof profileApi.getTvAppsEntitlementList>[0]) => profileApi.getTvAppsEntitlementList(body),
  test: ({ ottEntitlement }) => Array.isArray(ottEntitlement),
  done: ({ ottEntitlement }) => getEntitlementsSuccess(waitingFirst(recordsOf(ottEntitlement))),
  failed: () => getEntitlementsFailed(),
  about: openServiceId,
  isLatestOnly: true,
});

const askForPartnerPage = request({
  start: ottActivationStarted,
  send: ({ body, address }: { body: OttActivation; address: string }) => tvAppsApi.requestOttActivation(body, address),
  test: ({ redirectionUrl }) => asText(redirectionUrl) !== '',
  done: ({ redirectionUrl }, { body }) =>
    ottActivationSuccess({ merchantId: body.ottMerchantId, redirectionUrl: asText(redirectionUrl) }),
  failed: () => ottActivationFailed(),
  dialog: 'FAILED_ACTIVATION_PRODUCT',
  about: openServiceId,
  isSingle: true,
});

/** Asks the activation link of an entitlement for the partner's page, and opens that outside the app. */
export const requestOttActivation =
  (body: OttActivation, address: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const asked = dispatch(askForPartnerPage({ body, address }));
    await openAnswer(asked.then((outcome) => (outcome.ok ? asText(outcome.answer.redirectionUrl) : '')));
  };
