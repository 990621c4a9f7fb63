import { useEffect, useState } from 'react';
import { Text } from '@/components/base/Text';
import { Header } from '@/components/page/Header';
import { navigate } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';
import { priceLine } from '@/screens/entertainment/alacarte/lines';
import { CatalogueBody } from '@/screens/entertainment/parts/CatalogueBody';
import { IconButtonList } from '@/screens/entertainment/parts/IconButtonList';
import { StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { useCatalogue } from '@/screens/entertainment/parts/useCatalogue';
import { getTvAppsProductCatalogAlaCarte } from '@/store/entertainment/catalogue.requests';
import { broadband, catalogueNames, type Subscriber } from '@/store/entertainment/subscriber';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { keyOf, type StreamingAppOffer } from '@/utils/products/streamingApps';

function Offers({ subscriber }: { subscriber: Subscriber }) {
  const dispatch = useAppDispatch();
  const body = { ...catalogueNames(subscriber, 'alaCarte'), ...broadband(subscriber.accountId) };
  const { apps, isLoading, reload } = useCatalogue(body.accountId, () =>
    dispatch(getTvAppsProductCatalogAlaCarte(body)),
  );
  const { details, tvAppSoftBundleList } = useAppSelector((state) => state.tvApps);
  const [added, setAdded] = useState<StreamingAppOffer[]>([]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: news of what the service has, or can have, ends a choice.
  useEffect(() => setAdded([]), [apps, details, tvAppSoftBundleList]);

  const selected = apps.filter((app) => added.includes(app)).map((app) => ({ ...app, selected: true as const }));
  useWayOut({ question: 'LEAVE_PAGE' }, selected.length > 0);
  return (
    <CatalogueBody
      title="Ala Carte Streaming Apps"
      onReload={reload}
      isRefreshing={isLoading}
      onNext={selected.length > 0 ? () => navigate('TvappAlacarteReviewOrder', { selected }) : undefined}
    >
      {apps.map((app) => {
        const isAdded = added.includes(app);
        return (
          <IconButtonList
            key={keyOf(app)}
            imagePath={app.ottIconPath}
            title={app.ottName}
            description={priceLine(app)}
            labelButton={isAdded ? 'ADDED' : 'ADD'}
            selected={isAdded}
            onClickButton={() => setAdded(isAdded ? added.filter((other) => other !== app) : [...added, app])}
          />
        );
      })}
      {apps.length === 0 && !isLoading && (
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>No available addon streaming apps for now</Text>
      )}
    </CatalogueBody>
  );
}

/** The apps that a service can have for a monthly price. */
export const TvappAlacarteList = () => (
  <StreamingPage header={<Header caption="Streaming Apps" />}>
    {(subscriber) => <Offers subscriber={subscriber} />}
  </StreamingPage>
);
