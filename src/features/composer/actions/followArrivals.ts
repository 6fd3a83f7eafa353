import { getSignedInUser } from '@/core/store/account/selectors';
import { type RootState, store } from '@/core/store/store';
import { getChatMessages as getChatItems } from '@/features/teamchat/state/selectChats';
import { getThreadMessages } from '@/features/teamchat/state/selectThread';
import { getChatMessages } from '@/features/timeline/state/selectors';
import { toArrival, toChatArrival } from '../logic/toArrival';
import type { Target } from '../state/composer';
import { getAllSending } from '../state/selectors';
import { findConversations } from './findConversations';
import { markArrived } from './outbox';

function checkTimelines(state: RootState, target: Target) {
  const user = getSignedInUser(state);
  if (target.type === 'CHAT' || target.type === 'THREAD') {
    const items =
      target.type === 'CHAT' ? getChatItems(state, target.chatId) : getThreadMessages(state, target.threadId);
    return markArrived(
      target,
      items.flatMap((item) => toChatArrival(item, user) ?? []),
    );
  }
  const arrivals = findConversations(state, target).flatMap((conversationId) =>
    getChatMessages(state, conversationId).flatMap((entry) => {
      const arrival = (entry.timelineType === 'NOTE') === (target.type === 'NOTE') && toArrival(entry, user);
      return arrival ? { ...arrival, conversationId } : [];
    }),
  );
  markArrived(target, arrivals);
}

/**
 * When a request gets no answer, its message returns to the composer though the platform may have it. If it then
 * appears in a timeline, remove it from the composer; otherwise the user would send it twice.
 */
export function followArrivals() {
  let { chat, v2teamchat } = store.getState();
  store.subscribe(() => {
    const state = store.getState();
    if (state.chat === chat && state.v2teamchat === v2teamchat) return;
    ({ chat, v2teamchat } = state);
    for (const { target, status } of getAllSending(state))
      if (status === 'unsure' || status === 'returned') checkTimelines(state, target);
  });
}
