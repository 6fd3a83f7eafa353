/*
 * Changes the items and groups of the team chat in place and returns the live events about it.
 * Where members see an item or a group differently, the payload is a function that takes the
 * reader, so it is worked out for each one. Sent items also mark who has not read them, and the
 * pushes follow from these marks. Joining and leaving write an item of their own into the chat.
 * Most events go to the whole chat, but those about groups name the members where the chat's own
 * list does not fit.
 */
import type { PushData } from '../../server/api';
import type { LiveEvent } from '../liveEvent';
import {
  getConcernedIds,
  getItems,
  getParticipantIds,
  getReplies,
  toChat,
  toTeamchatUser,
  toTimelineItem,
} from '../teamChat';
import type { ChatItem, ChatRecord, SandboxMember, WorkspaceData, World } from '../world';
import { type Change, getTimeAfter, type Push } from './Change';

/** Some live events tell a time in this form, others as ISO text. */
const toEventTime = (time: string) => {
  // The part below a full second moves into `nanos`: 1500 milliseconds become 1 second and
  // 500,000,000 nanoseconds.
  const milliseconds = Date.parse(time);
  return { seconds: Math.floor(milliseconds / 1000), nanos: (milliseconds % 1000) * 1_000_000 };
};

/** The field that names the thread. Only events about replies have it. */
const toThreadId = ({ parentId }: ChatItem) => (parentId === null ? {} : { parentId });

const tellItem = (
  workspace: WorkspaceData,
  chat: ChatRecord,
  item: ChatItem,
  event: 'v2:teamchat.timeline.new' | 'v2:teamchat.timeline.update',
): LiveEvent => ({
  event,
  // A reply belongs to the thread of its parent, and any other item starts its own. That is why
  // the participants are looked up under `parentId` or else the item's id.
  payload: ({ id }) => {
    // The time is taken out so that it can return in the form that the event uses: seconds and
    // nanoseconds for a new item, the unchanged text for an update.
    const { createdAt, ...rest } = toTimelineItem(workspace, item, id);
    return {
      item: { ...rest, createdAt: event === 'v2:teamchat.timeline.new' ? toEventTime(createdAt) : createdAt },
      ...toThreadId(item),
      chat: { id: chat.id, type: chat.type },
      isUserParticipant: getParticipantIds(getItems(workspace, chat.id), item.parentId ?? item.id).has(id),
    };
  },
  to: { kind: 'chat', chatId: chat.id },
});

/**
 * The receivers are a parameter because a new member needs this event alone, while a change of the
 * group concerns the whole chat.
 */
const tellGroup = (workspace: WorkspaceData, chat: ChatRecord, to: LiveEvent['to']): LiveEvent => ({
  event: 'v2:teamchat.group.updated',
  payload: ({ id }) => ({ chat: { ...toChat(workspace, chat, id), createdAt: toEventTime(chat.createdAt) } }),
  to,
});

/**
 * Type and text are required. Any other field given here wins over the defaults in `addItem`.
 */
type NewItem = Pick<ChatItem, 'type' | 'text'> & Partial<ChatItem>;

function addItem(world: World, workspace: WorkspaceData, chat: ChatRecord, content: NewItem, by: SandboxMember) {
  const items = getItems(workspace, chat.id);
  // Makes sure that the list used below is the stored one, also for a chat that had no items yet.
  // Otherwise the new item could be lost.
  workspace.chatItems.set(chat.id, items);
  const item: ChatItem = {
    id: world.nextId('item'),
    chatId: chat.id,
    parentId: null,
    createdAt: getTimeAfter(items.at(-1)?.createdAt),
    editedAt: null,
    authorId: by.id,
    fileIds: [],
    reactions: [],
    unreadBy: new Set(),
    ...content,
  };
  // Goes to the end, which keeps the list in order of time, since `createdAt` was derived from the
  // last item.
  items.push(item);
  return item;
}

/**
 * Reads `unreadBy`, so that set must be filled before. Members who muted the chat keep the unread
 * mark but get no push.
 */
