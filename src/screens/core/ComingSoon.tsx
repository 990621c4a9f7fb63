import { useRoute } from '@react-navigation/native';

import { CommonPage } from '@/components/CommonPage';
import { Container } from '@/components/Container';
import { Header } from '@/components/Header';
import { tabNames } from '@/navigation/routes';

/** Stands for every feature that is not available yet. */
export function ComingSoon() {
  const isTab = (tabNames as string[]).includes(useRoute().name);
  return (
    <Container>
      <Header hideIcon={isTab} />
      <CommonPage pageType="isComingSoonPage" type="Layout" hasTab={isTab} />
    </Container>
  );
}
