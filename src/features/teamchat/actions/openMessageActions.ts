import { openBottomSheet } from '@/core/navigation/navigationService';
import { dismissKeyboard } from '@/platform/keyboard';
import { getThreadMessageActions, getV2TeamChatMessageActions } from './messageMenu';

/** `threadId` is set for replies only: the id of the thread's first message. */
type Message = { id: string; chatId: string; threadId?: string };

/** Opens the menu of a message, with a row of reactions above it. */
export function openMessageActions({ id, chatId, threadId }: Message) {
  dismissKeyboard();
  const actions = threadId ? getThreadMessageActions(chatId, threadId, id) : getV2TeamChatMessageActions(chatId, id);
  if (actions.length === 0) return;
  openBottomSheet('MessageQuickActions', {
    quickSelect: { conversationId: threadId ?? chatId, messageId: id, variant: 'teamchat' },
    actions,
  });
}
