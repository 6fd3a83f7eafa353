import axios, {
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import type { Actor } from '../session/Actor';
import { VERSION_HEADERS } from './headers';
import { withTimeouts } from './timeouts';
import { untilSignOut } from './untilSignOut';

/**
 * How the response cache treats a request. Nothing or `{}`: the answer is kept for the client's default time.
 * `ttl`: for so many milliseconds, 0 keeps nothing. `override`: asks anew even when an answer is kept.
 * `false`: neither reads nor keeps.
 */
export type CacheOption = false | { ttl?: number; override?: boolean };

declare module 'axios' {
  interface AxiosRequestConfig {
    cache?: CacheOption;
    /** Marks a POST that changes nothing, so that its answer may be kept. Others than GET never are. */
    isRead?: boolean;
    /** Milliseconds that a successful answer takes at least, so that loading states do not flicker. */
    threshold?: number;
    /** For whom and in which workspace; those of the moment unless given. */
    actor?: Actor;
    /** When the request was sent, on the monotonic clock. */
    p0?: number;
  }
  interface AxiosError {
    isTimedOut?: boolean;
  }
}

export type HttpClient = AxiosInstance;
/** `method`, `url` (see `path`), `params` (lists repeat their name), `data`, `headers`, `signal`, `cache`, `threshold`. */
export type HttpRequest<Body = unknown> = AxiosRequestConfig<Body>;
export type HttpAnswer<Data = unknown> = AxiosResponse<Data>;
/** What callers of an endpoint may add to its request. */
export type RequestOptions = Pick<HttpRequest, 'signal' | 'cache' | 'threshold' | 'actor'>;
/** Of an endpoint that ends an action of several requests. */
export type ByActor = Pick<HttpRequest, 'actor'>;

type Failed = (failure: unknown) => unknown;
export type RequestInterceptor = [
  onRequest: (request: InternalAxiosRequestConfig) => InternalAxiosRequestConfig | Promise<InternalAxiosRequestConfig>,
  onFailure?: Failed,
];
export type ResponseInterceptor = [
  onAnswer: ((answer: AxiosResponse) => AxiosResponse | Promise<AxiosResponse>) | undefined,
  onFailure?: Failed,
];

type ClientOptions = {
  baseURL?: string;
  timeout?: number;
  contentType?: string;
  responseInterceptors?: ResponseInterceptor[];
  requestInterceptors?: RequestInterceptor[];
};

export function createHttpClient({
  baseURL,
  timeout = 30_000,
  contentType = 'application/json',
  responseInterceptors = [],
  requestInterceptors = [],
}: ClientOptions = {}): HttpClient {
  const client = axios.create({
    baseURL,
    timeout,
    headers: { 'Content-Type': contentType, 'Accept-Language': 'en-US', ...VERSION_HEADERS },
    paramsSerializer: { indexes: null },
    transitional: { clarifyTimeoutError: true },
  });
  client.defaults.adapter = withTimeouts(untilSignOut(axios.getAdapter(client.defaults.adapter)));
  for (const pair of responseInterceptors) client.interceptors.response.use(...pair);
  for (const pair of requestInterceptors) client.interceptors.request.use(...pair);
  return client;
}
