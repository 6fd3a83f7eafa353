import axios, { type AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import { type Actor, getActor } from '../session/Actor';
import type { ResponseInterceptor } from './createHttpClient';
import type { CredentialFamily } from './credentialFamilies';
import { HttpStatusCodes } from './errors';
import { Network } from './Network';

type Headers = Record<string, string>;

/** No interceptors: a second 401 goes to the caller instead of starting over. */
const plainClient = axios.create();

const replay = (request: InternalAxiosRequestConfig, headers: Headers) =>
  plainClient.request({ ...request, cache: false, headers: AxiosHeaders.concat(request.headers, headers) });

/** The renewal under way in each family, with the question for the network as its first step. */
const renewals = new Map<CredentialFamily, { actor: Actor; headers: Promise<Headers | null> }>();

/**
 * All who fail while a renewal runs share its outcome, be it new headers, a failure, or nothing without a network. If
 * each asked for the network itself, a connection that comes and goes would answer them differently.
 */
function renewOnce(family: CredentialFamily, refused: AxiosHeaders) {
  const running = renewals.get(family);
  if (running && !running.actor.hasLeft) return running.headers;
  const headers = Network.isNetworkAvailable()
    .then((isAvailable) => (isAvailable ? family.renew(refused) : null))
    .finally(() => renewals.get(family)?.headers === headers && renewals.delete(family));
  renewals.set(family, { actor: getActor(), headers });
  return headers;
}

/** Renews an expired credential and sends the request once more, unnoticed by its caller. */
export const createRefreshTokenInterceptor = (family: CredentialFamily): ResponseInterceptor => [
  undefined,
  async (failure) => {
    const { response } = failure as AxiosError;
    if (response?.status !== HttpStatusCodes.UNAUTHORIZED) throw failure;
    const { headers: refused, actor } = response.config;
    const headers = actor?.hasLeft ? null : await renewOnce(family, refused);
    if (!headers || actor?.hasLeft) throw failure;
    return replay(response.config, headers);
  },
];
