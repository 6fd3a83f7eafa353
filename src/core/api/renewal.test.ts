/*
 * Sends requests whose credentials are expired or refused to a sandbox platform, and checks both
 * what the caller gets and how many requests arrived. The counts show whether simultaneous 401s
 * share one renewal and whether a request is repeated at most once. Tests steer the platform with
 * expired tokens and faults, and the connection with the mocked network state. Before each test
 * these are set back, a new session is stored and counting starts last, so that nothing from the
 * preparation is counted.
 */
import { getNetworkState } from '@/platform/network';
import { httpClient, searchHttpClient, teamchatHttpClient } from './clients';
import { getError, UnauthorizedError } from './errors';
import { search } from './search/searchClient';
import { getSearchRequestForCollection } from './search/searchRequests';
import { searchTokens } from './searchTokens';
import { beginWithPlatform, platform } from './testing/platform';

jest.mock('@/platform/network', () => ({ addNetworkListener: jest.fn(), getNetworkState: jest.fn() }));
const network = jest.mocked(getNetworkState);
const connected = (isConnected: boolean) => ({ isConnected, isInternetReachable: isConnected });

beginWithPlatform();

let countOf: ReturnType<typeof platform.startCounting>;
beforeEach(async () => {
  // The sandbox lives on between tests, so a fault that was not used up, such as the third of
  // `times: 3` below, would hit the next test.
  platform.control.clearFaults();
  await platform.signIn();
  // `mockReset` also drops queued one-time answers that the previous test did not use.
  network.mockReset().mockResolvedValue(connected(true));
  countOf = platform.startCounting();
});

/**
 * A stored answer would be returned without reaching the platform, so no 401 would occur and the
 * counts would be too low.
 */
const uncached = { cache: false } as const;
const askAll = () => [
  httpClient.get<{ email: string }>('/users/me', uncached),
  teamchatHttpClient.get<unknown[]>('/chats/unread', uncached),
  searchHttpClient.post<{ token: string }>('/token'),
];

test.each([
  ['stays', [true, true, true]],
  ['is lost for a moment', [true, false, true]],
])('requests with an expired token share one refresh if the connection %s', async (_, states) => {
  // With true, false, true, a request that checked the network itself could be the one that sees
  // the lost connection and fails. The shared renewal checks once for all three.
  for (const state of states) network.mockResolvedValueOnce(connected(state));
  platform.control.expireTokens();
  // The delay keeps the refresh running until all three 401s have arrived. One that came after its
  // end would start a second refresh.
  platform.control.fault({ request: 'POST /oauth/token', delay: 150 });

  const [user, chats, token] = await Promise.all(askAll());

  expect(user?.data).toMatchObject({ email: expect.any(String) });
  expect(chats?.data).toEqual(expect.any(Array));
  expect(token?.data).toEqual({ token: expect.any(String) });
  expect(countOf('POST /oauth/token')).toBe(1);
  // Each of the three was refused and repeated, with one refresh in between.
  expect(countOf()).toBe(3 + 1 + 3);
});

test('without a connection the token is not refreshed until the next request', async () => {
  platform.control.expireTokens();
  // Only the first check finds no connection. The renewal then yields null and the original 401
  // reaches the caller. Later checks get the default answer from `beforeEach`.
  network.mockResolvedValueOnce(connected(false));
  const failure = await httpClient.get('/users/me', uncached).catch(getError);
  expect(failure).toBeInstanceOf(UnauthorizedError);
  expect(countOf('POST /oauth/token')).toBe(0);

  // This request still carries the expired token, so it succeeds only because a new renewal can
  // start.
  await expect(httpClient.get('/users/me', uncached)).resolves.toMatchObject({ status: 200 });
});

test('a failed refresh rejects all waiting requests, and does not affect later ones', async () => {
  platform.control.expireTokens();
  platform.control.revokeRefreshTokens();
  platform.control.fault({ request: 'POST /oauth/token', delay: 150 });
  const outcomes = await Promise.allSettled(askAll());
  expect(outcomes).toEqual(
    Array(3).fill({ status: 'rejected', reason: expect.objectContaining({ code: 'invalid_grant' }) }),
  );
  expect(countOf('POST /oauth/token')).toBe(1);

  // The new session makes the next request succeed at the first attempt. A count of 1 means no
  // 401, no refresh and no repetition.
  await platform.signIn();
  countOf = platform.startCounting();
  await httpClient.get('/users/me', uncached);
  expect(countOf()).toBe(1);
});

test('a request that is refused with the new token too is not repeated again', async () => {
  // Two faults would be enough for the two expected attempts. The third makes sure that a wrongly
  // sent third attempt is refused too.
  platform.control.fault({ request: 'GET /v1/users/me', status: 401, times: 3 });
  const failure = await httpClient.get('/users/me', uncached).catch(getError);
  expect(failure).toBeInstanceOf(UnauthorizedError);
  expect(countOf('GET /v1/users/me')).toBe(2);
  expect(countOf('POST /oauth/token')).toBe(1);
});

test('searches without a valid key load one together and are repeated', async () => {
  platform.control.fault({ request: 'POST /v2/search/token', delay: 150 });
  // No token exists at first, so both searches start without one. `renew` fills the variable that
  // `get` reads.
  let token: string | undefined;
  searchTokens.get = () => token;
  searchTokens.renew = async () => {
    token = (await searchHttpClient.post<{ token: string }>('/token')).data.token;
  };
  const { globalId } = platform.workspace;
  const find = (query: string) => search({ searches: [getSearchRequestForCollection('cs_contacts', globalId, query)] });

  const answers = await Promise.all([find('a'), find('e')]);

  for (const { data } of answers) expect(data.results?.[0]?.hits?.length).toBeGreaterThan(0);
  expect(countOf('POST /v2/search/token')).toBe(1);
});
