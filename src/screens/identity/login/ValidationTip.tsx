import { View } from 'react-native';
import { SectionHeading } from '@/components/base/Section';
import { ContentTitle } from '@/components/base/separators';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { useParams } from '@/routes/navigate';
import { SampleBill } from '@/screens/identity/login/SampleBill';
import { serviceDetails } from '@/screens/identity/login/serviceDetails';

/** Where on a bill the customer finds a detail of their service. */
export function ValidationTip() {
  const selection = useParams('ValidationTip')?.selection;
  const detail = serviceDetails.find(({ kind }) => kind === selection) ?? serviceDetails[0];
  return (
    <Container>
      <Header />
      <PageBody gap={24}>
        <ContentTitle text={detail.title} description={detail.text} />
        {detail.bills.map(({ label, place, example }) => (
          <View key={label} style={{ gap: 8 }}>
            <SectionHeading>{label}</SectionHeading>
            <SampleBill place={place} field={detail.field} example={example} />
          </View>
        ))}
      </PageBody>
    </Container>
  );
}
