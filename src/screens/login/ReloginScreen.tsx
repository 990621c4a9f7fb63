/*
 * Explains why the customer has to sign in again and offers that or the way to Home. The route's
 * parameter is the bare reason, which picks the wording and decides whether the customer is logged
 * out on arrival. Details of the error that ended the session are printed at the foot and go into
 * the report sent when signing in starts.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { Container } from '@/components/Container';
import { diagnosticLines } from '@/components/diagnostics';
import { Illustration } from '@/components/Illustration';
import { PillButton } from '@/components/PillButton';
import { ScrollView } from '@/components/ScrollView';
import { Text } from '@/components/Text';
import { TextLink } from '@/components/TextLink';
import { WebsiteTip } from '@/components/WebsiteTip';
import { goBack, navigate, useParams } from '@/navigation/routes';
import { dense } from '@/platform/appMetrics';
import { loginAction } from '@/store/persist/profile.signIn';
import { logoutDispatch } from '@/store/persist/profile.signOut';
import { sendReport } from '@/store/report.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

const idRemoved = {
  title: 'We noticed your ID has been Removed',
  text: 'Please relogin again and enter your new ID',
};
const sessionExpired = { title: 'Your session has expired', text: "It's okay, we've got you covered!" };

/** Reports how the session ended, before signing in anew clears that. */
const reLogin = (): AppThunk => (dispatch, getState) => {
  // Read once at the top: the report is built from this snapshot, so what loginAction changes
  // afterwards cannot alter it.
  const { app, persist } = getState();
  const report = {
    error_message: app.errorMessage,
    token_expiry_details: persist.profile.accessTokenExpirationDate,
    gravitee_id: app.errorObj.transId,
  };
  // Not awaited, so a slow report does not hold up signing in.
  void dispatch(sendReport(report));
  // Signs in with the user type that the profile held when the button was pressed.
  dispatch(loginAction('', persist.profile.userType));
  goBack();
};

/** Where customers land whose session the back end has ended. */
export function ReloginScreen() {
  const dispatch = useAppDispatch();
  const reason = useParams('Relogin');
  const errorObj = useAppSelector((state) => state.app.errorObj);
  // Any reason other than ID_REMOVED, including none, reads as an expired session.
  const { title, text } = reason === 'ID_REMOVED' ? idRemoved : sessionExpired;

  // A removed ID logs the customer out as soon as the page appears, without a press. An expired
  // session dispatches nothing here, so the profile is left as it is until the customer acts.
  useEffect(() => {
    if (reason === 'ID_REMOVED') dispatch(logoutDispatch(false));
  }, [dispatch, reason]);

  // The inner view grows to fill the free height, which centres the message and pushes the tip and
  // the diagnostic lines to the bottom; on a short screen the page scrolls instead.
  return (
    <Container>
      <ScrollView
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: 'center',
          gap: 16,
          paddingHorizontal: 20,
          paddingBottom: dense(20, 50),
        }}
      >
        <View style={{ flexGrow: 1, justifyContent: 'center', alignItems: 'center', gap: 16 }}>
          <Illustration name="ionic:time-outline" size={dense(180, 200)} />
          <Text role="heading" isBold type={{ textSize: 'Headline' }} style={{ textAlign: 'center' }}>
            {title}
          </Text>
          <Text type={{ textSize: 'Description', textColor: 'grey' }} style={{ textAlign: 'center' }}>
            {text}
          </Text>
          <PillButton buttonText="RE-LOGIN" onPress={() => dispatch(reLogin())} />
          <TextLink onPress={() => navigate('Home')}>BACK TO HOME</TextLink>
        </View>
        <WebsiteTip />
        <Text type={{ textSize: 'Reference', textColor: 'grey' }} style={{ textAlign: 'center', lineHeight: 14 }}>
          {diagnosticLines(errorObj)}
        </Text>
      </ScrollView>
    </Container>
  );
}
