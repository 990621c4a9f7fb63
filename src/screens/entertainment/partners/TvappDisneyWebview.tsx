import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { useParams } from '@/routes/navigate';
import { PartnerPage } from '@/screens/entertainment/partners/PartnerPage';

/** The page on which the number that signs in to Disney is changed. */
export function TvappDisneyWebview() {
  const { url, params } = useParams('TvappDisneyWebview');
  return (
    <Container>
      <Header caption="Change Mobile No." isClose />
      <PartnerPage source={{ address: url, form: params }} />
    </Container>
  );
}
