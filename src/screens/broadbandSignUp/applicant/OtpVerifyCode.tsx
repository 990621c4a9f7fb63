import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useCountDown } from '@/components/base/CountDown';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { CodeField } from '@/components/forms/CodeField';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { navigate, replaceScreen } from '@/routes/navigate';
import { verifyOstraHomeTac } from '@/store/broadbandSignUp/code.requests';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Proves that a number is the customer's, for the sign-up and for the checkout of an add-on. */
export function OtpVerifyCode() {
  const { tacResult } = useAppSelector(homeSignUpOf);
  const isFocused = useIsFocused();
  // Each new code begins with an empty field and a whole countdown.
  const [shown, setShown] = useState({ tacResult, round: 0 });
  if (shown.tacResult !== tacResult) setShown({ tacResult, round: shown.round + 1 });

  useEffect(() => {
    if (isFocused && !tacResult) replaceScreen('zelvoHomeOtpEnterMobile');
  }, [isFocused, tacResult]);

  if (!tacResult) return null;
  return (
    <Container>
      <Header />
      <CodeEntry key={shown.round} prefix={tacResult.PrefixTac ?? ''} />
    </Container>
  );
}

function CodeEntry({ prefix }: { prefix: string }) {
  const dispatch = useAppDispatch();
  const { MobileNumber } = useAppSelector(homeSignUpOf);
  const [code, setCode] = useState('');
  const seconds = useCountDown(180);

  function change(typed: string) {
    setCode(typed);
    if (typed.length === 4 && MobileNumber !== null) {
      void dispatch(verifyOstraHomeTac({ TacCode: prefix + typed, MobileNumber }));
    }
  }

  return (
    <>
      <PageBody>
        <ContentTitle
          text="Verify your code"
          description={`A code has been sent to ${MobileNumber}. Please check your message and enter the code below`}
        />
        <CodeField prefix={prefix} value={code} onChange={change} />
        <View style={{ alignItems: 'center', gap: 8 }}>
          <Text isBold type={{ textSize: 'SubHeadline' }}>
            Didn't receive it?
          </Text>
          <Text role="timer" type={{ textSize: 'Description', textColor: 'grey' }}>
            Request new code in {seconds} seconds
          </Text>
        </View>
      </PageBody>
      {seconds === 0 && (
        <BottomGradientButton title="Request Code" onPress={() => navigate('zelvoHomeOtpEnterMobile')} />
      )}
    </>
  );
}
