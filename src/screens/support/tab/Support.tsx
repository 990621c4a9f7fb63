import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { SupportList } from '@/screens/support/tab/SupportList';

/** The tab on which guests and customers find help. */
export const Support = () => (
  <Container>
    <Header isSolid hideIcon caption="Get Help & Support " />
    <ScrollView contentContainerStyle={{ paddingBottom: 20 }}>
      <SupportList />
    </ScrollView>
  </Container>
);
