import { waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { appAuth } from '@/services/appAuth';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { openIdaasDashboardFromProfilev2, switchProfileDispatch } from '@/store/identity/profile.identity';
import { validateServiceNo } from '@/store/identity/profile.requests';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { store } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { freshStore } from '@/testing/openScreen';
import { dialog } from '@/testing/shown';

const { dispatch, getState } = store;
const profile = () => getState().persist.profile;
const accounts = () => getState().persist.cacheState.accounts.list_of_accounts;

test('whoever has proved a service finds the accounts', async () => {
  freshStore({ signedInAs: 'hafiz' });
  await dispatch(validateServiceNo('1234567890'));
  await waitFor(() => expect(accounts()).toHaveLength(2));
});

describe('a switch of the account type', () => {
  test('asks the back end in the new type, and takes its word on the identity', async () => {
    const { gateway } = freshStore({ signedInAs: 'maju' });
    await dispatch(switchProfileDispatch('BUSINESS'));
    expect(profile()).toMatchObject({
      userType: 'business',
      accountMode: 'BUSINESS',
      idType: 'Business Registration Number',
      idValue: '1234567-A',
      isValidated: true,
    });
    expect(gateway.requestsTo(endpoints.requestUpdateProfile)).toMatchObject([
      { headers: { scope: 'SME' }, body: { scope: 'SME', expires_in: 900 } },
    ]);
  });

  test('that fails leaves everything as it was, and says so', async () => {
    const { gateway } = freshStore({ signedInAs: 'maju' });
    gateway.plan(endpoints.requestUpdateProfile, { status: 500 });
    const before = profile();
    await dispatch(switchProfileDispatch('BUSINESS'));
    expect(profile()).toEqual(before);
    expect(dialog()).toMatchObject({ isVisible: true, title: 'Unable to proceed' });
    expect(getState().app.activityModal.isVisible).toBe(false);
  });

  test('that ends the session is undone for the next sign-in', async () => {
    const { gateway } = freshStore({ signedInAs: 'maju', userType: 'business' });
    gateway.endSessions();
    await dispatch(switchProfileDispatch('CONSUMER'));
    expect(profile()).toMatchObject({ token: null, userType: 'business' });
  });

  test('says nothing to whoever is there after the customer has left', async () => {
    const { gateway } = freshStore({ signedInAs: 'maju' });
    gateway.answerLast(endpoints.requestUpdateProfile);
    const switching = dispatch(switchProfileDispatch('BUSINESS'));
    dispatch(logoutDispatch());
    await switching;
    expect(profile()).toMatchObject({ userType: 'personal', accountMode: 'CONSUMER', idValue: null });
    expect(dialog().isVisible).toBe(false);
  });

  test('to an identity without services asks for no proof of them', async () => {
    const { gateway } = freshStore({ signedInAs: 'maju' });
    gateway.plan(endpoints.requestUpdateProfile, { body: { Data: { ServiceStatus: 'NO' } } });
    await dispatch(switchProfileDispatch('BUSINESS'));
    expect(profile()).toMatchObject({ isValidated: false, isCustomer: false });
  });

  test('is for a guest the choice of what to sign in as', async () => {
    const { gateway } = freshStore();
    await dispatch(switchProfileDispatch('BUSINESS'));
    expect(profile().userType).toBe('business');
    expect(dialog().isVisible).toBe(false);
    expect(gateway.requests).toEqual([]);
  });

  test('to business needs a registration number', async () => {
    const { gateway } = freshStore({ signedInAs: 'aina' });
    await dispatch(switchProfileDispatch('BUSINESS'));
    expect(dialog().body).toMatchObject({ type: 'UPDATE_IC' });
    expect(profile().userType).toBe('personal');
    expect(gateway.requestsTo(endpoints.requestUpdateProfile)).toEqual([]);
  });
});

describe('after a visit to the dashboard', () => {
  /** The customer does something there, closes it, and the app catches up. */
  async function visit(change: () => void, userType: 'personal' | 'business' = 'personal') {
    jest.spyOn(inAppBrowserService, 'openWithAuth').mockImplementation(async () => change());
    await dispatch(openIdaasDashboardFromProfilev2(userType));
  }

  test('a new number is known to the app and to the back end, in the type that it makes possible', async () => {
    const { gateway } = freshStore({ signedInAs: 'aina' });
    const claims = gateway.operator.personOf('aina')?.claims;
    await visit(() => Object.assign(claims ?? {}, { organisation_reg_number: '777-B' }), 'business');
    expect(profile()).toMatchObject({ userType: 'business', idType: 'Company without BRN', idValue: '777-B' });
    await waitFor(() =>
      expect(gateway.requestsTo(endpoints.requestUpdateProfile)).toMatchObject([{ body: { scope: 'SME' } }]),
    );
  });

  test('the accounts of a person do not stand under a business that has none', async () => {
    const { gateway } = freshStore({ signedInAs: 'maju' });
    await dispatch(getAccountMainV3v3());
    expect(accounts()).toHaveLength(2);
    gateway.plan(endpoints.getAccountMainV3, { status: 204 });
    await visit(() => {}, 'business');
    await waitFor(() => expect(gateway.requestsTo(endpoints.getAccountMainV3)).toHaveLength(2));
    expect(accounts()).toEqual([]);
  });

  test('whoever registers no business there stays a person, with her accounts', async () => {
    freshStore({ signedInAs: 'aina' });
    await dispatch(getAccountMainV3v3());
    const before = profile();
    await visit(() => {}, 'business');
    expect(profile()).toMatchObject({ userType: 'personal', idValue: before.idValue });
    expect(accounts()).toHaveLength(10);
  });

  test('a refusal of the provider changes nothing, and the customer reads why', async () => {
    const { gateway } = freshStore({ signedInAs: 'aina' });
    const alert = jest.spyOn(Alert, 'alert').mockImplementation();
    const before = profile();
    await visit(gateway.endSessions, 'business');
    expect(profile()).toEqual(before);
    expect(alert).toHaveBeenCalledWith('Failed to get user info', expect.any(String), expect.any(Array));
  });

  test('what is read of a customer who has left meanwhile is not stored', async () => {
    freshStore({ signedInAs: 'aina' });
    jest.spyOn(appAuth, 'getUserInfoWithToken').mockImplementation(async () => {
      dispatch(logoutDispatch());
      return { sub: 'aina', name: 'Aina' };
    });
    await visit(() => {});
    expect(profile()).toMatchObject({ id: null, name: null, idaasData: null });
  });
});
