import type { Loading } from '@/core/store/loading';
import type { AppDispatch, RootState } from '@/core/store/store';
import { getEditPlace } from '@/features/composer/state/composer';
import { composerMoved } from '@/features/composer/state/composers';
import { toFiles } from '@/features/teamchat/logic/toFiles';
import { addAttachments, removeFiles } from '@/features/teamchat/state/attachments';
import { getChat, getDirects, getOverviewChats, getThreads } from '@/features/teamchat/state/chatActions';
import { addNewMessage, deleteChatMessage, updateReplies } from '@/features/teamchat/state/chats';
import { updateDirects } from '@/features/teamchat/state/directs';
import { deleteThreadMessage, getAttachments } from '@/features/teamchat/state/messageActions';
import { recountReplies } from '@/features/teamchat/state/recountReplies';
import { getAttachmentsSize } from '@/features/teamchat/state/selectAttachments';
import { getChatMessage, getFirstFiveMessages } from '@/features/teamchat/state/selectChats';
import { getDirect, getDirectsHelpers } from '@/features/teamchat/state/selectDirects';
import { getGroup } from '@/features/teamchat/state/selectGroups';
import { getLastFourThreadMessages } from '@/features/teamchat/state/selectThread';
import { getThread, getThreadsHelpers } from '@/features/teamchat/state/selectThreads';
import { addNewThreadMessage } from '@/features/teamchat/state/thread';
import { addThreadsMessage, deleteThreadsMessage } from '@/features/teamchat/state/threads';
import { isOutdated } from '@/features/teamchat/state/timelines';
import { TC_V2_LARGEST_PAGE } from '@/model/pageSizes';
import type { EventTime, TimelineDeleteEvent, TimelineEvent } from '@/model/teamChat';
import type { LiveChange } from '../../liveQueue';
import { toNormalDate } from '../../logic/toNormalDate';

type Received = TimelineEvent<EventTime>;

const normalize = ({ item, ...event }: Received): TimelineEvent => ({
  ...event,
  item: { ...item, createdAt: toNormalDate(item.createdAt) },
});

/** Whether a list needs the news. One that is still loading does too, because its answer can be older. */
const isInUse = ({ isLoaded, isLoading }: Loading) => isLoaded || isLoading;

export const applyNewItem =
  (received: Received): LiveChange =>
  (dispatch, getState) => {
    const event = normalize(received);
    const { item, parentId, isUserParticipant = false } = event;
    const { chatId: id } = item;
    // A first message creates a chat that the loaded lists do not have, and any message moves a chat out of the archive.
    const known = getDirect(getState(), id) ?? getGroup(getState(), id);
    const isOpen = known !== null && known.status !== 'ARCHIVED';
    if (!isOpen && isInUse(getDirectsHelpers(getState()))) void dispatch(getChat(id));

    if (parentId) {
      dispatch(addNewThreadMessage(event));
      dispatch(addThreadsMessage(event));
      dispatch(updateReplies(event));
      // The first reply creates a thread. The event has only the reply, so load the list of threads.
      if (isUserParticipant && isInUse(getThreadsHelpers(getState())) && !getThread(getState(), parentId))
        void dispatch(getThreads({ page: 0, keepPage: true }));
      return;
    }

    dispatch(addNewMessage(event));
    const last = getDirect(getState(), id)?.lastMessage;
    // If it is shown already, an edit may have arrived before this event.
    if (!last?.id || (last.id !== item.id && Date.parse(last.createdAt) <= Date.parse(item.createdAt)))
      dispatch(updateDirects([{ id, changes: { lastMessage: item } }]));
    if (item.attachments?.length) dispatch(addAttachments({ attachments: toFiles(item), chatId: id }));
  };

export const applyItemUpdate =
  (received: Received): LiveChange =>
  (dispatch, getState) => {
    const event = normalize(received);
    const { item, parentId } = event;
    if (parentId) {
      dispatch(addNewThreadMessage(event));
      dispatch(addThreadsMessage(event));
      return;
    }
    const { chatId: id } = item;
    dispatch(addNewMessage(event));
    const last = getDirect(getState(), id)?.lastMessage;
    if (last?.id === item.id && !isOutdated(item, last))
      dispatch(updateDirects([{ id, changes: { lastMessage: item } }]));
    if (item.attachments?.length) dispatch(addAttachments({ attachments: toFiles(item), chatId: id }));
  };

/** Removes the files of a deleted message. If the message is not loaded its files are unknown: load the lists again. */
function dropFiles(dispatch: AppDispatch, state: RootState, chatId: string, messageId: string) {
  const message = getChatMessage(state, chatId, messageId);
  if (message) dispatch(removeFiles({ chatId, ids: message.attachments?.map(({ id }) => id) ?? [] }));
  else if (getAttachmentsSize(state, chatId) > 0)
    void dispatch(getAttachments({ id: chatId, size: TC_V2_LARGEST_PAGE, keepPage: true }));
}

export const applyItemDeletion =
  (update: TimelineDeleteEvent): LiveChange =>
  (dispatch, getState) => {
    const { chatId, itemId, parentId } = update;
    // If the user is editing the deleted message, keep the typed text as a new one.
    dispatch(composerMoved({ from: getEditPlace(itemId), to: parentId ?? chatId }));
    if (parentId) {
      const before = getState();
      const lastMessages = getLastFourThreadMessages(before, parentId)
        .filter(({ id }) => id !== itemId)
        .toReversed();
      dispatch(deleteThreadMessage(update));
      dispatch(deleteThreadsMessage({ update, lastMessages }));
      dispatch(recountReplies({ chatId, threadId: parentId }, before));
    } else {
      dropFiles(dispatch, getState(), chatId, itemId);
      if (getDirect(getState(), chatId)?.lastMessage?.id === itemId) {
        const lastMessage = getFirstFiveMessages(getState(), chatId).find(({ id }) => id !== itemId);
        if (lastMessage) dispatch(updateDirects([{ id: chatId, changes: { lastMessage } }]));
        // The message before the deleted one is not loaded. Until it is, keep the deleted one: the lists leave out chats
        // without a last message.
        else void dispatch(getDirects({ silent: true }));
      }
      dispatch(deleteChatMessage(update));
    }
    void dispatch(getOverviewChats({ silent: true }));
  };
