import { useEffect } from 'react';
import { View } from 'react-native';

import { WebsiteTip } from '@/components/accounts/WebsiteTip';
import { Illustration } from '@/components/base/pictures/Illustration';
import { Text } from '@/components/base/Text';
import { PillButton } from '@/components/buttons/PillButton';
import { TextLink } from '@/components/buttons/TextLink';
import { Container } from '@/components/page/Container';
import { ScrollView } from '@/components/page/ScrollView';
import { diagnosticLines } from '@/components/page/states/diagnostics';
import { dense } from '@/platform/appMetrics';
import { goBack, goHome, useParams } from '@/routes/navigate';
import { sendReport } from '@/store/core/report.requests';
import { loginAction } from '@/store/identity/profile.signIn';
import { keepingAccountType, logoutDispatch } from '@/store/identity/profile.signOut';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

const idRemoved = {
  title: 'We noticed your ID has been Removed',
  text: 'Please relogin again and enter your new ID',
};
const sessionExpired = { title: 'Your session has expired', text: "It's okay, we've got you covered!" };

/** Reports how the session ended, before signing in anew clears that. */
const reLogin = (): AppThunk => (dispatch, getState) => {
  const { app, persist } = getState();
  const report = {
    error_message: app.errorMessage,
    token_expiry_details: persist.profile.accessTokenExpirationDate,
    gravitee_id: app.errorObj.transId,
  };
  void dispatch(sendReport(report));
  dispatch(loginAction('', persist.profile.userType));
  goBack();
};

/** Where customers land whose session the back end has ended. */
export function ReloginScreen() {
  const dispatch = useAppDispatch();
  const reason = useParams('Relogin');
  const errorObj = useAppSelector((state) => state.app.errorObj);
  const { title, text } = reason === 'ID_REMOVED' ? idRemoved : sessionExpired;

  useEffect(() => {
    if (reason === 'ID_REMOVED') dispatch(keepingAccountType(logoutDispatch(false)));
  }, [dispatch, reason]);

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
          <TextLink onPress={goHome}>BACK TO HOME</TextLink>
        </View>
        <WebsiteTip />
        <Text type={{ textSize: 'Reference', textColor: 'grey' }} style={{ textAlign: 'center', lineHeight: 14 }}>
          {diagnosticLines(errorObj)}
        </Text>
      </ScrollView>
    </Container>
  );
}
