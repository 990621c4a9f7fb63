import { forceLogoutDone } from '@/store/identity/forceAction';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import type { AppThunk } from '@/store/store';

/** Signs everybody out once, after an update that asks for it. */
export const forceLogout =
  (isDone: boolean): AppThunk =>
  (dispatch) => {
    dispatch(logoutDispatch());
    dispatch(forceLogoutDone(isDone));
  };
