import { createSelector } from '@reduxjs/toolkit';
import { navigate } from '@/core/navigation/navigationService';
import type { Outcome } from '@/core/store/loading';
import type { AppDispatch, RootState } from '@/core/store/store';
import type { TimelineLoad } from '@/core/store/timelines';
import { getUnreadChatCount } from '@/core/unread/selectors';
import { getChat as loadChat } from '../state/chatActions';
import { getChatTimeline } from '../state/messageActions';
import { getChatHelpers, getChatPage, getChatReach, getChatSize } from '../state/selectChats';
import { getChat } from '../state/selectDirects';
import { usePagedTimeline } from './usePagedTimeline';

/**
 * Loads a page, and the chat itself if it is not known yet, as after a link. Both are one load, so that a retry also
 * repeats the one for the chat: without it the screen would stay without a name.
 */
const load = (page: TimelineLoad) => (dispatch: AppDispatch, getState: () => RootState) => {
  const messages = dispatch(getChatTimeline(page));
  if (getChat(getState(), page.id, null)) return messages;
  const chat = dispatch(loadChat(page.id));
  const both = Promise.all([chat, messages]).then((outcomes: [Outcome, Outcome]) => {
    const rejected = outcomes.filter(({ meta }) => meta.requestStatus === 'rejected');
    // If the user has left the chat meanwhile, an earlier failure must not be reported on the next screen.
    return rejected.find(({ meta }) => meta.aborted) ?? rejected[0] ?? outcomes[1];
  });
  const abort = () => {
    chat.abort();
    messages.abort();
  };
  return Object.assign(both, { abort });
};

/**
 * The messages alone do not count as loaded: after the user has left a group they can still be in the store, but the
 * group's name and members are not.
 */
const getHelpers = createSelector(
  [getChatHelpers, (state: RootState, id: string) => getChat(state, id, null) !== null],
  (helpers, isKnown) => ({ ...helpers, isLoaded: helpers.isLoaded && isKnown }),
);

const source = {
  load,
  getHelpers,
  getPage: getChatPage,
  getSize: getChatSize,
  getReach: getChatReach,
  getUnreadCount: getUnreadChatCount,
  leave: () => navigate('Team Chat'),
};

/** Loads the messages of a chat. */
export const useChatTimeline = (id: string) => usePagedTimeline(id, source);
