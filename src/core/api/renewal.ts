import axios, { type AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import type { ResponseInterceptor } from './createHttpClient';
import type { CredentialFamily } from './credentialFamilies';
import { HttpStatusCodes } from './errors';
import { WORKSPACE_HEADER } from './headers';
import { Network } from './Network';

type Headers = Record<string, string>;

/** No interceptors: a second 401 goes to the caller instead of starting over. */
const plainClient = axios.create();

const replay = (request: InternalAxiosRequestConfig, headers: Headers) =>
  plainClient.request({ ...request, cache: false, headers: AxiosHeaders.concat(request.headers, headers) });

/** The renewal under way in each family, with the question for the network as its first step. */
const renewals = new Map<CredentialFamily, Promise<Headers | null>>();

/**
 * All who fail while a renewal runs share its outcome, be it new headers, a failure, or nothing without a network. If
 * each asked for the network itself, a connection that comes and goes would answer them differently.
 */
function renewOnce(family: CredentialFamily) {
  const running = renewals.get(family);
  if (running) return running;
  const renewal = Network.isNetworkAvailable()
    .then((isAvailable) => (isAvailable ? family.renew() : null))
    .finally(() => renewals.delete(family));
  renewals.set(family, renewal);
  return renewal;
}

/** Renews an expired credential and sends the request once more, unnoticed by its caller. */
export const createRefreshTokenInterceptor = (family: CredentialFamily, workspaceId: string): ResponseInterceptor => [
  undefined,
  async (failure) => {
    const { response } = failure as AxiosError;
    if (response?.status !== HttpStatusCodes.UNAUTHORIZED) throw failure;
    const headers = await renewOnce(family);
    if (!headers) throw failure;
    return replay(response.config, { ...headers, [WORKSPACE_HEADER]: workspaceId });
  },
];
