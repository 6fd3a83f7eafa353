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
import type { Content } from '../state/composer';
import { findPlace } from '../state/selectors';
import { findConversations, type ToCustomer } from './findConversations';
import { findReceiver } from './findReceiver';
import { continueConversation } from './newConversation';
import { sendContent } from './outbox';

/** The time of the newest known entry of these conversations, by the platform's clock. */
export function getNewestTime(...conversationIds: string[]) {
  const state = store.getState();
  const times = conversationIds.flatMap((id) => {
    const [entry] = getChatMessages(state, id);
    // Not `getInboxConversationById`: while a note is being sent, its last activity has a time of this phone's clock.
    const { sentAt, createdAt } = getToldConversation(state, id)?.lastActivity ?? {};
    return [entry?.timestamp, sentAt, createdAt].flatMap((time) => time ?? []);
  });
  return times.sort((a, b) => Date.parse(a) - Date.parse(b)).at(-1);
}

type Message = {
  /** Set to send a template; this is how the timeline shows it. Otherwise the contents of the composer are sent. */
  template?: TimelineMessage;
  /** Uploads the files and returns the request's payload. */
  preparePayload: (
    content: Content,
    about: { conversation: InboxConversation; receiver: MessageReceiver; actor: Actor },
  ) => Promise<SendMessageRequest['payload']>;
};

/**
 * Sends a message to the customer of this conversation. The receiver depends on the id alone, never on the open screen.
 * Resolves and rejects as `sendContent` does.
 */
export async function sendToCustomer(conversationId: string, { template, preparePayload }: Message): Promise<boolean> {
  const given = getInboxConversationById(store.getState(), conversationId);
  const isFirst = !!given?.temporary;
  const target: ToCustomer = isFirst
    ? { type: 'FIRST', contactId: given.contact?.id ?? '', conversationType: given.type }
    : { type: 'MESSAGE', conversationId };
  const newest = getNewestTime(...findConversations(store.getState(), target));
  exitSearch(conversationId);

  /** Runs when earlier messages are sent: one of them may have created the conversation, which then has another id. */
  const findConversation = async (sendingId: string): Promise<InboxConversation> => {
    const place = findPlace(store.getState(), sendingId);
    if (isFirst && place && place !== conversationId) return { id: place, type: given.type };
    // A conversation opened from a link or a notification may not be loaded yet.
    return given?.type ? given : store.dispatch(getConversationDetails(conversationId)).unwrap();
  };

  return sendContent({
    place: conversationId,
    target,
    newest,
    template,
    isFirst,
    prepare: async (content, actor, sendingId) => {
      const conversation = await findConversation(sendingId);
      const receiver = await findReceiver(conversation, actor);
      const payload = await preparePayload(content, { conversation, receiver, actor });
      return { payload, receiver };
    },
    post: async (request, actor) => {
      const answer = await store.dispatch(sendMessage({ conversationId, request, template, actor })).unwrap();
      if (isFirst) continueConversation(conversationId, answer.conversation.id);
      return answer;
    },
    getEntryIds: ({ objects }) => objects.map(getIdFromTimelineObject),
  });
}
