import { Intro } from '@/components/base/separators';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { Loaded, useLoaded } from '@/components/page/states/useLoaded';
import { URL } from '@/config/backEnd/url';
import { navigate } from '@/routes/navigate';
import { IconButtonList } from '@/screens/entertainment/parts/IconButtonList';
import { StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { getActivationAddress } from '@/store/entertainment/netflix.requests';
import { subscriberOf } from '@/store/entertainment/subscriber';
import { useAppSelector } from '@/store/store';

const Invitation = ({ url }: { url: string }) => (
  <PageBody gap={8}>
    <Intro>You're just a few steps away from completing your activation. Let's proceed with Netflix..</Intro>
    <IconButtonList
      imagePath={URL.drupal.netflixLogo}
      description="Please click link below to proceed with Netflix activation."
      description2="Activate Netflix"
      description2OnClick={() => navigate('TvappNetflixWebview', { url })}
    />
  </PageBody>
);

/** Leads a service that comes with Netflix to the page on which it signs up. */
export function TvappNetflixToken() {
  const address = useLoaded(useAppSelector(subscriberOf)?.accountId, getActivationAddress);
  // The way back shows only where there is no way on.
  const header = (
    <Header isSolid caption="Netflix Activation" hideIcon={address.isLoading || address.value !== undefined} />
  );
  return (
    <StreamingPage header={header}>
      {() => <Loaded {...address}>{(url) => <Invitation url={url} />}</Loaded>}
    </StreamingPage>
  );
}
