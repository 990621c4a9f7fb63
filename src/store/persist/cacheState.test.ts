/*
 * Checks when cached lists count as fresh, by saving a list of a known age or dispatching actions,
 * then asking `isCacheValid`.
 */
import { activityCategorySet } from '@/store/activities';
import { resetCache } from '@/store/persist/cacheState';
import { isCacheValid } from '@/store/persist/cacheState.requests';
import { store } from '@/store/store';
import { freshStore } from '@/testing/openScreen';

// The limit is exclusive: 3599 seconds is under the period, 3600 is not.
test.each([
  [3599, true],
  [3600, false],
])('a list is fresh after %i seconds: %s', (age, isFresh) => {
  // The stamp is in whole seconds, as `isCacheValid` reads it.
  const cacheTime = Math.floor(Date.now() / 1000) - age;
  freshStore({ saved: { cacheState: { accounts: { cacheTime, list_of_accounts: [], encryptedCustomerId: null } } } });
  expect(isCacheValid('account_list')).toBe(isFresh);
});

test('choosing a category makes the activities fresh, a reset makes nothing fresh', () => {
  const { dispatch } = freshStore().store;
  dispatch(activityCategorySet({ id: '1', index: 0, title: 'Orders', category: 'order' }));
  // The account list stays stale, so each list has a stamp of its own.
  expect([isCacheValid('activity_list'), isCacheValid('account_list')]).toEqual([true, false]);
  dispatch(resetCache());
  expect(isCacheValid('activity_list')).toBe(false);
  expect(store.getState().persist.cacheState.activities.selectedCategory).toBeUndefined();
});
