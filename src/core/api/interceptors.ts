import type { InternalAxiosRequestConfig } from 'axios';
import { crashReporting } from '@/platform/crashReporting';
import { sleep } from '../helpers/sleep';
import { actIn, getActor } from '../session/Actor';
import type { HttpClient, RequestInterceptor, ResponseInterceptor } from './createHttpClient';
import type { CredentialFamily } from './credentialFamilies';
import { WORKSPACE_HEADER } from './headers';
import { createRefreshTokenInterceptor } from './renewal';

const RequestErrorMessageCode = {
  WorkspaceIdHeaderIsMissing: 'workspace-id-header-is-missing',
  NoHeadersWereProvided: 'no-headers-were-provided',
} as const;

const createAuthInterceptor =
  (family: CredentialFamily): RequestInterceptor =>
  async (request) => {
    const actor = request.actor ?? getActor();
    const headers = await family.getHeaders();
    if (actor.hasSignedOut) throw actor.session.reason;
    request.headers.set({ ...headers, [WORKSPACE_HEADER]: actor.workspaceId });
    return Object.assign(request, { actor });
  };

/** Reports a request without a workspace id, which the platform will refuse. The request is sent all the same. */
export function checkHeaders(request: InternalAxiosRequestConfig) {
  const { WorkspaceIdHeaderIsMissing, NoHeadersWereProvided } = RequestErrorMessageCode;
  if (!request.headers?.[WORKSPACE_HEADER])
    crashReporting.captureMessage(
      `Request Headers Malformed: ${request.headers ? WorkspaceIdHeaderIsMissing : NoHeadersWereProvided}`,
    );
  return request;
}

const stampTime: RequestInterceptor = (request) => Object.assign(request, { p0: performance.now() });

const holdAnswer: ResponseInterceptor = [
  async (answer) => {
    const { p0 = 0, threshold = 0 } = answer.config;
    const rest = threshold - (performance.now() - p0);
    if (rest > 0) await sleep(Math.ceil(rest));
    return answer;
  },
];

/**
 * From now on the clients' requests carry the family's credential and this workspace's id. Returns a function that
 * removes the interceptors.
 */
export function installInterceptors(family: CredentialFamily, clients: HttpClient[], workspaceId: string) {
  const responses = [holdAnswer, createRefreshTokenInterceptor(family)];
  // The HTTP client runs request interceptors from last to first: first the credentials are added, then the headers are
  // checked, and the time is taken last.
  const requests: RequestInterceptor[] = [stampTime, checkHeaders, createAuthInterceptor(family)];
  actIn(workspaceId);

  const removals = clients.flatMap(({ interceptors: { request, response } }) => [
    ...responses.map((pair) => [response, response.use(...pair)] as const),
    ...requests.map((intercept) => [request, request.use(intercept)] as const),
  ]);
  return () => {
    for (const [interceptors, id] of removals) interceptors.eject(id);
  };
}
