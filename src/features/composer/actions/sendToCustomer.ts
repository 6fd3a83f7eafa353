import type { Actor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { getInboxConversationById, getToldConversation } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import { exitSearch } from '@/features/timeline/actions/exitSearch';
import { getIdFromTimelineObject } from '@/features/timeline/logic/getIdFromTimelineObject';
import { sendMessage } from '@/features/timeline/state/actions';
import { getChatMessages } from '@/features/timeline/state/selectors';
import type { MessageReceiver, SendMessageRequest } from '@/model/message';
import type { TimelineMessage } from '@/model/timeline';
import { type Content, findPlace } from '../state/composers';
import { findReceiver } from './findReceiver';
import { continueConversation } from './newConversation';
import { sendContent } from './outbox';

/** The platform's time of the newest thing known of a conversation. */
export function getNewest(conversationId: string) {
  const state = store.getState();
  const [entry] = getChatMessages(state, conversationId);
  // A note that is on its way is its last activity by this device's clock already: the platform's word counts.
  const { sentAt, createdAt } = getToldConversation(state, conversationId)?.lastActivity ?? {};
  const times = [entry?.timestamp, sentAt, createdAt].flatMap((time) => time ?? []);
  return times.sort((a, b) => Date.parse(a) - Date.parse(b)).at(-1);
}

type Message = {
  /** A template, as the timeline shows it. Without it the message is what the composer holds. */
  template?: TimelineMessage;
  toPayload: (
    content: Content,
    about: { conversation: InboxConversation; receiver: MessageReceiver; actor: Actor },
  ) => Promise<SendMessageRequest['payload']>;
};

/**
 * Sends a message into the conversation with that id, whatever screen is open by then; only the id decides whom it reaches.
 * Fails with the reason when the customer does not get it.
 */
export async function sendToCustomer(conversationId: string, { template, toPayload }: Message): Promise<void> {
  const given = getInboxConversationById(store.getState(), conversationId);
  const isFirst = !!given?.temporary;
  const newest = isFirst ? undefined : getNewest(conversationId);
  exitSearch(conversationId);

  /** As it is when the turn of its message has come: an earlier one may have begun it meanwhile. */
  const findConversation = async (sendingId: string): Promise<InboxConversation> => {
    const place = findPlace(store.getState(), sendingId);
    if (isFirst && place && place !== conversationId) return { id: place, type: given.type };
    // A link or a notification can open a conversation that no list has loaded.
    return given?.type ? given : store.dispatch(getConversationDetails(conversationId)).unwrap();
  };

  await sendContent({
    place: conversationId,
    target: isFirst
      ? { type: 'FIRST', contactId: given.contact?.id ?? '', conversationType: given.type }
      : { type: 'MESSAGE', conversationId },
    newest,
    template,
    // Two messages sent at once into a new conversation would begin two.
    isInTurn: isFirst,
    prepare: async (content, actor, sendingId) => {
      const conversation = await findConversation(sendingId);
      const receiver = await findReceiver(conversation, actor);
      const payload = await toPayload(content, { conversation, receiver, actor });
      return { files: content.files, request: { payload, receiver } };
    },
    post: async (message, actor) => {
      const answer = await store.dispatch(sendMessage({ conversationId, template, actor, ...message })).unwrap();
      if (isFirst) continueConversation(conversationId, answer.conversation.id);
      return answer;
    },
    getEntryIds: ({ objects }) => objects.map(getIdFromTimelineObject),
  });
}
