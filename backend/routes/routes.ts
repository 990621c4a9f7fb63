import type { EndpointKey } from '@/config/endpoints';
import type { Route } from '../types';
import { accountRoutes } from './accounts';
import { billingRoutes } from './billing';
import { billingProfileRoutes } from './billingProfile';
import { changePlanRoutes } from './changePlan';
import { codeRoutes } from './codes';
import { coreRoutes } from './core';
import { homeRoutes } from './home';
import { identityRoutes } from './identity';
import { lineRoutes } from './lines';
import { linkedAccountRoutes } from './linkedAccounts';
import { messageRoutes } from './messages';
import { offerRoutes } from './offers';
import { serviceRoutes } from './services';
import { valueListRoutes } from './valueLists';

/** Handlers by endpoint key. Of keys that share a path, one has the handler. */
export type Routes = Partial<Record<EndpointKey, Route>>;

/** What is not here is refused as not available yet. */
export const routes: Routes = {
  ...coreRoutes,
  ...identityRoutes,
  ...homeRoutes,
  ...offerRoutes,
  ...valueListRoutes,
  ...messageRoutes,
  ...accountRoutes,
  ...billingRoutes,
  ...billingProfileRoutes,
  ...codeRoutes,
  ...serviceRoutes,
  ...lineRoutes,
  ...linkedAccountRoutes,
  ...changePlanRoutes,
};
