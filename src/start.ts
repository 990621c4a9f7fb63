import { navigate } from '@/navigation/routes';
import { connectHttpService } from '@/services/httpService';
import { addLog } from '@/store/apilog';
import { resetErrorObj, setErrorMessage, setErrorObj } from '@/store/app.dispatchers';
import type { UserType } from '@/store/persist/profile';
import { loginAction } from '@/store/persist/profile.signIn';
import { logoutData } from '@/store/persist/profile.signOut';
import { checkAccessTokenV2 } from '@/store/persist/profile.token';
import { store } from '@/store/store';
import { forceUpdateDialog } from '@/store/version.requests';

const { dispatch, getState } = store;

// The gateway client lies below the store and the identity: it gets what it needs of them here.
connectHttpService({
  session() {
    const { token, userType, quasorJwtToken } = getState().persist.profile;
    return { token, isBusiness: userType === 'business', quasorToken: quasorJwtToken, homeJourneyToken: null };
  },
  freshToken: () => dispatch(checkAccessTokenV2()),
  signOut(message) {
    setErrorMessage(message);
    dispatch(logoutData());
    navigate('Relogin', 'TOKEN_INVALID');
  },
  reportError: (error) => (error ? setErrorObj(error) : resetErrorObj()),
  requireUpdate: forceUpdateDialog,
  log: (entry) => dispatch(addLog(entry)),
});

// For trying things out in the browser's console: `dodirad.navigate('About')`.
if (__DEV__) {
  const signIn = (userType: UserType) => dispatch(loginAction('', userType));
  Object.assign(globalThis, { dodirad: { navigate, store, signIn } });
}