function toPushes(chat: ChatRecord, { parentId, unreadBy }: ChatItem): Push[] {
  const data: PushData = { notificationType: `TC_NEW_MESSAGE_${chat.type}`, chatId: chat.id, chatType: chat.type };
  // A reply replaces the type made from the kind of chat and also names its thread.
  if (parentId !== null) Object.assign(data, { notificationType: 'TC_NEW_MESSAGE_THREAD', threadId: parentId });
  return [...unreadBy].filter((id) => !chat.mutedBy.has(id)).map((memberId) => ({ memberId, data }));
}

export function sendItem(
  world: World,
  workspace: WorkspaceData,
  chat: ChatRecord,
  content: NewItem,
  by: SandboxMember,
): Change & { item: ChatItem } {
  const item = addItem(world, workspace, chat, content, by);
  // `addItem` leaves this set empty unless the content brings one. It is filled once the item is
  // in the list, and `toPushes` below depends on it.
  item.unreadBy = getConcernedIds(chat.memberIds, getItems(workspace, chat.id), item);
  // A new message brings the chat back for everyone who had archived it.
  chat.archivedBy.clear();
  return {
    item,
    events: [tellItem(workspace, chat, item, 'v2:teamchat.timeline.new')],
    pushes: toPushes(chat, item),
  };
}

export function editItem(workspace: WorkspaceData, chat: ChatRecord, item: ChatItem, text: string): Change {
  // Unread marks stay as they are, so an edit makes nothing unread again and sends no push.
  item.text = text;
  item.editedAt = new Date().toISOString();
  return { events: [tellItem(workspace, chat, item, 'v2:teamchat.timeline.update')] };
}

/**
 * Needs only the item itself, so it also works after the item has left the list.
 */
const tellDeletion = (item: ChatItem): LiveEvent => ({
  event: 'v2:teamchat.timeline.delete',
  payload: { chatId: item.chatId, itemId: item.id, ...toThreadId(item) },
  to: { kind: 'chat', chatId: item.chatId },
});

/** Deletes an item. If it has replies, a placeholder stays until the last reply is deleted. */
export function deleteItem(workspace: WorkspaceData, item: ChatItem): Change {
  const items = getItems(workspace, item.chatId);
  if (getReplies(items, item.id).length > 0) {
    // The item stays in the list under its id, so its replies still find their parent. Clients get
    // the same event as for a real deletion.
    Object.assign(item, { type: 'DELETED_THREAD_PARENT', text: '', fileIds: [], reactions: [] });
    delete item.sharedConversationId;
    delete item.sharedMessageId;
    // Nobody should have an emptied placeholder left to read.
    item.unreadBy.clear();
    return { events: [tellDeletion(item)] };
  }
  // `indexOf` compares by identity, so the item must be the stored object and not a copy.
  items.splice(items.indexOf(item), 1);
  const parent = items.find((one) => one.id === item.parentId);
  // The reply is already out of the list, so only the remaining ones count. With a placeholder and
  // two replies, deleting the first reply gives one event, and deleting the second removes the
  // placeholder too and gives two. An item outside a thread has no parent and ends here.
  if (parent?.type !== 'DELETED_THREAD_PARENT' || getReplies(items, parent.id).length > 0)
    return { events: [tellDeletion(item)] };
  items.splice(items.indexOf(parent), 1);
  return { events: [tellDeletion(item), tellDeletion(parent)] };
}

export function reactToItem(
  workspace: WorkspaceData,
  item: ChatItem,
  { emojiUnicode, operation }: { emojiUnicode: string; operation: 'ADDED' | 'REMOVED' },
  by: SandboxMember,
): Change {
  const { chatId } = item;
  // Drops only this member's reaction with this emoji. A member can thus have several emojis on
  // one item, but each only once, even after a repeated `ADDED`.
  const others = item.reactions.filter((one) => one.emojiUnicode !== emojiUnicode || one.memberId !== by.id);
  item.reactions = operation === 'ADDED' ? [...others, { emojiUnicode, memberId: by.id }] : others;
  const payload = {
    chatId,
    ...toThreadId(item),
    timelineItemId: item.id,
    operation,
    emojiUnicode,
    user: toTeamchatUser(workspace, by.id),
  };
  return { events: [{ event: 'v2:teamchat.reaction.updated', payload, to: { kind: 'chat', chatId } }] };
}

