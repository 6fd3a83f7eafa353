/*
 * The contents reach the payload through a callback given to sendToCustomer, which supplies the
 * conversation, receiver and actor to use. The upload comes first because the payload needs the
 * file ids it returns. What sendToCustomer throws ends in the catch, as an alert and false.
 */
import { getActor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { getFileUsageTypeForConversation } from '@/features/timeline/logic/getFileUsageTypeForConversation';
import { getContent } from '../state/selectors';
import { getWayBack } from './openTarget';
import { rememberUploads } from './rememberUploads';
import { sendToCustomer } from './sendToCustomer';
import { showSendFailure } from './showSendFailure';

/**
 * Empties the composer of the conversation and sends its contents. Returns whether a message was sent. After a failure it
 * tells the user, and everything is back in the composer.
 */
export async function sendUnsentMessage(conversationId: string): Promise<boolean> {
  const unsent = getContent(store.getState(), conversationId);
  // Spaces alone count as empty, but one file without text is enough to send.
  if (!unsent.text.trim() && unsent.files.length === 0) return false;
  // Read before the await, so that the way back belongs to whoever began the send.
  const sender = getActor();
  try {
    return await sendToCustomer(conversationId, {
      preparePayload: async ({ text, files, subject, replyTo }, { conversation, receiver, actor }) => {
        const usage = getFileUsageTypeForConversation(conversation.type);
        const fileIds = await new CorvalineAttachment(files, actor).uploadForConversation(usage);
        // Reached only when the upload has succeeded.
        rememberUploads(conversation.id, files, usage);
        // For other receivers the key is absent, not null.
        const answered = receiver.type === 'CONVERSATION' ? { replyTo: replyTo || null } : {};
        return { type: 'TEXT_MESSAGE', payload: text || null, subject: subject || null, fileIds, ...answered };
      },
    });
  } catch (failure) {
    showSendFailure(failure, getWayBack({ type: 'MESSAGE', conversationId }, sender));
    return false;
  }
}
