import axios, { type AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import { type Actor, getActor } from '../session/Actor';
import type { ResponseInterceptor } from './createHttpClient';
import type { CredentialFamily } from './credentialFamilies';
import { HttpStatusCodes } from './errors';
import { Network } from './Network';

type Headers = Record<string, string>;

/** Without interceptors, so that a second 401 goes to the caller instead of starting another renewal. */
const plainClient = axios.create();

const replay = (request: InternalAxiosRequestConfig, headers: Headers) =>
  plainClient.request({ ...request, cache: false, headers: AxiosHeaders.concat(request.headers, headers) });

/** The running renewal of each family. It includes the check whether there is a network. */
const renewals = new Map<CredentialFamily, { actor: Actor; headers: Promise<Headers | null> }>();

/**
 * All requests that get a 401 during a renewal share its result: new headers, an error, or null without a network. If
 * each request checked the network itself, an unstable connection could let one continue and another fail.
 */
function renewOnce(family: CredentialFamily, refused: AxiosHeaders) {
  const running = renewals.get(family);
  if (running && !running.actor.hasSignedOut) return running.headers;
  const headers = Network.isNetworkAvailable()
    .then((isAvailable) => (isAvailable ? family.renew(refused) : null))
    .finally(() => renewals.get(family)?.headers === headers && renewals.delete(family));
  renewals.set(family, { actor: getActor(), headers });
  return headers;
}

/** After a 401, renews the credential and sends the request once more. The caller only sees the final answer. */
export const createRefreshTokenInterceptor = (family: CredentialFamily): ResponseInterceptor => [
  undefined,
  async (failure) => {
    const { response } = failure as AxiosError;
    if (response?.status !== HttpStatusCodes.UNAUTHORIZED) throw failure;
    const { headers: refused, actor } = response.config;
    const headers = actor?.hasSignedOut ? null : await renewOnce(family, refused);
    if (!headers || actor?.hasSignedOut) throw failure;
    return replay(response.config, headers);
  },
];
