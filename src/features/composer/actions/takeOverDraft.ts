import { store } from '@/core/store/store';
import { type DraftKey, type TextDraft, toSlot } from '@/model/draft';
import { getStringFromDocument } from '@/model/richText';
import { hasFile } from '../logic/matchArrivals';
import type { LatestDraft } from '../queries/drafts';
import { getNotePlace, isOnItsWay } from '../state/composer';
import { draftLoaded, draftSaved, sentInOtherTab } from '../state/composers';
import { getComposer } from '../state/selectors';
import { fetchArrivals } from './fetchArrivals';
import { getNewestTime } from './sendToCustomer';

const toAttachment = ({ id, name, contentType, fileUrl, fileSizeBytes }: TextDraft['files'][number]) => ({
  id,
  fileId: id,
  name,
  filename: name,
  uri: fileUrl,
  type: contentType,
  size: fileSizeBytes,
});

/** In ms. Nobody can delete a text on one device so soon after it was saved by another one. */
const TOO_SOON = 5000;

/**
 * Two devices that save at the same moment do not see each other's text, and the later save replaces the other one. The
 * replaced text must stay here: forgets that it was in the draft, or the merge would take it for deleted.
 */
function forgetReplaced(id: string, slot: string, { lastModifiedAt = '' }: LatestDraft) {
  const { savedAt = '' } = getComposer(store.getState(), id)?.stored ?? {};
  const age = Date.parse(lastModifiedAt) - Date.parse(savedAt);
  if (age > 0 && age < TOO_SOON) store.dispatch(draftSaved({ id, slot }));
}

export function takeOverNote(conversationId: string, key: DraftKey, draft: LatestDraft | null) {
  const [id, slot] = [getNotePlace(conversationId), toSlot(key)];
  const stored = draft?.type === 'NOTE' ? { id: draft.id, text: getStringFromDocument(draft.content) } : undefined;
  if (draft) forgetReplaced(id, slot, draft);
  store.dispatch(draftLoaded({ id, slot, draft: stored }));
}

/** The messages that this person has sent since the draft was saved. `undefined` without an answer. */
async function fetchNewer(conversationId: string, after = '') {
  const arrivals = await fetchArrivals({ type: 'MESSAGE', conversationId }).catch(() => undefined);
  return arrivals?.filter(({ at }) => !after || Date.parse(at) > Date.parse(after));
}

/**
 * The draft that this device knew is gone: it was deleted on another device, or a message was sent there. With each
 * message the platform deletes its sender's draft, even one with another text. Then that text must stay here.
 */
async function takeOverMissingDraft(conversationId: string, slot: string) {
  const find = () => getComposer(store.getState(), conversationId);
  const drop = () => store.dispatch(draftLoaded({ id: conversationId, slot }));
  const { stored, value, files = [], sending = [] } = find() ?? {};
  const hasContents = !!value || files.length > 0;
  // The draft of a new conversation is stored under the contact's address: there is no timeline yet to ask.
  const isNewConversation = stored?.slot !== conversationId;
  // The message may also be one from here.
  const isExpected = stored?.mayBeGone || sending.some(isOnItsWay);
  // This device only received the draft. The device that wrote it keeps unsent text; keeping it here too would bring
  // back lines deleted there.
  const isCopy = !stored?.savedAt;
  if (isNewConversation || isExpected || isCopy || !hasContents) return void drop();

  const { owner } = store.getState().chatsDraft;
  const newer = await fetchNewer(conversationId, stored.after);
  const present = find()?.stored;
  if (newer?.length === 0) {
    // If another draft was saved during the request, that is not the one that is gone.
    if (present?.text === stored.text) drop();
    return;
  }
  for (const arrival of newer ?? []) {
    const fileIds = files.flatMap((file) => (hasFile(arrival, file) ? file.id : []));
    store.dispatch(sentInOtherTab({ sendingId: '', owner, place: conversationId, text: arrival.text, fileIds }));
  }
  // Without a known draft the composer saves the text again.
  if (present === stored) store.dispatch(draftSaved({ id: conversationId, slot }));
}

/** Merges the platform's draft into the composer: it may have been written on another device or before a restart. */
export async function takeOverMessage(conversationId: string, key: DraftKey, draft: LatestDraft | null): Promise<void> {
  const slot = toSlot(key);
  if (!draft) return takeOverMissingDraft(conversationId, slot);
  // A template being filled in on another device has replaced the text there. It must not vanish here.
  if (draft.type !== 'TEXT_MESSAGE') return void store.dispatch(draftSaved({ id: conversationId, slot }));
  const { id, payload, files, replyTo, subject } = draft;
  const getStored = () => getComposer(store.getState(), conversationId)?.stored;
  const known = getStored();
  if (known?.slot === slot && known.draftId !== id) {
    // The known draft is gone, and this one was written after it.
    const { owner } = store.getState().chatsDraft;
    await takeOverMissingDraft(conversationId, slot);
    // Meanwhile the composer has saved a newer one, or the user has signed out: the next user would get this text.
    if (getStored() || store.getState().chatsDraft.owner !== owner) return;
  }
  forgetReplaced(conversationId, slot, draft);
  const after = getNewestTime(conversationId);
  const stored = { id, text: payload, files: files.map(toAttachment), replyTo, subject, after };
  store.dispatch(draftLoaded({ id: conversationId, slot, draft: stored }));
}
