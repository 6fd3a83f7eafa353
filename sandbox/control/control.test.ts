/*
 * Tests the control functions against a running sandbox, with real requests to its endpoints.
 * Controls are called in two ways, over HTTP with `act` or directly on `sandbox.control`, and both
 * reach the same state. Several tests also read or change the records of the workspace in memory
 * and compare them with what the endpoints answer. The headers of a signed-in user are created
 * once and serve all tests, which works because a reset keeps users signed in.
 */
import type { ConversationRecord } from '../data/world';
import { createHeaders } from '../testing/httpClient';
import { beginWithSandbox, getWorkspace, sandbox } from '../testing/sandbox';

let headers: Record<string, string>;
beginWithSandbox();
beforeAll(async () => {
  headers = await createHeaders();
});

/**
 * `changes` replaces a header only if its key is spelled the same as in `headers`.
 */
const getMe = (changes = {}) => fetch(`${sandbox.origin}/v1/users/me`, { headers: { ...headers, ...changes } });
/**
 * Without an argument `JSON.stringify` returns undefined and the request has no body. The answer
 * can be parsed even for controls that return nothing, because the route then sends `{}`.
 */
const act = async (name: string, argument?: unknown) => {
  const type = { 'content-type': 'application/json' };
  return (
    await fetch(`${sandbox.origin}/sandbox/${name}`, { method: 'POST', headers: type, body: JSON.stringify(argument) })
  ).json();
};

test('the next matching requests can be made to fail, to wait or to lose their connection', async () => {
  // Three faults are queued for requests that all match `GET /v1/users/me`. They are expected to
  // take effect in the order in which they were added: two answers with 503, then a slow one, then
  // a lost connection.
  await act('fault', { request: 'GET /v1/users/*', status: 503, times: 2 });
  sandbox.control.fault({ request: 'GET /v1/users/me', delay: 80 });
  sandbox.control.fault({ request: 'GET /v1/users/me', drop: true });
  // A request that matches no pattern goes through and uses up none of the faults.
  expect((await fetch(`${sandbox.origin}/v1/review-configs`, { headers })).status).toBe(200);
  expect([(await getMe()).status, (await getMe()).status]).toEqual([503, 503]);
  const start = performance.now();
  expect((await getMe()).status).toBe(200);
  // The limit is a little below the delay of 80 ms, so that small inaccuracies of the timer do not
  // fail the test.
  expect(performance.now() - start).toBeGreaterThan(70);
  await expect(getMe()).rejects.toThrow();
  // All faults are used up by now, so requests succeed again.
  expect((await getMe()).status).toBe(200);
});

test('a request can be carried out and its answer lost', async () => {
  const request = 'POST /v1/conversations/*/highlight';
  // These are the sandbox's own records, not copies from an answer. The last line of the test can
  // therefore see the change although neither request returned a success.
  const [first, second] = [...getWorkspace().conversations.values()].filter((one) => !one.highlighted);
  const highlight = (id?: string) =>
    fetch(`${sandbox.origin}/v1/conversations/${id}/highlight`, {
      method: 'POST',
      headers: { ...headers, 'content-type': 'application/json' },
      body: '{}',
    });
  // With `after: true` the fault strikes once the endpoint has done its work. The client sees an
  // error, yet the conversation is highlighted.
  sandbox.control.fault({ request, status: 504, after: true });
  sandbox.control.fault({ request, drop: true, after: true });
  expect((await highlight(first?.id)).status).toBe(504);
  await expect(highlight(second?.id)).rejects.toThrow();
  expect([first?.highlighted, second?.highlighted]).toEqual([true, true]);
});

test('a fault for all requests can be cleared over HTTP, and one without a pattern is refused', async () => {
  // The pattern is given as `path` instead of `request`, so the argument is refused and no fault
  // is added.
  expect(await act('fault', { path: 'GET /v1/users/me', status: 500 })).toMatchObject({ message: 'Malformed request' });
  // Nine times is more than the test needs: after one request eight would be left, so the later
  // 200 proves that clearing worked.
  await act('fault', { request: '*', status: 503, times: 9 });
  expect((await getMe()).status).toBe(503);
  await act('clearFaults');
  expect((await getMe()).status).toBe(200);
});

test('by default a colleague acts who can see the conversation', () => {
  const { conversations, members } = getWorkspace();
  for (const conversationId of conversations.keys()) sandbox.control.colleagueAssigns({ conversationId });
  // An assigned id without a member also counts as a stranger, since `!undefined` is true. A
  // conversation with nobody assigned has none.
  const hasStranger = ({ inboxId, assignedUserIds }: ConversationRecord) =>
    assignedUserIds.some((id) => !members.get(id)?.inboxIds.includes(inboxId));
  expect([...conversations.values()].filter(hasStranger)).toEqual([]);
});

test('received requests are stored, and an error explains what is wrong with a request', async () => {
  // Empties the request log, so that the PATCH below is the only one found.
  await act('reset');
  const workspaceId = headers['x-corvaline-workspace-id'] ?? '';
  const wrong = JSON.stringify([{ type: 'NEW_REVIEW', channel: 'PHONE', enabled: true }]);
  const answer = await fetch(`${sandbox.origin}/v1/notifications/preferences`, {
    method: 'PATCH',
    headers: { ...headers, 'content-type': 'application/json' },
    body: wrong,
  });
  expect(answer.status).toBe(400);
  expect(await answer.json()).toMatchObject({ userErrorMessage: expect.stringContaining('"channel"') });
  expect(await act('received', 'PATCH *')).toEqual([
    { method: 'PATCH', url: '/v1/notifications/preferences', workspaceId, body: JSON.parse(wrong), status: 400 },
  ]);
  // Each request spoils one header: an empty workspace gives 400, an unknown one 403 and an
  // unknown token 401.
  expect((await getMe({ 'x-corvaline-workspace-id': '' })).status).toBe(400);
  expect((await getMe({ 'x-corvaline-workspace-id': 'elsewhere' })).status).toBe(403);
  expect((await getMe({ authorization: 'Bearer old' })).status).toBe(401);
  // Sent without any headers, yet the answer is 404 and names the request that has no endpoint.
  const missing = await fetch(`${sandbox.origin}/v1/not-built`);
  expect(missing.status).toBe(404);
  expect((await missing.json()).userErrorMessage).toContain('GET /v1/not-built');
});

test('after a reset the endpoints use the initial data again', async () => {
  // Looks the member up anew on each call. A record kept from before a reset might no longer be
  // the one that the endpoints read.
  const getFirstMember = () => [...getWorkspace().members.values()][0];
  const getName = async () => (await (await getMe()).json()).firstName;
  const initial = getFirstMember()?.firstName;
  // The second round is what checks the reset: it expects the initial name again, and then that a
  // change to the restored data reaches the endpoint.
  for (const name of ['Once', 'Again']) {
    expect(await getName()).toBe(initial);
    Object.assign(getFirstMember() ?? {}, { firstName: name });
    expect(await getName()).toBe(name);
    sandbox.control.reset();
  }
});

test('only pages from this machine can read the answers', async () => {
  const getReader = async (origin: string) =>
    (await fetch(`${sandbox.origin}/sandbox/signIn`, { method: 'POST', headers: { origin } })).headers.get(
      'access-control-allow-origin',
    );
  // The origin itself is returned rather than "*". For any other origin the header is absent, and
  // browsers then keep the answer from the page.
  expect(await getReader('http://localhost:8081')).toBe('http://localhost:8081');
  expect(await getReader('https://evil.example')).toBeNull();
});
