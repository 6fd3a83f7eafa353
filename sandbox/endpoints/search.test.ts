/*
 * Tests the search over HTTP, in the way a client uses it: sign in, get a search key, then send a
 * multi-search with that key. openSearch does the first two steps for a member and returns
 * functions for the third. The tests check which records are found for whom, what is highlighted,
 * and when a key is refused.
 */
import { signIn } from '../testing/httpClient';
import { beginWithSandbox, getWorkspace, sandbox } from '../testing/sandbox';

beginWithSandbox();

async function openSearch(email: string) {
  const workspace = getWorkspace();
  const ask = await signIn(email);
  const { token } = (await ask<{ token: string }>('POST', '/v2/search/token')).body;
  const headers = {
    'x-typesense-api-key': token,
    'x-corvaline-workspace-id': workspace.id,
    'content-type': 'application/json',
  };
  // Returns the raw response, so that tests can check its status. Another globalId asks for the
  // collection of another workspace with the same key.
  const search = (collection: string, q: string, fields: string, globalId = workspace.globalId) => {
    const entry = {
      collection: `${collection}_${globalId}`,
      q,
      query_by: fields,
      page: 1,
      per_page: 15,
      filter_by: '',
    };
    const body = JSON.stringify({ searches: [entry] });
    return fetch(`${sandbox.origin}/search/multi_search`, { method: 'POST', headers, body });
  };
  // Each request contains one search, so its hits are in the first result.
  const find = async (...query: Parameters<typeof search>) => (await (await search(...query)).json()).results[0].hits;
  return { workspace, search, find };
}

test('a search finds parts of all its words, only in records that the member may see, and names the matching handle', async () => {
  const [jana, lena] = [
    await openSearch('jana.petersen@tannhof.example'),
    await openSearch('lena.vogt@tannhof.example'),
  ];
  // An unassigned conversation: Jana finds its messages, and Lena does not.
  const others = [...jana.workspace.conversations.values()].find((one) => one.assignedUserIds.length === 0);
  sandbox.control.customerWrites({ conversationId: others?.id ?? '', text: 'Der Quittenbaumtisch wackelt' });
  // "wackel" is the start of "wackelt" and "BAUMTISCH" the end of "Quittenbaumtisch", so this
  // covers parts of words, upper case and word order at once.
  const [hit] = await jana.find('cs_messages', 'wackel BAUMTISCH', 'payload');
  expect(hit.document).toMatchObject({ conversationId: others?.id, collectionNamePrefix: 'CS_MESSAGES' });
  // One word matches and the other does not, which is not enough for a hit.
  expect(await jana.find('cs_messages', 'baumtisch giraffe', 'payload')).toEqual([]);
  expect(await lena.find('cs_messages', 'baumtisch', 'payload')).toEqual([]);

  const contact = [...jana.workspace.contacts.values()].find((one) => !one.firstName && one.handles[0]?.phone);
  const phone = contact?.handles[0]?.phone ?? '';
  const [person] = await jana.find('cs_contacts', phone, 'displayName,handles.value,attributes.value');
  // Without a name the address stands for it, as everywhere else.
  expect(person.document).toMatchObject({ id: contact?.id, displayName: phone });
  expect(person.highlight.handles[0].value.matched_tokens).toEqual([phone]);
  expect(person.highlight).not.toHaveProperty('attributes');
});

test('a search key works only for its workspace, and expires', async () => {
  const { search } = await openSearch('jana.petersen@tannhof.example');
  const other = [...sandbox.control.world.workspaces.values()][1];
  expect((await search('tc_users', 'a', 'firstName', other?.globalId)).status).toBe(401);
  expect((await search('tc_users', 'a', 'firstName')).status).toBe(200);
  sandbox.control.expireSearchKeys();
  // The same request was answered with 200 just before, so only the expiry can be the cause.
  expect((await search('tc_users', 'a', 'firstName')).status).toBe(401);
});
