import { withLimit } from '@/platform/withLimit';
import { getActor } from '../../session/Actor';
import { ApiException, getError } from '../errors';
import { isForeign } from '../foreignAnswers';
import { encodeSegment } from '../path';
import type { ApiClient } from './ApiClient';

/** HTTP method and path with its version, as in "PUT /v1/users/invites/:id/accept". */
export type RequestLine = `${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} /${string}`;

type Value = string | number | boolean | null | undefined;
export type Params = Record<string, Value | readonly Value[]>;

type Options = {
  body?: object;
  /** The time-out, in milliseconds. Some phones never end a request by themselves. */
  limit?: number;
  /** Set if an empty answer to a GET means that there is no result. Otherwise it counts as a lost connection. */
  mayBeEmpty?: boolean;
};

function getAddress(baseUrl: string, line: RequestLine, params: Params) {
  const unused = { ...params };
  const path = line.slice(line.indexOf('/')).replace(/:(\w+)/g, (_, name: string) => {
    delete unused[name];
    return encodeSegment((params[name] ?? '') as string | number);
  });
  const query = Object.entries(unused)
    .flatMap(([name, value]) => [value].flat().map((single) => [name, single] as const))
    .filter(([, value]) => value !== undefined && value !== null)
    .map((pair) => pair.map((text) => encodeURIComponent(String(text))).join('='))
    .join('&');
  return baseUrl.replace(/\/+$/, '') + path + (query && `?${query}`);
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // Some answers are not JSON. An empty one means that there is no result.
    return text;
  }
}

const asText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

async function handleResponse<Result>(answer: Response, isPlainTextAllowed: boolean): Promise<Result> {
  const text = await answer.text();
  // `fetch` fails with the same kind of error when the connection is lost.
  if (isForeign({ status: answer.status, text, isPlainTextAllowed }))
    throw new TypeError('The platform has not answered');
  const body = parse(text);
  if (answer.ok) return body as Result;
  const { message, description, userErrorMessage } = Object(body) as Record<string, unknown>;
  const info = { message: asText(message), description: asText(description) ?? asText(userErrorMessage) };
  throw new ApiException(info, answer.status);
}

/** Prepares a request: `request(apiClient, 'GET /v1/users/me').send<CurrentUser>()`. */
export const request = (apiClient: ApiClient, line: RequestLine, params: Params = {}) => ({
  async send<Result = unknown>({ body, limit = 30_000, mayBeEmpty }: Options = {}): Promise<Result> {
    const address = getAddress(apiClient.baseUrl, line, params);
    const method = line.slice(0, line.indexOf(' '));
    const { session } = getActor();
    const headers = { ...(await apiClient.getHeaders()), 'Content-Type': 'application/json' };
    const ask = async (signal: AbortSignal) => {
      const answer = await fetch(address, { method, headers, body: body && JSON.stringify(body), signal });
      return handleResponse<Result>(answer, mayBeEmpty || method !== 'GET');
    };
    // At a sign-out, requests that only read are ended. Requests that change something still have to reach the platform,
    // but no alert may show their failure, since the next user would see it.
    return withLimit(limit, ask, method === 'GET' ? session : undefined).catch((failure) => {
      throw session.aborted ? session.reason : getError(failure);
    });
  },
});
