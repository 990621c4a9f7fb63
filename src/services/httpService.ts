import { API, developmentGateway, environment, isProduction } from '@/config/backEnd/api';
import { isSecure, isTrusted } from '@/config/backEnd/origins';
import {
  endPointsAfterPayment,
  endPointsChangingOrders,
  endPointsDev,
  endPointsNoAccessTokenReq,
  endPointsOptionalAccessToken,
  endPointsOstraHomeCustomHeader,
  endPointsPrivateQuery,
  endPointsQuasorCustomHeader,
} from '@/config/backEnd/requestRules';
import { appMetrics } from '@/platform/appMetrics';
import { navigate } from '@/routes/navigate';
import { openWayOut } from '@/routes/wayOut';
import { closeGaps, type Failure, firstErrorText, isNotRefused, isProfileUnverified } from '@/services/answers';
import { exchange, type HttpRequest, type HttpResponse, noAnswer, type Query } from '@/services/exchange';
import { clean } from '@/utils/secrets/clean';
import { decodeBase64 } from '@/utils/text';

export interface Session {
  customer: string | null;
  token: string | null;
  isBusiness: boolean;
  quasorToken: string | null;
  homeJourneyToken: string | null;
}

/** What the gateway client needs of the floors above it; handed over once, when the app starts. */
interface HttpHost {
  session(): Session;
  /** The token to use, refreshed when it has expired; nothing when there is none. Rejects while the provider can't be reached. */
  freshToken(): Promise<string | null | undefined>;
  /** Fetches a new token for a journey. Ends also when the customer gets none; rejects while that can't be known. */
  renewJourney(journey: Journey): Promise<void>;
  signOut(message: 'Token_Failed' | 'Token_Invalid'): void;
  reportError(error?: { errorCode: string; transId: string }): void;
  requireUpdate(version: string): void;
  /** A request about an order has ended. Even without an answer it may have been carried out. */
  ordersTouched(): void;
  log(entry: unknown): void;
}

let host: HttpHost;

export function connectHttpService(newHost: HttpHost): void {
  host = newHost;
}

interface GatewayRequest extends Omit<HttpRequest, 'url'> {
  path: string;
  isNonOwner?: boolean;
}

type Headers = Record<string, string>;

const isIn = (list: readonly string[]) => (path: string) => list.includes(path);
const contains =
  (...fragments: string[]) =>
  (path: string) =>
    fragments.some((fragment) => path.includes(fragment));

// A phone keeps answers unencrypted and by their address alone, past the sign-out. Its fetch ignores the option `cache`.
const bearer = (token: string | null | undefined): Headers =>
  token ? { Authorization: `Bearer ${token}`, 'Cache-Control': 'no-store' } : {};

const needsNoToken = isIn(endPointsNoAccessTokenReq);

/** Orders that take customers so long that they go under a token of their own. `opening` obtains one, by the user's. */
const journeys = [
  {
    name: 'OSTRA-HOME-V2',
    paths: endPointsOstraHomeCustomHeader,
    opening: '/security/v2/verify-tac',
    tokenOf: ({ homeJourneyToken }: Session) => homeJourneyToken,
  },
  {
    name: 'QUASOR-V2',
    paths: endPointsQuasorCustomHeader,
    opening: '/security/convert/idaas-jwt',
    tokenOf: ({ quasorToken }: Session) => quasorToken,
  },
] as const;

export type Journey = (typeof journeys)[number]['name'];

type HeaderRule = [fits: (path: string) => boolean, headers: (session: Session, path: string) => Headers];

/** What a path adds to the headers. All rows that fit apply, in this order: a later one overwrites an earlier. */
const pathRules: HeaderRule[] = [
  [contains('/services/retrieve-customer-info'), () => ({ LightWeightFlag: 'NO' })],
  [
    contains('v2', 'v3', 'v4', 'v5', 'tabro/GetBillDetails', 'payment/status'),
    () => ({ 'x-calling-application': 'DoDirad', LightWeightFlag: 'YES', data: '' }),
  ],
  [
    contains(
      'profiling/account/v3',
      'profiling/services/v2/validate/services',
      'profiling/account/retrieve/personal-details/v2',
      'profiling/account/settings',
      'profiling/services/v5',
    ),
    () => ({ 'x-calling-application': 'QUASOR' }),
  ],
  [isIn(endPointsDev), () => ({ 'X-Gravitee-Api-Key': decodeBase64(developmentGateway?.apiKey ?? '') })],
  [contains('/catalogue/v2/mivra/products/user/recommendations'), () => ({ 'Cache-Control': 'no-cache' })],
  ...journeys.map(
    ({ name, paths, opening, tokenOf }): HeaderRule => [
      isIn(paths),
      (session, path) => ({ ...(path !== opening && bearer(tokenOf(session))), 'X-Client-Journey': name }),
    ],
  ),
];

