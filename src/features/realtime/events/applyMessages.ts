import type { AppDispatch, RootState } from '@/core/store/store';
import { getConversationTypingMembers, removeUsers } from '@/core/store/typing/typing';
import { getCurrentSortByFilter } from '@/features/inbox/state/filterSelectors';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getInboxById } from '@/features/inbox/state/inboxSelectors';
import { refreshList } from '@/features/inbox/state/refreshList';
import { getToldConversation } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import { getIdFromTimelineObject } from '@/features/timeline/logic/getIdFromTimelineObject';
import { addAttachments } from '@/features/timeline/state/attachments';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { addEntityToChat } from '@/features/timeline/state/chat';
import { whenSent } from '@/features/timeline/state/ownSends';
import { getChatMessage } from '@/features/timeline/state/selectors';
import type { TimelineObject } from '@/model/timeline';
import type { LiveChange } from '../liveQueue';
import { isOutdated, isOutgoing, toActivity, toConversationChange, toMessageChange } from './changes';
import type { MessageUpdateEvent, NewMessageEvent } from './types';

type GetState = () => RootState;

/** A list that begins with the newest activity places the conversation by itself. */
export function keep(dispatch: AppDispatch, getState: GetState, conversation: InboxConversation) {
  dispatch(addNewConversation(conversation));
  if (getCurrentSortByFilter(getState()) !== 'NEWEST') void dispatch(refreshList());
}

/** Nobody tells that they have stopped typing. Whoever has written something has. */
function endTyping(dispatch: AppDispatch, getState: GetState, conversationId: string, writerId?: string) {
  const typing = writerId ? getConversationTypingMembers(getState(), conversationId) : [];
  const ended = typing.filter((member) => [member.id, member.userId].includes(writerId));
  if (ended.length > 0) dispatch(removeUsers(ended.map(({ userId }) => userId)));
}

/** What the user is sending stands in the timeline already: only there its event waits for the answer. */
export function changeTimeline(id: string, entry: TimelineObject, change: () => void) {
  const sending = isOutgoing(entry) ? whenSent(id) : undefined;
  if (sending) void sending.then(change);
  else change();
}

export const applyNewMessage =
  (event: NewMessageEvent): LiveChange =>
  (dispatch, getState) => {
    const { conversation, listConversation, timelineObject } = event;
    const id = conversation.id || listConversation.id;
    if ('sentBySource' in timelineObject) endTyping(dispatch, getState, id, timelineObject.sentBySource?.id);

    changeTimeline(id, timelineObject, () => {
      // What is there already can only be newer than this event.
      if (!getChatMessage(getState(), id, getIdFromTimelineObject(timelineObject)))
        dispatch(addEntityToChat({ id, update: [timelineObject] }));
      if ('attachments' in timelineObject && timelineObject.attachments?.length)
        dispatch(addAttachments({ conversationId: id, attachments: timelineObject.attachments }));
    });

    // Whoever has moved a conversation out of their own sight still hears of that.
    if (getInboxById(getState(), listConversation.inbox?.id)?.accessAllowed === false) return;
    const stored = getToldConversation(getState(), id);
    if (!isOutdated(stored, listConversation.lastActivity))
      keep(dispatch, getState, { ...toConversationChange(stored, event), id });
  };

export const applyMessageUpdate =
  ({ conversationId: id, timelineObject }: MessageUpdateEvent): LiveChange =>
  (dispatch, getState) => {
    changeTimeline(id, timelineObject, () => {
      const message = toMessageChange(
        getChatMessage(getState(), id, getIdFromTimelineObject(timelineObject)),
        timelineObject,
      );
      ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
      dispatch(addEntityToChat({ id, update: [message] }));
      if (message.attachments?.length)
        dispatch(addAttachments({ conversationId: id, attachments: message.attachments }));
    });

    const stored = getToldConversation(getState(), id);
    const lastActivity = toActivity(timelineObject);
    if (isOutdated(stored, lastActivity)) return;
    const { sentAt, payload } = stored?.lastActivity ?? {};
    // Most updates only tell how far the message has come, which the list does not show.
    if (sentAt === lastActivity.sentAt && (payload ?? null) === lastActivity.payload) return;
    keep(dispatch, getState, { id, lastActivity });
  };
