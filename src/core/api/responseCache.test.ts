/*
 * Asks the sandbox platform for the same data several times and counts the arriving requests,
 * which shows whether an answer came from the cache. Before each test a change is sent: it resets
 * the user's name and, as every change does, empties the cache shared by all clients. Counting
 * starts only after it, so this PUT is not in the counts.
 */
import { waitFor } from '@testing-library/react';
import { sleep } from '../helpers/sleep';
import { httpClient, teamchatHttpClient, v4HttpClient } from './clients';
import type { CacheOption } from './createHttpClient';
import { beginWithPlatform, platform } from './testing/platform';

beginWithPlatform();

/**
 * Long enough that no answer expires during a test. The default of 500 ms could run out on a slow
 * machine and cause an extra request.
 */
const KEPT = { ttl: 60_000 };
const ask = (cache?: CacheOption) => httpClient.get('/users/me', { cache }).then(({ data }) => data);
const change = (firstName = 'Jana') =>
  v4HttpClient.put('/users/me', { firstName, lastName: 'Holm', language: 'DE', phoneNumber: null });

let countOf: ReturnType<typeof platform.startCounting>;
beforeEach(async () => {
  await change();
  countOf = platform.startCounting();
});

test.each<[string, (CacheOption | undefined)[], number]>([
  ['the second of two equal requests uses the stored answer', [undefined, undefined], 1],
  ['an answer with a `ttl` of 0 is not stored', [{ ttl: 0 }, {}], 2],
  ['`cache: false` ignores the stored answer', [undefined, false], 2],
  ['`override` loads an answer and replaces the stored one', [KEPT, { override: true, ttl: 60_000 }, KEPT], 2],
])('%s', async (_, options, requests) => {
  // One after the other, because an answer is stored only once it has arrived. Equal requests sent
  // in parallel would all reach the platform.
  for (const option of options) await ask(option);
  expect(countOf('GET /v1/users/me')).toBe(requests);
});

test('an answer expires', async () => {
  await ask({ ttl: 20 });
  // The time to live runs from the arrival of the answer, so 25 ms are enough to outlast 20 ms.
  await sleep(25);
  await ask();
  expect(countOf('GET /v1/users/me')).toBe(2);
});

test('answers are stored per user and workspace, and callers cannot change them', async () => {
  const [first, second] = platform.workspaceIds;
  const jana = await ask(KEPT);
  jana.email = 'changed';
  expect((await ask(KEPT)).email).toContain('@');

  // Another workspace changes the header that is part of the cache key, so the answer stored for
  // the first one does not match.
  platform.enter(second);
  expect((await ask(KEPT)).workspace.id).toBe(second);
  platform.enter(first);
  // The colleague must be a member of the first workspace, which is entered again, so that only
  // the user differs between the two requests.
  const colleague = [...platform.control.world.accounts.values()].find(({ email }) => {
    const members = [...platform.workspace.members.values()];
    return members.some((member) => member.email === email && member.id !== jana.id);
  });
  await platform.signIn(colleague?.email);
  expect((await ask(KEPT)).email).toBe(colleague?.email);
  // The session outlasts the test, and `change` in the next `beforeEach` has to edit the default
  // user again.
  await platform.signIn();
});

test('a change removes the stored answers of all clients, and later ones of requests sent before it', async () => {
  // Stores an answer of a second client, to show below that a change sent through a third one
  // removes it.
  await teamchatHttpClient.get('/chats/unread', { cache: KEPT });
  // The platform answers before the change, but the answer arrives only after it.
  platform.control.fault({ request: 'GET /v1/users/me', delay: 200, after: true });
  const early = ask(KEPT);
  // The change may be sent only when the platform has received the early request. Otherwise that
  // request could already be answered with the new name.
  await waitFor(() => expect(countOf('GET /v1/users/me')).toBe(1));
  await change('Mira');
  // The caller still gets the old answer, but it is not stored, because the number of changes rose
  // while it was on its way. The next request therefore loads the new name.
  expect((await early).firstName).toBe('Jana');

  expect((await ask(KEPT)).firstName).toBe('Mira');
  expect(countOf('GET /v1/users/me')).toBe(2);
  await teamchatHttpClient.get('/chats/unread', { cache: KEPT });
  expect(countOf('GET /teamchat/v1/chats/unread')).toBe(2);
});

test('changes are always sent', async () => {
  await change();
  await change();
  expect(countOf('PUT /v4/users/me')).toBe(2);
});