const gatewayKey = () => ({ 'X-Gravitee-Api-Key': decodeBase64(environment.apiKey) });

/** The address of a gateway path: one slash joins it to the base address, the rest stays as it is written. */
function addressOf(path: string): string {
  if (/^https?:/i.test(path)) return path;
  const base = isIn(endPointsDev)(path) ? developmentGateway?.baseURL : environment.baseURL;
  return `${base}/${path.replace(/^\//, '')}`;
}

const commonHeaders = (isNonOwner?: boolean): Headers => ({
  Accept: API.acceptHeader,
  IsNonOwner: isNonOwner ? 'Y' : 'N',
  Source: 'VIREVOR-ODA',
  'X-Client-Version': appMetrics.versionNoBuild,
  'X-Client-OS': appMetrics.isIos ? 'IOS' : 'ANDROID',
});

/** What only the operator's own hosts get: the gateway key and the user's token, and what goes with them. */
async function ownHeaders(path: string): Promise<Headers> {
  let user: Headers = {};
  if (!needsNoToken(path)) {
    const token = await host.freshToken().catch(() => {
      throw noAnswer;
    });
    if (!token && !endPointsOptionalAccessToken.includes(path)) host.signOut('Token_Failed');
    user = { ...bearer(token), Scope: host.session().isBusiness ? 'SME' : 'CONSUMER' };
  }
  const session = host.session();
  const byPath = pathRules.filter(([fits]) => fits(path)).map(([, added]) => added(session, path));
  return Object.assign(gatewayKey(), user, ...byPath);
}

/** The log of a request that begins now. It falls silent when its customer leaves: the next one can read it. */
function openLog() {
  const { customer } = host.session();
  return (entry: unknown): void => {
    if (!isProduction && (!customer || customer === host.session().customer)) host.log(clean(entry));
  };
}

interface Sent {
  path: string;
  /** Whether it went to one of the operator's own hosts: what another one says rules nothing here. */
  isOwn: boolean;
  needsToken: boolean;
  authorization?: string;
  log(entry: unknown): void;
}

/** Handles what every caller would have to: a failure that has been dealt with leaves no result, any other rejects. */
function handleFailure(failure: Failure, { path, isOwn, needsToken, authorization, log }: Sent): undefined {
  if (failure.message === noAnswer.message) {
    log('NETWORK ERROR');
    host.reportError({ errorCode: 'KZA-500', transId: noAnswer.message });
    return undefined;
  }
  if (failure.status === 412 && isOwn) {
    host.requireUpdate(firstErrorText(failure.data).split(':')[1] ?? '');
    return undefined;
  }
  if (failure.status && isOwn && needsToken) {
    if (failure.status === 429) {
      log('App Upgrade Required');
      // An order has a way out of its own, which asks and releases what it holds. So has what tells how it went.
      if (!openWayOut() && !isIn(endPointsAfterPayment)(path)) navigate('Home');
      throw failure;
    }
    if (failure.status === 401) refuseToken(failure, authorization);
    host.reportError({
      errorCode: String(failure.status),
      transId: failure.headers?.['x-gravitee-transaction-id'] ?? '',
    });
  }
  log({ 'API Error': { error: failure } });
  throw failure;
}

/** A late answer to a token that is no longer in use says nothing about the customer who is signed in now. */
function isInUse(authorization: string | undefined): boolean {
  const { token, quasorToken, homeJourneyToken } = host.session();
  if (!authorization) return !token;
  return [token, quasorToken, homeJourneyToken].some((used) => authorization === `Bearer ${used}`);
}

function refuseToken(failure: Failure, authorization: string | undefined): void {
  if (isProfileUnverified(failure)) navigate('ProfileValidation');
  else if (isInUse(authorization)) host.signOut('Token_Invalid');
}

/** After a refusal: whether the same customer has another token by now, with which the request may go out once more. */
async function hasNewToken(failure: Failure, path: string, { customer, isBusiness }: Session, refused?: string) {
  const journey = journeys.find(({ paths, opening }) => paths.includes(path) && path !== opening);
  if (failure.status !== 401 || !journey || !refused || isProfileUnverified(failure)) return false;
  const isRefused = (session: Session) => refused === bearer(journey.tokenOf(session) ?? session.token).Authorization;
  if (isRefused(host.session())) await host.renewJourney(journey.name);
  const now = host.session();
  return customer === now.customer && isBusiness === now.isBusiness && !isRefused(now);
}

