import { store } from '@/core/store/store';
import type { DraftKey, TextDraft } from '@/model/draft';
import { getStringFromDocument } from '@/model/richText';
import type { LatestDraft } from '../queries/drafts';
import { getNotePlace } from '../state/composer';
import { draftLoaded } from '../state/composers';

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

/** Merges the platform's draft into the composer: it may have been written on another device or before a restart. */
export function takeOverMessage(conversationId: string, key: DraftKey, draft: LatestDraft | null) {
  const slot = toSlot(key);
  if (draft?.type !== 'TEXT_MESSAGE') return void store.dispatch(draftLoaded({ id: conversationId, slot }));
  const { id, payload, files, replyTo, subject } = draft;
  const stored = { id, text: payload, files: files.map(toAttachment), replyTo, subject };
  store.dispatch(draftLoaded({ id: conversationId, slot, draft: stored }));
}
