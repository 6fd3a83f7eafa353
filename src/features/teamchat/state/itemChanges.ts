import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { uncountReplies } from './countReply';
import { addReaction, deleteMessage, editTeamchatMessage, readMessage, removeReaction } from './messageActions';
import { react, type TeamchatTimelines, timelines, toDeleted } from './timelines';
import type { Place } from './types';

/** Whether reading the chat marks the item as read. Some kinds of items are never marked. */
export const isToBeRead = ({ isUnread, type }: TeamchatTimelineItem) =>
  isUnread && type !== 'MEMBERS_CHANGED' && type !== 'DELETED_THREAD_PARENT';

/**
 * Shows the user's changes of messages at once: edits, reactions, deletions and reading. Both slices, `chats` and
 * `thread`, call it, and each handles only the messages that it stores. Call it after `addCase`.
 */
export function addItemChanges(builder: ActionReducerMapBuilder<TeamchatTimelines>, holder: 'chat' | 'thread') {
  const find = (state: Draft<TeamchatTimelines>, id?: string) => (id ? state[id]?.items : undefined);
  const isChat = holder === 'chat';

  timelines.addChange(builder, editTeamchatMessage, (state, { chatId }) => find(state, chatId), {
    getIds: ({ id }) => [id],
    // `editedAt` only has to be set, so that the message shows as edited. The answer brings the right time.
    apply: ({ editedAt, createdAt }, { text = '' }) => ({ text, editedAt: editedAt ?? createdAt }),
    confirm: (_, { text, editedAt }) => ({ text, editedAt }),
  });

  for (const [change, operation] of [
    [addReaction, 'ADDED'],
    [removeReaction, 'REMOVED'],
  ] as const)
    timelines.addChange(builder, change, (state, { id }) => find(state, id), {
      getIds: ({ messageId }) => [messageId],
      apply: (item, { emojiUnicode, member }) => react(item, { emojiUnicode, operation, user: member }),
    });

  // Deleting a reply also changes the reply count of the thread's first message, which is in the chat.
  timelines.addChange(builder, deleteMessage, (state, { id, chatId }) => find(state, isChat ? (chatId ?? id) : id), {
    getIds: ({ id, ids = [], chatId }) => (isChat && chatId ? [id] : ids),
    apply: (item, { ids }) => (ids.includes(item.id) ? toDeleted(item) : uncountReplies(item, ids)),
  });

  // Reading a thread does not mark other messages of the chat as read.
  const getRead = ({ chatId, threadId }: Place) => (isChat === !threadId ? (threadId ?? chatId) : undefined);
  timelines.addChange(builder, readMessage, (state, place) => find(state, getRead(place)), {
    getIds: (_, { ids, entities }) => ids.filter((id) => entities[id] && isToBeRead(entities[id])),
    apply: () => ({ isUnread: false }),
  });
}
