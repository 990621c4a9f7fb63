import { useState } from 'react';
import { View } from 'react-native';
import { Link } from '@/components/base/inlineText';
import { Close } from '@/components/base/pictures/icons';
import { SectionHeading } from '@/components/base/Section';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { TextLink } from '@/components/buttons/TextLink';
import { CustomTextBox } from '@/components/forms/CustomTextBox';
import { PickerComponent } from '@/components/forms/pickers/PickerComponent';
import { Container } from '@/components/page/Container';
import { HeaderRow } from '@/components/page/HeaderRow';
import { PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { goBack, navigate } from '@/routes/navigate';
import { serviceDetails } from '@/screens/identity/login/serviceDetails';
import { logEvent } from '@/store/analytics/firebase.requests';
import { loginSB } from '@/store/identity/profile.backEnd';
import { openChatbot } from '@/store/identity/profile.links';
import { validateServiceNo } from '@/store/identity/profile.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';
import { idTypeLabel } from '@/utils/idTypeLabel';

/** Customers prove here that the services found for their ID are theirs. */
export function ProfileValidation() {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => state.persist.profile.hasValidationError);
  return (
    <Container>
      <HeaderRow left={<Close />} />
      {hasFailed ? <CommonPage type="Layout" onPressCallApiAgain={() => dispatch(loginSB())} /> : <Validation />}
    </Container>
  );
}

const kinds = serviceDetails.map(({ kind }) => ({ label: kind, value: kind }));

function Validation() {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const [index, setIndex] = useState(0);
  const { kind, hint, link } = serviceDetails[index] ?? serviceDetails[0];
  const detail = text.replace(/\s/g, '');

  const validate = () => {
    void internetConnectionCheck(() => void dispatch(validateServiceNo(detail)));
    logEvent('A73');
    logEvent('MP19');
  };
  return (
    <>
      <PageBody>
        <ContentTitle
          text="Confirm your ID"
          description="For security purposes, kindly ensure that your registered ID below matches your service details."
        />
        <RegisteredId />
        <SectionHeading>Enter your service details</SectionHeading>
        <PickerComponent
          labelText="SELECTION"
          data={kinds}
          selectedValue={kind}
          onValueChange={(_kind, at) => setIndex(at)}
        />
        <CustomTextBox
          aria-label={`${kind}, ${hint}`}
          placeholder={hint}
          textBoxValue={text}
          onChangeText={setText}
          mandatoryTextBox={false}
        />
        <TextLink align="right" onPress={() => navigate('ValidationTip', { selection: kind })}>
          {link}
        </TextLink>
        <TextLink onPress={goBack}>I don't have any zelvo account</TextLink>
      </PageBody>
      <BottomActionButton content="VALIDATE" isInactive={text.length < 5 || !detail} onPress={validate} />
    </>
  );
}

function RegisteredId() {
  const { colors } = useTheme();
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
