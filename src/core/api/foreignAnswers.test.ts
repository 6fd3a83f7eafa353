/*
 * Checks that an answer which does not come from the platform is treated as a lost connection,
 * both by `httpClient` and by `request`. The test platform sends such answers on demand, and kept
 * answers are forgotten before each test, so that every load really asks it.
 */
import { httpClient } from './clients';
import { canWorkLater, isLost } from './errors';
import { createApiClient } from './query/ApiClient';
import { request } from './query/request';
import { forgetAnswers } from './responseCache';
import { beginWithPlatform, platform } from './testing/platform';

beginWithPlatform();
beforeEach(forgetAnswers);

const PAGE = '<!doctype html><title>Hotel Wi-Fi</title>';

test.each([
  ['a page in place of the answer', 200, PAGE],
  ['half an answer', 200, '[{"workspaceId":"a"},{"work'],
  ['an empty answer', 200, ''],
  ['the page of a proxy that blocks the platform', 403, PAGE],
  ['the page of a proxy that knows no such address', 404, PAGE],
  ['a proxy that wants a password', 407, ''],
])('%s counts as a lost connection, and is not kept', async (_, status, body) => {
  const load = () => httpClient.get('/users/workspaces');
  const loadByLine = () => request(createApiClient(platform.origin), 'GET /v1/users/workspaces').send();
  // Two faults, one for each way of loading. The loads at the end therefore get the real answer,
  // unless a foreign one was kept.
  platform.control.fault({ request: 'GET /v1/users/workspaces', status, body, times: 2 });

  const failure = await load().catch((error) => error);
  // Taken at its word, a page with 403 or 404 would make `isLost` true, as if access or the record
  // were gone.
  expect([canWorkLater(failure), isLost(failure)]).toEqual([true, false]);
  await expect(loadByLine()).rejects.toMatchObject({ name: 'TypeError' });
  expect((await load()).data).toEqual(await loadByLine());
});

// For a change, only text that starts like markup or JSON and cannot be parsed is foreign, so ""
// and "OK" pass.
test.each([
  ['is done if the platform answers with nothing', '', true],
  ['is done if the platform answers with a word', 'OK', true],
  ['is not done if a page comes in place of the answer', PAGE, false],
])('a change %s', async (_, body, isDone) => {
  platform.control.fault({ request: 'PUT /v1/messages/m/read', status: 200, body });
  const outcome = httpClient.put('/messages/m/read').then(
    () => true,
    () => false,
  );
  expect(await outcome).toBe(isDone);
});
