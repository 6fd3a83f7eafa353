import { store } from '@/core/store/store';
import { isUnreadNews } from '@/core/unread/isUnreadNews';
import { refreshUnread } from '@/core/unread/refreshUnread';
import { getUnreadIn } from '@/core/unread/selectors';
import { hearChatEnd, hearConversation, hearDeletion, hearItem, hearMessage } from '@/core/unread/unread';
import type { UserWorkspace } from '@/model/people';
import type { EventTime, TimelineDeleteEvent, TimelineEvent } from '@/model/teamChat';
import { applyLive } from '../liveQueue';
import { isNewAndUnread } from './changes';
import type { AssigneesChangedEvent, ConversationStatusEvent, InboxChangedEvent, NewMessageEvent } from './types';

// What events make of the unread marks of a workspace. Where they tell too little, the platform is asked.

type Where = Pick<UserWorkspace, 'workspaceId' | 'userId'>;

const tell = (action: ReturnType<typeof hearMessage | typeof hearConversation | typeof hearItem>) =>
  applyLive((dispatch) => dispatch(action));

export function countMessage({ listConversation, timelineObject }: NewMessageEvent, { workspaceId }: Where) {
  if (!isNewAndUnread(timelineObject)) return;
  const { id, unreadCount, inbox, assignedUsers, status, highlighted } = listConversation;
  const assignedUserIds = assignedUsers.map((user) => user.id);
  const { timestamp: newest } = timelineObject;
  const conversation = { id, unreadCount, inboxId: inbox.id, assignedUserIds, status, highlighted, newest };
  tell(hearMessage({ workspaceId, conversation }));
}

export const countStatus = (
  { conversationId: id, status }: Pick<ConversationStatusEvent, 'conversationId' | 'status'>,
  { workspaceId }: Where,
) => tell(hearConversation({ workspaceId, id, status }));

export function countAssignees({ conversationId: id, users }: AssigneesChangedEvent, { workspaceId, userId }: Where) {
  tell(hearConversation({ workspaceId, id, assignedUserIds: users.map((user) => user.id) }));
  // Some people see only conversations of which they are in charge, with what was unread before.
  const isKnown = id in getUnreadIn(store.getState(), workspaceId).conversations.entities;
  if (!isKnown && users.some(({ globalId }) => globalId === userId)) void refreshUnread(workspaceId);
}

/** It may have come into sight, or gone out of it. */
export function countInboxChange({ conversationId: id, inboxId }: InboxChangedEvent, { workspaceId }: Where) {
  tell(hearConversation({ workspaceId, id, inboxId }));
  void refreshUnread(workspaceId);
}

export function countItem(event: TimelineEvent<EventTime>, { workspaceId, userId }: Where) {
  if (!isUnreadNews(event, userId)) return;
  const { item, parentId, chat } = event;
  const place = parentId
    ? ({ type: 'THREAD', threadId: parentId } as const)
    : ({ type: chat.type, chatId: chat.id } as const);
  tell(hearItem({ workspaceId, itemId: item.id, place }));
}

export function countDeletion({ chatId, itemId, parentId }: TimelineDeleteEvent, { workspaceId }: Where) {
  applyLive((dispatch) => dispatch(hearDeletion({ workspaceId, itemId })));
  const { entities } = getUnreadIn(store.getState(), workspaceId).chats;
  if ((parentId ?? chatId) in entities) void refreshUnread(workspaceId);
}

/** Its threads go with it. */
export function countChatEnd({ chatId }: { chatId: string }, { workspaceId }: Where) {
  applyLive((dispatch) => dispatch(hearChatEnd({ workspaceId, chatId })));
  void refreshUnread(workspaceId);
}
