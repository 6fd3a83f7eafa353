import { navigate } from '@/core/navigation/navigationService';
import type { RootState } from '@/core/store/store';
import { getChatTimeline } from '../state/messageActions';
import { getChatHelpers, getChatPage, getChatSize } from '../state/selectChats';
import { getChat } from '../state/selectDirects';
import { usePagedTimeline } from './usePagedTimeline';

const source = {
  load: getChatTimeline,
  getHelpers: getChatHelpers,
  getPage: getChatPage,
  getSize: getChatSize,
  getUnreadCount: (state: RootState, id: string) => getChat(state, id, null)?.unreadMessageCount ?? 0,
  leave: () => navigate('Team Chat'),
};

/** Loads the messages of a chat. */
export const useChatTimeline = (id = '') => usePagedTimeline(id, source);
