import { navigate } from '@/core/navigation/navigationService';
import { getUnreadChatCount } from '@/core/unread/selectors';
import { getChatTimeline } from '../state/messageActions';
import { getChatHelpers, getChatPage, getChatReach, getChatSize } from '../state/selectChats';
import { usePagedTimeline } from './usePagedTimeline';

const source = {
  load: getChatTimeline,
  getHelpers: getChatHelpers,
  getPage: getChatPage,
  getSize: getChatSize,
  getReach: getChatReach,
  getUnreadCount: getUnreadChatCount,
  leave: () => navigate('Team Chat'),
};

/** Loads the messages of a chat. */
export const useChatTimeline = (id = '') => usePagedTimeline(id, source);
