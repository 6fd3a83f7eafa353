import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { noteStoredFiles } from '@/features/composer/actions/noteStoredFiles';
import { sendContent } from '@/features/composer/actions/outbox';
import { showSendFailure } from '@/features/composer/actions/showSendFailure';
import { getContent } from '@/features/composer/state/composers';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { FileUsageTypes } from '@/model/files';
import { sendTeamchatMessage, sendThreadMessage } from '../state/messageActions';
import { getChatMessages } from '../state/selectChats';
import { getThreadMessages } from '../state/selectThread';

/** Where somebody writes: a chat, or the thread on one of its messages. */
export type Place = { chatId: string; threadId?: string };

/** Under which a composer keeps what is not sent yet. */
export const getComposerId = ({ chatId, threadId }: Place) => threadId ?? chatId;

/**
 * Sends what the composer of this place holds, and empties it at once. True when the platform has the message; otherwise
 * the user is told and the composer holds everything again.
 */
export async function sendUnsentChatMessage({ chatId, threadId }: Place): Promise<boolean> {
  const state = store.getState();
  const id = getComposerId({ chatId, threadId });
  const { text, files } = getContent(state, id);
  if (!chatId || (!text.trim() && files.length === 0)) return false;
  const newest = threadId ? getThreadMessages(state, threadId).at(-1) : getChatMessages(state, chatId)[0];
  try {
    await sendContent({
      place: id,
      target: threadId ? { type: 'THREAD', chatId, threadId } : { type: 'CHAT', chatId },
      newest: newest?.createdAt,
      // Colleagues read what was written quickly in the order in which it was written.
      isInTurn: true,
      prepare: async ({ text, files }, actor) => {
        const fileIds = await new CorvalineAttachment(files, actor).uploadForTeamChat();
        noteStoredFiles(id, files, FileUsageTypes.teamchat);
        return { chatId, text, fileIds };
      },
      post: (message, actor) =>
        store
          .dispatch(
            threadId ? sendThreadMessage({ ...message, threadId, actor }) : sendTeamchatMessage({ ...message, actor }),
          )
          .unwrap(),
      getEntryIds: (item) => [item.id],
    });
    return true;
  } catch (failure) {
    haptic.error();
    showSendFailure(failure);
    return false;
  }
}
