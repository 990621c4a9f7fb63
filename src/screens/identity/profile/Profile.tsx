import { UnreadBadge } from '@/components/messages/UnreadBadge';
import { Container } from '@/components/page/Container';
import { PageBody } from '@/components/page/PageBody';
import { navigate } from '@/routes/navigate';
import { AccountType } from '@/screens/identity/profile/AccountType';
import { AppSettings } from '@/screens/identity/profile/AppSettings';
import { More } from '@/screens/identity/profile/More';
import { ProfileHeader } from '@/screens/identity/profile/ProfileHeader';
import { ProfileLine } from '@/screens/identity/profile/ProfileLine';
import { Section } from '@/screens/identity/profile/Section';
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
