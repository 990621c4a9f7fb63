import { type EndpointKey, endpoints } from '@/config/backEnd/endpoints';
import type { Answer } from '@/services/answers';
import type { Query } from '@/services/exchange';
import { httpService } from '@/services/httpService';

// The rows of the API tables. Each takes a key of the endpoint table and gives an operation, typed with what comes
// back and what goes out. An operation handles nothing: it settles as the gateway client does.

/** Sends a query. */
export const get =
  <T = Answer, Q extends Query | undefined = Query | undefined>(key: EndpointKey) =>
  (query?: Q, isNonOwner?: boolean) =>
    httpService.get<T>(endpoints[key], query, isNonOwner);

/** Sends nothing but whose accounts are meant: the user's own, or those of other owners. */
export const getOwned =
  <T = Answer>(key: EndpointKey) =>
  (isNonOwner?: boolean) =>
    httpService.get<T>(endpoints[key], undefined, isNonOwner);

/** Sends a body as JSON. */
export const post =
  <T = Answer, B = unknown>(key: EndpointKey) =>
  (body: B, isNonOwner?: boolean) =>
    httpService.post<T>(endpoints[key], body, isNonOwner);
