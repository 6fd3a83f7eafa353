import { createKeyedStore } from '@/core/helpers/createKeyedStore';

const targets = createKeyedStore('', 'session');

/** Which message the next answer in a conversation replies to: its id, "" for none. */
export const useMessageToReplyStore = Object.assign((conversationId?: string) => targets.useValue(conversationId), {
  getMessageId: targets.get,
  update: (conversationId: string, messageId: string) => targets.set(conversationId, messageId),
});
