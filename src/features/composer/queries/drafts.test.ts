/*
 * Saves, loads and deletes drafts against the test platform, and compares what the query cache,
 * the composer in the store and the platform hold afterwards. Each test calls `prepare` first,
 * which empties the platform's drafts and the cache, so that none starts with a draft of the one
 * before.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { createApiClient, getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { QueryClientProvider } from '@/core/api/query/QueryClientProvider';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import type { WriteDraftDTO } from '@/model/draft';
import { draftSaved, setDraft } from '../state/composers';
import { selectDraftMessage } from '../state/selectors';
import { deleteDraft, getLatestDraft, saveDraft, setLatestDraft, useLatestDraft } from './drafts';

beginWithPlatform();

function prepare() {
  const [workspaceId] = platform.workspaceIds;
  const { workspace } = platform;
  const [conversationId = ''] = workspace.conversations.keys();
  workspace.drafts.clear();
  const client = getWorkspaceScopedApiClient(createApiClient(platform.origin), workspaceId);
  // The first test needs this: it expects `undefined`, which means that nothing was ever loaded.
  client.queryClient.clear();
  return { workspace, conversationId, client };
}
const body = (payload: string): WriteDraftDTO => ({ type: 'TEXT_MESSAGE', payload, fileIds: [] });
const getText = (id: string) => selectDraftMessage(store.getState(), id);

test('saving a draft updates the stored answer of an open composer, without another request', async () => {
  const { client, conversationId } = prepare();
  const params = { group: 'MESSAGE', conversationId } as const;
  await saveDraft(client, { conversationId }, body('Nobody watches'));
  expect(getLatestDraft(client, params)).toBeUndefined();

  // Stands for an open composer that has found no draft. Unlike `undefined`, a cached null is
  // replaced by the next save.
  setLatestDraft(client, params, null);
  const saved = await saveDraft(client, { conversationId }, body('Hello'));
  expect(getLatestDraft(client, params)).toMatchObject({ id: saved?.id, payload: 'Hello', files: [] });
  expect(await saveDraft(client, { conversationId }, body(''))).toBeUndefined();
  // Null and not `undefined`: the composer stays open and knows that there is no draft.
  expect(getLatestDraft(client, params)).toBeNull();
});

test('a draft that loads during a save is loaded again: the first answer can be older than the save', async () => {
  const { client, conversationId } = prepare();
  const request = 'GET /v1/drafts/latest';
  platform.control.fault({ request, after: true, delay: 300 });
  const params = { group: 'MESSAGE', conversationId } as const;
  const { result } = renderHook(() => useLatestDraft(client, params), { wrapper: QueryClientProvider });
  // The save must not start before the platform has the request, or the two would not overlap.
  await waitFor(() => expect(platform.control.received(request)).toHaveLength(1));
  await saveDraft(client, { conversationId }, body('Hello'));
  await waitFor(() => expect(result.current.data).toMatchObject({ payload: 'Hello' }));

  // A composer that opens now must not take the older draft from the cache.
  platform.control.fault({ request, delay: 300 });
  // Not awaited, so that the save below runs while this load is still under way.
  void result.current.refetch();
  await saveDraft(client, { conversationId }, body('Bye'));
  // Read without waiting: the save itself has put "Bye" into the cache, before the delayed answer
  // arrives.
  expect(getLatestDraft(client, params)).toMatchObject({ payload: 'Bye' });
});

test('deleting a draft also empties its composer, unless the text was changed there', async () => {
  const { workspace, client, conversationId } = prepare();
  for (const [typed, left] of [
    ['Hello', ''],
    ['Hello Ada', 'Hello Ada'],
  ] as const) {
    // "Hello" is saved in both rounds. In the first the composer holds the same text and is
    // emptied, in the second it holds "Hello Ada", which stays.
    const saved = await saveDraft(client, { conversationId }, body('Hello'));
    const draft = { id: saved?.id ?? '', text: 'Hello' };
    store.dispatch(setDraft({ id: conversationId, value: typed }));
    // Comes after the text is set, and records the id and the text of the saved draft. The
    // deletion knows nothing but the id.
    store.dispatch(draftSaved({ id: conversationId, slot: conversationId, draft }));
    await deleteDraft(client, draft.id);
    expect([getText(conversationId), workspace.drafts.size]).toEqual([left, 0]);
  }
});
