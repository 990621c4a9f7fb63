import type { EndpointKey } from '@/config/backEnd/endpoints';
import type { Person } from './identity/people';
import type { Operator } from './operator';

export interface GatewayRequest {
  method: string;
  /** What follows the base address and one slash, letter for letter. */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string | undefined>;
  // What the app sends is checked by the route that reads it.
  // biome-ignore lint/suspicious/noExplicitAny: the shape is the route's
  body: any;
}

export interface GatewayAnswer {
  status: number;
  body?: unknown;
  headers?: Record<string, string>;
}

/** What the next requests of a path get instead of their answer. */
export interface Planned extends Partial<GatewayAnswer> {
  delayMs?: number;
  /** They wait for what this starts. */
  until?: () => Promise<void>;
  /** Cuts the connection instead of answering. */
  isCut?: boolean;
  /** Carries the request out, and then cuts the connection. */
  isAnswerLost?: boolean;
  /** How many requests get it; one unless told otherwise. */
  times?: number;
}

export interface RouteContext extends GatewayRequest {
  operator: Operator;
  /** The signed-in customer; a route that needs one can rely on them. */
  person: Person;
  /** What the path carries after the one of the endpoint table. */
  rest: string;
}

export type Route = (context: RouteContext) => GatewayAnswer | Promise<GatewayAnswer>;

/** Handlers by endpoint key. Of keys that share a path, one has the handler. */
export type Routes = Partial<Record<EndpointKey, Route>>;

/** What answers everybody without an envelope, by path. */
export type Feeds = Record<string, (operator: Operator, query: GatewayRequest['query']) => unknown>;
