import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import type { ShownPage } from '@/platform/views/webViewTypes';
import { navigate, useParams } from '@/routes/navigate';
import { PartnerPage } from '@/screens/entertainment/partners/PartnerPage';

function leaveWhenDone({ address }: ShownPage) {
  if (address.includes('/partner/bundle/usedToken')) navigate('TvappNetflixUsedToken');
  if (address.includes('/browse')) navigate('TvappStatus');
}

/** The sign-up at Netflix. The order before it stands whether that is finished or not. */
export function TvappNetflixWebview() {
  const { url } = useParams('TvappNetflixWebview');
  return (
    <Container>
      <Header caption="Activate Netflix" isClose onPress={() => navigate('TvappStatus')} />
      <PartnerPage source={{ address: url }} onLoad={leaveWhenDone} />
    </Container>
  );
}
