import { getSignedInUserIds } from '@/core/store/account/selectors';
import { getEditPlace, moved } from '@/features/composer/state/composers';
import { toNormalDate } from '@/features/teamchat/logic/toNormalDate';
import { addAttachments } from '@/features/teamchat/state/attachments';
import { getChat, getDirects, getOverviewChats } from '@/features/teamchat/state/chatActions';
import { addNewMessage, deleteChatMessage, updateReplies } from '@/features/teamchat/state/chats';
import { updateDirects } from '@/features/teamchat/state/directs';
import { updateGroups } from '@/features/teamchat/state/groups';
import { deleteThreadMessage } from '@/features/teamchat/state/messageActions';
import { incrementUnreadCount } from '@/features/teamchat/state/search';
import { getFirstFiveMessages } from '@/features/teamchat/state/selectChats';
import { getDirect, getDirectsHelpers } from '@/features/teamchat/state/selectDirects';
import { getGroup } from '@/features/teamchat/state/selectGroups';
import { getLastFourThreadMessages } from '@/features/teamchat/state/selectThread';
import { addNewThreadMessage } from '@/features/teamchat/state/thread';
import { addThreadsMessage, deleteThreadsMessage, updateUnreadThread } from '@/features/teamchat/state/threads';
import type { EventTime, TimelineDeleteEvent, TimelineEvent } from '@/model/teamChat';
import type { LiveChange } from '../../liveQueue';

type Received = TimelineEvent<EventTime>;

const normalize = ({ item, ...event }: Received): TimelineEvent => ({
  ...event,
  item: { ...item, createdAt: toNormalDate(item.createdAt) },
});

export const applyNewItem =
  (received: Received): LiveChange =>
  (dispatch, getState) => {
    const { id: ownId } = getSignedInUserIds(getState());
    const event = normalize(received);
    const { item, parentId, isUserParticipant = false } = event;
    const isSelf = item.createdByUser.id === ownId;
    const isNews = !isSelf && (!parentId || isUserParticipant);
    if (item.isUnread && isNews) dispatch(incrementUnreadCount(1));

    if (parentId) {
      dispatch(addNewThreadMessage(event));
      dispatch(addThreadsMessage(event));
      dispatch(updateUnreadThread({ id: parentId, count: Number(isNews) }));
      dispatch(updateReplies({ ...event, isSelf }));
      return;
    }

    const { chatId: id } = item;
    const getCount = (chat: { unreadMessageCount: number } | null) => (chat?.unreadMessageCount ?? 0) + Number(!isSelf);
    const [directCount, groupCount] = [getCount(getDirect(getState(), id)), getCount(getGroup(getState(), id))];
    const lastMessage = { ...item, text: item.text || '' };
    // The first message of a colleague begins a chat that the lists lack, unless they are still to be loaded; any message
    // brings an archived chat back.
    const known = getDirect(getState(), id) ?? getGroup(getState(), id);
    const isOpen = known !== null && known.status !== 'ARCHIVED';
    if (!isOpen && getDirectsHelpers(getState()).isLoaded) void dispatch(getChat(id));
    dispatch(addNewMessage(event));
    dispatch(updateDirects([{ id, changes: { lastMessage, unreadMessageCount: directCount } }]));
    dispatch(updateGroups([{ id, changes: { unreadMessageCount: groupCount } }]));
    if (item.attachments?.length) dispatch(addAttachments({ attachments: item.attachments, chatId: id }));
  };

export const applyItemUpdate =
  (received: Received): LiveChange =>
  (dispatch) => {
    const event = normalize(received);
    const { item, parentId } = event;
    if (parentId) {
      dispatch(addNewThreadMessage(event));
      dispatch(addThreadsMessage(event));
      return;
    }
    dispatch(addNewMessage(event));
    if (item.attachments?.length) dispatch(addAttachments({ attachments: item.attachments, chatId: item.chatId }));
  };

export const applyItemDeletion =
  (update: TimelineDeleteEvent): LiveChange =>
  (dispatch, getState) => {
    const { chatId, itemId, parentId } = update;
    // Somebody may be changing it.
    dispatch(moved({ from: getEditPlace(itemId), to: parentId ?? chatId }));
    if (parentId) {
      const lastMessages = getLastFourThreadMessages(getState(), parentId)
        .filter(({ id }) => id !== itemId)
        .slice(-3);
      dispatch(deleteThreadMessage(update));
      dispatch(deleteThreadsMessage({ update, lastMessages }));
    } else {
      const newest = getFirstFiveMessages(getState(), chatId);
      const lastMessage = newest.find(({ id }) => id !== itemId) ?? null;
      if (newest.length) dispatch(updateDirects([{ id: chatId, changes: { lastMessage } }]));
      dispatch(deleteChatMessage(update));
      // What stands above the deleted message only the platform knows then.
      if (!newest.length) void dispatch(getDirects({ silent: true }));
    }
    void dispatch(getOverviewChats({ silent: true }));
  };
