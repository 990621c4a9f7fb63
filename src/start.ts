import * as SplashScreen from 'expo-splash-screen';
import { maybeCompleteAuthSession } from 'expo-web-browser';

import { tabs } from '@/platform/tabs';
import { TealiumService } from '@/platform/vendors/tealiumService';
import { askToSignInAgain, goHome, navigate } from '@/routes/navigate';
import { connectHttpService } from '@/services/httpService';
import { activitiesOutdated } from '@/store/accounts/cacheState';
import { addLog } from '@/store/core/apilog';
import { forceUpdateDialog } from '@/store/core/version.requests';
import type { UserType } from '@/store/identity/profile';
import { loginAction } from '@/store/identity/profile.signIn';
import { endSession, keepingAccountType } from '@/store/identity/profile.signOut';
import { checkAccessTokenV2 } from '@/store/identity/profile.token';
import { hasWaitingOrder, tellOfUnplacedOrder } from '@/store/payments/finishPayment';
import { settlePayment } from '@/store/payments/opened.requests';
import { renewJourney } from '@/store/renewJourney';
import { store } from '@/store/store';
import { resetErrorObj, setErrorMessage, setErrorObj } from '@/store/ui/app.dispatchers';

const { dispatch, getState } = store;

// In a browser the identity provider's answer opens the app once more, in the pop-up: hand the answer over and close it.
try {
  maybeCompleteAuthSession();
} catch {
  // A browser that may save nothing has no sign-in, but all that a guest can do.
}

// Importing the store has begun to restore the saved state. By then the animated splash has drawn what the system shows.
void SplashScreen.preventAutoHideAsync();
setTimeout(SplashScreen.hide, 500);

TealiumService.initialize();

function endSessionHere(message: string): void {
  // What the screens of a customer who has just signed out still ask for is no reason to ask them in again.
  const before = getState();
  if (!before.persist.profile.token) return;
  const isOrdering = hasWaitingOrder(before);
  setErrorMessage(message);
  dispatch(keepingAccountType(endSession()));
  askToSignInAgain('TOKEN_INVALID');
  if (!isOrdering) return;
  // It may be paid already, and goes with the session.
  tellOfUnplacedOrder(before, goHome);
  dispatch(settlePayment(before.payment.global.transId));
}

tabs.onSessionEnded(() => endSessionHere('Signed_Out_In_Other_Tab'));
tabs.onPayment(dispatch);

// The gateway client lies below the store and the identity: it gets what it needs of them here.
connectHttpService({
  session() {
    const { id: customer, token, userType, quasorJwtToken } = getState().persist.profile;
    const homeJourneyToken = getState().ostraHome.ostraHome.jwtToken;
    return { customer, token, isBusiness: userType === 'business', quasorToken: quasorJwtToken, homeJourneyToken };
  },
  freshToken: () => dispatch(checkAccessTokenV2()),
  renewJourney: (journey) => dispatch(renewJourney(journey)),
  signOut: endSessionHere,
  ordersTouched: () => void dispatch(activitiesOutdated()),
  reportError: (error) => (error ? setErrorObj(error) : resetErrorObj()),
  requireUpdate: forceUpdateDialog,
  log: (entry) => dispatch(addLog(entry)),
});

// For trying things out in the browser's console: `dodirad.navigate('About')`, in a wide window `phone.dodirad...`.
if (__DEV__) {
  const signIn = (userType: UserType) => dispatch(loginAction('', userType));
  Object.assign(globalThis, { dodirad: { navigate, store, signIn } });
}
