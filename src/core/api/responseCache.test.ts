import { sleep } from '../helpers/sleep';
import { httpClient, teamchatHttpClient, v4HttpClient } from './clients';
import type { CacheOption } from './createHttpClient';
import { startPlatform } from './testing/startPlatform';

let platform: Awaited<ReturnType<typeof startPlatform>>;
beforeAll(async () => {
  platform = await startPlatform();
});
afterAll(() => platform.stop());

const KEPT = { ttl: 60_000 };
const ask = (cache?: CacheOption) => httpClient.get('/users/me', { cache }).then(({ data }) => data);
const change = () =>
  v4HttpClient.put('/users/me', { firstName: 'Mira', lastName: 'Holm', language: 'DE', phoneNumber: null });

let countOf: ReturnType<typeof platform.startCounting>;
beforeEach(async () => {
  await change();
  countOf = platform.startCounting();
});

test.each<[string, (CacheOption | undefined)[], number]>([
  ['the same question twice', [undefined, undefined], 1],
  ['a longer time', [{ ttl: 5000 }, {}], 1],
  ['nothing kept', [{ ttl: 0 }, {}], 2],
  ['no cache', [undefined, false], 2],
  ['a fresh answer, which replaces the kept one', [KEPT, { override: true, ttl: 60_000 }, KEPT], 2],
])('%s', async (_, options, requests) => {
  for (const option of options) await ask(option);
  expect(countOf('GET /v1/users/me')).toBe(requests);
});

test('an answer expires', async () => {
  await ask({ ttl: 20 });
  await sleep(25);
  await ask();
  expect(countOf('GET /v1/users/me')).toBe(2);
});

test('no answer serves another person or workspace, or a caller who changes it', async () => {
  const [first, second] = platform.workspaceIds;
  const jana = await ask(KEPT);
  jana.email = 'changed by its reader';
  expect((await ask(KEPT)).email).toContain('@');

  platform.enter(second);
  expect((await ask(KEPT)).workspace.id).toBe(second);
  platform.enter(first);
  const colleague = [...platform.control.world.accounts.values()].find(({ email }) => {
    const { members } = platform.control.world.workspaces.get(first) ?? { members: new Map() };
    return [...members.values()].some((member) => member.email === email && member.id !== jana.id);
  });
  await platform.signIn(colleague?.email);
  expect((await ask(KEPT)).email).toBe(colleague?.email);
  await platform.signIn();
});

test('what was asked before a change is not served after it, whichever client made the change', async () => {
  await teamchatHttpClient.get('/chats/unread', { cache: KEPT });
  // This answer, still with the old name, arrives only after the change.
  platform.control.fault({ request: 'GET /v1/users/me', delay: 100 });
  const early = ask(KEPT);
  await sleep(20);
  await change();
  await early;

  expect((await ask(KEPT)).firstName).toBe('Mira');
  expect(countOf('GET /v1/users/me')).toBe(2);
  await teamchatHttpClient.get('/chats/unread', { cache: KEPT });
  expect(countOf('GET /teamchat/v1/chats/unread')).toBe(2);
});

test('the same change twice is sent twice', async () => {
  await change();
  await change();
  expect(countOf('PUT /v4/users/me')).toBe(2);
});
