import { RestApi } from '@/core/api/RestApi';
import type { Actor } from '@/core/session/Actor';
import type { InboxConversation } from '@/features/inbox/state/types';
import type { MessageReceiver } from '@/model/message';
import { getConversationHandle } from '../logic/getConversationHandle';

/** The contact has no address on the conversation's channel. */
export class NoAddressError extends Error {}

async function findHandleId({ contact, type }: InboxConversation, actor?: Actor) {
  if (!contact?.id) return undefined;
  const { data } = await RestApi.getContactDetails(contact.id, { actor });
  return getConversationHandle(data.handles ?? [], type)?.id;
}

/** The channel and the contact's handle on it. */
export async function findChannelAndHandle(conversation: InboxConversation, actor?: Actor): Promise<MessageReceiver> {
  const channelId = conversation.messageChannelConfiguration?.id;
  if (!channelId) throw new Error('The conversation has no channel');
  const contactHandleId = conversation.contactHandleId || (await findHandleId(conversation, actor));
  if (!contactHandleId) throw new NoAddressError();
  return { type: 'CHANNEL_AND_CONTACT_HANDLE', channelId, contactHandleId };
}

/** The platform does not know a new conversation yet, so its message goes to the contact's address. */
export const findReceiver = async (conversation: InboxConversation, actor?: Actor): Promise<MessageReceiver> =>
  conversation.temporary
    ? findChannelAndHandle(conversation, actor)
    : { type: 'CONVERSATION', conversationId: conversation.id };
