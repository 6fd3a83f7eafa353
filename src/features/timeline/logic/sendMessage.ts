import { randomUUID } from 'expo-crypto';
import { RestApi } from '@/core/api/RestApi';
import type { ChatRouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import type { LocalAttachment } from '@/model/files';
import type { MessageReceiver, SendMessageResponse } from '@/model/message';
import { sendMessage as send } from '../state/sendMessage';
import { getConversationHandle } from './getConversationHandle';
import { toTimelineMessage } from './toTimelineMessage';

/** The contact has no address on the conversation's channel. */
export class NoAddressError extends Error {}

export type OutgoingMessage = {
  text?: string;
  subject?: string;
  attachments?: LocalAttachment[];
  /** The message that is answered. */
  replyTo?: string;
};

async function findConversation(id: string): Promise<InboxConversation> {
  const known = getInboxConversationById(store.getState(), id);
  if (known?.type) return known;
  // A link or a notification can open a conversation that no list has loaded.
  return store.dispatch(getConversationDetails(id)).unwrap();
}

async function findHandleId({ contact, type }: InboxConversation) {
  if (!contact?.id) return undefined;
  const { data } = await RestApi.getContactDetails(contact.id);
  return getConversationHandle(data.handles ?? [], type)?.id;
}

/** A conversation that exists only on this phone is a channel and a handle of the contact. */
async function findReceiver(
  conversation: InboxConversation,
  chosen: ChatRouteParams['handle'],
): Promise<MessageReceiver> {
  if (!conversation.temporary) return { type: 'CONVERSATION', conversationId: conversation.id };
  const channelId = chosen?.channelId || conversation.messageChannelConfiguration?.id;
  const contactHandleId = chosen?.contactHandleId || conversation.contactHandleId || (await findHandleId(conversation));
  if (!channelId || !contactHandleId) throw new NoAddressError();
  return { type: 'CHANNEL_AND_CONTACT_HANDLE', channelId, contactHandleId };
}

/** Each file is an entry of its own, and so is the text; a mail is one entry with everything. */
function toEntries(conversationId: string, isMail: boolean, message: OutgoingMessage) {
  const { text, attachments = [], ...rest } = message;
  const contents: Pick<OutgoingMessage, 'text' | 'attachments'>[] = isMail
    ? [{ text, attachments }]
    : [...attachments.map((file) => ({ attachments: [file] })), { text }];
  const now = Date.now();
  return contents
    .filter((content) => content.text || content.attachments?.length)
    .map((content, index) => {
      // The timeline is sorted by time: without a difference the text could stand above its files.
      const timestamp = new Date(now + index).toISOString();
      return toTimelineMessage({ ...rest, ...content, conversationId, id: randomUUID(), timestamp });
    });
}

/**
 * Sends a message into the conversation, which may be one that begins with it; `handle` is then the one that was chosen
 * for it. Fails with the reason when it cannot be sent.
 */
export async function sendMessage(
  conversationId: string,
  message: OutgoingMessage,
  handle?: ChatRouteParams['handle'],
): Promise<SendMessageResponse> {
  const conversation = await findConversation(conversationId);
  const receiver = await findReceiver(conversation, handle);
  const { text, subject, attachments = [], replyTo } = message;
  const isNew = receiver.type !== 'CONVERSATION';
  return store
    .dispatch(
      send({
        conversationId,
        payload: {
          payload: {
            type: 'TEXT_MESSAGE',
            fileIds: [],
            payload: text || null,
            subject: subject || null,
            ...(!isNew && { replyTo: replyTo || null }),
          },
          receiver,
        },
        messages: toEntries(conversationId, conversation.type === 'MAIL', {
          ...message,
          ...(isNew && { replyTo: '' }),
        }),
        attachments,
      }),
    )
    .unwrap();
}
