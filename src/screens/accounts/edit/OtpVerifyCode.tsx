import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCountDown } from '@/components/base/CountDown';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { CodeField } from '@/components/forms/CodeField';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { goBack } from '@/routes/navigate';
import { requestTacChangeNumber, verifyTacChangeNumber } from '@/store/accounts/edit/contactNumber.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';

const useDetails = () => useAppSelector((state) => state.accounts.details);

/** Proves that a new contact number is the customer's, by the code that was sent to it. */
export function OtpVerifyCode() {
  const { tacResult, phoneNumberToChange } = useDetails();

  useEffect(() => {
    if (!tacResult) goBack();
  }, [tacResult]);

  return (
    <Container>
      <Header />
      {tacResult && (
        <PageBody>
          <ContentTitle
            text="Verify your code"
            description={`A code has been sent to ${phoneNumberToChange}. Please check your message and enter the code below`}
          />
          <CodeEntry firstPart={`${tacResult.Part1}-`} />
          <NewCode />
        </PageBody>
      )}
    </Container>
  );
}

/** The customer types the second part of the code. It is checked as soon as it is whole. */
function CodeEntry({ firstPart }: { firstPart: string }) {
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');

  const change = (text: string) => {
    // Whoever pastes the code pastes all of it.
    const typed = (text.split(firstPart).at(-1) ?? '').trim();
    setCode(typed);
    if (typed.length === 4) void dispatch(verifyTacChangeNumber(typed));
  };
  return <CodeField prefix={firstPart} value={code} onChange={change} />;
}

function NewCode() {
  const dispatch = useAppDispatch();
  const { phoneNumberToChange, changeNumberInfo } = useDetails();
  const [requests, setRequests] = useState(0);

  const request = () => {
    if (!phoneNumberToChange || !changeNumberInfo) return;
    setRequests(requests + 1);
    void dispatch(requestTacChangeNumber({ PhoneNumber: phoneNumberToChange, changeNumberInfo }));
  };
  return (
    <View style={styles.newCode}>
      <Text isBold type={{ textSize: 'SubHeadline' }}>
        Didn't receive it?
      </Text>
      <NewCodeLink key={requests} onPress={() => void internetConnectionCheck(request)} />
    </View>
  );
}

/** The message has three minutes to arrive before another one can be asked for. */
function NewCodeLink({ onPress }: { onPress: () => void }) {
  const seconds = useCountDown(180);
  if (seconds === 0) return <TextLink onPress={onPress}>Request new code</TextLink>;
  return (
    <Text role="timer" type={{ textSize: 'Description', textColor: 'grey' }} style={styles.waiting}>
      Request new code in {seconds} seconds
    </Text>
  );
}

const styles = StyleSheet.create({
  newCode: { alignItems: 'center' },
  waiting: { padding: 8 },
});
