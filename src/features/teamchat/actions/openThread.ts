import { getCurrentRoute, openBottomSheet } from '@/core/navigation/navigationService';
import type { TeamchatChatRouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { findPlace } from '@/features/composer/state/selectors';
import { getChat } from '../state/selectDirects';

type ChatKind = NonNullable<TeamchatChatRouteParams['type']>;

/** The type of a chat. The open screen knows it even for a chat that is in no loaded list. */
function getChatKind(chatId: string): ChatKind {
  const { type } = (getCurrentRoute()?.params ?? {}) as TeamchatChatRouteParams;
  return type ?? (getChat(store.getState(), chatId, null)?.type === 'DIRECT' ? 'direct' : 'group');
}

/** Opens the thread of a message. One that is still being sent has none: the screen would open and close at once. */
export function openThread(chatId: string, messageId: string) {
  if (findPlace(store.getState(), messageId)) return;
  openBottomSheet('Thread', { id: chatId, threadId: messageId, type: getChatKind(chatId) });
}
