import { RestApi } from '@/core/api/RestApi';
import { navigate, openBottomSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { loadTimelineTo } from '@/features/teamchat/actions/loadTimelineTo';
import { getChat as loadChat } from '@/features/teamchat/state/chatActions';
import { getChatTimeline } from '@/features/teamchat/state/messageActions';
import { getChat } from '@/features/teamchat/state/selectDirects';
import { dismissKeyboard } from '@/platform/keyboard';
import { useOpenResult } from './useOpenResult';

/** For a file, `messageId` is the message to which it belongs. */
type Entry = { chatId: string; threadId?: string; messageId: string; attachmentId?: string };

/** Opens a team chat and scrolls to a message or a file. For a reply it opens the thread above the chat. */
export function useOpenTeamchatEntry({ chatId: id, threadId, messageId, attachmentId }: Entry) {
  async function load() {
    const chat = getChat(store.getState(), id, null) ?? (await store.dispatch(loadChat(id)).unwrap());
    if (!chat) return;
    const type = chat.type === 'GROUP' ? 'group' : 'direct';
    if (threadId) {
      // The chat itself loads nothing while the thread covers it.
      void store.dispatch(getChatTimeline({ id, page: 0, keepPage: true }));
      return () => {
        // Open the chat below its thread too: closing the thread has to lead back to it.
        navigate('TeamchatChat', { id, type, isNestedChat: true });
        openBottomSheet('Thread', { id, threadId, messageId, attachmentId });
      };
    }
    const { data } = await RestApi.teamchat.findMessagePageIndex({ id, messageId });
    await loadTimelineTo(id, data.page);
    const target = attachmentId ? { attachmentId } : { messageId };
    return () => navigate('TeamchatChat', { id, ...target, type, isNestedChat: true });
  }

  return useOpenResult(attachmentId ?? messageId, async (isWanted) => {
    dismissKeyboard();
    const show = await load();
    if (isWanted()) show?.();
  });
}
