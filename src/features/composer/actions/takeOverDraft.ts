import { store } from '@/core/store/store';
import { getChatParams, setChatParams } from '@/features/timeline/actions/chatRoute';
import { selectDraftMessage } from '@/features/timeline/state/selectors';
import { useMessageToReplyStore as replyTargets } from '@/features/timeline/state/useMessageToReplyStore';
import type { DraftKey, TextDraft } from '@/model/draft';
import type { LocalAttachment } from '@/model/files';
import { getStringFromDocument } from '@/model/richText';
import type { LatestDraft } from '../queries/drafts';
import { draftLoaded, getNoteDraftId } from '../state/chatsDraft';
import { draftFiles } from '../state/draftFiles';
import { unsentFiles } from '../state/unsentFiles';

/** Names the place of a draft on the platform. */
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

function takeText(id: string, key: DraftKey, draft?: { id: string; text: string }) {
  store.dispatch(draftLoaded({ id, slot: toSlot(key), draft }));
  return selectDraftMessage(store.getState(), id);
}

export function takeOverNote(conversationId: string, key: DraftKey, draft: LatestDraft | null) {
  const isNote = draft?.type === 'NOTE';
  const stored = isNote ? { id: draft.id, text: getStringFromDocument(draft.content) } : undefined;
  takeText(getNoteDraftId(conversationId), key, stored);
}

/**
 * Brings a message that was begun elsewhere, or before a restart, into the composer of a conversation. `isOpening`: the
 * composer has just opened; later on, only the text can have changed on another device.
 */
export function takeOverMessage(conversationId: string, key: DraftKey, draft: LatestDraft | null, isOpening: boolean) {
  if (draft?.type !== 'TEXT_MESSAGE') return void takeText(conversationId, key);
  const { id, payload, files, replyTo, subject } = draft;
  const text = takeText(conversationId, key, { id, text: payload });
  // Another text: the draft was sent or changed here since, and the rest of it with it.
  if (!isOpening || text !== payload) return;
  const missing: LocalAttachment[] = files.filter((file) => !draftFiles.has(file.id)).map(toAttachment);
  for (const file of missing) draftFiles.add(file.id);
  if (missing.length > 0) unsentFiles.set(conversationId, [...missing, ...unsentFiles.get(conversationId)]);
  if (!text && unsentFiles.get(conversationId).length === 0) return;
  if (replyTo && !replyTargets.getMessageId(conversationId)) replyTargets.update(conversationId, replyTo);
  if (subject && getChatParams(conversationId)?.subject !== subject) setChatParams(conversationId, { subject });
}
