/*
 * Runs requests and query hooks against a test platform that records what it receives and can
 * delay, refuse or replace answers. The first tests look at the request itself: its address, the
 * renewal of the token and a sign-out under way. The others render hooks and components to check
 * the separation of workspaces, time limits, repeats and paging. Tests that end the session sign
 * in again as their last step, so that later ones find a user.
 */
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import type { CurrentUser } from '@/model/people';
import { identity } from '@/platform/identity';
import { ApiException, isSignedOut } from '../errors';
import { beginWithPlatform, platform } from '../testing/platform';
import { type ApiClient, createApiClient, getWorkspaceScopedApiClient } from './ApiClient';
import { QueryClientProvider } from './QueryClientProvider';
import { smartQueryHookGenerator } from './queryHookGenerators';
import { request } from './request';
import { smartInfiniteQueryHookGenerator } from './smartInfiniteQueryHookGenerator';

beginWithPlatform();

const users = smartQueryHookGenerator<CurrentUser>({ endpoint: 'GET /v1/users/me' });

/**
 * The text tells whether the entry of this client's workspace has data, which lets a test compare
 * two workspaces side by side.
 */
function Company({ client }: { client: ApiClient }) {
  return <Text>{users.useQuery(client).data?.workspace.name ?? 'loading'}</Text>;
}

function connect() {
  const person = createApiClient(platform.origin);
  const [first, second] = platform.workspaceIds.map((id) => getWorkspaceScopedApiClient(person, id));
  if (!first || !second) throw new Error('Two workspaces are needed');
  return { person, first, second };
}

test('parameters replace the placeholders of the request line, and all others go into the query', async () => {
  const { first } = connect();
  const line = 'PUT /v1/users/invites/:id/accept';
  // `id` fills the placeholder and is then left out of the query. Its slash becomes `%2F`, so it
  // stays one segment. The list gives one pair for each value, and the undefined parameter
  // disappears.
  const answer = request(first, line, { id: 'a/b', types: ['X', 'Y'], none: undefined }).send();

  await expect(answer).rejects.toBeInstanceOf(ApiException);
  await expect(answer).rejects.toMatchObject({
    info: { message: expect.any(String), description: expect.any(String) },
  });
  expect(platform.control.received().at(-1)).toMatchObject({
    method: 'PUT',
    url: '/v1/users/invites/a%2Fb/accept?types=X&types=Y',
    workspaceId: first.workspaceId,
  });
  // Encoding leaves dots as they are, and a segment of two dots would shorten the path. The call
  // has to fail while the address is built, before anything is sent.
  await expect(request(first, line, { id: '..' }).send()).rejects.toThrow('No id');
});

test('an expired token is renewed before the request; if that is refused, the user is signed out', async () => {
  const { person } = connect();
  const getStored = () => localStorage.getItem('corvaline.identity');
  const ask = () => {
    // The token expires on both sides, in the app's storage and at the platform, so the request
    // can only succeed with a new one.
    localStorage.setItem('corvaline.identity', JSON.stringify({ ...JSON.parse(getStored() ?? ''), expiresAt: 0 }));
    platform.control.expireTokens();
    return request(person, 'GET /v1/users/workspaces').send();
  };
  await expect(ask()).resolves.toHaveLength(platform.workspaceIds.length);

  platform.control.revokeRefreshTokens();
  await expect(ask()).rejects.toMatchObject({ code: 'invalid_grant' });
  // The stored identity may disappear slightly later than the request fails.
  await waitFor(() => expect(getStored()).toBeNull());
  expect(await person.getHeaders()).not.toHaveProperty('Authorization');
  await platform.signIn();
});

test('the failure of a change whose user has signed out is recognised as such', async () => {
  // The delay leaves time to sign out while the request is still under way.
  platform.control.fault({ request: 'PUT /v1/users/invites/x/reject', status: 500, delay: 100 });
  // The handler is attached at once and turns the failure into a value. The promise can then
  // reject during the sign-out without counting as unhandled.
  const failure = request(connect().first, 'PUT /v1/users/invites/:id/reject', { id: 'x' })
    .send()
    .catch((error) => error);
  // Signing out before the platform has the request would test another case. A PUT is not ended by
  // the sign-out, so its failure arrives later and `send` replaces it with the session's reason.
  await waitFor(() => expect(platform.control.received().at(-1)?.url).toContain('/x/reject'));
  await identity.clear();
  expect(isSignedOut(await failure)).toBe(true);
  await platform.signIn();
});

