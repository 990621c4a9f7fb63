import { useEffect } from 'react';

import { getNewUniqueId, setUniqueId } from '@/store/identity/profile.requests';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Signs a customer out whose saved session turns up on another device than the one they signed in on. */
export function useDeviceCheck() {
  const dispatch = useAppDispatch();
  const isRehydrated = useAppSelector((state) => state.app.isRehydrated);
  const otherDevice = useAppSelector(({ persist: { profile } }) => {
    const { token, uniqueId, newUniqueId } = profile;
    return token && uniqueId && uniqueId !== newUniqueId ? newUniqueId : undefined;
  });

  // Asked once more when the saved state is back: it brings the id of the day it was saved.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the restored state is what makes it ask again
  useEffect(() => {
    void dispatch(getNewUniqueId());
  }, [dispatch, isRehydrated]);

  useEffect(() => {
    if (!otherDevice) return;
    dispatch(setUniqueId(otherDevice));
    dispatch(logoutDispatch(true));
  }, [dispatch, otherDevice]);
}
