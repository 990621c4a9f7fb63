/*
 * Asks for one detail of a service, such as a number, and sends it to be checked against the ID
 * the customer registered. The choice in the picker sets the hint, the tip link and what the tip
 * page is opened for. The answer does not come back to the form: the store's error flag tells the
 * outer component to replace the form with an error page.
 */
import { useState } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';

import { BottomActionButton } from '@/components/BottomActionButton';
import { CommonPage } from '@/components/CommonPage';
import { Container } from '@/components/Container';
import { CustomTextBox } from '@/components/CustomTextBox';
import { HeaderRow } from '@/components/HeaderRow';
import { Close } from '@/components/icons';
import { Link } from '@/components/inlineText';
import { PageBody } from '@/components/PageBody';
import { PickerComponent } from '@/components/PickerComponent';
import { ContentTitle } from '@/components/separators';
import { Text } from '@/components/Text';
import { TextLink } from '@/components/TextLink';
import { useTheme } from '@/components/useTheme';
import { goBack, navigate } from '@/navigation/routes';
import { appMetrics } from '@/platform/appMetrics';
import { serviceDetails } from '@/screens/login/serviceDetails';
import { logEvent } from '@/store/analytics/firebase.requests';
import { internetConnectionCheck } from '@/store/dialogBoxList';
import { loginSB } from '@/store/persist/profile.backEnd';
import { openChatbot } from '@/store/persist/profile.links';
import { validateServiceNo } from '@/store/persist/profile.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { idTypeLabel } from '@/utils/idTypeLabel';

/** Customers prove here that the services found for their ID are theirs. */
export function ProfileValidation() {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => state.persist.profile.hasValidationError);
  // The form unmounts when validation fails, so its text and selection are lost. Trying again from
  // the error page dispatches loginSB and does not repeat the validation.
  return (
    <Container>
      <HeaderRow left={<Close />} />
      {hasFailed ? <CommonPage type="Layout" onPressCallApiAgain={() => dispatch(loginSB())} /> : <Validation />}
    </Container>
  );
}

/**
 * Keeps the order of serviceDetails, because the picker's position is used as an index into that
 * list.
 */
const kinds = serviceDetails.map(({ kind }) => ({ label: kind, value: kind }));

function Validation() {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const [index, setIndex] = useState(0);
  // Falls back to the first entry, so that kind, hint and link exist whatever the index.
  const { kind, hint, link } = serviceDetails[index] ?? serviceDetails[0];
  // Spaces typed for legibility are not sent: "12 34 5" goes out as "12345", while the text box
  // keeps what was typed.
  const detail = text.replace(/\s/g, '');

  // The request is handed over as a callback for the connection check to run. Both events are
  // logged at the press, without waiting for the check or for an answer.
  const validate = () => {
    void internetConnectionCheck(() => void dispatch(validateServiceNo(detail)));
    logEvent('A73');
    logEvent('MP19');
  };
  // VALIDATE needs five typed characters of which at least one is not white space, so five spaces
  // leave it inactive. The padding that makes room for the keyboard is applied on iOS alone.
  return (
    <KeyboardAvoidingView behavior={appMetrics.isIos ? 'padding' : undefined} style={{ flex: 1 }}>
      <PageBody>
        <ContentTitle
          text="Confirm your ID"
          description="For security purposes, kindly ensure that your registered ID below matches your service details."
        />
        <RegisteredId />
        <ContentTitle text="Enter your service details" />
        <PickerComponent
          labelText="SELECTION"
          data={kinds}
          selectedValue={kind}
          onValueChange={(_kind, at) => setIndex(at)}
        />
        <CustomTextBox placeholder={hint} textBoxValue={text} onChangeText={setText} mandatoryTextBox={false} />
        <TextLink align="right" onPress={() => navigate('ValidationTip', { selection: kind })}>
          {link}
        </TextLink>
        <TextLink onPress={goBack}>I don't have any zelvo account</TextLink>
      </PageBody>
      <BottomActionButton content="VALIDATE" isInactive={text.length < 5 || !detail} onPress={validate} />
    </KeyboardAvoidingView>
  );
}

function RegisteredId() {
  const { colors } = useTheme();
  // The ID comes from the store and cannot be edited here; a customer who does not recognise it is
  // sent to the chat.
  const { idType, idValue } = useAppSelector((state) => state.persist.profile);
  return (
    <View style={{ gap: 4 }}>
      <Text isBold type={{ textSize: 'Description', textColor: 'grey' }}>
        {idTypeLabel(idType)}
      </Text>
      <Text isBold style={{ fontSize: 25, color: colors.color4 }}>
        {idValue}
      </Text>
      <Text type={{ textSize: 'Description', textColor: 'grey' }}>
        Not yours? <Link onPress={() => void openChatbot()}>Chat with us</Link>
      </Text>
    </View>
  );
}
