import { Header } from '@/components/page/Header';
import { Loaded, useLoaded } from '@/components/page/states/useLoaded';
import { replaceScreen } from '@/routes/navigate';
import { PartnerPage } from '@/screens/entertainment/partners/PartnerPage';
import { StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { getRecoveryAddress } from '@/store/entertainment/netflix.requests';

function Recovery({ accountId }: { accountId: string }) {
  const recovery = useLoaded(accountId, getRecoveryAddress);
  return <Loaded {...recovery}>{(address) => <PartnerPage source={{ address }} />}</Loaded>;
}

/** The page of Netflix for a customer who can't sign in there any more. */
export const TvappNetflixAccountRecovery = () => (
  <StreamingPage
    header={<Header caption="Account Recovery" isClose onPress={() => replaceScreen('MainEntertainment')} />}
  >
    {({ accountId }) => <Recovery accountId={accountId} />}
  </StreamingPage>
);
