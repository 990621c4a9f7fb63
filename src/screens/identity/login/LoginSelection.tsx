import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { Link } from '@/components/base/inlineText';
import { Illustration } from '@/components/base/pictures/Illustration';
import { IconButton } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { TextLink } from '@/components/buttons/TextLink';
import { RadioButtonBox } from '@/components/forms/RadioButton';
import { Container } from '@/components/page/Container';
import { HeaderRow } from '@/components/page/HeaderRow';
import { PageBody } from '@/components/page/PageBody';
import { settings } from '@/config/settings';
import { goBack, goHome } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';
import { switchUserType, type UserType } from '@/store/identity/profile';
import { loginAction } from '@/store/identity/profile.signIn';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList, internetConnectionCheck } from '@/store/ui/dialogBoxList';
import { openSisterApp } from '@/store/ui/openSisterApp';

const accountTypes = [
  { type: 'personal', name: 'Personal', accountType: 'CONSUMER' },
  { type: 'business', name: 'Business', accountType: 'BUSINESS' },
] as const;

/** Lets a guest choose the account type before the identity provider's page opens. */
export function LoginSelection() {
  const dispatch = useAppDispatch();
  const { userType } = useTheme();
  const [chosen, setChosen] = useState<UserType>();
  const [wasPressed, setWasPressed] = useState(false);
  useLeaveWhenSignedIn();
  useWayOut({});

  const choose = (type: UserType, accountType: string) =>
    dialogBoxList(
      'CHANGE_ACCOUNT_TYPE_CONFIRM',
      () => {
        setChosen(type);
        dispatch(switchUserType(type));
      },
      { accountType },
    );
  const signIn = () => void internetConnectionCheck(() => dispatch(loginAction('', userType)));
  const signInAsChosen = () => {
    setWasPressed(true);
    if (chosen) signIn();
  };

  return (
    <Container>
      <HeaderRow left={<IconButton label="Close" glyph="fa:times" glyphSize={35} onPress={goHome} />} />
      <PageBody isCentred gap={20}>
        <Illustration name="ionic:people" />
        <View style={{ alignItems: 'center', gap: 8 }}>
          <Text role="heading" isBold type={{ textSize: 'Headline' }}>
            Tell us your account type
          </Text>
          <Text type={{ textSize: 'Description' }} style={{ textAlign: 'center', lineHeight: 20 }}>
            {'Which type of account would you like\nto access with DoDirad?'}
          </Text>
        </View>
        <View role="radiogroup" style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' }}>
          {accountTypes.map(({ type, name, accountType }) => (
            <RadioButtonBox
              key={type}
              name={name}
              isBold
              isSelected={chosen === type}
              onPress={() => choose(type, accountType)}
            />
          ))}
        </View>
        {wasPressed && !chosen && (
          <Text role="alert" type={{ textSize: 'Description', textColor: 'red' }}>
            Please select account type
          </Text>
        )}
        <Text type={{ textSize: 'Description2', textColor: 'grey' }} style={{ textAlign: 'center', lineHeight: 18 }}>
          Starting from 28 November 2023, all new Zelvo Mobile users can go to{' '}
          <Link onPress={() => void dispatch(openSisterApp(settings.mobileApp))}>Zelvo Mobile Postpaid</Link> app to
          manage your account.
        </Text>
        <ButtonGradient onPress={signInAsChosen}>BRING ME TO LOGIN</ButtonGradient>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' }}>
          <Text isBold type={{ textSize: 'Description' }}>
            New to DoDirad?
          </Text>
          <TextLink onPress={signIn}>REGISTER NOW</TextLink>
        </View>
      </PageBody>
    </Container>
  );
}

/** Whoever has an ID has nothing to do here, and neither has a customer who has just signed in without one. */
function useLeaveWhenSignedIn() {
  const { idValue, token } = useAppSelector((state) => state.persist.profile);
  const tokenAtStart = useRef(token);

  useEffect(() => {
    if (idValue || (token && !tokenAtStart.current)) goBack();
  }, [idValue, token]);
}
