import { Text } from '@/components/base/Text';
import { Header } from '@/components/page/Header';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { isSoftBundle, softBundlePlans } from '@/config/streaming';
import { navigate, useParams } from '@/routes/navigate';
import type { RouteParams } from '@/routes/params';
import { IconList } from '@/screens/entertainment/parts/AppRow';
import { CatalogueBody } from '@/screens/entertainment/parts/CatalogueBody';
import { StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { useCatalogue } from '@/screens/entertainment/parts/useCatalogue';
import { loginLine } from '@/screens/entertainment/plan/loginLine';
import {
  getTvAppsProductCatalogSoftBundle,
  getTvappListV2,
  setUpdatedTvAppList,
} from '@/store/entertainment/catalogue.requests';
import { catalogueNames, loginIdOf, type Subscriber } from '@/store/entertainment/subscriber';
import { type AppThunk, useAppDispatch } from '@/store/store';
import { isNetflix, keyOf } from '@/utils/products/streamingApps';

const loadApps =
  ({ type, bundleType }: RouteParams['TvappList'], subscriber: Subscriber): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    const isBundle = type === 'NotP1' || type === 'NetflixExist';
    const isSoft = softBundlePlans.includes(type) || isSoftBundle(bundleType);
    // What another page has left in the list is for sale, and no part of this plan.
    if (!isBundle && !isSoft && type !== 'groupList') dispatch(setUpdatedTvAppList([]));
    const softBundle = { ...catalogueNames(subscriber, 'softBundle'), ottPlanId: type };
    return Promise.all([
      isBundle && dispatch(getTvappListV2(catalogueNames(subscriber, 'bundle'))),
      isSoft && dispatch(getTvAppsProductCatalogSoftBundle(softBundle)),
    ]);
  };

function Apps({ subscriber }: { subscriber: Subscriber }) {
  const dispatch = useAppDispatch();
  const params = useParams('TvappList');
  const { type, groupList = [] } = params;
  const { apps, isLoading, reload } = useCatalogue(`${type} ${subscriber.packName} ${subscriber.planName}`, () =>
    dispatch(loadApps(params, subscriber)),
  );
  const isGroup = type === 'groupList';
  const tvAppList = isGroup ? groupList : apps.filter((app) => type !== 'NetflixExist' || !isNetflix(app));

  if (isLoading && tvAppList.length === 0) return <LoadingActivityIndicator />;
  return (
    <CatalogueBody
      title={type === 'P1' ? 'You will be switched to new bundle apps.' : 'Bundled Streaming Apps'}
      // A group has nothing to load, but another request may have left its failure behind.
      onReload={isGroup ? () => dispatch(setUpdatedTvAppList(groupList)) : reload}
      onNext={tvAppList.length > 0 ? () => navigate('TvappValidate', { tvAppList }) : undefined}
    >
      <Text type={{ textSize: 'Description' }} style={{ marginBottom: 8, lineHeight: 20 }}>
        Click "Next" to activate all your bundled streaming apps.
      </Text>
      {tvAppList.map((app) => (
        <IconList
          key={keyOf(app)}
          imagePath={app.ottIconPath}
          title={app.ottName}
          description={loginLine(app, loginIdOf(app, subscriber))}
        />
      ))}
    </CatalogueBody>
  );
}

/** The apps that come with a plan, each with the login id that it will get. */
export const TvappList = () => (
  <StreamingPage header={<Header caption="Streaming Apps" />}>
    {(subscriber) => <Apps subscriber={subscriber} />}
  </StreamingPage>
);
