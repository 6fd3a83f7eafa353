/*
 * Tests the draft endpoints against a running sandbox: listing, replacing and deleting a draft,
 * and the protection of other members' drafts. The steps of the first test build on each other,
 * since each one changes the stored drafts.
 */
import type { Draft } from '../../src/model/draft';
import type { PagedResponse } from '../../src/model/page';
import { type Ask, signIn } from '../testing/httpClient';
import { beginWithSandbox } from '../testing/sandbox';

let ask: Ask;
beginWithSandbox();
beforeAll(async () => {
  ask = await signIn();
});

test('drafts are listed with their recipients; saving one replaces the previous one, and an empty one deletes it', async () => {
  const list = async () => (await ask<PagedResponse<Draft>>('GET', '/v1/drafts?page=0')).body.items;
  const before = await list();
  expect(new Set(before.map((draft) => draft.type)).size).toBe(3);
  for (const { recipient, payload } of before)
    expect([payload, recipient.contact.displayName, recipient.inbox.name]).not.toContain('');
  expect(before.map((draft) => draft.recipient.type)).toContain('CHANNEL_AND_CONTACT_HANDLE');

  // The list begins with the newest draft, so `findLast` takes the oldest match. Finding it at
  // index 0 after saving shows that the draft kept its id and moved to the front.
  const last = before.findLast((draft) => draft.type === 'TEXT_MESSAGE' && draft.recipient.conversation);
  const slot = `conversationId=${last?.recipient.conversation?.id}`;
  const save = (payload: string) =>
    ask<Draft | null>('PUT', `/v1/drafts?${slot}`, { type: 'TEXT_MESSAGE', payload, fileIds: [] });
  await save('Neu');
  expect((await list())[0]).toMatchObject({ id: last?.id, payload: 'Neu' });
  // A single space counts as empty, so this save deletes the draft, and the list is one shorter
  // than at the start.
  expect((await save(' ')).body).toBeNull();
  expect(await ask('GET', `/v1/drafts/latest?${slot}&group=MESSAGE`)).toEqual({ status: 200, body: null });
  expect(await list()).toHaveLength(before.length - 1);
});

test('nobody can delete the drafts of a colleague', async () => {
  const { body } = await ask<PagedResponse<Draft>>('GET', '/v1/drafts?page=0');
  const colleague = await signIn('emre.aydin@tannhof.example');
  // The colleague is signed in correctly but gets 404, the same answer as for a draft that does
  // not exist.
  expect((await colleague('PUT', '/v1/drafts/deleted', { ids: [body.items[0]?.id] })).status).toBe(404);
});
