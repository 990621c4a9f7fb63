import { Pressable } from 'react-native';

import { Container } from '@/components/Container';
import { Text } from '@/components/Text';
import { loginAction } from '@/store/persist/profile.signIn';
import { logoutDispatch } from '@/store/persist/profile.signOut';
import { useAppDispatch, useAppSelector } from '@/store/store';

export function Profile() {
  const dispatch = useAppDispatch();
  const { token, nickname, userType } = useAppSelector((state) => state.persist.profile);
  return (
    <Container>
      {token && <Text type={{ textSize: 'Headline' }}>{nickname}</Text>}
      <Pressable role="button" onPress={() => dispatch(token ? logoutDispatch(true) : loginAction('', userType))}>
        <Text type={{ textSize: 'Headline' }}>{token ? 'Logout' : 'Login Now'}</Text>
      </Pressable>
    </Container>
  );
}
