import type { AppDispatch, RootState } from '@/core/store/store';
import { getConversationTypingMembers, removeUsers } from '@/core/store/typing/typing';
import { eraser, FETCH_CONVERSATIONS_NAME } from '@/features/inbox/state/eraser';
import { getFlatFilters } from '@/features/inbox/state/filterSelectors';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getInboxById } from '@/features/inbox/state/inboxSelectors';
import { getToldConversation } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import { getIdFromTimelineObject } from '@/features/timeline/logic/getIdFromTimelineObject';
import { addAttachments } from '@/features/timeline/state/attachments';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { addEntityToChat } from '@/features/timeline/state/chat';
import { whenSent } from '@/features/timeline/state/ownSends';
import { getChatMessage } from '@/features/timeline/state/selectors';
import { isOutdated, isOutgoing, toActivity, toConversationChange, toMessageChange } from './changes';
import { refreshList } from './refreshList';
import type { MessageUpdateEvent, NewMessageEvent } from './types';

// Thunks, because they wait: after a sign-out or a change of the workspace in between they change nothing.

/** A list that begins with the newest activity places the conversation by itself. */
const keep = (conversation: InboxConversation) => (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(addNewConversation(conversation));
  if (getFlatFilters(getState()).sortBy !== 'NEWEST') dispatch(refreshList());
};

/** Nobody tells that they have stopped typing. Whoever has written something has. */
const endTyping = (conversationId: string, writerId?: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  const typing = writerId ? getConversationTypingMembers(getState(), conversationId) : [];
  const ended = typing.filter((member) => [member.id, member.userId].includes(writerId));
  if (ended.length > 0) dispatch(removeUsers(ended.map(({ userId }) => userId)));
};

export const applyNewMessage = (event: NewMessageEvent) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { conversation, listConversation, timelineObject } = event;
  const id = conversation.id || listConversation.id;
  eraser[FETCH_CONVERSATIONS_NAME].erase(true);
  if (isOutgoing(timelineObject)) await whenSent(id);
  if ('sentBySource' in timelineObject) dispatch(endTyping(id, timelineObject.sentBySource?.id));

  // What is there already can only be newer than this event.
  if (!getChatMessage(getState(), id, getIdFromTimelineObject(timelineObject)))
    dispatch(addEntityToChat({ id, update: [timelineObject] }));
  if ('attachments' in timelineObject && timelineObject.attachments?.length)
    dispatch(addAttachments({ conversationId: id, attachments: timelineObject.attachments }));

  // Whoever has moved a conversation out of their own sight still hears of that.
  if (getInboxById(getState(), listConversation.inbox?.id)?.accessAllowed === false) return;
  const change = toConversationChange(getToldConversation(getState(), id), event);
  dispatch(keep({ ...change, id }));
};

export const applyMessageUpdate =
  ({ conversationId: id, timelineObject }: MessageUpdateEvent) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    if (isOutgoing(timelineObject)) await whenSent(id);
    const known = getChatMessage(getState(), id, getIdFromTimelineObject(timelineObject));
    const message = toMessageChange(known, timelineObject);
    ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
    dispatch(addEntityToChat({ id, update: [message] }));
    if (message.attachments?.length) dispatch(addAttachments({ conversationId: id, attachments: message.attachments }));

    const stored = getToldConversation(getState(), id);
    const lastActivity = toActivity(message);
    if (isOutdated(stored, lastActivity)) return;
    const { sentAt, payload } = stored?.lastActivity ?? {};
    // Most updates only tell how far the message has come, which the list does not show.
    if (sentAt === lastActivity.sentAt && (payload ?? null) === lastActivity.payload) return;
    dispatch(keep({ id, lastActivity }));
  };
