import { Container } from '@/components/Container';
import { PageBody } from '@/components/PageBody';
import { UnreadBadge } from '@/components/UnreadBadge';
import { navigate } from '@/navigation/routes';
import { AccountType } from '@/screens/profile/AccountType';
import { AppSettings } from '@/screens/profile/AppSettings';
import { More } from '@/screens/profile/More';
import { ProfileHeader } from '@/screens/profile/ProfileHeader';
import { ProfileLine } from '@/screens/profile/ProfileLine';
import { Section } from '@/screens/profile/Section';
import { logEvent } from '@/store/analytics/firebase.requests';

export function Profile() {
  return (
    <Container>
      <PageBody gap={28}>
        <ProfileHeader />
        <Inbox />
        <AccountType />
        <AppSettings />
        <More />
      </PageBody>
    </Container>
  );
}

function Inbox() {
  const open = () => {
    logEvent('H01');
    navigate('Inbox');
  };
  return (
    <Section title="Inbox">
      <ProfileLine caption="Notifications" icon="feather:mail" onPress={open}>
        <UnreadBadge />
      </ProfileLine>
    </Section>
  );
}
