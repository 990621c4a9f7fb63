import { useRoute } from '@react-navigation/native';

import { CommonPage } from '@/components/page/CommonPage';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { tabNames } from '@/routes/params';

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
