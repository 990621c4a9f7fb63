/*
 * Answers the app's requests in memory: it finds the route of a path, decides who is asking and
 * runs the route with that person. `answer` records each request, then lets a planned answer, a
 * feed or a route reply, in that order. Only requests that reach a route pass through `admit`,
 * which yields a person, a refusal, or nothing for a guest. Plans and recorded requests are shared
 * by all calls until `reset`. Paths are compared without their leading slash.
 */
import { randomUUID } from 'node:crypto';

import { type EndpointKey, endpoints } from '@/config/backEnd/endpoints';
import {
  endPointsNoAccessTokenReq,
  endPointsOptionalAccessToken,
  endPointsOstraHomeCustomHeader,
  endPointsQuasorCustomHeader,
} from '@/config/backEnd/requestRules';
import { plain, refuse } from './core/answers';
import { feeds } from './core/feeds';
import type { Journey } from './identity/journeyTokens';
import type { Person } from './identity/people';
import type { Operator } from './operator';
import { linkedRoutes, routes } from './routes';
import type { GatewayAnswer, GatewayRequest, Planned, Route } from './types';

/**
 * Takes off one slash only, so a path that begins with two keeps the second and stays different.
 */
const bare = (path: string) => path.replace(/^\//, '');

/** The paths that carry a value of their own at their end. */
const withRest: EndpointKey[] = ['getCurrentTvPack', 'getGlobalImage'];

/**
 * Several keys may share one path, so each path keeps a list; a plain map would lose all but the
 * last.
 */
const keysByPath = new Map<string, EndpointKey[]>();
for (const [key, path] of Object.entries(endpoints)) {
  keysByPath.set(bare(path), [...(keysByPath.get(bare(path)) ?? []), key as EndpointKey]);
}

/**
 * Linked routes win, then paths with a value at their end, then exact ones. If 'a/b' takes a
 * value, 'a/b/7' gives the rest '7', because the slice also skips the slash. Among keys with the
 * same path, the first that has a route is taken.
 */
function routeOf(path: string): { route?: Route; rest: string } {
  const linked = linkedRoutes[`/${path}`];
  if (linked) return { route: linked, rest: '' };
  const long = withRest.find((key) => path.startsWith(`${bare(endpoints[key])}/`));
  const keys = long ? [long] : (keysByPath.get(path) ?? []);
  const key = keys.find((name) => routes[name]);
  return {
    route: key && routes[key],
    rest: long ? path.slice(bare(endpoints[long]).length + 1) : '',
  };
}

const isIn = (list: readonly string[], path: string) => list.some((listed) => bare(listed) === path);

interface GatewaySetup {
  operator: Operator;
  keys: string[];
  /** The id of the person whom the identity provider gave this token. */
  whoHas: (token: string) => Promise<string | undefined>;
}

/** The operator's gateway without its network: one request in, one answer out. */
export function makeGateway({ operator, keys, whoHas }: GatewaySetup) {
  const requests: GatewayRequest[] = [];
  const planned = new Map<string, Planned[]>();

  /** Who asks, or why they get no answer. */
  async function admit({ path, headers }: GatewayRequest): Promise<Person | GatewayAnswer | undefined> {
    // A missing header counts as an empty key. The key comes before any token, so a wrong one gets
    // 403 whoever asks.
    if (!keys.includes(headers['x-gravitee-api-key'] ?? '')) return refuse(403, 'Wrong gateway key');
    const token = headers.authorization?.replace(/^Bearer /, '');
    const journey = headers['x-client-journey'];
    const orderedBy = (name: Journey) => operator.personOf(operator.journeyTokens.ownerOf(token, name));

    // On these paths an ordinary customer token is not enough: both the journey's header and its
    // own token must match. The path excepted here goes on to the ordinary check, since a customer
    // has no journey token before asking for one.
    if (isIn(endPointsQuasorCustomHeader, path) && path !== 'security/convert/idaas-jwt') {
      const customer = journey === 'QUASOR-V2' ? orderedBy(journey) : undefined;
      return customer ?? refuse(401, 'Wrong journey token');
    }
    // Unlike above, a token that does not belong to this journey is no refusal here; it is tried
    // as an ordinary one next.
    const applicant = isIn(endPointsOstraHomeCustomHeader, path) ? orderedBy('OSTRA-HOME-V2') : undefined;
    if (applicant) return applicant;
    const person = token ? operator.personOf(await whoHas(token)) : undefined;
    // A bad token still passes as a guest where none is required, but not where it is optional:
    // there only its absence is accepted, and a bad one ends in 401 below.
    if (isIn(endPointsNoAccessTokenReq, path) || (!token && isIn(endPointsOptionalAccessToken, path))) return person;
    // A guest who checks the coverage types an address too.
    if (path === bare(endpoints.getListOfValue)) return person;
    if (!person) return refuse(401, 'Invalid token');
    if (headers.scope !== 'CONSUMER' && headers.scope !== 'SME') return refuse(403, 'Wrong scope');
    return person;
  }

  async function answer(request: GatewayRequest): Promise<GatewayAnswer | 'cut'> {
    requests.push(request);
    const [plan] = planned.get(request.path) ?? [];
    if (plan) {
      // Without `times` a plan serves once. It leaves the queue before any waiting starts, so a
      // request that arrives meanwhile gets the next plan, not this one.
      plan.times = (plan.times ?? 1) - 1;
      if (plan.times <= 0) planned.get(request.path)?.shift();
      if (plan.delayMs) await new Promise((resolve) => setTimeout(resolve, plan.delayMs));
      if (plan.until) await plan.until();
      if (plan.isCut) return 'cut';
      const { status, body, headers } = plan;
      // A plan without status or body has only delayed the request, or will lose its answer below,
      // so the usual handling follows. A planned answer skips the key and token checks.
      if (status || body !== undefined) return { status: status ?? 200, body, headers };
    }

    const feed = feeds[`/${request.path}`];
    if (feed) return plain(feed(operator, request.query));
    const { route, rest } = routeOf(request.path);
    if (!route) return refuse(404, `No such path: ${request.path}`);
    const person = await admit(request);
    // A refusal is told from a person by its `status`, so `Person` must not gain a field of that
    // name.
    if (person && 'status' in person) return person;
    // The cast hides that a guest's `person` is undefined; routes open to guests have to check for
    // it.
    const given = await route({ ...request, operator, rest, person: person as Person });
    // The route has already run, so whatever it changed stays changed although the caller sees a
    // broken connection.
    return plan?.isAnswerLost ? 'cut' : given;
  }

  /** Settles what the next requests of a path get. */
  function plan(path: string, next: Planned): void {
    // Stores a copy, because `answer` counts `times` down on it and the caller's object should
    // stay as it was.
    planned.set(bare(path), [...(planned.get(bare(path)) ?? []), { ...next }]);
  }

  return {
    requests,
    /** What arrived at a path, oldest first; without one, at all of them. */
    requestsTo: (path?: string) => (path ? requests.filter((request) => request.path === bare(path)) : requests),
    async answer(request: GatewayRequest): Promise<GatewayAnswer | 'cut'> {
      const given = await answer({ ...request, path: bare(request.path) });
      if (given === 'cut') return given;
      const headers = { 'x-gravitee-transaction-id': randomUUID(), 'Cache-Control': 'no-store', ...given.headers };
      return { ...given, headers };
    },
    plan,
    /** Keeps the next request of a path waiting until what this returns is called. Then it gets what `next` says, or its usual answer. */
    hold(path: string, next?: Planned): () => void {
      let release = () => {};
      const released = new Promise<void>((resolve) => {
        release = resolve;
      });
      // Releasing before the request arrives is fine: the promise is then already settled and
      // nothing waits.
      plan(path, { ...next, until: () => released });
      return release;
    },
    reset() {
      planned.clear();
      // Emptied in place, since `requests` was handed out and must remain the same array.
      requests.length = 0;
    },
  };
}
