import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigate, navigationRef } from '@/routes/navigate';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { shownActivities } from '@/store/activity/activities';
import { getActivities } from '@/store/activity/activities.requests';
import { setSelectedRefNo } from '@/store/activity/opened';
import { switchProfileDispatch } from '@/store/identity/profile.identity';
import { loginAction } from '@/store/identity/profile.signIn';
import { followIdentityChange } from '@/store/signInSteps';
import { store } from '@/store/store';
import type { Network } from '@/testing/network';
import { freshStore, openScreen } from '@/testing/openScreen';
import { reach } from '@/testing/shown';
import { nowSeconds } from '@/utils/dates';

const LIST = endpoints.getQuasorActivityTracking;
const DETAILS = endpoints.getActivityRequestDetail;
const ERROR = 'Uh oh! Something went wrong';

const asked = (gateway: Network) =>
  gateway.requestsTo(LIST).map(({ query }) => query.billingAccountNo ?? query.category);
const shown = () =>
  shownActivities(store.getState()).map(({ referenceNumber, status }) => `${referenceNumber} ${status}`);

const savedSince = (seconds: number) => ({
  cacheState: {
    activities: {
      cacheTime: nowSeconds() - seconds,
      list_of_activities: [{ referenceNumber: 'OLD1', category: 'HOME', title: 'A saved order' } as const],
    },
  },
});

async function withAccounts() {
  const fresh = freshStore({ signedInAs: 'aina' });
  await store.dispatch(getAccountMainV3v3());
  return fresh;
}

describe('the list', () => {
  test('shows a fresh saved copy without asking, and replaces an old one by all orders, the newest first', async () => {
    const first = await openScreen('Activity', { signedInAs: 'aina', saved: savedSince(3500) });
    expect(await screen.findByText('A saved order')).toBeTruthy();
    expect(asked(first.gateway)).toEqual([]);
    screen.unmount();

    const { gateway } = await openScreen('Activity', { signedInAs: 'aina', saved: savedSince(3600) });
    await waitFor(() => expect(shown()).toHaveLength(20));
    expect(asked(gateway)).toEqual(['HOME', 'SMARTDEVICE']);
    expect(shown().slice(8, 12)).toEqual([
      'CP000017 In Progress',
      'MO4001 Pending Processing',
      '1-SD5001 In Progress',
      'MO4002 In Progress',
    ]);
  });

  test.each([{}, { isAnswerLost: true }])(
    'is loaded on coming back from an order that was changed (%j), but neither under it nor for nothing',
    async (planned) => {
      const { gateway } = await openScreen('Activity', {
        signedInAs: 'aina',
        prepare: ({ operator }) => Object.assign(operator.activities, { homeOrders: [] }),
      });
      async function openDraft() {
        await waitFor(() => expect(shown()).toContain('1-SD5001 In Progress'));
        fireEvent.press(await screen.findByText('Reference No.: MO4001'));
        return screen.findByText('Cancel Order');
      }
      await openDraft();
      act(goBack);
      gateway.plan(endpoints.updateQuasorTransactionRecord, planned);
      fireEvent.press(await openDraft());
      fireEvent.press(await screen.findByText('Yes, Proceed'));
      await screen.findByText('Your order has been cancelled');
      expect(asked(gateway)).toHaveLength(2);

      act(goBack);
      await waitFor(() => expect(shown()).toContain('MO4001 Cancelled'));
    },
  );

  test('shows the error page for an answer without records, and the list after a retry', async () => {
    await openScreen('Activity', { signedInAs: 'maju', prepare: ({ plan }) => plan(LIST, { body: { response: {} } }) });
    expect(await screen.findByText(ERROR)).toBeTruthy();
    expect(screen.queryByText('Technical Report')).toBeNull();
    fireEvent.press(screen.getByText('TRY AGAIN'));
    expect(await screen.findByText('Order Number: 1-9000003021')).toBeTruthy();
  });

  test('asks nothing once the session has ended, and shows the next customer their own', async () => {
    const { gateway } = await openScreen('Activity', {
      signedInAs: 'aina',
      prepare: ({ plan }) => plan(LIST, { status: 401 }),
    });
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Relogin'));
    navigate('Activity');
    expect(await screen.findByText('Login now to view your activity')).toBeTruthy();
    expect(asked(gateway)).toEqual(['HOME']);
    gateway.whoSignsIn = 'maju';
    store.dispatch(loginAction('Activity', 'personal'));
    await waitFor(() => expect(shown()).toEqual(['HO3021 In Progress']));
  });

  test('is loaded once more for another identity, and when it was thrown away', async () => {
    const { gateway } = await openScreen('Activity', { signedInAs: 'maju' });
    await waitFor(() => expect(asked(gateway)).toHaveLength(2));
    await store.dispatch(switchProfileDispatch('BUSINESS'));
    await waitFor(() => expect(asked(gateway)).toHaveLength(4));
    await screen.findByText('zelvo Biz 800Mbps');
    store.dispatch(followIdentityChange());
    await waitFor(() => expect(asked(gateway)).toHaveLength(6));
  });

  test('follows the filter, which a chip then shows', async () => {
    await openScreen('Activity', { signedInAs: 'aina' });
    await store.dispatch(getAccountMainV3v3());
    navigate('ActivityFilter');
    fireEvent.press(await screen.findByText('My Technical Request'));
    fireEvent.press(screen.getByText('APPLY'));
    expect(await screen.findByText('No dial tone')).toBeTruthy();
    expect(screen.getAllByRole('button', { name: 'Technical Report' })[0]?.props['aria-pressed']).toBe(true);
  });

  test.each([
    ['HO3001', 'ActivityHomeOrder', ['1-9000003001'], '1-HO3001'],
    ['HO3008', 'ActivityHomeOrder', ['1-9000003008'], 'HO3008'],
    ['MO4001', 'ActivitySummary', [], 'MO4001'],
    ['SR7001', 'ServiceRequestDetail', ['SR7001'], null],
    ['1-SD5001', 'ActivitySummaryDeviceAddonOrder', [], null],
  ])('opens %s on %s, once for a double press', async (reference, route, details, selectedRefNo) => {
    const { gateway } = await openScreen('Activity', {
      signedInAs: 'aina',
      prepare: ({ operator: { activities } }) => {
        // Only the first entries are drawn.
        activities.homeOrders = activities.homeOrders.filter((order) => order.reference === reference);
      },
    });
    const card = await screen.findByText(`Reference No.: ${reference}`);
    fireEvent.press(card);
    fireEvent.press(card);
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route));
    expect(gateway.requestsTo(DETAILS).map(({ query }) => query.referenceNumber)).toEqual(details);
    const { selectedActivityRequest, ...state } = store.getState().activities;
    expect([state.selectedRefNo, selectedActivityRequest?.referenceNumber]).toEqual([
      selectedRefNo,
      route === 'ActivitySummary' ? undefined : reference,
    ]);
  });

  test('opens what was pressed, also where an entry has an order id besides', async () => {
    const entry = { category: 'ORDER', title: 'A box' } as const;
    const list_of_activities = [
      { ...entry, referenceNumber: 'SD1' },
      { ...entry, referenceNumber: 'SD2', orderId: '1-SD2' },
    ];
    const activities = { cacheTime: nowSeconds(), list_of_activities };
    await openScreen('Activity', { signedInAs: 'aina', saved: { cacheState: { activities } } });
    for (const { referenceNumber } of list_of_activities) {
      fireEvent.press(await screen.findByText(`Reference No.: ${referenceNumber}`));
      await reach('ActivitySummaryDeviceAddonOrder');
      expect(store.getState().activities.selectedActivityRequest?.referenceNumber).toBe(referenceNumber);
      await act(async () => goBack());
    }
  });
});

