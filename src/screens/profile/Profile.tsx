import { ScrollView, View } from 'react-native';

import { Container } from '@/components/Container';
import { Text } from '@/components/Text';
import { navigate } from '@/navigation/routes';
import { AccountType } from '@/screens/profile/AccountType';
import { AppSettings } from '@/screens/profile/AppSettings';
import { More } from '@/screens/profile/More';
import { ProfileHeader } from '@/screens/profile/ProfileHeader';
import { ProfileLine } from '@/screens/profile/ProfileLine';
import { Section } from '@/screens/profile/Section';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppSelector } from '@/store/store';
import { unreadMessages } from '@/store/unreadMessages';

export function Profile() {
  return (
    <Container>
      <ScrollView contentContainerStyle={{ padding: 20, paddingBottom: 40 }}>
        <ProfileHeader />
        <Inbox />
        <AccountType />
        <AppSettings />
        <More />
      </ScrollView>
    </Container>
  );
}

function Inbox() {
  const unread = useAppSelector(unreadMessages);
  const open = () => {
    logEvent('H01');
    navigate('Inbox');
  };
  return (
    <Section title="Inbox">
      <ProfileLine caption="Notifications" icon="feather:mail" onPress={open}>
        {unread > 0 && (
          <View
            aria-label={`${unread} unread`}
            style={{
              minWidth: 20,
              height: 20,
              paddingHorizontal: 5,
              borderRadius: 10,
              alignItems: 'center',
              justifyContent: 'center',
              backgroundColor: 'red',
            }}
          >
            <Text isBold type={{ textSize: 'SmallLabel', textColor: 'white' }}>
              {unread}
            </Text>
          </View>
        )}
      </ProfileLine>
    </Section>
  );
}
