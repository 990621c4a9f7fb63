import { Linking } from 'react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { settings } from '@/config/settings';
import { setCurrentService } from '@/store/accounts/accountDetails.requests';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { getTvAppsProductCatalogSoftBundle } from '@/store/entertainment/catalogue.requests';
import { getTvAppsEntitlementList, requestOttActivation } from '@/store/entertainment/entitlements.requests';
import { broadband } from '@/store/entertainment/subscriber';
import { getTvAppsSubscription } from '@/store/entertainment/tvApps.requests';
import { freshStore } from '@/testing/openScreen';
import { ACTIVATION_LINK } from '../../../backend/entertainment/heldApps';

const account = broadband('aina.rahman@zelvo');
const names = { tvPackName: 'Family', internetPlanName: 'Plan' };

function open() {
  const { store, gateway } = freshStore({ signedInAs: 'aina' });
  return { gateway, store, dispatch: store.dispatch, state: () => store.getState().tvApps };
}

test('entitlements that wait come first; an answer without their list leaves none', async () => {
  const { gateway, dispatch, state } = open();
  const ottEntitlement = ['Watch A', 'Activate B', 'Swapped C', 'Activate D']
    .map((text) => text.split(' '))
    .map(([ottActivateStatus, ottName]) => ({ ottActivateStatus, ottName }));
  gateway.plan(endpoints.getTvAppsEntitlementList, { body: { ottEntitlement } });
  gateway.plan(endpoints.getTvAppsEntitlementList, { body: {} });
  await dispatch(getTvAppsEntitlementList({ ...account, ...names }));
  expect(state().subscribeTvApps.map(({ ottName }) => ottName)).toEqual(['B', 'D', 'A', 'C']);
  expect((await dispatch(getTvAppsEntitlementList({ ...account, ...names }))).ok).toBe(false);
  expect(state()).toMatchObject({ subscribeTvApps: [], isLoading: false });
});

test('all soft bundles go into a list of their own, and empty the other', async () => {
  const { dispatch, state } = open();
  await dispatch(getTvAppsProductCatalogSoftBundle({ ...names, ottPlanId: 'P23' }));
  expect(state().tvAppList.map(({ ottName }) => ottName)).toEqual(['Dokuvi', 'Golvio']);
  await dispatch(getTvAppsProductCatalogSoftBundle({ ...names, addOns: true }, true));
  expect([state().tvAppList.length, state().tvAppSoftBundleList.length]).toEqual([0, 3]);
});

test('a quiet load of the plans changes nothing while it runs, or when it fails', async () => {
  const { gateway, dispatch, state } = open();
  await dispatch(getTvAppsSubscription(account.accountId));
  const before = state();
  gateway.plan(endpoints.getTvAppsSubscription, { status: 500 });
  await dispatch(getTvAppsSubscription(account.accountId, true));
  expect(state()).toBe(before);
});

test("a partner's page opens only when the answer names one, and is forgotten with its service", async () => {
  const { gateway, store, dispatch, state } = open();
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const body = { ...account, ottMerchantId: 33, ottPlanId: 'P1', ottProductId: 'P1-CINEVO', tokenErrorUrl: '' };
  const activate = () => dispatch(requestOttActivation(body, settings.localBackEnd + ACTIVATION_LINK));

  gateway.plan(ACTIVATION_LINK, { body: {} });
  await activate();
  expect(store.getState().app.dialog.title).toBe('Activation Failed');
  expect(opened).not.toHaveBeenCalled();

  await activate();
  const redirectionUrl = expect.stringContaining('/ott/partner/cinevo?token=');
  expect(state().activatedOtt).toEqual({ merchantId: 33, redirectionUrl });
  expect(opened.mock.calls).toEqual([[redirectionUrl]]);

  const late = activate();
  setCurrentService({ serviceObj: { ServiceID: 'other' }, acctObj: {} } as ServiceSelection);
  await late;
  expect(state()).toMatchObject({ activatedOtt: null, isLoading: false });
  expect(opened).toHaveBeenCalledTimes(1);
});
