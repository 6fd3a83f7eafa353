import { store } from '@/core/store/store';
import type { DraftKey, TextDraft } from '@/model/draft';
import { getStringFromDocument, toLightText } from '@/model/richText';
import type { Arrival } from '../logic/matchArrivals';
import type { LatestDraft } from '../queries/drafts';
import { getNotePlace } from '../state/composer';
import { draftLoaded, draftSaved, sentInOtherTab } from '../state/composers';
import { getComposer } from '../state/selectors';
import { fetchArrivals } from './fetchArrivals';
import { getNewestTime } from './sendToCustomer';

/** A text that identifies the conversation, or the address, for which the platform keeps the draft. */
export const toSlot = (key: DraftKey) =>
  'conversationId' in key ? key.conversationId : `${key.channelId} ${key.contactHandleId}`;

const toAttachment = ({ id, name, contentType, fileUrl, fileSizeBytes }: TextDraft['files'][number]) => ({
  id,
  fileId: id,
  name,
  filename: name,
  uri: fileUrl,
  type: contentType,
  size: fileSizeBytes,
});

export function takeOverNote(conversationId: string, key: DraftKey, draft: LatestDraft | null) {
  const stored = draft?.type === 'NOTE' ? { id: draft.id, text: getStringFromDocument(draft.content) } : undefined;
  store.dispatch(draftLoaded({ id: getNotePlace(conversationId), slot: toSlot(key), draft: stored }));
}

/** The messages that this person has sent since the draft was saved. `undefined` without an answer. */
async function fetchNewer(conversationId: string, after = '') {
  const arrivals = await fetchArrivals({ type: 'MESSAGE', conversationId }).catch(() => undefined);
  return arrivals?.filter(({ at }) => !after || Date.parse(at) > Date.parse(after));
}

/**
 * The draft that this device knew is gone: it was sent or deleted on another device. Or another message was sent there:
 * with each message the platform deletes the person's draft, whoever has written it. Then its text must stay here.
 */
async function dropMessage(conversationId: string, slot: string) {
  const find = () => getComposer(store.getState(), conversationId);
  const drop = () => store.dispatch(draftLoaded({ id: conversationId, slot }));
  const { stored, value, files = [] } = find() ?? {};
  const hasStored = stored?.slot === conversationId && (stored.text === value || files.length > 0);
  if (!hasStored || stored.mayBeGone) return void drop();

  const newer = await fetchNewer(conversationId, stored.after);
  const getFileIds = ({ fileNames }: Arrival) => files.flatMap(({ id, name }) => (fileNames.includes(name) ? id : []));
  const isDraft = (one: Arrival) =>
    stored.text.trim() ? toLightText(one.text).includes(toLightText(stored.text)) : getFileIds(one).length > 0;
  const present = find()?.stored;
  // Deleted or sent. If another draft was saved during the request, that is not the one that is gone.
  if (newer?.length === 0 || newer?.some(isDraft)) {
    if (present?.text === stored.text) drop();
    return;
  }

  const { owner } = store.getState().chatsDraft;
  for (const one of newer ?? [])
    store.dispatch(
      sentInOtherTab({ sendingId: '', owner, place: conversationId, text: one.text, fileIds: getFileIds(one) }),
    );
  // Without a known draft the composer saves the text again.
  if (present === stored) store.dispatch(draftSaved({ id: conversationId, slot }));
}

/** Merges the platform's draft into the composer: it may have been written on another device or before a restart. */
export async function takeOverMessage(conversationId: string, key: DraftKey, draft: LatestDraft | null): Promise<void> {
  const slot = toSlot(key);
  if (!draft) return dropMessage(conversationId, slot);
  // A template being filled in on another device has replaced the text there. It must not vanish here.
  if (draft.type !== 'TEXT_MESSAGE') return void store.dispatch(draftSaved({ id: conversationId, slot }));
  const { id, payload, files, replyTo, subject } = draft;
  const getStored = () => getComposer(store.getState(), conversationId)?.stored;
  const known = getStored();
  if (known?.slot === slot && known.draftId !== id) {
    // The known draft is gone, and this one was written after it.
    await dropMessage(conversationId, slot);
    // Meanwhile the composer has saved a newer one.
    if (getStored()) return;
  }
  const after = getNewestTime(conversationId);
  const stored = { id, text: payload, files: files.map(toAttachment), replyTo, subject, after };
  store.dispatch(draftLoaded({ id: conversationId, slot, draft: stored }));
}
