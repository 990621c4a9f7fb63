import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { Illustration } from '@/components/base/pictures/Illustration';
import { Text } from '@/components/base/Text';
import { PillButton } from '@/components/buttons/PillButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { continueAt, goBack, goHome, useParams } from '@/routes/navigate';
import type { RouteName } from '@/routes/params';
import { loginAction } from '@/store/identity/profile.signIn';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** The sign-up for a mobile line. All other screens behind the gate are about a home. */
const mobileScreens: RouteName[] = ['zelvoMobileMain', 'PlanDetails'];

/** The gate in front of what only signed-in customers can do. */
export function GetStarted() {
  const { nextScreen = 'zelvoMobileMain' } = useParams('GetStarted') ?? {};
  const { token } = useAppSelector((state) => state.persist.profile);
  usePassWhenSignedIn(nextScreen);
  usePassAfterRunningSignIn(nextScreen);

  const leave = () => (nextScreen === 'ClaimRebate' ? goHome() : dialogBoxList('OSTRA_HOME_CONFIRMATION', goHome));
  return (
    <Container>
      <Header caption="Get Started" isSolid onHome={leave} />
      {token ? <LoadingActivityIndicator /> : <SignIn nextScreen={nextScreen} />}
    </Container>
  );
}

function SignIn({ nextScreen }: { nextScreen: RouteName }) {
  const dispatch = useAppDispatch();
  const { userType } = useAppSelector((state) => state.persist.profile);
  const isMobile = mobileScreens.includes(nextScreen);
  return (
    <PageBody isCentred>
      <Text role="heading" isBold type={{ textSize: 'Headline' }} style={{ textAlign: 'center' }}>
        Hi, how would you like to proceed?
      </Text>
      <Illustration name={isMobile ? 'ionic:phone-portrait-outline' : 'ionic:home-outline'} />
      <Text isPrimaryBrand type={{ textSize: 'BigTitle', textColor: 'userTypeColor' }}>
        {isMobile ? 'zelvo mobile' : 'zelvo home'}
      </Text>
      <Text isBold type={{ textSize: 'Header' }} style={{ marginTop: 24 }}>
        Login to your account
      </Text>
      <Text type={{ textSize: 'Description', textColor: 'grey' }} style={{ textAlign: 'center', lineHeight: 20 }}>
        For your convenience, we make things easier for you since you are already with us :)
      </Text>
      <PillButton buttonText="LOGIN" onPress={() => dispatch(loginAction(nextScreen, userType))} />
    </PageBody>
  );
}

/**
 * A sign-in here goes on to the next screen by itself. Whoever arrives signed in goes there at once, and whoever comes
 * back from there has no business here: the way back leads on to where they came from.
 */
function usePassWhenSignedIn(nextScreen: RouteName) {
  const dispatch = useAppDispatch();
  const isReturn = useRef(false);

  useFocusEffect(
    useCallback(() => {
      dispatch((_dispatch, getState) => {
        if (!getState().persist.profile.token) return;
        if (isReturn.current) goBack();
        else continueAt(nextScreen);
      });
      isReturn.current = true;
    }, [dispatch, nextScreen]),
  );
}

/** A sign-in that ran when the gate opened, as after an expired session, knows nothing of the next screen. */
function usePassAfterRunningSignIn(nextScreen: RouteName) {
  const isSigningIn = useAppSelector((state) => state.app.login.isLoading);
  const isSignedIn = useIsSignedIn();
  const isFocused = useIsFocused();
  const [isWaiting, setWaiting] = useState(isSigningIn && !isSignedIn);

  useEffect(() => {
    if (!isWaiting || isSigningIn) return;
    setWaiting(false);
    if (isSignedIn && isFocused) continueAt(nextScreen);
  }, [isWaiting, isSigningIn, isSignedIn, isFocused, nextScreen]);
}
