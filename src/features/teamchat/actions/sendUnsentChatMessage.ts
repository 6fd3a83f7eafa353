import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { sendContent } from '@/features/composer/actions/outbox';
import { rememberUploads } from '@/features/composer/actions/rememberUploads';
import { showSendFailure } from '@/features/composer/actions/showSendFailure';
import { getContent } from '@/features/composer/state/selectors';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { FileUsageTypes } from '@/model/files';
import { sendTeamchatMessage, sendThreadMessage } from '../state/messageActions';
import { getLoadedMessages } from '../state/selectChats';
import { getThreadMessages } from '../state/selectThread';

/** A chat, or a thread in it. `threadId` is the id of the thread's first message. */
export type Place = { chatId: string; threadId?: string };

/** The id of the composer for this place. */
export const getComposerId = ({ chatId, threadId }: Place) => threadId ?? chatId;

/**
 * Empties the composer of this place and sends its contents. Returns whether that worked; if not, it tells the user and
 * everything is back in the composer.
 */
export async function sendUnsentChatMessage({ chatId, threadId }: Place): Promise<boolean> {
  const state = store.getState();
  const id = getComposerId({ chatId, threadId });
  const { text, files } = getContent(state, id);
  if (!chatId || (!text.trim() && files.length === 0)) return false;
  // Before the chat has loaded, the store can have old messages of it, of which none is the newest.
  const newest = threadId ? getThreadMessages(state, threadId).at(-1) : getLoadedMessages(state, chatId)[0];
  try {
    await sendContent({
      place: id,
      target: threadId ? { type: 'THREAD', chatId, threadId } : { type: 'CHAT', chatId },
      newest: newest?.createdAt,
      prepare: async ({ text, files }, actor) => {
        const fileIds = await new CorvalineAttachment(files, actor).uploadForTeamChat();
        rememberUploads(id, files, FileUsageTypes.teamchat);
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
