import { navigate } from '@/core/navigation/navigationService';
import { getChatTimeline } from '../state/messageActions';
import { getChatHelpers, getChatPage, getChatSize } from '../state/selectChats';
import { usePagedTimeline } from './usePagedTimeline';

const source = {
  load: getChatTimeline,
  getHelpers: getChatHelpers,
  getPage: getChatPage,
  getSize: getChatSize,
  leave: () => navigate('Team Chat'),
};

/** Loads what is written in a chat. */
export const useChatTimeline = (id = '') => usePagedTimeline(id, source);
