import type { ApiClient } from '@/core/api/query/ApiClient';
import { isEqual } from '@/core/helpers/isEqual';
import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { store } from '@/core/store/store';
import type { DraftKey, WriteDraftDTO } from '@/model/draft';
import { getDocumentFromString, getStringFromDocument } from '@/model/richText';
import { featureFlags } from '@/platform/featureFlags';
import { shouldPersistDraft } from '../logic/shouldPersistDraft';
import { fetchLatestDraft, setLatestDraft } from '../queries/drafts';
import { getNotePlace } from '../state/composer';
import { getComposer, getContent } from '../state/selectors';
import { getDraftWriter } from './getDraftWriter';
import { takeOverMessage, takeOverNote } from './takeOverDraft';

/** A draft of a message or a note, not of a template. */
export type TextBody = Exclude<WriteDraftDTO, { type: 'WHATS_APP_TEMPLATE_MESSAGE' }>;

/** The text and the files of a draft that is saved, as the composer compares them. */
export const toSaved = (body: TextBody) =>
  body.type === 'NOTE'
    ? { text: getStringFromDocument(body.content), fileIds: [] }
    : { text: body.payload ?? '', fileIds: body.fileIds };

const isSame = (one: ReturnType<typeof toSaved>, other?: ReturnType<typeof toSaved>) =>
  one.text === other?.text && one.fileIds.join() === other.fileIds.join();

/**
 * Call it before a draft is saved. Adds what the same person has written on another device since this one last looked:
 * the save would replace it, and then it would vanish there too. Removes what was sent there: it would be sent again.
 * Returns the body with these changes. Returns undefined if nothing is left to save, or if somebody types again: another
 * text would move the cursor.
 */
export async function takeOverNews<Given extends WriteDraftDTO>(
  apiClient: ApiClient,
  conversationId: string,
  key: DraftKey,
  body: Given,
  isOutdated = () => false,
): Promise<Given | TextBody | undefined> {
  if (!featureFlags.isOn(LAUNCH_DARKLY_FLAG_KEYS.DraftController)) return body;
  const isNote = body.type === 'NOTE';
  const params = { group: isNote ? 'NOTE' : 'MESSAGE', ...key } as const;
  // Without an answer nothing may be saved: it could replace a text that this device has never seen.
  const draft = await fetchLatestDraft(apiClient, params);
  const place = isNote ? getNotePlace(conversationId) : conversationId;
  if (draft?.type === 'WHATS_APP_TEMPLATE_MESSAGE') {
    // It may be open on another device: an empty composer must not delete it. But one that was filled in here has to go.
    const isEmpty = body.type === 'TEXT_MESSAGE' && !body.payload && body.fileIds.length === 0;
    return isEmpty && !getDraftWriter(place).isUnsure ? undefined : body;
  }
  const known = getComposer(store.getState(), place)?.stored;
  const held = draft && toSaved(draft.type === 'NOTE' ? draft : { ...draft, fileIds: draft.files.map(({ id }) => id) });
  // The last save of this device counts as known even if its answer was lost.
  const isKnown = held ? isSame(held, getDraftWriter(place).saved) || isSame(held, known) : !known;
  if (isKnown) return body;
  if (isOutdated()) return undefined;
  const before = getContent(store.getState(), place);
  if (isNote) takeOverNote(conversationId, key, draft);
  else await takeOverMessage(conversationId, key, draft);
  const { text, files, subject, replyTo } = getContent(store.getState(), place);
  if (body.type === 'WHATS_APP_TEMPLATE_MESSAGE' || (text === before.text && isEqual(files, before.files))) return body;
  // Files that are not uploaded yet follow with the next save.
  const fileIds = files.flatMap(({ fileId }) => fileId ?? []);
  if (!text.trim() && fileIds.length === 0) return undefined;
  const merged: TextBody =
    body.type === 'NOTE'
      ? { ...body, content: getDocumentFromString(text) }
      : { ...body, payload: text, fileIds, subject: subject || null, replyTo: body.replyTo || replyTo || null };
  if (shouldPersistDraft(merged, draft, draft)) return merged;
  // The platform has all of it. Saving it again could replace what is being typed on the other device. The composer saves
  // what differs from the cached draft, so cache this one.
  setLatestDraft(apiClient, params, (previous) => (previous === undefined ? undefined : draft));
  return undefined;
}
