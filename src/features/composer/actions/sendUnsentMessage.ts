import { haptic } from '@/core/helpers/haptic';
import type { Actor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { getChatParams } from '@/features/timeline/actions/chatRoute';
import { exitSearch } from '@/features/timeline/actions/exitSearch';
import { getFileUsageTypeForConversation } from '@/features/timeline/logic/getFileUsageTypeForConversation';
import { getIdFromTimelineObject } from '@/features/timeline/logic/getIdFromTimelineObject';
import { sendMessage } from '@/features/timeline/state/actions';
import { getChatMessages } from '@/features/timeline/state/selectors';
import type { SendMessageRequest } from '@/model/message';
import { type Content, findPlace, getContent } from '../state/composers';
import { findReceiver } from './findReceiver';
import { continueConversation, openComposer } from './newConversation';
import { sendContent } from './outbox';
import { showSendFailure } from './showSendFailure';

/** The platform's time of the newest thing known of a conversation. */
function getNewest(conversationId: string, conversation?: InboxConversation) {
  const [entry] = getChatMessages(store.getState(), conversationId);
  const times = [entry?.timestamp, conversation?.lastActivity?.sentAt].flatMap((time) => time ?? []);
  return times.sort((a, b) => Date.parse(a) - Date.parse(b)).at(-1);
}

async function toRequest(
  conversation: InboxConversation,
  { text, files, subject, replyTo }: Content,
  actor: Actor,
): Promise<SendMessageRequest> {
  const receiver = await findReceiver(conversation, actor);
  const usage = getFileUsageTypeForConversation(conversation.type);
  const fileIds = await new CorvalineAttachment(files, actor).uploadForConversation(usage);
  const answered = receiver.type === 'CONVERSATION' ? { replyTo: replyTo || null } : {};
  const payload = { type: 'TEXT_MESSAGE' as const, payload: text || null, subject: subject || null, fileIds };
  return { payload: { ...payload, ...answered }, receiver };
}

/**
 * Sends what the composer of the conversation holds, and empties it at once. Only the conversation's id decides whom the
 * message reaches. True when the platform has it; otherwise the user is told and the composer holds everything again.
 */
export async function sendUnsentMessage(conversationId: string): Promise<boolean> {
  const { text, files } = getContent(store.getState(), conversationId);
  if (!text.trim() && files.length === 0) return false;
  const given = getInboxConversationById(store.getState(), conversationId);
  const isFirst = !!given?.temporary;
  const newest = getNewest(conversationId, given);
  exitSearch(conversationId);

  /** As it is when the turn of its message has come: an earlier one may have begun it meanwhile. */
  const findConversation = async (sendingId: string): Promise<InboxConversation> => {
    const place = findPlace(store.getState(), sendingId);
    if (isFirst && place && place !== conversationId) return { id: place, type: given.type };
    // A link or a notification can open a conversation that no list has loaded.
    return given?.type ? given : store.dispatch(getConversationDetails(conversationId)).unwrap();
  };

  try {
    await sendContent({
      place: conversationId,
      target: isFirst
        ? { type: 'FIRST', contactId: given.contact?.id ?? '', conversationType: given.type }
        : { type: 'MESSAGE', conversationId },
      newest: isFirst ? undefined : newest,
      // Two messages sent at once into a new conversation would begin two.
      isInTurn: isFirst,
      prepare: async (content, actor, sendingId) => ({
        files: content.files,
        request: await toRequest(await findConversation(sendingId), content, actor),
      }),
      post: async ({ request, files }, actor) => {
        const answer = await store.dispatch(sendMessage({ conversationId, request, files, actor })).unwrap();
        if (isFirst) continueConversation(conversationId, answer.conversation.id);
        return answer;
      },
      getEntryIds: ({ objects }) => objects.map(getIdFromTimelineObject),
    });
    return true;
  } catch (failure) {
    haptic.error();
    // No list leads to a new conversation: it goes with its screen.
    const isLeft = isFirst && !getChatParams(conversationId);
    showSendFailure(failure, isLeft ? () => openComposer(conversationId) : undefined);
    return false;
  }
}