describe('technical reports', () => {
  test('are asked of every account but the mobile ones, and listed by how far they are', async () => {
    const { gateway } = await withAccounts();
    await store.dispatch(getActivities('ORBELFORCE'));
    expect(asked(gateway).sort()).toEqual([
      ...['1000100001', '1000100002', '1000100003', '1000100011'],
      ...['2000200001', '3000300001', '3000300002'],
    ]);
    expect(shown()).toEqual(['TR6001 In Progress', 'TR6005 In Progress', 'TR6002 Completed', 'TR6003 Cancelled']);
  });

  test.each([
    [1, false],
    [7, true],
  ])('end when the lists of %d accounts fail, as a failure: %s', async (times, hasError) => {
    const { gateway } = await withAccounts();
    gateway.plan(LIST, { status: 500, times });
    await store.dispatch(getActivities('ORBELFORCE'));
    expect(store.getState().activities).toMatchObject({ isLoading: false, hasError });
  });

  test.each([true, false])(
    'whose details fail are left out, and mark nothing while an entry is open: %s',
    async (isOpen) => {
      const { gateway } = await withAccounts();
      gateway.plan(DETAILS, { status: 500 });
      const load = store.dispatch(getActivities('ORBELFORCE'));
      if (isOpen) store.dispatch(setSelectedRefNo('MO4001'));
      await load;
      expect([shown().length, store.getState().activities.hasErrorActivity]).toEqual([3, !isOpen]);
    },
  );

  test.each([
    ['ORBELFORCE', DETAILS, 'ORDER', 20],
    ['ORDER', LIST, 'ORBELFORCE', 4],
    ['ORDER', LIST, 'MOBILESR', 0],
  ])('late answers for %s (%s) leave the list of %s alone', async (first, path, second, count) => {
    const { gateway } = await withAccounts();
    const answer = gateway.hold(path);
    const older = store.dispatch(getActivities(first));
    await waitFor(() => expect(gateway.requestsTo(path).length).toBeGreaterThan(0));
    await store.dispatch(getActivities(second));
    answer();
    await older;
    expect(shown()).toHaveLength(count);
  });
});
