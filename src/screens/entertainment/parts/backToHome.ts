import { navigate } from '@/routes/navigate';
import { resetTvApp } from '@/store/entertainment/tvApps';
import type { AppThunk } from '@/store/store';

/** Ends an order of streaming apps. */
export const backToHome = (): AppThunk<void> => (dispatch) => {
  navigate('Home');
  dispatch(resetTvApp());
};
