import { API } from '@/config/backEnd/api';
import type { Failure } from '@/services/answers';
import { clean } from '@/utils/secrets/clean';

export type Query = Record<string, string | number | boolean | null | undefined>;

export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  query?: Query;
  body?: unknown;
  headers?: Record<string, string>;
  /** Only what is nobody's secret may follow an answer to another address: key and body would go along. Phones always do. */
  redirect?: 'follow';
}

export interface HttpResponse<T = unknown> {
  status: number;
  data: T;
  headers: Record<string, string>;
}

/** The failure of a request that got no answer. */
export const noAnswer = { message: 'Network Error' } satisfies Failure;

// When the connection ends in the middle of a body, Android hands over what has come so far as if it were all.
async function readBody(response: Response): Promise<unknown> {
  const text = await response.text();
  try {
    return JSON.parse(text);
  } catch (error) {
    const isCutOff = text
      ? /^\s*(\{\s*("|$)|\[\s*([{["]|$))/.test(text)
      : Number(response.headers.get('Content-Length')) > 0;
    if (response.ok && isCutOff) throw error;
    return text || undefined;
  }
}

function withQuery({ url, query = {} }: HttpRequest): string {
  const given = Object.entries(query).filter(([, value]) => value !== undefined && value !== null);
  const text = new URLSearchParams(given.map(([key, value]) => [key, String(value)])).toString();
  return text ? `${url}${url.includes('?') ? '&' : '?'}${text}` : url;
}

/** One request and its answer. Rejects with a plain record that may be kept: it holds no secrets, and of the request only its address. */
export async function exchange<T>(request: HttpRequest, read = readBody): Promise<HttpResponse<T>> {
  const { method, url, body, headers, redirect = 'error' } = request;
  const config = { method, url };
  const fail = (failure: Failure) => Promise.reject(clean({ ...failure, config }));
  const isForm = body instanceof FormData;
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), API.timeout);

  let response: Response;
  let data: unknown;
  try {
    response = await fetch(withQuery(request), {
      method,
      // The platform writes the type of a form itself: only it knows the boundary.
      headers: { ...(body !== undefined && !isForm && { 'Content-Type': 'application/json' }), ...headers },
      body: isForm || body === undefined ? body : JSON.stringify(body),
      signal: abort.signal,
      redirect,
    });
    data = await (response.ok ? read : readBody)(response);
  } catch {
    const isLate = abort.signal.aborted;
    return fail(isLate ? { name: 'TimeoutError', message: `No answer within ${API.timeout} ms` } : noAnswer);
  } finally {
    clearTimeout(timer);
  }

  const answer = {
    status: response.status,
    data: data as T,
    headers: Object.fromEntries(response.headers.entries()),
  };
  return response.ok ? answer : fail(answer);
}
