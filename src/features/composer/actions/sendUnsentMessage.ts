import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { getChatParams } from '@/features/timeline/actions/chatRoute';
import { getFileUsageTypeForConversation } from '@/features/timeline/logic/getFileUsageTypeForConversation';
import { getContent, isNewPlace } from '../state/composers';
import { openComposer } from './newConversation';
import { noteStoredFiles } from './noteStoredFiles';
import { sendToCustomer } from './sendToCustomer';
import { showSendFailure } from './showSendFailure';

/**
 * Sends what the composer of the conversation holds, and empties it at once. True when the platform has it; otherwise the
 * user is told and the composer holds everything again.
 */
export async function sendUnsentMessage(conversationId: string): Promise<boolean> {
  const { text, files } = getContent(store.getState(), conversationId);
  if (!text.trim() && files.length === 0) return false;
  try {
    await sendToCustomer(conversationId, {
      toPayload: async ({ text, files, subject, replyTo }, { conversation, receiver, actor }) => {
        const usage = getFileUsageTypeForConversation(conversation.type);
        const fileIds = await new CorvalineAttachment(files, actor).uploadForConversation(usage);
        noteStoredFiles(conversation.id, files, usage);
        const answered = receiver.type === 'CONVERSATION' ? { replyTo: replyTo || null } : {};
        return { type: 'TEXT_MESSAGE', payload: text || null, subject: subject || null, fileIds, ...answered };
      },
    });
    return true;
  } catch (failure) {
    haptic.error();
    // No list leads to a new conversation: it goes with its screen.
    const isLeft = isNewPlace(conversationId) && !getChatParams(conversationId);
    showSendFailure(failure, isLeft ? () => openComposer(conversationId) : undefined);
    return false;
  }
}
