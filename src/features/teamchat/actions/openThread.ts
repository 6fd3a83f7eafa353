import { navigationRef, openBottomSheet } from '@/core/navigation/navigationService';
import type { TeamchatChatRouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { getChat } from '../state/selectDirects';

type ChatKind = NonNullable<TeamchatChatRouteParams['type']>;

/** The screen that shows now knows it best: it may show a chat that the lists do not hold. */
export function getChatKind(chatId: string): ChatKind {
  const { type } = (navigationRef.getCurrentRoute()?.params ?? {}) as TeamchatChatRouteParams;
  return type ?? (getChat(store.getState(), chatId, null)?.type === 'DIRECT' ? 'direct' : 'group');
}

/** Opens the thread on a message. */
export const openThread = (chatId: string, messageId: string) =>
  openBottomSheet('Thread', { id: chatId, threadId: messageId, type: getChatKind(chatId) });
