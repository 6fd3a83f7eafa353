/*
 * Leads from a sent item to its place in the conversation. It first looks up the page that holds
 * the entry, with one request for notes and another for messages, then opens the chat with that
 * page and the entry's id. The lookup takes time, so its result and its failure count only while
 * the drafts screen is still open.
 */
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { isForbidden } from '@/core/api/errors';
import { onForbidden } from '@/core/api/onForbidden';
import { RestApi } from '@/core/api/RestApi';
import { haptic } from '@/core/helpers/haptic';
import { replace } from '@/core/navigation/navigationService';
import { findEntryPage } from '@/features/timeline/actions/findEntryPage';
import { getTranslator } from '@/i18n/getTranslator';
import type { SentTimelineItem } from '@/model/draft';
import { dismissKeyboard } from '@/platform/keyboard';
import { areDraftsOpen } from './areDraftsOpen';

export const getSentId = ({ timelineObject: entry }: SentTimelineItem) =>
  entry.timelineType === 'NOTE' ? entry.noteId : entry.id;

/** Opens the conversation and scrolls to the sent entry. After a failure, the alert offers `retry`. */
export async function openSentEntry(item: SentTimelineItem, retry: () => void) {
  haptic.medium();
  dismissKeyboard();
  const { timelineObject: entry, recipient } = item;
  const isNote = entry.timelineType === 'NOTE';
  // A note's own conversation id comes first; a note without one, and any other entry, uses the
  // recipient's conversation.
  const conversationId = (isNote && entry.conversationId) || recipient.conversation?.id;
  if (!conversationId) return ErrorMsg.show({ t: getTranslator() });
  const messageId = getSentId(item);
  const findPage = isNote ? RestApi.getNotePageIndex : RestApi.getMessagePageIndex;
  try {
    const page = await findEntryPage(conversationId, messageId, findPage, areDraftsOpen);
    if (areDraftsOpen()) replace('Chat', { conversationId, messageId, page, isFromSearch: true });
  } catch (failure) {
    // Someone who has moved on gets no alert about an entry they no longer wait for.
    if (!areDraftsOpen()) return;
    if (isForbidden(failure)) onForbidden(failure);
    else ErrorMsg.showWithRetry(getTranslator(), failure, retry);
  }
}
