import { resetCache } from '@/store/accounts/cacheState';
import { isCacheValid } from '@/store/accounts/cacheState.requests';
import { billsRenewed } from '@/store/accounts/details';
import { activityCategorySet } from '@/store/activity/activities';
import { store } from '@/store/store';
import { freshStore } from '@/testing/openScreen';

const NOW = 1_800_000_000;

test.each([
  [3599, true],
  [3600, false],
  [-86_400, false],
])('lists are fresh after %i seconds: %s', (age, isFresh) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW * 1000);
  const cacheTime = NOW - age;
  const accounts = { cacheTime, list_of_accounts: [], encryptedCustomerId: null };
  freshStore({
    signedInAs: 'aina',
    saved: { cacheState: { accounts }, greetings: { offer: { cacheTime, offerData: [] } } },
  });
  expect([isCacheValid('account_list'), isCacheValid('offer')]).toEqual([isFresh, isFresh]);

  freshStore({ signedInAs: 'aina', saved: { greetings: { offer: { cacheTime: cacheTime * 1000, offerData: [] } } } });
  expect(isCacheValid('offer')).toBe(isFresh);
  jest.restoreAllMocks();
});

test('choosing a category makes the activities fresh, a reset makes nothing fresh', () => {
  const { dispatch } = freshStore().store;
  dispatch(activityCategorySet({ id: 1, index: 0, title: 'Orders', category: 'order' }));
  expect([isCacheValid('activity_list'), isCacheValid('account_list')]).toEqual([true, false]);
  expect(isCacheValid('rewards' as never)).toBe(false);
  dispatch(resetCache());
  expect(isCacheValid('activity_list')).toBe(false);
  expect(store.getState().persist.cacheState.activities.selectedCategory).toBeUndefined();
});

test('the bills of an account are those of all its entries, and of no other', () => {
  const latestDueUnbilledUsage = { OutstandingAmount: '9.00' };
  const list_of_accounts = ['A', 'A', 'B'].map((AccountNumber) => ({ AccountNumber, latestDueUnbilledUsage }) as never);
  const accounts = { cacheTime: NOW, list_of_accounts, encryptedCustomerId: null };
  freshStore({ signedInAs: 'aina', saved: { cacheState: { accounts } } });
  const bills = { BillingHistory: [{ BillNo: '1' }], LatestDueUnbilledUsage: { OutstandingAmount: '5.00' } };
  store.dispatch(billsRenewed({ accountNumber: 'A', bills: bills as never }));
  const entries = store.getState().persist.cacheState.accounts.list_of_accounts;
  expect(entries.map((entry) => entry.latestDueUnbilledUsage.OutstandingAmount)).toEqual(['5.00', '5.00', '9.00']);
});
