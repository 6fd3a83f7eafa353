import type { UnknownAction } from '@reduxjs/toolkit';
import { store } from '@/core/store/store';
import { isUnreadNews } from '@/core/unread/isUnreadNews';
import { checkUnread, refreshUnread } from '@/core/unread/refreshUnread';
import { getUnreadIn } from '@/core/unread/selectors';
import { hearChatEnd, hearConversation, hearDeletion, hearItem, hearMessage, hearReading } from '@/core/unread/unread';
import { isChatMessage } from '@/features/timeline/logic/isChatMessage';
import type { UserWorkspace } from '@/model/people';
import type { EventTime, TimelineDeleteEvent, TimelineEvent } from '@/model/teamChat';
import { isUnread, type TimelineObject } from '@/model/timeline';
import { applyLive } from '../liveQueue';
import { withKnownMessage } from './applyMessages';
import type { AssigneesChangedEvent, ConversationStatusEvent, InboxChangedEvent, NewMessageEvent } from './types';

// These update the unread counts of a workspace after live events. If an event has too little data, they load the
// counts.

type Where = Pick<UserWorkspace, 'workspaceId' | 'userId'>;

const tell = (action: UnknownAction) => applyLive((dispatch) => dispatch(action));

/** Notes, assignments and the like are never unread. */
const canTimelineObjectBeUnread = (entry: TimelineObject) => entry.timelineType === 'MAIL' || isChatMessage(entry);

export function countMessage(event: NewMessageEvent, { workspaceId }: Where) {
  const { listConversation, timelineObject } = withKnownMessage(event);
  const { id, unreadCount, inbox, assignedUsers, status, highlighted } = listConversation;
  const { timestamp: newest } = timelineObject;
  if (!canTimelineObjectBeUnread(timelineObject) || !isUnread(timelineObject)) {
    // No event tells that somebody has read the conversation. But the next entry, such as their answer, shows it.
    if (unreadCount === 0) tell(hearReading({ workspaceId, id, at: newest }));
    return;
  }
  const assignedUserIds = assignedUsers.map((user) => user.id);
  const conversation = { id, unreadCount, inboxId: inbox.id, assignedUserIds, status, highlighted, newest };
  tell(hearMessage({ workspaceId, conversation }));
}

export const countStatus = (
  { conversationId: id, status }: Pick<ConversationStatusEvent, 'conversationId' | 'status'>,
  { workspaceId }: Where,
) => tell(hearConversation({ workspaceId, id, status }));

export function countAssignees({ conversationId: id, users }: AssigneesChangedEvent, { workspaceId, userId }: Where) {
  const assignedUserIds = users.map((user) => user.id);
  const known = getUnreadIn(store.getState(), workspaceId).conversations.entities[id];
  tell(hearConversation({ workspaceId, id, assignedUserIds }));
  // Some users see only conversations assigned to them. A new one may have unread messages already, and one from which
  // they were removed no longer counts: load the counts. An assignee without a global id may be the user.
  const isOwn = users.some(({ globalId }) => globalId === userId);
  const isPerhapsOwn = isOwn || users.some(({ globalId }) => !globalId);
  const hasRemoved = known?.assignedUserIds.some((one) => !assignedUserIds.includes(one));
  if (known ? hasRemoved && !isOwn : isPerhapsOwn) void refreshUnread(workspaceId);
}

/** The user may have gained or lost access to the conversation, so it counts again or no longer. */
export function countInboxChange({ conversationId: id, inboxId }: InboxChangedEvent, { workspaceId }: Where) {
  tell(hearConversation({ workspaceId, id, inboxId }));
  void refreshUnread(workspaceId);
}

/** Loads the counts if something is unread in this chat or thread. */
function refreshPlace(id: string, workspaceId: string) {
  if (id in getUnreadIn(store.getState(), workspaceId).chats.entities) void refreshUnread(workspaceId);
}

export function countItem(event: TimelineEvent<EventTime>, { workspaceId, userId }: Where) {
  const { item, parentId, chat } = event;
  // No event tells that the user has read a chat on another device. But an answer from there shows it.
  if (item.createdByUser?.globalId === userId) return refreshPlace(parentId ?? chat.id, workspaceId);
  if (!isUnreadNews(event, userId)) return;
  const place = parentId
    ? ({ type: 'THREAD', threadId: parentId } as const)
    : ({ type: chat.type, chatId: chat.id } as const);
  tell(hearItem({ workspaceId, itemId: item.id, place }));
  void checkUnread(workspaceId);
}

export function countDeletion({ chatId, itemId, parentId }: TimelineDeleteEvent, { workspaceId }: Where) {
  tell(hearDeletion({ workspaceId, itemId }));
  refreshPlace(parentId ?? chatId, workspaceId);
}

/** Removes a chat and its threads from the unread counts. */
export function countChatEnd({ chatId }: { chatId: string }, { workspaceId }: Where) {
  tell(hearChatEnd({ workspaceId, chatId }));
  void refreshUnread(workspaceId);
}
