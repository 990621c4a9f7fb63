import type { EndpointKey } from '@/config/endpoints';
import type { Route } from '../types';
import { coreRoutes } from './core';
import { identityRoutes } from './identity';

/** Handlers by endpoint key. Of keys that share a path, one has the handler. */
export type Routes = Partial<Record<EndpointKey, Route>>;

/** What is not here is refused as not available yet. */
export const routes: Routes = { ...coreRoutes, ...identityRoutes };
