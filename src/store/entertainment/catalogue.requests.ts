import { recordsOf } from '@/services/answers';
import { tvAppsApi } from '@/services/api/tvAppsApi';
import type { PlanNames, SoftBundleQuery, StreamingAccount } from '@/services/types/streaming';
import { openServiceId } from '@/store/accounts/accountDetails';
import {
  getSoftBundlesFailed,
  getSoftBundlesSuccess,
  getTvAppListFailed,
  getTvAppListStarted,
  getTvAppListSuccess,
  tvAppListUpdated,
} from '@/store/entertainment/tvApps';
import { beginLatest, guard } from '@/store/guards';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { amountOf } from '@/utils/price';
import { isForThreeMonths, type StreamingAppOffer } from '@/utils/products/streamingApps';
import { asText } from '@/utils/text';

interface CatalogueLoad {
  ask: () => Promise<StreamingAppOffer[] | undefined>;
  /** Which of its named entries count; all unless told. */
  keeps?: (app: StreamingAppOffer) => boolean;
  /** Goes into the list of all soft bundles instead of the one that is ordered from. */
  isAllSoftBundles?: boolean;
}

/** All catalogues share one list: a late answer must not stand there as that of the next. */
const tvAppList = guard();

const loadCatalogue = request({
  start: getTvAppListStarted,
  send: ({ ask }: CatalogueLoad) => ask(),
  test: Array.isArray,
  done(answer, { keeps = () => true, isAllSoftBundles }) {
    const apps = recordsOf(answer).filter((app) => asText(app.ottName) && keeps(app));
    return isAllSoftBundles ? getSoftBundlesSuccess(apps) : getTvAppListSuccess(apps);
  },
  failed: (_, { isAllSoftBundles }) => (isAllSoftBundles ? getSoftBundlesFailed() : getTvAppListFailed()),
  about: openServiceId,
  isLatestOnly: tvAppList,
});

/** Loads the apps that come with a plan and its TV pack. */
export const getTvappListV2 = (query: PlanNames) =>
  loadCatalogue({ ask: () => tvAppsApi.getTvAppsProductCatalogV2(query) });

/** Loads the soft bundle of the query's plan, or all of them. The back end may send more than was asked for. */
export const getTvAppsProductCatalogSoftBundle = (query: SoftBundleQuery, isAllSoftBundles = false) =>
  loadCatalogue({
    ask: () => tvAppsApi.getTvAppsProductCatalogSoftBundle(query),
    keeps: ({ ottPlanId }) => isAllSoftBundles || ottPlanId === query.ottPlanId,
    isAllSoftBundles,
  });

/** Loads the apps that a service can have for a monthly price. What has no price is not offered. */
export const getTvAppsProductCatalogAlaCarte = (body: PlanNames & StreamingAccount) =>
  loadCatalogue({
    ask: () => tvAppsApi.getTvAppsProductCatalogAlaCarte(body),
    keeps: (app) => isForThreeMonths(app) || amountOf(app.ottPrice) !== undefined,
  });

/** Loads the apps that one may be switched to. */
export const getTvAppsProductCatalogSwap = (query: { currentOttPlanId: string }) =>
  loadCatalogue({ ask: () => tvAppsApi.getTvAppsProductCatalogSwap(query) });

/** Makes these the apps to order, whatever catalogue is still on its way. */
export const setUpdatedTvAppList =
  (apps: StreamingAppOffer[]): AppThunk<void> =>
  (dispatch) => {
    beginLatest(tvAppList);
    dispatch(tvAppListUpdated(apps));
  };
