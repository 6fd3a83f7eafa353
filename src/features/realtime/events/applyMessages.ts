import { type AppDispatch, getSettledState, type RootState } from '@/core/store/store';
import { getConversationTypingMembers, removeUsers } from '@/core/store/typing/typing';
import { isOutdated } from '@/features/inbox/logic/toConversationChange';
import { getCurrentSortByFilter } from '@/features/inbox/state/filterSelectors';
import { addNewConversation, messageArrived } from '@/features/inbox/state/inbox';
import { getInboxById } from '@/features/inbox/state/inboxSelectors';
import { refreshList } from '@/features/inbox/state/refreshList';
import { getToldConversation } from '@/features/inbox/state/selectors';
import { getIdFromTimelineObject } from '@/features/timeline/logic/getIdFromTimelineObject';
import { addAttachments } from '@/features/timeline/state/attachments';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { addEntityToChat } from '@/features/timeline/state/chat';
import { getToldEntry } from '@/features/timeline/state/selectors';
import type { ConversationLastActivity } from '@/model/conversation';
import type { TimelineMail, TimelineMessage } from '@/model/timeline';
import type { LiveChange } from '../liveQueue';
import type { MessageUpdateEvent, NewMessageEvent } from './types';

type GetState = () => RootState;

/**
 * Loads the list again after a new activity. Not needed if it is sorted by activity: then the app knows the new
 * position of the conversation itself.
 */
export function refreshListOrder(dispatch: AppDispatch) {
  if (getCurrentSortByFilter(getSettledState()) !== 'NEWEST') void dispatch(refreshList());
}

/** Removes the "is typing" mark of somebody who has sent a message or a note. There is no event for the end of typing. */
export function endTyping(dispatch: AppDispatch, getState: GetState, conversationId: string, writerId?: string) {
  const typing = writerId ? getConversationTypingMembers(getState(), conversationId) : [];
  const ended = typing.filter((member) => [member.id, member.userId].includes(writerId));
  if (ended.length > 0) dispatch(removeUsers(ended.map(({ userId }) => userId)));
}

/**
 * The event with its message as the timeline already has it. An event can arrive after the user has read the message,
 * and must not make it count as unread again.
 */
export function withKnownMessage(event: NewMessageEvent): NewMessageEvent {
  const { listConversation, timelineObject } = event;
  // Events that still wait to be applied do not mark a message as read, so the settled state is enough.
  const known = getToldEntry(getSettledState(), listConversation.id, getIdFromTimelineObject(timelineObject));
  return known ? { ...event, timelineObject: known } : event;
}

export const applyNewMessage =
  (event: NewMessageEvent): LiveChange =>
  (dispatch, getState) => {
    const { conversation, listConversation, timelineObject } = event;
    const id = conversation.id || listConversation.id;
    if ('sentBySource' in timelineObject) endTyping(dispatch, getState, id, timelineObject.sentBySource?.id);

    dispatch(addEntityToChat({ id, update: [timelineObject], isNew: true }));
    if ('attachments' in timelineObject && timelineObject.attachments?.length)
      dispatch(addAttachments({ conversationId: id, attachments: timelineObject.attachments }));

    // The platform still sends events of a conversation that the user has moved to an inbox without access.
    if (getInboxById(getSettledState(), listConversation.inbox.id)?.accessAllowed === false) return;
    dispatch(messageArrived(withKnownMessage(event)));
    refreshListOrder(dispatch);
  };

/** Converts a message to the last activity of its conversation. */
function toActivity(message: TimelineMessage | TimelineMail): ConversationLastActivity {
  const text = message.timelineType === 'MAIL' ? message.excerpt || message.text : message.payload;
  return { type: 'MESSAGE', sentAt: message.timestamp, payload: text || null };
}

export const applyMessageUpdate =
  ({ conversationId: id, timelineObject: message }: MessageUpdateEvent): LiveChange =>
  (dispatch, getState) => {
    ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
    dispatch(addEntityToChat({ id, update: [message] }));
    if (message.attachments?.length) dispatch(addAttachments({ conversationId: id, attachments: message.attachments }));

    const stored = getToldConversation(getState(), id);
    const lastActivity = toActivity(message);
    if (isOutdated(stored, lastActivity)) return;
    const { sentAt, payload } = stored?.lastActivity ?? {};
    // Most updates only change the delivery status, which the list does not show.
    if (sentAt === lastActivity.sentAt && (payload ?? null) === lastActivity.payload) return;
    dispatch(addNewConversation({ id, lastActivity }));
    refreshListOrder(dispatch);
  };
