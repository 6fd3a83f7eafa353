import axios, {
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import type { Actor } from '../session/Actor';
import { withoutForeign } from './foreignAnswers';
import { VERSION_HEADERS } from './headers';
import { withTimeouts } from './timeouts';
import { untilSignOut } from './untilSignOut';

/**
 * How the response cache treats a request. `undefined` or `{}`: the answer is kept for the default time. `ttl`: the
 * answer is kept for this many milliseconds; 0 keeps nothing. `override`: sends the request even if an answer is kept.
 * `false`: neither uses nor keeps an answer.
 */
export type CacheOption = false | { ttl?: number; override?: boolean };

declare module 'axios' {
  interface AxiosRequestConfig {
    cache?: CacheOption;
    /** Marks a POST that changes nothing, so that its answer may be kept. Other methods except GET are never kept. */
    isReadOnly?: boolean;
    /**
     * A successful answer is held back until this many milliseconds have
     * passed, so that loading indicators do not flicker.
     */
    threshold?: number;
    /** The user and workspace for whom the request is sent. By default those at the moment of sending. */
    actor?: Actor;
    /** When the request was sent, as a value of `performance.now()`. */
    p0?: number;
  }
  interface AxiosError {
    isTimedOut?: boolean;
  }
}

export type HttpClient = AxiosInstance;
export type HttpAnswer<Data = unknown> = AxiosResponse<Data>;
/** What callers of an endpoint may add to its request. */
export type RequestOptions = Pick<AxiosRequestConfig, 'signal' | 'cache' | 'threshold' | 'actor'>;
/** For endpoints that are one of several requests of the same action: all of them have to name the same `actor`. */
export type ByActor = Pick<AxiosRequestConfig, 'actor'>;

export type RequestInterceptor = (
  request: InternalAxiosRequestConfig,
) => InternalAxiosRequestConfig | Promise<InternalAxiosRequestConfig>;
export type ResponseInterceptor = [
  onAnswer: ((answer: AxiosResponse) => AxiosResponse | Promise<AxiosResponse>) | undefined,
  onFailure?: (failure: unknown) => unknown,
];

export function createHttpClient(): HttpClient {
  const client = axios.create({
    timeout: 30_000,
    headers: { 'Content-Type': 'application/json', 'Accept-Language': 'en-US', ...VERSION_HEADERS },
    paramsSerializer: { indexes: null },
    transitional: { clarifyTimeoutError: true },
  });
  client.defaults.adapter = withTimeouts(untilSignOut(withoutForeign(axios.getAdapter(client.defaults.adapter))));
  return client;
}
