import { getActor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { openTarget } from '@/features/composer/actions/openTarget';
import { sendContent } from '@/features/composer/actions/outbox';
import { rememberUploads } from '@/features/composer/actions/rememberUploads';
import { showSendFailure } from '@/features/composer/actions/showSendFailure';
import type { Target } from '@/features/composer/state/composer';
import { getContent } from '@/features/composer/state/selectors';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { getFrontChat } from '@/features/timeline/actions/chatRoute';
import { FileUsageTypes } from '@/model/files';
import { sendTeamchatMessage, sendThreadMessage } from '../state/messageActions';
import { getLoadedMessages } from '../state/selectChats';
import { getThreadMessages } from '../state/selectThread';
import type { Place } from '../state/types';

/** The id of the composer for this place. */
export const getComposerId = ({ chatId, threadId }: Place) => threadId ?? chatId;

/** Whether no other place to write in was opened above this one. */
function isInFront({ chatId, threadId }: Place) {
  const { name, params } = getFrontChat() ?? {};
  const shown = (params ?? {}) as { id?: string; threadId?: string };
  return threadId ? name === 'Thread' && shown.threadId === threadId : name === 'TeamchatChat' && shown.id === chatId;
}

/**
 * Empties the composer of this place and sends its contents. Returns whether the message is known to have arrived. If it
 * was not sent, it tells the user and everything is back in the composer.
 */
export async function sendUnsentChatMessage({ chatId, threadId }: Place): Promise<boolean> {
  const state = store.getState();
  const id = getComposerId({ chatId, threadId });
  const { text, files } = getContent(state, id);
  if (!chatId || (!text.trim() && files.length === 0)) return false;
  // Before the chat has loaded, the store can have old messages of it, of which none is the newest.
  const newest = threadId ? getThreadMessages(state, threadId).at(-1) : getLoadedMessages(state, chatId)[0];
  const target: Target = threadId ? { type: 'THREAD', chatId, threadId } : { type: 'CHAT', chatId };
  const { workspaceId } = getActor();
  try {
    return await sendContent({
      place: id,
      target,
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
  } catch (failure) {
    // If the chat was left since, lead back to it: the user would take the alert for a message on the present screen.
    const isLeft = !isInFront({ chatId, threadId }) && getActor().workspaceId === workspaceId;
    showSendFailure(failure, isLeft ? () => openTarget(target) : undefined);
    return false;
  }
}
