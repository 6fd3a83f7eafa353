import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { RestApi } from '@/core/api/RestApi';
import { haptic } from '@/core/helpers/haptic';
import { sleep } from '@/core/helpers/sleep';
import { navigate, openBottomSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { loadTimelineTo } from '@/features/teamchat/actions/loadTimelineTo';
import { getChat as fetchChat } from '@/features/teamchat/state/chatActions';
import { getChatTimeline } from '@/features/teamchat/state/messageActions';
import { getChat } from '@/features/teamchat/state/selectDirects';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';

/** Of a file, the message that carries it too. */
type Entry = { chatId: string; threadId?: string; messageId: string; attachmentId?: string };

/** The chat comes in first, the thread over it. */
const BEFORE_THREAD = 100;

/** Opens a team chat at one of its messages or files; a reply shows in its thread, over the chat. */
export function useOpenTeamchatEntry() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const [isLoading, setIsLoading] = useState(false);

  async function load({ chatId: id, threadId, messageId, attachmentId }: Entry) {
    const chat = getChat(store.getState(), id, null) ?? (await store.dispatch(fetchChat(id)).unwrap());
    if (!chat?.type) return;
    const type = chat.type === 'GROUP' ? 'group' : 'direct';
    if (threadId) {
      void store.dispatch(getChatTimeline({ id }));
      return async () => {
        navigate('TeamchatChat', { id, type, isNestedChat: true });
        await sleep(BEFORE_THREAD);
        openBottomSheet('Thread', { id, threadId, messageId, attachmentId, type });
      };
    }
    const { data } = await RestApi.teamchat.findMessagePageIndex({ id, messageId });
    await loadTimelineTo(id, data.page);
    const target = attachmentId ? { attachmentId } : { messageId };
    return () => navigate('TeamchatChat', { id, ...target, type, isNestedChat: true });
  }

  async function open(entry: Entry) {
    if (isLoading) return;
    haptic.medium();
    dismissKeyboard();
    setIsLoading(true);
    try {
      const show = await load(entry);
      // Whoever has gone on meanwhile is not called back.
      if (navigation.isFocused()) await show?.();
    } catch (error) {
      ErrorMsg.showWithRetry(t, error, () => open(entry));
    } finally {
      setIsLoading(false);
    }
  }
  return { open, isLoading };
}
