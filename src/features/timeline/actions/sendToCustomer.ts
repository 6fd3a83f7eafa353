import { randomUUID } from 'expo-crypto';
import { RestApi } from '@/core/api/RestApi';
import type { ChatRouteParams } from '@/core/navigation/types';
import { type Actor, getActor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import type { InboxConversation } from '@/features/inbox/state/types';
import type { LocalAttachment } from '@/model/files';
import type { MessageReceiver, SendMessageResponse } from '@/model/message';
import { getConversationHandle } from '../logic/getConversationHandle';
import { sendMessage } from '../state/sendMessage';
import { toTimelineMessage } from './toTimelineMessage';

/** The contact has no address on the conversation's channel. */
export class NoAddressError extends Error {}

export type OutgoingMessage = {
  text?: string;
  subject?: string;
  attachments?: LocalAttachment[];
  /** The message that is answered. */
  replyTo?: string | null;
};

async function findHandleId({ contact, type }: InboxConversation, actor?: Actor) {
  if (!contact?.id) return undefined;
  const { data } = await RestApi.getContactDetails(contact.id, { actor });
  return getConversationHandle(data.handles ?? [], type)?.id;
}

/** The channel and the contact's handle on it. */
export async function findAddress(
  conversation: InboxConversation,
  chosen?: ChatRouteParams['handle'],
  actor?: Actor,
): Promise<MessageReceiver> {
  const channelId = chosen?.channelId || conversation.messageChannelConfiguration?.id;
  const contactHandleId =
    chosen?.contactHandleId || conversation.contactHandleId || (await findHandleId(conversation, actor));
  if (!channelId || !contactHandleId) throw new NoAddressError();
  return { type: 'CHANNEL_AND_CONTACT_HANDLE', channelId, contactHandleId };
}

/** A conversation that exists only on this phone is known by its address alone. */
export const findReceiver = async (
  conversation: InboxConversation,
  chosen: ChatRouteParams['handle'],
  actor?: Actor,
): Promise<MessageReceiver> =>
  conversation.temporary
    ? findAddress(conversation, chosen, actor)
    : { type: 'CONVERSATION', conversationId: conversation.id };

/** Each file is an entry of its own, and so is the text; a mail is one entry with everything. */
function toEntries({ id: conversationId, type }: InboxConversation, message: OutgoingMessage) {
  const { text, attachments = [], subject, replyTo } = message;
  const contents: Pick<OutgoingMessage, 'text' | 'attachments'>[] =
    type === 'MAIL' ? [{ text, attachments }] : [...attachments.map((file) => ({ attachments: [file] })), { text }];
  const now = Date.now();
  return contents
    .filter((content) => content.text || content.attachments?.length)
    .map((content, index) => {
      // The timeline is sorted by time: without a difference the text could stand above its files.
      const timestamp = new Date(now + index).toISOString();
      return toTimelineMessage({ ...content, subject, replyTo, conversationId, type, id: randomUUID(), timestamp });
    });
}

/**
 * Sends a message into a conversation, which is given as it was when the user decided to: what is opened, changed or
 * removed meanwhile has no say in whom the message reaches. A conversation that begins with the message may come with the
 * `handle` that was chosen for it. Fails with the reason when the message cannot be sent.
 */
export async function sendToCustomer(
  given: InboxConversation,
  { text, subject, attachments = [], replyTo }: OutgoingMessage,
  handle?: ChatRouteParams['handle'],
): Promise<SendMessageResponse> {
  const actor = getActor();
  // A link or a notification can open a conversation that no list has loaded.
  const conversation = given.type ? given : await store.dispatch(getConversationDetails(given.id)).unwrap();
  const receiver = await findReceiver(conversation, handle, actor);
  const answered = receiver.type === 'CONVERSATION' ? { replyTo: replyTo || null } : {};
  const request = {
    conversationId: conversation.id,
    type: conversation.type,
    payload: {
      payload: {
        type: 'TEXT_MESSAGE' as const,
        fileIds: [],
        payload: text || null,
        subject: subject || null,
        ...answered,
      },
      receiver,
    },
    messages: toEntries(conversation, { text, subject, attachments, ...answered }),
    attachments,
    actor,
  };
  return store.dispatch(sendMessage(request)).unwrap();
}