export function changeGroup(workspace: WorkspaceData, chat: ChatRecord, changes: Partial<ChatRecord>): Change {
  // Comes before the event is built, so that the event shows the new values.
  Object.assign(chat, changes);
  return { events: [tellGroup(workspace, chat, { kind: 'chat', chatId: chat.id })] };
}

export function deleteGroup(workspace: WorkspaceData, chat: ChatRecord): Change {
  workspace.chats.delete(chat.id);
  workspace.chatItems.delete(chat.id);
  // The chat is already gone from the workspace, so the event lists its members from the record.
  const to = { kind: 'members', memberIds: chat.memberIds } as const;
  return { events: [{ event: 'v2:teamchat.group.deleted', payload: { chatId: chat.id }, to }] };
}

export function addToGroup(
  world: World,
  workspace: WorkspaceData,
  chat: ChatRecord,
  memberIds: string[],
  by: SandboxMember,
): Change {
  // Repeated ids and present members fall out: adding ["b", "c", "c"] to ["a", "b"] leaves ["c"].
  // If nobody is left, there is neither an item nor an event.
  const newIds = [...new Set(memberIds)].filter((id) => !chat.memberIds.includes(id));
  if (newIds.length === 0) return { events: [] };
  chat.memberIds = [...chat.memberIds, ...newIds];
  const content = { type: 'MEMBERS_CHANGED', text: '', action: 'JOINED', changedMemberIds: newIds } as const;
  // Goes past `sendItem` on purpose of effect: the notice marks nothing as unread, sends no push
  // and leaves the chat archived where it was.
  const item = addItem(world, workspace, chat, content, by);
  const users = newIds.map((id) => toTeamchatUser(workspace, id));
  return {
    events: [
      // New members do not know the group yet.
      tellGroup(workspace, chat, { kind: 'members', memberIds: newIds }),
      {
        event: 'v2:teamchat.chat.users_joined',
        payload: { chatId: chat.id, users },
        to: { kind: 'chat', chatId: chat.id },
      },
      tellItem(workspace, chat, item, 'v2:teamchat.timeline.new'),
    ],
  };
}

export function removeFromGroup(
  world: World,
  workspace: WorkspaceData,
  chat: ChatRecord,
  memberIds: string[],
  by: SandboxMember,
): Change {
  // Starts from the chat's members, so ids that do not belong to it are ignored.
  const goneIds = chat.memberIds.filter((id) => memberIds.includes(id));
  if (goneIds.length === 0) return { events: [] };
  chat.memberIds = chat.memberIds.filter((id) => !goneIds.includes(id));
  // Those who left can no longer read the items, so their unread marks go as well.
  for (const old of getItems(workspace, chat.id)) for (const id of goneIds) old.unreadBy.delete(id);
  const content = { type: 'MEMBERS_CHANGED', text: '', action: 'LEFT', changedMemberIds: goneIds } as const;
  const item = addItem(world, workspace, chat, content, by);
  // They are no longer in `memberIds`, so the first event has to name them in addition to the
  // chat. The last event goes to them alone and removes the group on their side, while it lives on
  // for the others.
  const { id: chatId } = chat;
  return {
    events: [
      {
        event: 'v2:teamchat.chat.users_left',
        payload: { chatId, userIds: goneIds },
        to: { kind: 'chat', chatId, alsoMemberIds: goneIds },
      },
      tellItem(workspace, chat, item, 'v2:teamchat.timeline.new'),
      { event: 'v2:teamchat.group.deleted', payload: { chatId }, to: { kind: 'members', memberIds: goneIds } },
    ],
  };
}