async function send<T>({ path, isNonOwner, ...request }: GatewayRequest): Promise<HttpResponse<T> | undefined> {
  const url = addressOf(path);
  const isOwn = isTrusted(url);
  let headers: Headers = {};
  const log = openLog();
  const begun = host.session();
  const attempt = async () => {
    headers = { ...commonHeaders(isNonOwner), ...request.headers, ...(isOwn && (await ownHeaders(path))) };
    const sent = { ...request, url, headers };
    log({ 'API Request': { requestData: isIn(endPointsPrivateQuery)(path) ? { ...sent, query: undefined } : sent } });
    return exchange<T>(sent);
  };
  host.reportError();
  try {
    if (!isSecure(url)) throw { message: 'Insecure address' } satisfies Failure;
    const response = await attempt().catch(async (failure: Failure) => {
      // The gateway looks at the token before it does anything: only then is a repeat sure to order nothing twice.
      if (!isOwn || !(await hasNewToken(failure, path, begun, headers.Authorization))) throw failure;
      log({ 'API Error': { error: failure } });
      return attempt();
    });
    log({ 'API Response': { responseData: response } });
    return response;
  } catch (failure) {
    return handleFailure(failure as Failure, {
      path,
      isOwn,
      needsToken: !needsNoToken(path),
      authorization: headers.Authorization,
      log,
    });
  } finally {
    if (isIn(endPointsChangingOrders)(path)) host.ordersTouched();
  }
}

const bodyOnly = contains(
  '/order/appointment/v1/getOrbelForceAcceptanceForm',
  '/order/appointment/v1/postpone-appointment',
  '/personalized-message',
);

/** The questions of the survey go by their places: a missing one is a blank. Nowhere else a gap in a list means anything. */
const hasPlaces = contains('/tnps/getQuestionnaire');

/** The body of an answer with the HTTP status added as `code`; a list stays a list. */
function shape(path: string, response: HttpResponse): unknown {
  const { status, data } = response;
  if (!hasPlaces(path)) closeGaps(data);
  const isEmpty = data === undefined;
  // Of these only a refusal is read: it may come with the status of a success. A text is no answer of the gateway.
  if (path.includes('/notification/submit') && typeof data !== 'string' && isNotRefused(data)) return { code: status };
  if (bodyOnly(path)) return data;
  if (path.includes('/order/5g/device/unlock')) return response;
  if (isEmpty && (status === 202 || status === 204)) return { code: status };
  if (!isEmpty && status === 204) return {};
  return typeof data === 'object' && data !== null ? Object.assign(data, { code: status }) : undefined;
}

/** An answer with `code`, or nothing when the request got none (no connection, or an update is forced). */
type ApiResult<T> = (T & { code?: number }) | undefined;

async function call<T>(request: GatewayRequest): Promise<ApiResult<T>> {
  const response = await send<T>(request);
  return response && (shape(request.path, response) as ApiResult<T>);
}

const get = <T>(path: string, query?: Query, isNonOwner?: boolean) =>
  call<T>({ method: 'GET', path, query, isNonOwner });
const post = <T>(path: string, body?: unknown, isNonOwner?: boolean) =>
  call<T>({ method: 'POST', path, body, isNonOwner });

const feedRequest = (url: string): HttpRequest => ({
  method: 'GET',
  url,
  headers: { 'Cache-Control': 'no-cache' },
  redirect: 'follow',
});

/** The client of the operator's gateway. */
export const httpService = {
  get,
  post,
  getCustomTimeOut: get,
  postCustomTimeOut: post,
  postFormData: <T>(path: string, form: FormData) => post<T>(path, form),

  getAssessment: <T>(path: string, query?: Query) =>
    call<T>({ method: 'GET', path, query, headers: { 'X-Client-Journey': 'ASSESSMENT' } }),

  /** Gives the response as it came. */
  postNoResponse: (path: string, body?: unknown) => send({ method: 'POST', path, body }),

  /** A feed of the content host: neither key nor token, and no handling of failures. */
  async getXML<T>(url: string): Promise<T> {
    const response = await exchange<T>(feedRequest(url));
    closeGaps(response.data);
    return response.status === 204 || response.data === undefined ? ({} as T) : response.data;
  },

  /** The same for a file whose every byte counts. */
  async getBytes(url: string): Promise<Uint8Array> {
    const { data } = await exchange<ArrayBuffer>(feedRequest(url), (response) => response.arrayBuffer());
    return new Uint8Array(data);
  },

  /** Goes out in any state of the user's token; gives the headers of the answer. */
  async postError(path: string, body: unknown): Promise<Headers> {
    const response = await exchange({ method: 'POST', url: addressOf(path), body, headers: gatewayKey() });
    return response.headers;
  },
};

/** The client of the map's address service, which knows neither key nor user. */
export const smartMapHttpService = {
  async get<T>(path: string, query?: Query): Promise<HttpResponse<T>> {
    const request = { method: 'GET', url: environment.smartMapUrl + path, query, redirect: 'follow' } as const;
    const log = openLog();
    log({ 'API Request': { requestData: request } });
    const response = await exchange<T>(request);
    log({ 'API Response': { responseData: response } });
    closeGaps(response.data);
    return response;
  },
};
