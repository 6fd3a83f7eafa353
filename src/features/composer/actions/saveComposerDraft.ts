import type { ApiClient } from '@/core/api/query/ApiClient';
import type { Actor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { type DraftKey, toSlot } from '@/model/draft';
import { shouldPersistDraft } from '../logic/shouldPersistDraft';
import { type LatestDraft, saveDraft } from '../queries/drafts';
import { getNotePlace, isOnItsWay } from '../state/composer';
import { draftSaved } from '../state/composers';
import { getSending } from '../state/selectors';
import { getDraftWriter } from './getDraftWriter';
import { getNewestTime } from './sendToCustomer';
import { type TextBody, takeOverNews, toSaved } from './takeOverNews';

/** The platform's drafts as far as this device knows them: `undefined` while unknown, `null` if there is none. */
export type LatestDrafts = { message?: LatestDraft | null; note?: LatestDraft | null };

type Save = {
  apiClient: ApiClient;
  conversationId: string;
  key: DraftKey;
  /** Gets the saved draft. */
  latest: LatestDrafts;
  actor: Actor;
};

const getComposerId = (conversationId: string, { type }: TextBody) =>
  type === 'NOTE' ? getNotePlace(conversationId) : conversationId;

/** Saves the body and remembers it as the draft that this device knows. */
async function write({ apiClient, conversationId, key, latest, actor }: Save, body: TextBody) {
  const id = getComposerId(conversationId, body);
  const writer = getDraftWriter(id);
  const isNote = body.type === 'NOTE';
  const mayBeGone = !isNote && getSending(store.getState(), conversationId).some(isOnItsWay);
  const saved = toSaved(body);
  writer.saved = saved;
  // Before the request: a message sent during it can delete the draft.
  const after = getNewestTime(conversationId);
  writer.isUnsure = true;
  const answer = await saveDraft(apiClient, key, body);
  if (actor.hasSignedOut) return;
  writer.isUnsure = false;
  writer.isUnchecked = true;
  latest[isNote ? 'note' : 'message'] = answer ?? null;
  const draft = answer && { ...saved, id: answer.id, after, savedAt: answer.lastModifiedAt, mayBeGone };
  store.dispatch(draftSaved({ id, slot: toSlot(key), draft }));
}

/**
 * Saves what is typed as a draft, together with what the same person has written on another device. Saves nothing if the
 * platform has it already.
 */
export async function saveComposerDraft(save: Save, typed: TextBody, isOutdated: () => boolean) {
  const { apiClient, conversationId, key, latest, actor } = save;
  const writer = getDraftWriter(getComposerId(conversationId, typed));
  const isSaved = !writer.isUnsure && !shouldPersistDraft(typed, latest.message, latest.note);
  if (isSaved && !writer.isUnchecked) return;
  const body = await takeOverNews(apiClient, conversationId, key, typed, isOutdated);
  // After a sign-out it would become a draft of the next user.
  if (!body || actor.hasSignedOut) return;
  writer.isUnchecked = false;
  const hasNews = body !== typed;
  if (!isSaved || hasNews) await write(save, body);
}