test('results belong to one workspace, and `clearAllData` keeps only those that a component still uses', async () => {
  const { first, second } = connect();
  const names = () => screen.getAllByText(/./).map(({ textContent }) => textContent);
  const expected = platform.workspaceIds.slice(0, 2).map((id) => platform.control.world.workspaces.get(id)?.name);
  const { unmount } = render(
    <QueryClientProvider>
      <Company client={first} />
      <Company client={second} />
    </QueryClientProvider>,
  );
  await waitFor(() => expect(names()).toEqual(expected));

  const countAsked = platform.startCounting();
  // Mounted components watch both entries, so neither may be removed. The count taken from here on
  // also shows that nothing is loaded again.
  act(() => first.clearAllData());
  const rename = (user?: CurrentUser) => user && { ...user, workspace: { ...user.workspace, name: 'Renamed' } };
  // Without parameters this reaches all results of the endpoint, but only in the first workspace.
  // The second name must stay.
  act(() => users.setQueriesData(first, undefined, rename));
  await waitFor(() => expect(names()).toEqual(['Renamed', expected[1]]));
  expect(first.queryClient.getQueryData(users.createCacheKey(first.workspaceId))).toMatchObject({
    workspace: { name: 'Renamed' },
  });

  unmount();
  // Nothing watches the entries any more. Clearing through one client removes the results of every
  // workspace, hence both are gone.
  first.clearAllData();
  const getKept = ({ queryClient, workspaceId }: ApiClient) =>
    queryClient.getQueryData(users.createCacheKey(workspaceId));
  expect([first, second].map(getKept)).toEqual([undefined, undefined]);
  expect(countAsked()).toBe(0);
});

// An unanswered request ends at the limit of 200 milliseconds. A time-out and a refusal both make
// `mayRepeat` return false, where other failures are repeated up to three times.
test.each([
  ['an unanswered', { hold: true }],
  ['a forbidden', { status: 403 }],
  ['a refused', { status: 409 }],
])('%s query fails without being repeated', async (_, fault) => {
  const labels = smartQueryHookGenerator({ endpoint: 'GET /v1/conversation-label-nodes', limit: 200 });
  // The fault lasts for five requests, so a repeat would meet it too and show in the count.
  platform.control.fault({ request: 'GET /v1/conversation-label-nodes', times: 5, ...fault });
  const count = platform.startCounting();
  // `connect` runs at each render. The query stays the same because its key holds the workspace's
  // id and not the client.
  const { result } = renderHook(() => labels.useQuery(connect().first), { wrapper: QueryClientProvider });
  await waitFor(() => expect(result.current?.isError).toBe(true));
  expect(count('GET /v1/conversation-label-nodes')).toBe(1);
  platform.control.clearFaults();
});

test('an answer that comes after the limit still becomes the result', async () => {
  // The limit passes at 100 milliseconds and the answer comes after 400. The query fails first,
  // then `setQueryData` stores the late answer, since there is no result yet.
  const labels = smartQueryHookGenerator<object[]>({ endpoint: 'GET /v1/conversation-label-nodes', limit: 100 });
  platform.control.fault({ request: 'GET /v1/conversation-label-nodes', delay: 400 });
  const { first } = connect();
  // A set keeps the order of first appearance and ignores renders that repeat a status.
  const seen = new Set<string>();
  const { result } = renderHook(
    () => {
      const query = labels.useQuery(first);
      seen.add(query.status);
      return query;
    },
    { wrapper: QueryClientProvider },
  );
  await waitFor(() => expect(result.current.data?.length).toBeGreaterThan(0));
  expect([...seen]).toEqual(['pending', 'error', 'success']);
});

test('a paged query loads pages until there is no next one', async () => {
  const { first } = connect();
  const drafts = smartInfiniteQueryHookGenerator<string>({
    endpoint: 'GET /v1/drafts',
    createParams: (page, params) => ({ ...params, page }),
  });
  // One answer for each page. Page 0 names itself as `previous` and page 1 names itself as `next`,
  // and `getNeighbour` turns both into null.
  for (const page of [0, 1])
    platform.control.fault({
      request: 'GET /v1/drafts',
      status: 200,
      body: { items: [`draft ${page}`], page: { current: page, next: 1, previous: 0 } },
    });

  const { result } = renderHook(() => drafts.useInfiniteQuery(first), { wrapper: QueryClientProvider });
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  // The last answer names 1 as its next page, so this asks for page 1.
  act(() => void result.current.fetchNextPage());
  await waitFor(() => expect(result.current.data?.pages).toHaveLength(2));
  expect(result.current.data?.pages.flatMap(({ items }) => items)).toEqual(['draft 0', 'draft 1']);
  // The next page is judged by the last answer (1 equals 1) and the previous one by the first (0
  // equals 0), so both directions have ended.
  expect([result.current.hasNextPage, result.current.hasPreviousPage]).toEqual([false, false]);
  expect(platform.control.received('GET /v1/drafts').map(({ url }) => url)).toEqual([
    '/v1/drafts?page=0',
    '/v1/drafts?page=1',
  ]);
});
